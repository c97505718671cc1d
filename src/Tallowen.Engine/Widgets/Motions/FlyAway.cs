namespace Tallowen.Engine.Widgets.Motions;

/// <summary>Lets a panel that has just appeared leave: it turns, flies and fades, and stays away until it appears anew.</summary>
public sealed class FlyAway : Motion
{
    /// <summary>Where it goes, in canvas units.</summary>
    public Vector2 to = new(80, 700);
    public float degrees = -24;
    public float seconds = 0.5f;

    private double start;

    internal override bool Apply(ref Matrix3x2 step, ref Color tint)
    {
        var share = MathF.Min(1, (float)((Clock.RealTime - start) / seconds));
        var eased = share * share;
        step = Matrix3x2.CreateRotation(degrees * eased * MathF.PI / 180) * Matrix3x2.CreateTranslation(to * eased);
        tint = tint with { A = tint.A * (1 - (eased * eased)) };
        return true;
    }

    protected override void OnActivate() => start = Clock.RealTime;
}
