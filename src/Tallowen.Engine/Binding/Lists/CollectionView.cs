namespace Tallowen.Engine.Binding.Lists;

/// <summary>Filters and sorts the rows that a collection binding has made.</summary>
/// <param name="bindingDictionary">The binding's own map of items and rows.</param>
public sealed class CollectionView(IReadOnlyDictionary<object, SceneObject> bindingDictionary) : ICollectionView
{
    public event Action? ViewChanged;

    public int Count { get; private set; }

    public Predicate<object>? Filter { get; set; }

    public Comparison<object>? Sort { get; set; }

    public void Refresh()
    {
        Count = 0;
        foreach (var (item, view) in bindingDictionary)
        {
            view.Active = Filter?.Invoke(item) ?? true;
            if (view.Active) Count++;
        }

        if (Sort is { } sort) Order(sort);
        ViewChanged?.Invoke();
    }

    private void Order(Comparison<object> sort)
    {
        // A stable sort, so that equal rows don't change places before the player's eyes.
        var position = 0;
        foreach (var item in bindingDictionary.Keys.Order(Comparer<object>.Create(sort)).ToArray())
        {
            bindingDictionary[item].MoveTo(position);
            if (item is ICollectionViewItem indexed) indexed.Index = position;
            position++;
        }
    }
}
