using Tallowen.Engine.Binding;

namespace Tallowen.Engine.Widgets.Scrolling;

/// <summary>A scroll view whose bars are only seen while it moves, and which tells each time it appears.</summary>
public sealed class UIScrollRect : ScrollControl
{
    private Graphic?[]? bars;
    private bool isCanExecute;

    /// <summary>Raised with 0 each time the view appears.</summary>
    public IntEvent OnEnableEvent { get; set; } = new();

    /// <summary>Shows or hides the bars; the first call only looks for them.</summary>
    public void SetActiveScrollBar(bool isActive)
    {
        if (bars is null)
        {
            bars = [PlateOf(horizontalBar?.Owner), PlateOf(horizontalBar?.handle), PlateOf(verticalBar?.Owner), PlateOf(verticalBar?.handle)];
            return;
        }

        foreach (var bar in bars)
            if (bar is not null) bar.Enabled = isActive;

        static Graphic? PlateOf(SceneObject? part) => part?.Get<Graphic>();
    }

    public override void OnDragBegin(PointerEvent pointer)
    {
        isCanExecute = false;
        SetActiveScrollBar(true);
        base.OnDragBegin(pointer);
    }

    public override void OnDragEnd(PointerEvent pointer)
    {
        isCanExecute = true;
        base.OnDragEnd(pointer);
    }

    protected override void OnActivate()
    {
        OnEnableEvent.Invoke(0);
        SetActiveScrollBar(false);
        isCanExecute = false;
    }

    protected override void OnUpdate(in FrameTime time)
    {
        if (!isCanExecute || Velocity != Vector2.Zero) return;
        isCanExecute = false;
        SetActiveScrollBar(false);
    }
}
