/*
 * Finds the player's episode once at the start and works out the scroll position that centres it
 * in its chapter's view. Whenever one of the views is enabled, Center waits a frame and then
 * scrolls there, by animation or at once. Scroll changes move the face along with the episode and
 * show a button while the face is clipped. Both buttons start the animation back to the same
 * target, which OnUpdate carries out.
 */
namespace Tallowen.Menus.Story;

/// <summary>
/// Scrolls the map of a chapter that is higher than its view to the player's episode, keeps his face over that,
/// and shows a way back at the edge behind which it has been scrolled.
/// </summary>
public sealed class UILevelScrollAssist : Component
{
    private static readonly Log Log = new(typeof(UILevelScrollAssist));

    /// <summary>From the middle of the episode to the face.</summary>
    public Vector2 offset;

    /// <summary>Seconds that scrolling takes.</summary>
    public float duration = 2;
    public ButtonControl? topButton;
    public ButtonControl? bottomButton;

    /// <summary>The face; it lies beside the scrolled content, below the same mask.</summary>
    public required Rect followHead;
    public required Graphic playerHeadRenderer;

    /// <summary>The maps and views of the three chapters.</summary>
    public required CanvasData[] canvasDataList;
    public required UIScrollRect swordLegendScroll;
    public required UIScrollRect barracksScroll;
    public required UIScrollRect dragonValleyScroll;

    /// <summary>
    /// Stays null when InitData finds no usable level; scrolling and following then do nothing.
    /// </summary>
    private UIScrollRect? current;
    private Vector2 currentLevelNode;
    /// <summary>
    /// The normalized position for the episode, with 0 at the bottom; targetNormalizedPosition
    /// takes it over in Center.
    /// </summary>
    private float centredAt;
    private float targetNormalizedPosition;
    private float timer;
    private bool useAnimator;

    /// <summary>
    /// The order is that of the chapters: ChapterID 1 is the first entry, and canvasDataList must
    /// have the same order.
    /// </summary>
    private UIScrollRect[] Views => [swordLegendScroll, barracksScroll, dragonValleyScroll];

    protected override void OnStart()
    {
        // Has to come before Center runs, which needs current and centredAt.
        InitData();
        foreach (var view in Views)
        {
            view.OnEnableEvent.Raised += OnEnableInitScroll;
            view.Changed += UpdatePlayerScroll;
        }

        if (topButton is not null) topButton.Clicked += ButtonSetPosition;
        if (bottomButton is not null) bottomButton.Clicked += ButtonSetPosition;
        OnEnableInitScroll(0);
    }

    protected override void OnUpdate(in FrameTime time)
    {
        if (!useAnimator || current is null) return;
        timer += time.Delta;
        // The step starts from the present position, not from where the scroll began, so the share
        // applies to the distance that is left: with duration 2 and timer at 1, half of the rest
        // is covered in that update.
        var position = Maths.Lerp(current.VerticalNormalizedPosition, targetNormalizedPosition, duration <= 0 ? 1 : timer / duration);
        current.VerticalNormalizedPosition = position;
        // Ends when the time is up or the target is practically reached, often the earlier of the
        // two by far.
        if (timer < duration && !Maths.Approximately(position, targetNormalizedPosition)) return;
        (useAnimator, timer) = (false, 0);
    }

    protected override void OnDestroy()
    {
        foreach (var view in Views)
        {
            view.OnEnableEvent.Raised -= OnEnableInitScroll;
            view.Changed -= UpdatePlayerScroll;
        }

        if (topButton is not null) topButton.Clicked -= ButtonSetPosition;
        if (bottomButton is not null) bottomButton.Clicked -= ButtonSetPosition;
    }

    /// <summary>Finds the episode that was played last, or that this has opened.</summary>
    private void InitData()
    {
        var levels = GameStateManager.Instance.LevelNodeList.Count;
        if (levels == 0 || PlayerCharacter.Instance.PlayerMsg is not { } player) return;
        // The ID is held between 1 and the number of levels: 0 becomes 1, and with 30 levels 31
        // becomes 30.
        var level = GameDataSet.Instance.GetLevelData(Math.Clamp(player.CacheLevelID, 1, levels));
        if (level is null || level.ChapterID < 1 || level.ChapterID > Math.Min(Views.Length, canvasDataList.Length)) return;

        current = Views[level.ChapterID - 1];
        var map = canvasDataList[level.ChapterID - 1];
        var chapter = GameDataSet.Instance.GetLevelChapterData(level.ChapterID);
        var place = chapter?.levelIDs.IndexOf(level.LevelID) ?? 0;
        // A map node belongs to the episode when the index in its metadata equals the episode's
        // place in the chapter's levelIDs; with no match the map's origin is used.
        currentLevelNode = map.nodeList.Find(node => NodeMetadata.Read(node.Metadata, Log)?.data is NodeMetadata.LevelData episode
            && episode.index == place)?.AnchoredPosition ?? Vector2.Zero;
        var view = current.Viewport.Size.Y;
        // With a map of 3000, a view of 1000 and a node at 1500, this is (1500 - 500) / 2000 =
        // 0.5. Nodes near an end are held at 0 or 1, and a map no higher than the view gives 0
        // without dividing.
        centredAt = map.height <= view ? 0 : Maths.Clamp01((currentLevelNode.Y - (view / 2)) / (map.height - view));
    }

    private void OnEnableInitScroll(int index) => StartRoutine(Center());

    private IEnumerator<Wait> Center()
    {
        // The view has its size and content then.
        yield return Wait.Frame;
        if (current is not null)
        {
            // The target starts at 0, so the first run animates to any other position; later runs
            // find it equal and jump there.
            if (targetNormalizedPosition == centredAt) current.VerticalNormalizedPosition = centredAt;
            else (targetNormalizedPosition, useAnimator, timer) = (centredAt, true, 0);
        }

        UpdatePlayerScroll(default);
        // Comes after UpdatePlayerScroll, which may just have shown a button, so that a view opens
        // with both hidden.
        ShowButtons(false, false);
        // The face isn't part of the scrolled content, so it has to be hidden here when the view
        // of its chapter isn't active.
        followHead.Owner.Active = current?.Owner.ActiveInScene != false;
    }

    private void UpdatePlayerScroll(Vector2 position)
    {
        if (current is null) return;
        // Map positions count from the content's lower left corner, hence Local.Min is added
        // before the change to world space.
        var place = current.Content.Owner.ToWorld(new Vector3(current.Content.Local.Min + currentLevelNode + offset, 0));
        followHead.Owner.WorldPosition = place;
        var isHidden = playerHeadRenderer.IsClipped;
        // Comparing with the middle is enough, since a clipped face lies beyond one edge or the
        // other.
        var isAbove = place.Y > current.Viewport.Area.Center.Y;
        ShowButtons(isHidden && isAbove, isHidden && !isAbove);
    }

    private void ButtonSetPosition()
    {
        (useAnimator, timer) = (true, 0);
        ShowButtons(false, false);
    }

    private void ShowButtons(bool top, bool bottom)
    {
        if (topButton is not null) topButton.Owner.Active = top;
        if (bottomButton is not null) bottomButton.Owner.Active = bottom;
    }
}
