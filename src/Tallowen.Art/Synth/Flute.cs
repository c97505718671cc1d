namespace Tallowen.Art.Synth;

/// <summary>A bamboo flute: breath before the tone, and a paper skin that buzzes when it is blown hard.</summary>
public sealed class Flute : HeldInstrument
{
    private static readonly Wave Soft = new(n => n switch { 1 => 1, 2 => 0.32f, 3 => 0.1f, 4 => 0.03f, _ => 0 }, 4);
    private static readonly Wave Hard = new(n => n switch { 1 => 1, 2 => 0.62f, 3 => 0.42f, < 11 => 0.2f / (n - 2), _ => 0 }, 10);

    public Flute()
    {
        Glide = 0.022f;
        Attack = 0.035f;
        Release = 0.05f;
        Vibrato = 0.14f;
        VibratoHz = 5.1f;
    }

    protected override void Sing(ReadOnlySpan<float> hz, ReadOnlySpan<float> force, Span<float> sound, RandomStream chance)
    {
        Filter air = new(2500, 1.4f), lips = new(4200, 0.6f);
        var phase = 0f;
        var calm = 0f;
        for (var i = 0; i < sound.Length; i++)
        {
            phase += hz[i] / Tape.Rate;
            if (phase >= 1) phase--;
            calm += 0.0006f * (force[i] - calm);
            if ((i & 63) == 0) air.Tune(hz[i] * 2.1f);
            var hard = Maths.Clamp01(force[i]);
            var tone = Soft.At(phase, hz[i]);
            tone += hard * hard * (Hard.At(phase, hz[i]) - tone);
            var breath = (0.035f * force[i]) + (0.4f * MathF.Max(0, force[i] - calm) * force[i]);
            var noise = chance.Between(-1, 1);
            sound[i] = 0.5f * ((force[i] * tone) + (breath * (air.Band(noise) + (0.45f * lips.High(noise)))));
        }
    }
}
