namespace Tallowen.Art.Synth;

/// <summary>A note: when it begins and how long it is held in seconds, its pitch in half tones (69 is 440 Hz), its force from 0 to 1.</summary>
public readonly record struct Note(float At, float Seconds, float Pitch, float Force = 0.8f)
{
    /// <summary>Begins with a short touch of the next higher tone.</summary>
    public bool Grace { get; init; }

    public float End => At + Seconds;

    public float Hz => HzOf(Pitch);

    public static float HzOf(float pitch) => 440 * MathF.Pow(2, (pitch - 69) / 12);
}
