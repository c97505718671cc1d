namespace Tallowen.Engine.Widgets.Motions;

/// <summary>Drops a widget onto its string when it appears and lets it swing out; its neighbours follow one after another.</summary>
public sealed class HangIn : Motion
{
    /// <summary>Degrees of the first swing.</summary>
    public float angle = 9;
    public float seconds = 0.9f;

    /// <summary>Between one widget and the next beside it.</summary>
    public float delay = 0.04f;

    /// <summary>How far above its place it begins, in canvas units.</summary>
    public float height = 90;

    private const float DropSeconds = 0.16f;

    private double start;

    internal override bool Apply(ref Matrix3x2 step, ref Color tint)
    {
        var time = (float)(Clock.RealTime - start) - (delay * Owner.Index);
        if (time >= seconds) return false;
        var drop = Math.Clamp(time / DropSeconds, 0, 1);
        var area = Owner.Rect?.Area ?? default;
        var left = 1 - MathF.Max(0, time / seconds);
        var turn = angle * Maths.ToRadians * MathF.Sin(MathF.Max(0, time) * 11) * left * left;
        step = Matrix3x2.CreateRotation(turn, new(area.Center.X, area.Max.Y)) * Matrix3x2.CreateTranslation(0, height * (1 - drop));
        tint = tint with { A = tint.A * drop };
        return true;
    }

    protected override void OnActivate() => start = Clock.RealTime;
}
