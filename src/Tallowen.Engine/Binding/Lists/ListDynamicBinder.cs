/*
 * Shows a list in a scroll view with rows just for the entries inside the viewport. OnBind makes a
 * ListDynamicBinding, which calls back here: GetDynamicList tells it the visible indexes,
 * CreateViewItem and ReleaseViewItem lend and take back rows, and RefreshView sizes the content
 * and places the rows. Scrolling just sets dirtyFlag, and OnLateUpdate then updates the rows once
 * for the frame. Free rows lie in a shared ViewPool if one is found, otherwise in cachedViewQueue.
 */
namespace Tallowen.Engine.Binding.Lists;

/// <summary>Shows a long list in a scroll view with rows only for what can be seen.</summary>
public sealed class ListDynamicBinder : Binder, IDynamicViewFactory
{
    /// <summary>The list's property; without one the source itself is the list.</summary>
    public SourcePath? path;
    public required Template itemTemplate;

    /// <summary>What one entry takes along the list, in canvas units.</summary>
    public required float itemSize;

    /// <summary>Free room between two entries.</summary>
    public float spacing;
    public ScrollViewType viewType = ScrollViewType.Vertical;
    public bool usePool;

    private readonly List<int> indexList = [];
    private readonly Queue<SceneObject> cachedViewQueue = new();
    private ListDynamicBinding binding = null!;
    private ScrollControl? scrollRect;
    private ViewPool? viewPool;
    private bool dirtyFlag;

    /// <summary>The way the list runs.</summary>
    public enum ScrollViewType
    {
        Horizontal,
        Vertical,
    }

    /// <summary>
    /// Distance between the starts of two neighbouring entries: size 40 and spacing 10 give 50.
    /// </summary>
    private float Step => itemSize + spacing;

    private bool IsVertical => viewType == ScrollViewType.Vertical;

    public SceneObject CreateViewItem()
    {
        var content = scrollRect!.Content.Owner;
        if (viewPool is null && !cachedViewQueue.TryPeek(out _)) return Rows.Make(itemTemplate, content);
        var view = viewPool is null ? cachedViewQueue.Dequeue() : viewPool.GetViewItem();
        view.Active = true;
        view.SetParent(content, keepWorldPose: false);
        return view;
    }

    public void ReleaseViewItem(SceneObject view)
    {
        if (viewPool is not null)
        {
            viewPool.ReleaseViewItem(view);
            return;
        }

        view.Active = false;
        cachedViewQueue.Enqueue(view);
    }

    public List<int> GetDynamicList()
    {
        // The one list is filled anew at each call, so a result kept from an earlier call changes
        // with it.
        indexList.Clear();
        var last = binding.Count - 1;
        if (last < 0) return indexList;
        var (scrolled, shown) = Window();
        // With a step of 50, 120 scrolled and 200 shown, first is 2 and last is 320 / 50 = 6.
        // Clamping keeps both inside the list when it is scrolled past an end.
        var first = Math.Clamp((int)(scrolled / Step), 0, last);
        last = Math.Clamp((int)((scrolled + shown) / Step), 0, last);
        for (var i = first; i <= last; i++) indexList.Add(i);
        return indexList;
    }

    public void RefreshView()
    {
        // The last entry has no spacing after it: 10 entries at a step of 50 with spacing 10 take
        // 490. An empty list would give -10, hence the zero.
        var total = Math.Max(0, (binding.Count * Step) - spacing);
        scrollRect!.Content.SizeDelta = IsVertical ? scrollRect.Content.SizeDelta with { Y = total } : scrollRect.Content.SizeDelta with { X = total };
        foreach (var (index, view) in binding.BindingDictionary)
            if (view.Get<Rect>() is { } rect) rect.Place = IsVertical ? Place.Top(itemSize, index * Step) : Place.Left(itemSize, index * Step);
    }

    protected override void OnBind()
    {
        scrollRect = Require<ScrollControl>("Require ScrollRect Component");
        if (scrollRect is null) return;
        if (usePool) viewPool = ViewPoolManager.Instance?.GetPool(itemTemplate);
        // The field must be set before Add, as the binding calls GetDynamicList and RefreshView,
        // which read it.
        binding = new ListDynamicBinding(path, this);
        Add(binding, path?.SourceName);
        scrollRect.Changed += OnScrolled;
    }

    protected override void OnLateUpdate(in FrameTime time)
    {
        if (!dirtyFlag) return;
        dirtyFlag = false;
        if (!binding.IsBound) return;
        // UpdateItems only swaps rows; RefreshView has to follow to place the new ones.
        binding.UpdateItems();
        RefreshView();
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        if (scrollRect is not null) scrollRect.Changed -= OnScrolled;
        foreach (var view in cachedViewQueue) view.Destroy();
    }

    /// <summary>How far the list is scrolled from its first entry, and how much of it the viewport shows.</summary>
    private (float Scrolled, float Shown) Window()
    {
        var viewport = scrollRect!.Viewport.Local;
        var content = scrollRect.Content.Local;
        var place = scrollRect.Content.Owner.Position;
        // Vertical measures the content's top edge above the viewport's, horizontal the viewport's
        // left edge past the content's, so both grow while scrolling away from the first entry.
        return IsVertical
            ? (place.Y + content.Max.Y - viewport.Max.Y, viewport.Height)
            : (viewport.X - content.X - place.X, viewport.Width);
    }

    private void OnScrolled(Vector2 position) => dirtyFlag = true;
}
