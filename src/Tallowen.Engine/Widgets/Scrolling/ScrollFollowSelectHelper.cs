using Tallowen.Engine.Binding;

namespace Tallowen.Engine.Widgets.Scrolling;

/// <summary>
/// After a press of an arrow, moves a row until its chosen entry can be seen as a whole.
/// It sits on the object whose children are the entries, each with a data context of its own.
/// </summary>
public sealed class ScrollFollowSelectHelper : Component
{
    public required ScrollControl scrollRect;
    public ButtonControl? leftDirectionBtn;
    public ButtonControl? rightDirectionBtn;

    /// <summary>The property of an entry's source that tells whether it is chosen.</summary>
    public required string propertyName;

    /// <summary>What it moves in a frame, as a share of the whole way.</summary>
    public float autoScrollDistance = 0.01f;

    /// <summary>So close to the edge it has arrived, in canvas units.</summary>
    public float excursionValue = 0.2f;

    private bool isArrived = true;

    public void ResetArrivedFlag() => isArrived = false;

    protected override void OnStart()
    {
        if (leftDirectionBtn is not null) leftDirectionBtn.Clicked += ResetArrivedFlag;
        if (rightDirectionBtn is not null) rightDirectionBtn.Clicked += ResetArrivedFlag;
    }

    protected override void OnLateUpdate(in FrameTime time)
    {
        if (isArrived) return;
        var view = scrollRect.Owner.Rect!.Area;
        foreach (var entry in Owner.Children)
        {
            if (!entry.Active || entry.Rect is not { } rect || !IsSelect(entry)) continue;
            Follow(rect.Area.Max.X - view.Max.X, autoScrollDistance);
            Follow(view.X - rect.Area.X, -autoScrollDistance);
        }
    }

    protected override void OnDestroy()
    {
        if (leftDirectionBtn is not null) leftDirectionBtn.Clicked -= ResetArrivedFlag;
        if (rightDirectionBtn is not null) rightDirectionBtn.Clicked -= ResetArrivedFlag;
    }

    private bool IsSelect(SceneObject entry) =>
        entry.GetBelow<DataContext>()?.Source is { } source && BindingUtility.GetPropertyValue(source, propertyName) is true;

    /// <param name="beyond">How far the entry stands out over the edge.</param>
    /// <param name="step">Brings it back.</param>
    private void Follow(float beyond, float step)
    {
        if (beyond < 0) return;
        var position = scrollRect.NormalizedPosition;
        var next = Maths.Clamp01(position.X + step);
        scrollRect.NormalizedPosition = position with { X = next };
        // At the end of the row there is nothing more to move.
        isArrived = beyond <= excursionValue || next == position.X;
    }
}
