namespace Tallowen.Engine.Widgets.Motions;

/// <summary>Lets the one main button swell and sink slowly.</summary>
public sealed class Breathe : Motion
{
    public float amount = 0.018f;

    /// <summary>Breaths a second.</summary>
    public float rate = 0.6f;

    internal override bool Apply(ref Matrix3x2 step, ref Color tint)
    {
        var size = 1 + (amount * MathF.Sin((float)(Clock.RealTime * rate % 1) * MathF.Tau));
        step = Matrix3x2.CreateScale(size, Owner.Rect?.Area.Center ?? default);
        return true;
    }
}
