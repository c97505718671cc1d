namespace Tallowen.Engine.Widgets.Scrolling;

/// <summary>Scrolls a view by itself from one place to another, over and over: the list of those who made it.</summary>
public sealed class UIAutoScrollRect : Component
{
    public required ScrollControl scrollRect;

    /// <summary>Seconds from the start to the end.</summary>
    public float duration = 3;
    public float startNormalPosition;
    public float endNormalPosition = 1;

    private float timer;

    public void Reset()
    {
        timer = 0;
        scrollRect.VerticalNormalizedPosition = startNormalPosition;
    }

    protected override void OnActivate() => Reset();

    protected override void OnUpdate(in FrameTime time)
    {
        if (timer > duration)
        {
            Reset();
            return;
        }

        timer += time.Delta;
        scrollRect.VerticalNormalizedPosition = Maths.Lerp(startNormalPosition, endNormalPosition, timer / duration);
    }
}
