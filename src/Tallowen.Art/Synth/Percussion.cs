/*
 * Makes the sound of a struck object from a few fading tones and a short burst of filtered noise.
 * The factory methods only choose tones, noise and mix. Strike does the work for a note: it turns
 * the ratios into real pitches, rings them into one buffer, adds the click and damps the result.
 * The order of the tones counts, because a soft note weakens the later ones more.
 */
namespace Tallowen.Art.Synth;

/// <summary>Things that ring when they are hit: each a row of tones above its lowest one, with their loudness and time.</summary>
public sealed class Percussion(params Mode[] tones) : StruckInstrument
{
    /// <summary>How much of the hit itself is heard.</summary>
    public float Click { get; init; } = 0.3f;

    /// <summary>
    /// Hertz for the noise filter. It does not follow the note, so the click keeps its colour on
    /// high and low notes.
    /// </summary>
    public float ClickHz { get; init; } = 3000;

    // Pitches relative to the note, gains relative to 1, seconds as they are.
    public static Percussion WoodBlock(float gain = 1, float pan = 0, float room = 0.15f) =>
        new(new(1, 0.8f, 0.09f), new(1.52f, 0.35f, 0.05f), new(2.41f, 0.3f, 0.035f), new(3.9f, 0.16f, 0.02f))
        {
            Gain = gain, Pan = pan, Room = room, Click = 0.35f,
        };

    /// <summary>
    /// The last tone lies 0.6 percent above the first, so the two beat: for a note of 1760 Hz
    /// roughly ten times a second.
    /// </summary>
    public static Percussion Cup(float gain = 1, float pan = 0, float room = 0.15f) =>
        new(new(1, 0.6f, 0.5f), new(2.31f, 0.35f, 0.34f), new(3.92f, 0.3f, 0.2f), new(5.6f, 0.14f, 0.12f), new(1.006f, 0.3f, 0.45f))
        {
            Gain = gain, Pan = pan, Room = room, Click = 0.12f, ClickHz = 6000,
        };

    /// <summary>
    /// The first tone sits an octave below the note and sets the length, 1.6 s; the note's own
    /// pitch comes second.
    /// </summary>
    public static Percussion Bell(float gain = 1, float pan = 0, float room = 0.15f) =>
        new(
            new(0.5f, 0.2f, 1.6f), new(1, 0.6f, 1.4f), new(1.19f, 0.2f, 0.9f), new(1.502f, 0.16f, 0.8f),
            new(2.003f, 0.42f, 0.9f), new(2.99f, 0.2f, 0.45f), new(4.2f, 0.14f, 0.3f)) { Gain = gain, Pan = pan, Room = room, Click = 0.08f, ClickHz = 5000 };

    public static Percussion Coin(float gain = 1, float pan = 0, float room = 0.15f) =>
        new(new(1, 0.5f, 0.28f), new(1.503f, 0.42f, 0.22f), new(2.76f, 0.3f, 0.12f), new(4.1f, 0.15f, 0.06f))
        {
            Gain = gain, Pan = pan, Room = room, Click = 0.12f, ClickHz = 7000,
        };

    public static Percussion Anvil(float gain = 1, float pan = 0, float room = 0.15f) =>
        new(new(1, 0.45f, 0.9f), new(1.48f, 0.4f, 1.1f), new(2.33f, 0.4f, 0.7f), new(3.21f, 0.3f, 0.5f), new(4.77f, 0.25f, 0.3f), new(6.1f, 0.15f, 0.2f))
        {
            Gain = gain, Pan = pan, Room = room, Click = 0.6f, ClickHz = 4500,
        };

    /// <summary>A thin brass lid that wobbles as it settles.</summary>
    public static Percussion Lid(float gain = 1, float pan = 0, float room = 0.15f) =>
        new(
            new(1, 0.5f, 0.8f), new(1.011f, 0.4f, 0.8f), new(1.83f, 0.4f, 0.6f), new(2.71f, 0.34f, 0.5f),
            new(2.74f, 0.24f, 0.5f), new(3.96f, 0.25f, 0.3f), new(5.4f, 0.16f, 0.2f)) { Gain = gain, Pan = pan, Room = room, Click = 0.25f, ClickHz = 5000 };

    public static Percussion Wood(float gain = 1, float pan = 0, float room = 0.15f) =>
        new(new(1, 0.8f, 0.14f), new(1.71f, 0.5f, 0.09f), new(2.62f, 0.4f, 0.07f), new(3.33f, 0.3f, 0.05f), new(4.9f, 0.2f, 0.03f))
        {
            Gain = gain, Pan = pan, Room = room, Click = 0.5f, ClickHz = 1800,
        };

    protected override float[] Strike(Note note, RandomStream chance)
    {
        var hz = note.Hz;
        Span<Mode> modes = stackalloc Mode[tones.Length];
        var longest = 0.02f;
        // The force is raised to i * 0.35: the first tone keeps its gain at any force, while at
        // force 0.4 the fifth falls to 0.28 of its own.
        for (var i = 0; i < tones.Length; i++)
        {
            var tone = tones[i];

            // A soft hit wakes the high tones less.
            var gain = tone.Gain * MathF.Pow(note.Force, i * 0.35f) * chance.Between(0.9f, 1.1f);
            modes[i] = new Mode(hz * tone.Hz * chance.Between(0.999f, 1.001f), gain, tone.Seconds);
            longest = MathF.Max(longest, tone.Seconds);
        }

        var sound = new float[Tape.SamplesIn(longest)];
        Mode.Ring(modes, sound);
        var filter = new Filter(ClickHz, 1);
        // The click lasts at most 1/80 s and stays inside the buffer. Its fading counts samples,
        // not seconds: 37 percent is left after 60.
        var length = Math.Min(sound.Length, Tape.Rate / 80);
        for (var i = 0; i < length; i++)
            sound[i] += Click * note.Force * MathF.Exp(-i / 60f) * filter.Band(chance.Between(-1, 1));
        // Comes after the click so that it works on the whole sound, with a time that grows with
        // the longest tone: 0.018 s for WoodBlock, 0.32 s for Bell.
        Damp(sound, longest / 5);
        return sound;
    }
}
