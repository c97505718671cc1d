namespace Tallowen.Art.Synth;

/// <summary>A member of the band: where it sits, how loud it is and how it plays its notes.</summary>
public abstract class Instrument
{
    public float Gain { get; init; } = 1;

    /// <summary>From left (-1) to right (1).</summary>
    public float Pan { get; init; }

    /// <summary>The share that is sent into the room.</summary>
    public float Room { get; init; } = 0.15f;

    /// <summary>Plays notes in the order of their time.</summary>
    public abstract void Play(IReadOnlyList<Note> notes, Tape tape);
}
