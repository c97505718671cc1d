namespace Tallowen.Engine.Widgets.Motions;

/// <summary>Opens a widget from its upright middle to both sides, like the pages of a book, each time it appears.</summary>
public sealed class Unfold : Motion
{
    public float seconds = 0.22f;

    private double start;

    internal override bool Apply(ref Matrix3x2 step, ref Color tint)
    {
        var left = 1 - (float)((Clock.RealTime - start) / seconds);
        if (left <= 0) return false;
        step = Matrix3x2.CreateScale(1 - (left * left), 1, Owner.Rect?.Area.Center ?? default);
        return true;
    }

    protected override void OnActivate() => start = Clock.RealTime;
}
