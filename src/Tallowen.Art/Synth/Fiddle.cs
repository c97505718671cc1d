namespace Tallowen.Art.Synth;

/// <summary>An erhu: two strings over a snake skin, sliding from tone to tone like a voice.</summary>
public sealed class Fiddle : HeldInstrument
{
    private static readonly Wave Bowed = new(n => 1f / n / (1 + (n * n / 500f)) * (n % 5 == 0 ? 0.4f : 1));

    public Fiddle()
    {
        Glide = 0.075f;
        Attack = 0.09f;
        Release = 0.09f;
        Vibrato = 0.32f;
        VibratoHz = 5.7f;
    }

    protected override void Sing(ReadOnlySpan<float> hz, ReadOnlySpan<float> force, Span<float> sound, RandomStream chance)
    {
        Filter chest = new(420, 1.6f), nose = new(1150, 2.2f), edge = new(2900, 1.6f), hair = new(4200, 0.8f), air = new(8500);
        var phase = 0f;
        for (var i = 0; i < sound.Length; i++)
        {
            phase += hz[i] / Tape.Rate;
            if (phase >= 1) phase--;
            var tone = force[i] * Bowed.At(phase, hz[i]);

            // The hair grips the string once each swing.
            tone += 0.22f * force[i] * phase * phase * hair.Band(chance.Between(-1, 1));
            sound[i] = air.Low((0.16f * tone) + (0.5f * chest.Band(tone)) + (0.55f * nose.Band(tone)) + (0.5f * edge.Band(tone)));
        }
    }
}
