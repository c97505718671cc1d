namespace Tallowen.Run.Track.Drawings;

/// <summary>One thing of a drawn track.</summary>
/// <param name="At">Metres from the start of the piece to its middle.</param>
/// <param name="Lane">-1 left, 0 middle, 1 right.</param>
/// <param name="What">What stands there.</param>
public readonly record struct DrawnThing(float At, int Lane, LegendEntry What)
{
    public TrackElement? Element { get; } = TrackElements.Named(What.Element);

    /// <summary>Metres that it was drawn long; 0 for what has a length of its own.</summary>
    public float Length { get; init; }

    /// <summary>What the drawing says about this one alone.</summary>
    public ChunkDrawing.Extra Settings { get; init; } = ChunkDrawing.Extra.None;

    /// <summary>The middle of the jump over it, or onto it.</summary>
    public float JumpAt => Element is { Top: > 0 } ? At - HalfLength : At;

    public float HalfLength => Length > 0 ? Length / 2 : Element?.HalfLength ?? 0;
}
