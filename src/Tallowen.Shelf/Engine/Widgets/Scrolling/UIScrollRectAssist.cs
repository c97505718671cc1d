/*
 * Scrolls a column of pages to the current page, either at once or as a timed roll. Setting a page
 * or node looks up its scene object, and after each activation the first update that already has a
 * node jumps to the page. ScrollPage, which both buttons call too, only notes the starting
 * position and sets a flag; OnUpdate then moves the view frame by frame. Both ways end by raising
 * RollDoneEvent. Scroll changes compare the node's height with the view and show the button at the
 * edge it lies behind.
 */
using Tallowen.Engine.Binding.Lists;

namespace Tallowen.Engine.Widgets.Scrolling;

/// <summary>
/// A column of pages that opens at the current one. While the current node is out of sight, a button at that edge leads back to it.
/// Each page is a child of the view's content and has a collection binder that holds its nodes.
/// </summary>
public sealed class UIScrollRectAssist : Component, IStoryModelPage
{
    public ScrollControl? scrollRect;
    public ButtonControl? topRollBackButton;
    public ButtonControl? bottomRollBackButton;
    public float duration = 0.3f;

    private SceneObject? currentPageObj;
    private SceneObject? currentNodeObj;
    private int contentChildCount;
    private int currentPage;
    private int currentNode;
    private float rollStart;
    private float timer;
    private bool isRollBacking;
    /// <summary>
    /// Set until the jump has been made; OnActivate sets it again, so each activation starts at the
    /// current page.
    /// </summary>
    private bool isNeedRollBackCurrentNode = true;

    public event Action? RollDoneEvent;

    public string BgPrefabName { get; set; } = "";

    public int ContentChildCount
    {
        get => contentChildCount;
        set
        {
            // A count of 0 is ignored, so the last known count stays in use for PagePosition.
            if (value != 0) contentChildCount = value;
        }
    }

    /// <summary>Only the first value can be 0.</summary>
    public int CurrentPage
    {
        get => currentPage;
        set
        {
            if (value < 1) return;
            currentPage = value;
            UpdateCurrentNodeObj();
        }
    }

    public int CurrentNode
    {
        get => currentNode;
        set
        {
            if (value < 0) return;
            currentNode = value;
            UpdateCurrentNodeObj();
        }
    }

    /// <summary>The first page lies at the top, the last at the bottom.</summary>
    private float PagePosition => contentChildCount < 2 ? contentChildCount : (float)Math.Max(0, contentChildCount - currentPage - 1) / (contentChildCount - 1);

    public void ScrollPage()
    {
        // Roll relies on this check: isRollBacking becomes true nowhere else, so scrollRect is set
        // whenever Roll runs.
        if (scrollRect is null) return;
        (rollStart, timer, isRollBacking) = (scrollRect.VerticalNormalizedPosition, 0, true);
    }

    protected override void OnStart()
    {
        if (scrollRect is not null) scrollRect.Changed += ScrollRectScroll;
        if (topRollBackButton is not null) topRollBackButton.Clicked += ScrollPage;
        if (bottomRollBackButton is not null) bottomRollBackButton.Clicked += ScrollPage;
        ShowButtons(false, false);
    }

    /// <summary>
    /// A roll cut short by deactivation is dropped, because the jump puts the view at the target
    /// anyway.
    /// </summary>
    protected override void OnActivate() => (isNeedRollBackCurrentNode, isRollBacking) = (true, false);

    protected override void OnUpdate(in FrameTime time)
    {
        if (isNeedRollBackCurrentNode) JumpToPage();
        if (isRollBacking) Roll(time.Delta);
    }

    protected override void OnDestroy()
    {
        if (scrollRect is not null) scrollRect.Changed -= ScrollRectScroll;
        if (topRollBackButton is not null) topRollBackButton.Clicked -= ScrollPage;
        if (bottomRollBackButton is not null) bottomRollBackButton.Clicked -= ScrollPage;
    }

    /// <summary>As soon as there is a page with its node.</summary>
    private void JumpToPage()
    {
        if (currentNodeObj is null)
        {
            // The nodes may not exist yet, so the search is repeated in each update; a node found
            // here is used for the jump in the next one.
            UpdateCurrentNodeObj();
            return;
        }

        isNeedRollBackCurrentNode = false;
        // Position 1 is the top. With five pages, page 0 gives 4 / 4 = 1, page 1 gives 3 / 4 =
        // 0.75 and page 4 gives 0.
        if (scrollRect is not null) scrollRect.VerticalNormalizedPosition = PagePosition;
        RollDoneEvent?.Invoke();
    }

    private void Roll(float seconds)
    {
        // The check comes before the time is added, so the roll ends in the update after the one
        // that passed duration, and the position is written once more after the event.
        if (timer > duration)
        {
            isRollBacking = false;
            RollDoneEvent?.Invoke();
        }

        timer += seconds;
        // A duration of 0 or less counts as a full share, which avoids the division and reaches
        // the page in one step.
        scrollRect!.VerticalNormalizedPosition = Maths.Lerp(rollStart, PagePosition, duration <= 0 ? 1 : timer / duration);
    }

    private void UpdateCurrentNodeObj()
    {
        // currentPage is an index into the content's children. If the page, its binder or the node
        // isn't there yet, currentNodeObj keeps what it had.
        if (scrollRect?.Content?.Owner.Children is not { } pages || currentPage >= pages.Count) return;
        var binder = pages[currentPage].GetBelow<CollectionBinder>();
        currentPageObj = binder?.container ?? binder?.Owner;
        if (currentPageObj is not null && currentNode < currentPageObj.Children.Count) currentNodeObj = currentPageObj.Children[currentNode];
    }

    private void ScrollRectScroll(Vector2 position)
    {
        // A list that is rebuilt destroys its nodes; this call then only looks for the new one,
        // and the buttons follow at the next scroll change.
        if (currentNodeObj is not { IsDestroyed: false })
        {
            UpdateCurrentNodeObj();
            return;
        }

        var view = scrollRect!.Owner.Rect!.Area;
        var height = currentNodeObj.WorldPosition.Y;
        ShowButtons(top: height > view.Max.Y, bottom: height < view.Y);
    }

    private void ShowButtons(bool top, bool bottom)
    {
        if (topRollBackButton is not null) topRollBackButton.Owner.Active = top;
        if (bottomRollBackButton is not null) bottomRollBackButton.Owner.Active = bottom;
    }
}
