/*
 * Mirrors a collection as rows that a view factory makes, keyed by item reference. An inner
 * Binding writes the collection into ItemsSource, which hands it to Follow to drop the old rows,
 * subscribe and add new ones. After that a notifying collection reports its changes to
 * OnCollectionChanged, which adds, removes or reorders rows. bindingDictionary holds the rows and
 * repeats the extra occurrences, so the two have to change together. An optional CollectionView
 * reads the same dictionary and is refreshed after each change.
 */
using System.Collections;
using Tallowen.Core.Binding;

namespace Tallowen.Engine.Binding.Lists;

/// <summary>Keeps one row for each item of a collection, and follows the collection's changes.</summary>
public sealed class CollectionBinding : IBinding
{
    private readonly IViewFactory factory;
    private readonly Binding binding;
    private readonly Dictionary<object, SceneObject> bindingDictionary = new(ReferenceEqualityComparer.Instance);
    /// <summary>
    /// Occurrences beyond the first: an item added three times has one row and a 2 here.
    /// </summary>
    private readonly Dictionary<object, int> repeats = new(ReferenceEqualityComparer.Instance);
    private IEnumerable? itemsSource;

    public CollectionBinding(SourcePath sourcePath, IViewFactory factory)
    {
        ArgumentNullException.ThrowIfNull(factory);
        this.factory = factory;
        binding = new Binding(sourcePath, this, nameof(ItemsSource)) { Flags = Binding.ControlFlags.ResetTargetValue };
    }

    public bool IsBound => binding.IsBound;

    /// <summary>The row of each distinct item.</summary>
    public IReadOnlyDictionary<object, SceneObject> BindingDictionary => bindingDictionary;

    public ICollectionView? CollectionView { get; private set; }

    /// <summary>What is shown; set by the binding itself whenever the property tells a change.</summary>
    public object? ItemsSource
    {
        get => itemsSource;
        set
        {
            // The same notifying collection is left alone, as its events already report its
            // changes. A plain list can't tell them, so setting it again, even the same one,
            // rebuilds all rows; null comes this way too and clears them.
            if (value is not INotifyCollectionChanged || !ReferenceEquals(value, itemsSource)) Follow(value);
            CollectionView?.Refresh();
        }
    }

    public void Bind(object source) => binding.Bind(source);

    public void Unbind() => binding.Unbind();

    /// <summary>
    /// The view gets the live dictionary, not a copy, so it sees rows that are added or removed
    /// later.
    /// </summary>
    public ICollectionView CreateCollectionView() => CollectionView = new CollectionView(bindingDictionary);

    public override string ToString() => $"CollectionBinding ({GetHashCode():X8})";

    private void Follow(object? collection)
    {
        // Logged but not thrown: the cast below then gives null, and the list ends up empty.
        if (collection is not (null or IEnumerable))
            BindingLog.Error($"Binding failed, collection source is not IEnumerable object. collectionSource={collection.GetType()}", factory);
        // Has to come before itemsSource is replaced, or the old collection would go on changing
        // these rows.
        if (itemsSource is INotifyCollectionChanged old) old.CollectionChanged -= OnCollectionChanged;
        Clear();
        itemsSource = collection as IEnumerable;
        if (itemsSource is INotifyCollectionChanged notifying) notifying.CollectionChanged += OnCollectionChanged;
        Add(itemsSource);
    }

    private void OnCollectionChanged(object sender, NotifyCollectionChangedEventArgs e)
    {
        switch (e.Action)
        {
            case NotifyCollectionChangedAction.Add:
                Add(e.NewItems);
                break;
            case NotifyCollectionChangedAction.Remove:
                Remove(e.OldItems);
                break;
            case NotifyCollectionChangedAction.Replace:
                Remove(e.OldItems);
                Add(e.NewItems);
                // The rows of the new items needn't start at the old ones' places, so the rows are
                // put in the collection's order again.
                Reorder(itemsSource);
                break;
            case NotifyCollectionChangedAction.Move:
                Reorder(e.NewItems);
                break;
            case NotifyCollectionChangedAction.Reset:
                Clear();
                break;
            default:
                throw new ArgumentException($"Unhandled action {e.Action}");
        }

        CollectionView?.Refresh();
    }

    private void Add(IEnumerable? items)
    {
        foreach (var item in items ?? Array.Empty<object>())
        {
            if (item is null)
            {
                BindingLog.Error("A list has an item that is nothing", factory);
                continue;
            }

            if (bindingDictionary.ContainsKey(item))
            {
                repeats[item] = repeats.GetValueOrDefault(item) + 1;
                continue;
            }

            var view = factory.CreateViewItem();
            bindingDictionary.Add(item, view);
            view.Show(item);
        }
    }

    private void Remove(IEnumerable? items)
    {
        foreach (var item in items ?? Array.Empty<object>())
        {
            if (item is null) continue;
            if (!bindingDictionary.TryGetValue(item, out var view))
            {
                BindingLog.Error($"Unknown item {item}", factory);
            }
            else if (repeats.TryGetValue(item, out var more) && more > 0)
            {
                // Only the count drops while copies remain: from 2 to 1 to 0, and the removal
                // after that releases the row.
                repeats[item] = more - 1;
            }
            else
            {
                bindingDictionary.Remove(item);
                factory.Release(view);
            }
        }
    }

    private void Clear()
    {
        foreach (var view in bindingDictionary.Values) factory.Release(view);
        bindingDictionary.Clear();
        repeats.Clear();
    }

    private void Reorder(IEnumerable? items)
    {
        var position = 0;
        foreach (var item in items ?? Array.Empty<object>())
        {
            if (bindingDictionary.TryGetValue(item, out var view)) view.MoveTo(position++);
            else BindingLog.Error($"Unknown item {item}", factory);
        }
    }
}
