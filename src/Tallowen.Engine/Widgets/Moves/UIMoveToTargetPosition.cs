namespace Tallowen.Engine.Widgets.Moves;

/// <summary>Moves its widget to another each time it appears, and hides it there.</summary>
public sealed class UIMoveToTargetPosition : Component
{
    public required Rect target;
    public float duration;
    public bool isDisappear = true;

    /// <summary>Every move begins at the first place, and the widget is put back there in the end.</summary>
    public bool isNeedReset;

    private Vector3? home;
    private Vector3 start;
    private Vector3 end;
    private float timer;
    private bool isCanMove;

    protected override void OnActivate()
    {
        (isCanMove, timer) = (true, 0);
        start = isNeedReset ? home ??= Owner.WorldPosition : Owner.WorldPosition;
        end = target.Owner.WorldPosition;
    }

    protected override void OnUpdate(in FrameTime time)
    {
        if (!isCanMove) return;
        timer += time.Delta;
        Owner.WorldPosition = Maths.Lerp(start, end, duration <= 0 ? 1 : timer / duration);
        if (timer <= duration) return;
        isCanMove = false;
        if (isNeedReset) Owner.WorldPosition = start;
        Owner.Active = !isDisappear;
    }
}
