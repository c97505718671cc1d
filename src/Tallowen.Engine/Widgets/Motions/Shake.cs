namespace Tallowen.Engine.Widgets.Motions;

/// <summary>Shakes a widget from side to side: something was refused, or something heavy came down.</summary>
public sealed class Shake : CueMotion
{
    /// <summary>To each side, in canvas units.</summary>
    public float width = 18;

    protected override Matrix3x2 StepAt(float share) => Matrix3x2.CreateTranslation(width * MathF.Sin(share * MathF.PI * 6) * (1 - share), 0);
}
