namespace Tallowen.Engine.Widgets.Pages;

/// <summary>Shows one of several pages side by side; a drag or a press of an arrow turns to the next.</summary>
public sealed class PageViewer : Component, IDragBegin, IDrag, IDragEnd
{
    /// <summary>Seconds to turn a page.</summary>
    public float duration = 1;

    /// <summary>Pages lie above each other.</summary>
    public bool vertical;
    public required Rect viewPort;

    /// <summary>Its children are the pages.</summary>
    public required Rect contentTransform;

    /// <summary>Its children are dots; the one of the current page is shown.</summary>
    public SceneObject? pagePointContent;

    private Vector2? firstPage;
    private Vector2 turnStart;
    private int currentIndex;
    private int defaultIndex;
    private int nextIndex;
    private bool isAutoTransition;
    private float timer;

    /// <summary>The current page is another one.</summary>
    public event Action? Changed;

    /// <summary>Set, it is only told: the view doesn't turn.</summary>
    public int CurrentIndex
    {
        get => currentIndex;
        set
        {
            if (currentIndex == value) return;
            currentIndex = value;
            ShowPoint();
            Changed?.Invoke();
        }
    }

    /// <summary>The page shown first; a new one is jumped to.</summary>
    public int DefaultIndex
    {
        get => defaultIndex;
        set
        {
            if (defaultIndex == value) return;
            defaultIndex = value;
            ScrollDefaultPage();
        }
    }

    private int LastIndex => Math.Max(0, contentTransform.Owner.Children.Count - 1);

    public void ScrollDefaultPage()
    {
        isAutoTransition = false;
        contentTransform.AnchoredPosition = PlaceOf(defaultIndex);
        CurrentIndex = defaultIndex;
    }

    /// <summary>Like a drag to the right: turns to the page before, on the left.</summary>
    public void SwitchNextPageHandler() => Turn(new Vector2(1, 0));

    /// <summary>Like a drag to the left: turns to the page after, on the right.</summary>
    public void SwitchPrePageHandler() => Turn(new Vector2(-1, 0));

    public void OnDragBegin(PointerEvent pointer) => nextIndex = PageTowards(pointer.Position - pointer.PressPosition);

    /// <summary>The page stays until the finger is lifted.</summary>
    public void OnDrag(PointerEvent pointer)
    {
    }

    public void OnDragEnd(PointerEvent pointer) => StartTurning();

    protected override void OnActivate()
    {
        ScrollDefaultPage();
        ShowPoint();
    }

    protected override void OnUpdate(in FrameTime time)
    {
        if (!isAutoTransition) return;
        timer += time.Delta;
        contentTransform.AnchoredPosition = Maths.Lerp(turnStart, PlaceOf(nextIndex), duration <= 0 ? 1 : timer / duration);
        if (timer <= duration) return;
        isAutoTransition = false;
        CurrentIndex = nextIndex;
    }

    private void Turn(Vector2 drag)
    {
        if (isAutoTransition) return;
        nextIndex = PageTowards(drag);
        StartTurning();
    }

    /// <summary>The page that a drag leads to; the current one at both ends and while a page is turned.</summary>
    private int PageTowards(Vector2 drag)
    {
        if (isAutoTransition) return nextIndex;
        var way = vertical ? drag.Y : drag.X;
        return Math.Clamp(currentIndex - Math.Sign(way), 0, LastIndex);
    }

    private void StartTurning()
    {
        if (isAutoTransition || nextIndex == currentIndex) return;
        isAutoTransition = true;
        timer = 0;
        turnStart = contentTransform.AnchoredPosition;
    }

    private Vector2 PlaceOf(int page)
    {
        firstPage ??= contentTransform.AnchoredPosition;
        return firstPage.Value - (page * (vertical ? viewPort.Size with { X = 0 } : viewPort.Size with { Y = 0 }));
    }

    private void ShowPoint()
    {
        if (pagePointContent is null) return;
        for (var i = 0; i < pagePointContent.Children.Count; i++) pagePointContent.Children[i].Active = i == currentIndex;
    }
}
