namespace Tallowen.Engine.Widgets.Motions;

/// <summary>Brings a widget down onto its place from near the eye, as a seal is stamped; its neighbours can follow one after another.</summary>
public sealed class StampIn : Motion
{
    /// <summary>How large it is when it appears.</summary>
    public float size = 2.4f;
    public float seconds = 0.2f;

    /// <summary>Seconds before it comes.</summary>
    public float delay;

    /// <summary>Seconds between one widget and the next beside it.</summary>
    public float step;

    /// <summary>How much it gives way when it lands.</summary>
    private const float Give = 0.12f;
    private const float GiveSeconds = 0.14f;

    private double start;

    internal override bool Apply(ref Matrix3x2 step, ref Color tint)
    {
        var time = (float)(Clock.RealTime - start) - delay - (this.step * Owner.Index);
        if (time >= seconds + GiveSeconds) return false;
        var fall = Math.Clamp(time / seconds, 0, 1);
        var scale = Maths.Lerp(size, 1, fall * fall) - (Give * MathF.Sin(MathF.Max(0, time - seconds) / GiveSeconds * MathF.PI));
        step = Matrix3x2.CreateScale(scale, Owner.Rect?.Area.Center ?? default);
        tint = tint with { A = tint.A * fall };
        return true;
    }

    protected override void OnActivate() => start = Clock.RealTime;
}
