namespace Tallowen.Run.Track.Drawings;

/// <summary>One thing of a drawn track.</summary>
/// <param name="At">Metres from the start of the piece.</param>
/// <param name="Lane">-1 left, 0 middle, 1 right.</param>
/// <param name="What">What stands there.</param>
public readonly record struct DrawnThing(float At, int Lane, LegendEntry What)
{
    public TrackElement? Element { get; } = What.Element is { } name ? TrackElements.Named(name) : null;
}
