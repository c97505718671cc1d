namespace Tallowen.Menus.Results;

/// <summary>Turns a card over each time it is shown, whatever the game's time does; then only its front is left.</summary>
public sealed class FlipRewardItem : Component
{
    public float duration = 0.3f;

    /// <summary>Degrees over the share of the time.</summary>
    public Curve animationCurve = Curve.EaseInOut(0, 0, 1, 180);

    /// <summary>What turns.</summary>
    public required SceneObject target;

    /// <summary>The front.</summary>
    public required Group content;

    private Timer timer;

    protected override void OnActivate()
    {
        timer = new(duration, ignoreScale: true);
        content.Alpha = 0;
    }

    protected override void OnUpdate(in FrameTime time)
    {
        timer.Update();
        target.Angles = new(0, animationCurve.At(timer.NormalizedTime), 0);
        if (!timer.IsEnd) return;
        content.Alpha = 1;
        Owner.Active = false;
    }
}
