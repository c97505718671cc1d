namespace Tallowen.Art.Synth;

/// <summary>A line through points of time and value: how a pitch or a loudness goes on.</summary>
public sealed class Contour(params (float Time, float Value)[] points)
{
    private int last;

    public static implicit operator Contour(float value) => new((0, value));

    /// <summary>Quick to come and as quick to go as asked.</summary>
    public static Contour Hit(float seconds, float gain = 1, float attack = 0.002f) =>
        new((0, 0), (attack, gain), (seconds * 0.25f, gain * 0.42f), (seconds * 0.55f, gain * 0.12f), (seconds, 0));

    /// <summary>The value at a time; before the first and after the last point it stands still.</summary>
    public float At(float time)
    {
        if (time <= points[0].Time) return points[0].Value;
        if (time >= points[^1].Time) return points[^1].Value;
        if (points[last].Time > time) last = 0;
        while (points[last + 1].Time < time) last++;
        var (from, a) = points[last];
        var (to, b) = points[last + 1];
        return a + ((b - a) * (time - from) / (to - from));
    }
}
