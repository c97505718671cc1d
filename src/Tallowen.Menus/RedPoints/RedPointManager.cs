namespace Tallowen.Menus.RedPoints;

/// <summary>Counts what the player can claim or do, and lights the badges on the way there.</summary>
public sealed partial class RedPointManager : ScreenModel, IRedPoints
{
    public RedNodeItem[] itemArray = [];
    public RedNodeObserverItem[] observerArray = [];

    private readonly Dictionary<BaseNodeType, RedNodeItem> redNodeDic = [];
    private readonly Dictionary<ObserverType, RedNodeObserverItem> observerDic = [];

    public static RedPointManager? Instance => Scene.Find<RedPointManager>();

    public void AddItem(BaseNodeType category, object item)
    {
        if (!redNodeDic.TryGetValue(category, out var node) || node.OwnItemList.Contains(item)) return;
        node.OwnItemList.Add(item);
        Tell(node, 1);
    }

    public void RemoveItem(BaseNodeType category, object item)
    {
        if (redNodeDic.TryGetValue(category, out var node) && node.OwnItemList.Remove(item)) Tell(node, -1);
    }

    /// <summary>Counts at a badge and at all that it leads up to.</summary>
    public void RefreshObserverNodes(ObserverType observer, int delta)
    {
        if (!observerDic.TryGetValue(observer, out var node)) return;
        RefreshObserverNodeItem(observer, delta);
        foreach (var next in node.NextNodeItems) RefreshObserverNodes(next, delta);
    }

    /// <summary>Counts at this badge alone.</summary>
    public void RefreshObserverNodeItem(ObserverType observer, int delta)
    {
        if (!observerDic.TryGetValue(observer, out var node)) return;
        node.Count += delta;
        Light(observer, node.Count > 0);
    }

    protected override void OnBegin()
    {
        foreach (var item in itemArray) redNodeDic.Add(item.Category, item);
        foreach (var observer in observerArray) observerDic.Add(observer.Observer, observer);
    }

    private void Tell(RedNodeItem node, int delta)
    {
        foreach (var observer in node.ObserverNodes) RefreshObserverNodes(observer, delta);
    }

    /// <summary>A kind of thing, and the badges that it lights.</summary>
    public sealed class RedNodeItem(BaseNodeType category, params ObserverType[] observerNodes)
    {
        public BaseNodeType Category => category;

        public IReadOnlyList<ObserverType> ObserverNodes => observerNodes;

        // Compared by identity: models may be equal and still be two things.
        internal HashSet<object> OwnItemList { get; } = new(ReferenceEqualityComparer.Instance);
    }

    /// <summary>A badge, and those above it on the way from the main menu.</summary>
    public sealed class RedNodeObserverItem(ObserverType observer, params ObserverType[] nextNodeItems)
    {
        public ObserverType Observer => observer;

        public IReadOnlyList<ObserverType> NextNodeItems => nextNodeItems;

        public int Count { get; internal set; }
    }
}
