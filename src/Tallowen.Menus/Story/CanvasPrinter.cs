/*
 * Shows a large canvas through a scroll view while only the widgets of the visible bands are
 * active. Begin hooks onto the scroll view one frame late; from then on scrolling only sets
 * isDirty, and OnLateUpdate calls Refresh at most once a frame. Refresh compares the bands now in
 * sight with those before, and Add and Remove count for each node how many visible bands hold it.
 * At zero the view is parked by template, and Create takes it from there before making a new one.
 */
namespace Tallowen.Menus.Story;

/// <summary>Keeps the widgets of a canvas only as long as the scroll view beside it shows their bands; what scrolls away is used again.</summary>
public sealed class CanvasPrinter : Component
{
    public required CanvasData data;
    public bool enableDebug;

    private static readonly Log Log = new(typeof(CanvasPrinter));

    /// <summary>
    /// Holds only nodes in sight. Node is a record and compares by value, so its Index is what
    /// keeps two otherwise equal nodes apart.
    /// </summary>
    private readonly Dictionary<CanvasData.Node, Widget> widgets = [];
    private readonly List<Widget> drawn = [];
    /// <summary>
    /// Inactive views that wait for any node of the same template.
    /// </summary>
    private readonly Dictionary<Template, Queue<SceneObject>> parked = [];
    private List<CanvasData.Section> shown = [];
    private List<CanvasData.Section> next = [];
    private ScrollControl? scroll;
    private bool hasWaited;
    private bool isDirty;

    public delegate void ObjectDelegate(in ObjectEventArgs args);

    /// <summary>A widget stands in its place.</summary>
    public event ObjectDelegate? ObjectCreated;

    /// <summary>A widget was taken away.</summary>
    public event ObjectDelegate? ObjectDestroyed;

    /// <summary>One widget of each kind waits from the start, so that its pictures can be made ready with the screen.</summary>
    protected override void OnCreate()
    {
        foreach (var node in data.nodeList)
            if (!parked.ContainsKey(node.Template)) (parked[node.Template] = new()).Enqueue(Make(node));
    }

    protected override void OnLateUpdate(in FrameTime time)
    {
        if (scroll is null)
        {
            // The scroll view has its size in the next frame.
            if (hasWaited) Begin();
            hasWaited = true;
        }

        if (!isDirty) return;
        isDirty = false;
        Refresh();
    }

    protected override void OnDestroy()
    {
        if (scroll is not null) scroll.Changed -= MarkDirty;
    }

    private static void CallAll<T>(List<T> from, List<T> without, Action<T> action)
    {
        foreach (var item in from)
            if (!without.Contains(item)) action(item);
    }

    private void Begin()
    {
        scroll = Owner.Get<ScrollControl>()!;
        scroll.Content.Place = Place.At(0, 0, width: data.width, height: data.height);
        scroll.Changed += MarkDirty;
        isDirty = true;
    }

    private void MarkDirty(Vector2 position) => isDirty = true;

    private void Refresh()
    {
        // The content moves down as the view goes up, so its negated Y is the height of the lower
        // edge in sight.
        var low = -scroll!.Content.AnchoredPosition.Y;
        var last = data.sectionList.Count - 1;
        // With bands of 400, a lower edge at 500 and a viewport of 1000, the bands 1 to 3 are in
        // sight. Clamping covers a pull beyond either end; it needs at least one band, as
        // Math.Clamp throws when its maximum is below its minimum.
        var from = Math.Clamp((int)(low / data.sectionHeight), 0, last);
        var to = Math.Clamp((int)((low + scroll.Viewport.Size.Y) / data.sectionHeight), 0, last);
        // The range is unbroken, so an equal count and first index mean the same bands. At the
        // first call shown is empty, the counts differ, and shown[0] isn't read.
        if (shown.Count == to - from + 1 && shown[0].Index == from) return;

        next.Clear();
        for (var i = from; i <= to; i++) next.Add(data.sectionList[i]);

        // What both bands hold keeps its widget.
        CallAll(next, shown, Add);
        // Must come after Add: a node that reaches from the leaving band into the new one goes
        // from one reference to two and back to one. The other way round it would drop to zero and
        // be parked for nothing.
        CallAll(shown, next, Remove);
        // A reused view keeps its old place among its siblings, so the order is set anew from the
        // node indices.
        drawn.Sort(static (a, b) => a.Node.Index.CompareTo(b.Node.Index));
        for (var i = 0; i < drawn.Count; i++) drawn[i].View.Index = i;
        (shown, next) = (next, shown);
    }

    private void Add(CanvasData.Section section)
    {
        if (enableDebug) Log.Info($"Add section: {section.Index}");
        foreach (var node in section.Children) (widgets.GetValueOrDefault(node) ?? Create(node)).ReferencedCount++;
    }

    private void Remove(CanvasData.Section section)
    {
        if (enableDebug) Log.Info($"Remove section: {section.Index}");
        foreach (var node in section.Children)
            if (widgets.TryGetValue(node, out var widget) && --widget.ReferencedCount == 0) Park(widget);
    }

    private static void Put(SceneObject view, CanvasData.Node node) =>
        view.Rect!.Place = Place.At(0, 0, node.AnchoredPosition.X, node.AnchoredPosition.Y, node.SizeDelta.X, node.SizeDelta.Y) with { Pivot = new(0.5f) };

    private SceneObject Make(CanvasData.Node node)
    {
        var view = node.Template.Make(active: false, Owner.Get<ScrollControl>()!.Content.Owner);
        Put(view, node);
        return view;
    }

    private Widget Create(CanvasData.Node node)
    {
        if (!parked.TryGetValue(node.Template, out var free)) parked[node.Template] = free = new();
        var view = free.Count > 0 ? free.Dequeue() : Make(node);
        // A parked view still has the place and size of the node it served before.
        Put(view, node);
        view.Active = true;
        var widget = new Widget(node, view);
        widgets.Add(node, widget);
        drawn.Add(widget);
        // Raised for reused views too, so a listener has to set whatever depends on the node each
        // time.
        ObjectCreated?.Invoke(new(node, view));
        return widget;
    }

    private void Park(Widget widget)
    {
        widget.View.Active = false;
        // The queue is there already, since Create adds a missing one before any widget of that
        // template exists.
        parked[widget.Node.Template].Enqueue(widget.View);
        widgets.Remove(widget.Node);
        drawn.Remove(widget);
        ObjectDestroyed?.Invoke(new(widget.Node, widget.View));
    }

    /// <summary>A place of the canvas and the widget that stands there.</summary>
    public readonly record struct ObjectEventArgs(CanvasData.Node Node, SceneObject Instance);

    private sealed class Widget(CanvasData.Node node, SceneObject view)
    {
        public CanvasData.Node Node => node;

        public SceneObject View => view;

        /// <summary>Bands in sight that hold it.</summary>
        public int ReferencedCount { get; set; }
    }
}
