namespace Tallowen.Run.Hud;

/// <summary>Lets a counter jump out of its line and settle again.</summary>
public sealed class Jump : CueBinder
{
    /// <summary>What it gains at most.</summary>
    public float amount = 0.22f;

    /// <summary>Real seconds.</summary>
    public float duration = 0.2f;

    private float left;

    protected override void OnCue() => left = duration;

    protected override void OnUpdate(in FrameTime time)
    {
        if (left <= 0) return;
        left = MathF.Max(0, left - time.RealDelta);
        Owner.Scale = new(1 + (amount * left / duration));
    }
}
