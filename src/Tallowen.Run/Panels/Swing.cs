namespace Tallowen.Run.Panels;

/// <summary>Lets something that hangs swing at a cue, and come to rest.</summary>
public sealed class Swing : CueBinder
{
    /// <summary>Degrees at first.</summary>
    public float amount = 7;

    /// <summary>Real seconds.</summary>
    public float duration = 0.9f;

    private float left;

    protected override void OnCue() => left = duration;

    protected override void OnUpdate(in FrameTime time)
    {
        if (left <= 0) return;
        left = MathF.Max(0, left - time.RealDelta);
        var rest = left / duration;
        Owner.Angles = new(0, 0, amount * rest * MathF.Sin((1 - rest) * MathF.Tau * 2));
    }
}
