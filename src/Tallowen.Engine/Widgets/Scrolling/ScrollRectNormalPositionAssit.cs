namespace Tallowen.Engine.Widgets.Scrolling;

/// <summary>Puts a sideways view back to its start when it gets other entries.</summary>
public sealed class ScrollRectNormalPositionAssit : Component
{
    public ScrollControl? scroll;

    private int lastChidCount;

    protected override void OnUpdate(in FrameTime time)
    {
        if (scroll is null || scroll.Content.Owner.Children.Count == lastChidCount || MathF.Abs(scroll.NormalizedPosition.X) < 0.001f) return;
        scroll.NormalizedPosition = scroll.NormalizedPosition with { X = 0 };
        lastChidCount = scroll.Content.Owner.Children.Count;
    }
}
