namespace Tallowen.Engine.Widgets.Scrolling;

/// <summary>Scrolls a view to its lower end whenever its number of entries changes.</summary>
public sealed class CrushLevelScrollRectAssit : Component
{
    public required ScrollControl scroll;
    public float duration = 0.5f;

    private Timer timer;
    private int lastChildCount;
    private bool startScroll;

    protected override void OnStart() => timer = new Timer(duration);

    protected override void OnActivate() => Stop();

    protected override void OnDeactivate() => Stop();

    protected override void OnUpdate(in FrameTime time)
    {
        if (startScroll)
        {
            timer.Update();
            scroll.VerticalNormalizedPosition = Maths.Lerp(scroll.VerticalNormalizedPosition, 0, timer.NormalizedTime);
            startScroll = !timer.IsEnd;
        }

        var count = scroll.Content.Owner.Children.Count;
        if (count == lastChildCount) return;
        lastChildCount = count;
        if (Maths.Approximately(scroll.VerticalNormalizedPosition, 0)) return;
        timer.Reset();
        startScroll = true;
    }

    private void Stop()
    {
        startScroll = false;
        timer.Reset();
    }
}
