namespace Tallowen.Engine.Widgets.Motions;

/// <summary>Lets a widget jump up once and settle.</summary>
public sealed class Pop : CueMotion
{
    /// <summary>How much larger it gets.</summary>
    public float amount = 0.22f;

    protected override Matrix3x2 StepAt(float share) =>
        Matrix3x2.CreateScale(1 + (amount * MathF.Sin(share * MathF.PI) * (1 - share) * 1.7f), Owner.Rect?.Area.Center ?? default);
}
