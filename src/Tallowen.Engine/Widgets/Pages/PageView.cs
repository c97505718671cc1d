namespace Tallowen.Engine.Widgets.Pages;

/// <summary>
/// Pages above each other, of which one is seen: a pull up or down moves the old one out and the next one in. The
/// content's children are the pages.
/// </summary>
public sealed class PageView : Component, IDragBegin, IDrag, IDragEnd
{
    /// <summary>Seconds to change pages.</summary>
    public float duration = 1;
    public required Rect contentTransform;

    /// <summary>The one of the current page is shown.</summary>
    public SceneObject[] highLightPoint = [];

    private Vector2 home;
    private int currentIndex;
    private int nextIndex;
    private float timer;
    private bool isAutoTransition;

    public int CurrentIndex => currentIndex;

    private IReadOnlyList<SceneObject> Pages => contentTransform.Owner.Children;

    /// <summary>A pull upwards brings the page before, from below.</summary>
    private float Way => (nextIndex < currentIndex ? 1 : -1) * contentTransform.Size.Y;

    public void OnDragBegin(PointerEvent pointer)
    {
        if (isAutoTransition) return;
        nextIndex = Math.Clamp(currentIndex - Math.Sign(pointer.Position.Y - pointer.PressPosition.Y), 0, Math.Max(0, Pages.Count - 1));
        if (nextIndex == currentIndex) return;
        Pages[nextIndex].Active = true;
        Place(0);
    }

    public void OnDrag(PointerEvent pointer)
    {
        if (nextIndex != currentIndex && !isAutoTransition) Place(Math.Clamp((pointer.Position.Y - pointer.PressPosition.Y) / Way, 0, 1));
    }

    public void OnDragEnd(PointerEvent pointer)
    {
        if (nextIndex == currentIndex || isAutoTransition) return;
        isAutoTransition = true;
        timer = duration * Math.Clamp((pointer.Position.Y - pointer.PressPosition.Y) / Way, 0, 1);
    }

    protected override void OnStart()
    {
        for (var i = 0; i < Pages.Count; i++) Pages[i].Active = i == 0;
        if (Pages.Count > 0) home = Pages[0].Rect!.AnchoredPosition;
        ShowPoint();
    }

    protected override void OnUpdate(in FrameTime time)
    {
        if (!isAutoTransition) return;
        timer += time.Delta;
        Place(duration <= 0 ? 1 : Maths.Clamp01(timer / duration));
        if (timer <= duration) return;
        isAutoTransition = false;
        Pages[currentIndex].Active = false;
        currentIndex = nextIndex;
        ShowPoint();
    }

    private void Place(float share)
    {
        Pages[currentIndex].Rect!.AnchoredPosition = home + new Vector2(0, Way * share);
        Pages[nextIndex].Rect!.AnchoredPosition = home + new Vector2(0, Way * (share - 1));
    }

    private void ShowPoint()
    {
        for (var i = 0; i < highLightPoint.Length; i++) highLightPoint[i].Active = i == currentIndex;
    }
}
