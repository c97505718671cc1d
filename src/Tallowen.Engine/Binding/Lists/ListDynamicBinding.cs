/*
 * Holds a row for each visible index of a list and reuses rows as the view moves. The list arrives
 * in ItemsSource, through an inner Binding if there is a path, otherwise directly from Bind.
 * Setting or changing it runs Rebuild, which replaces all rows, while UpdateItems changes just
 * those that left or entered the view. Both ask the factory for the visible indexes, and the
 * factory reads Count and BindingDictionary back from here.
 */
using System.Collections;
using Tallowen.Core.Binding;

namespace Tallowen.Engine.Binding.Lists;

/// <summary>Keeps rows only for those entries of a long list that can be seen.</summary>
public sealed class ListDynamicBinding : IBinding
{
    private readonly IDynamicViewFactory factory;
    private readonly Binding? binding;
    private readonly List<int> pendingList = [];
    private readonly Dictionary<int, SceneObject> bindingDictionary = [];
    private IList? itemsSource;

    /// <param name="sourcePath">The list's property; null when the source itself is the list.</param>
    /// <param name="factory">The list on the screen.</param>
    public ListDynamicBinding(SourcePath? sourcePath, IDynamicViewFactory factory)
    {
        ArgumentNullException.ThrowIfNull(factory);
        this.factory = factory;
        if (sourcePath is not null) binding = new Binding(sourcePath, this, nameof(ItemsSource)) { Flags = Binding.ControlFlags.ResetTargetValue };
    }

    public bool BindToProperty => binding is not null;

    public bool IsBound => binding?.IsBound ?? itemsSource is not null;

    public int Count => itemsSource?.Count ?? 0;

    /// <summary>The rows in view by the place of their entry.</summary>
    public Dictionary<int, SceneObject> BindingDictionary => bindingDictionary;

    public object? ItemsSource
    {
        get => itemsSource;
        set
        {
            // Setting the list already held does nothing; null still runs the rebuild.
            if (value is not null && ReferenceEquals(value, itemsSource)) return;
            if (value is not (null or IList)) BindingLog.Error($"Source {value} is not IList object.", factory);
            if (itemsSource is INotifyCollectionChanged old) old.CollectionChanged -= OnCollectionChanged;
            // Null for anything that isn't an IList, which leaves no rows; it must be set before
            // Rebuild, as the visible range depends on Count.
            itemsSource = value as IList;
            if (itemsSource is INotifyCollectionChanged notifying) notifying.CollectionChanged += OnCollectionChanged;
            Rebuild();
        }
    }

    public void Bind(object source)
    {
        if (binding is null) ItemsSource = source;
        else binding.Bind(source);
    }

    public void Unbind()
    {
        if (binding is null) ItemsSource = null;
        else binding.Unbind();
    }

    /// <summary>After scrolling: rows that stay in view keep their entry, the others are used again.</summary>
    public void UpdateItems()
    {
        var visible = factory.GetDynamicList();
        foreach (var index in bindingDictionary.Keys)
            if (!visible.Contains(index)) pendingList.Add(index);
        // Released before new rows are asked for, so the factory can hand them out again: going
        // from entries 2-6 to 4-8 frees the rows of 2 and 3 for 7 and 8.
        foreach (var index in pendingList)
        {
            bindingDictionary.Remove(index, out var view);
            factory.Release(view!);
        }

        pendingList.Clear();
        foreach (var index in visible)
            if (!bindingDictionary.ContainsKey(index)) Show(index);
    }

    public override string ToString() => $"ListDynamicBinding ({GetHashCode():X8})";

    /// <summary>
    /// Rows are keyed by index, and one insertion shifts the entries after it, so each change
    /// rebuilds the visible rows.
    /// </summary>
    private void OnCollectionChanged(object sender, NotifyCollectionChangedEventArgs e) => Rebuild();

    private void Rebuild()
    {
        foreach (var view in bindingDictionary.Values) factory.Release(view);
        // Show adds by index and would throw on one still present.
        bindingDictionary.Clear();
        foreach (var index in factory.GetDynamicList()) Show(index);
        factory.RefreshView();
    }

    private void Show(int index)
    {
        var view = factory.CreateViewItem();
        bindingDictionary.Add(index, view);
        view.Show(itemsSource![index]);
    }
}
