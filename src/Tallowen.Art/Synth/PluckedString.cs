namespace Tallowen.Art.Synth;

/// <summary>A string with a wooden body, from the bass to the little lute.</summary>
public sealed class PluckedString : StruckInstrument
{
    /// <summary>Seconds the A below middle C rings; higher strings fall silent sooner.</summary>
    public float Ring { get; init; } = 2.5f;

    /// <summary>From 0, a thumb on gut, to 1, a nail on steel.</summary>
    public float Bright { get; init; } = 0.6f;

    /// <summary>Where along the string it is plucked: near the end it sounds thin.</summary>
    public float Place { get; init; } = 0.17f;

    /// <summary>Seconds a note goes on ringing after its time.</summary>
    public float LetRing { get; init; } = 1.2f;

    protected override float[] Strike(Note note, RandomStream chance)
    {
        var hz = note.Hz * (1 + chance.Between(-0.0005f, 0.0005f));
        var ring = Ring * MathF.Pow(220 / hz, 0.45f);
        var sound = new float[Tape.SamplesIn(MathF.Min(ring, note.Seconds + LetRing))];
        var count = (int)Math.Clamp(14000 / hz, 4, 36);
        var modes = new Mode[count + 8];
        var place = Place + chance.Between(-0.015f, 0.015f);
        var fall = 2.1f - (Bright * (0.55f + (0.5f * note.Force)));
        for (var n = 1; n <= count; n++)
        {
            var tone = hz * n * MathF.Sqrt(1 + (0.00006f * n * n));
            var gain = 0.32f * MathF.Abs(MathF.Sin(MathF.PI * n * place)) / MathF.Pow(n, fall) / (0.3f + place) * Body(tone);
            var seconds = ring / (0.85f + (n * (0.28f - (0.18f * Bright))));
            modes[n - 1] = new Mode(tone, n <= 8 ? gain * 0.78f : gain, seconds);

            // A string swings up and down and from side to side, not quite in tune and not equally long.
            if (n <= 8) modes[count + n - 1] = new Mode(tone + (0.5f * n * 0.4f) + 0.25f, gain * 0.3f, seconds * 1.7f);
        }

        Mode.Ring(modes, sound);
        Nail(sound, note.Force, hz, chance);
        Damp(sound, MathF.Min(0.18f, sound.Length / 2f / Tape.Rate));
        return sound;
    }

    /// <summary>The wooden body answers best around these tones.</summary>
    private static float Body(float hz)
    {
        return 0.55f + Peak(215, 0.35f, 0.7f) + Peak(470, 0.3f, 0.6f) + Peak(1050, 0.35f, 0.45f) + Peak(2600, 0.5f, 0.35f);

        float Peak(float at, float width, float gain)
        {
            var distance = MathF.Log2(hz / at) / width;
            return gain / (1 + (distance * distance));
        }
    }

    private void Nail(Span<float> sound, float force, float hz, RandomStream chance)
    {
        var filter = new Filter(1400 + (2600 * Bright), 1.2f);
        var length = Math.Min(sound.Length, Tape.Rate / 60);
        var gain = (0.1f + (0.3f * Bright)) * force * force;
        for (var i = 0; i < length; i++)
            sound[i] += gain * MathF.Exp(-i / 130f) * filter.Band(chance.Between(-1, 1));
        Mode.Ring([new Mode(MathF.Min(190, hz), 0.05f * force, 0.09f)], sound);
    }
}
