namespace Tallowen.Art.Synth;

/// <summary>A suona: a small reed, a wide brass bell and no manners.</summary>
public sealed class Horn : HeldInstrument
{
    private static readonly Wave Reed = new(n => (n % 2 == 0 ? 0.85f : 1) / MathF.Pow(n, 0.55f) / (1 + (n * n / 260f)));

    public Horn()
    {
        Glide = 0.05f;
        Attack = 0.022f;
        Release = 0.04f;
        Vibrato = 0.3f;
        VibratoHz = 6.2f;
    }

    protected override void Sing(ReadOnlySpan<float> hz, ReadOnlySpan<float> force, Span<float> sound, RandomStream chance)
    {
        Filter mouth = new(1250, 1.8f), bell = new(2700, 2), air = new(8000);
        var phase = 0f;
        for (var i = 0; i < sound.Length; i++)
        {
            phase += hz[i] / Tape.Rate;
            if (phase >= 1) phase--;
            var tone = force[i] * (Reed.At(phase, hz[i]) + (0.06f * chance.Between(-1, 1)));
            sound[i] = air.Low((0.3f * tone) + (0.5f * mouth.Band(tone)) + (0.5f * bell.Band(tone)));
        }
    }
}
