namespace Tallowen.Art.Synth;

/// <summary>A street accordion: two reeds a hair out of tune and bellows that swell.</summary>
public sealed class Accordion : StruckInstrument
{
    private static readonly Wave Reed = new(n => (n % 2 == 0 ? 0.55f : 1) / MathF.Pow(n, 0.95f) / (1 + (n * n / 420f)));

    /// <summary>Seconds until a tone is full: short for dancing, long for pads.</summary>
    public float Attack { get; init; } = 0.05f;

    protected override float[] Strike(Note note, RandomStream chance)
    {
        const float Release = 0.09f;
        var sound = new float[Tape.SamplesIn(note.Seconds + Release)];
        var hz = note.Hz;
        var apart = 1.3f + (hz * 0.002f);
        Filter box = new(620, 1.1f), air = new(2600 + (4600 * note.Force));
        float first = chance.Value, second = chance.Value;
        for (var i = 0; i < sound.Length; i++)
        {
            var time = i / (float)Tape.Rate;
            first += hz / Tape.Rate;
            if (first >= 1) first--;
            second += (hz + apart) / Tape.Rate;
            if (second >= 1) second--;
            var swell = 0.82f + (0.18f * MathF.Sin(MathF.PI * Maths.Clamp01(time / note.Seconds)));
            var gain = Maths.Clamp01(time / Attack) * Maths.Clamp01((note.Seconds + Release - time) / Release);
            var tone = (0.62f * Reed.At(first, hz)) + (0.38f * Reed.At(second, hz));
            sound[i] = gain * gain * swell * air.Low((0.55f * tone) + (0.5f * box.Band(tone)));
        }

        return sound;
    }
}
