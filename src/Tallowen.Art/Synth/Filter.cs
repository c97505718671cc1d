using Tallowen.Engine.Sound;

namespace Tallowen.Art.Synth;

/// <summary>Takes away what lies above, below or beside a pitch; the pitch may move while it works.</summary>
public struct Filter
{
    private float ringing;
    private float a1, a2, a3;
    private float first, second;

    public Filter(float hz, float sharpness = 0.7f)
    {
        ringing = 1 / sharpness;
        Tune(hz);
    }

    public void Tune(float hz)
    {
        var g = MathF.Tan(MathF.PI * Math.Clamp(hz, 10, AudioSamples.Rate * 0.48f) / AudioSamples.Rate);
        a1 = 1 / (1 + (g * (g + ringing)));
        a2 = g * a1;
        a3 = g * a2;
    }

    public float Low(float sample)
    {
        Step(sample, out _, out var low);
        return low;
    }

    /// <summary>Only what lies near the pitch, as loud there as it came in.</summary>
    public float Band(float sample)
    {
        Step(sample, out var band, out _);
        return band * ringing;
    }

    public float High(float sample)
    {
        Step(sample, out var band, out var low);
        return sample - (ringing * band) - low;
    }

    private void Step(float sample, out float band, out float low)
    {
        var rest = sample - second;
        band = (a1 * first) + (a2 * rest);
        low = second + (a2 * first) + (a3 * rest);
        first = (2 * band) - first;
        second = (2 * low) - second;
    }
}
