namespace Tallowen.Engine.Widgets.Motions;

/// <summary>Lets a panel slide into its place, a little too far and back, each time it appears.</summary>
public sealed class SlideIn : Motion
{
    /// <summary>Where it comes from, in canvas units.</summary>
    public Vector2 from = new(0, -160);
    public float seconds = 0.25f;

    private double start;

    internal override bool Apply(ref Matrix3x2 step, ref Color tint)
    {
        var share = (float)((Clock.RealTime - start) / seconds);
        if (share >= 1) return false;
        step = Matrix3x2.CreateTranslation(from * (1 - Overshoot(share)));
        tint = tint with { A = tint.A * MathF.Min(1, share * 2.5f) };
        return true;
    }

    protected override void OnActivate() => start = Clock.RealTime;

    private static float Overshoot(float share)
    {
        const float Back = 1.4f;
        share--;
        return 1 + (share * share * (((Back + 1) * share) + Back));
    }
}
