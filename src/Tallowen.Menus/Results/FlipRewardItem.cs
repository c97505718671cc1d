namespace Tallowen.Menus.Results;

/// <summary>Turns a card over each time it is shown, whatever the game's time does; then only its front is left.</summary>
public sealed class FlipRewardItem : Component
{
    public float duration = 0.3f;

    /// <summary>Seconds between the card of one cell and that of the next.</summary>
    public float step;

    /// <summary>Degrees over the share of the time.</summary>
    public Curve animationCurve = Curve.EaseInOut(0, 0, 1, 90);

    /// <summary>What turns; the card itself unless said otherwise.</summary>
    public SceneObject? target;

    /// <summary>The front; by default the first group of the cell.</summary>
    public Group? content;

    private Timer timer;

    private SceneObject? Cell => Owner.Parent;

    protected override void OnActivate()
    {
        target ??= Owner;
        content ??= Cell?.GetBelow<Group>();
        timer = new(duration, ignoreScale: true);
        if (Cell is { } cell) timer.IncreaseTimer(-step * cell.Index);
        content?.Alpha = 0;
    }

    protected override void OnUpdate(in FrameTime time)
    {
        timer.Update();
        target!.Angles = new(0, animationCurve.At(timer.NormalizedTime), 0);
        if (!timer.IsEnd) return;
        content?.Alpha = 1;
        Owner.Active = false;
    }
}
