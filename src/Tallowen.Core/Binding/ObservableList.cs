/*
 * Wraps a list and sends each change through Deliver, which tells CollectionChanged first and the
 * count after it. The typed methods change the list, then describe what they did; the members of
 * IList check the type of a value with Fits or Typed and hand over to the typed ones. Sorting
 * works in place and is told as one Move with the whole list.
 */
using System.Collections;

namespace Tallowen.Core.Binding;

/// <summary>A list that screens follow: it tells each change of its items and of its count.</summary>
public sealed class ObservableList<T> : IList<T>, IReadOnlyList<T>, IList, INotifyCollectionChanged, INotifyPropertyChanged
{
    private readonly List<T> list = [];

    public event Action<object, NotifyCollectionChangedEventArgs>? CollectionChanged;

    public event Action<object, string?>? PropertyChanged;

    /// <summary>While false, only the count is told.</summary>
    public bool IsNotifying { get; set; } = true;

    public int Count => list.Count;

    public bool IsReadOnly => false;

    bool IList.IsFixedSize => false;

    bool ICollection.IsSynchronized => false;

    object ICollection.SyncRoot => ((ICollection)list).SyncRoot;

    private bool IsHeard => IsNotifying && CollectionChanged is not null;

    public T this[int index]
    {
        get => list[index];
        set
        {
            // Read before the write because the change needs it; a bad index throws here with
            // nothing changed. Storing an equal value is told as well.
            var old = list[index];
            list[index] = value;
            Deliver(IsHeard ? new(NotifyCollectionChangedAction.Replace, value, old) : null);
        }
    }

    object? IList.this[int index]
    {
        get => list[index];
        set => this[index] = Typed(value);
    }

    public void Add(T item)
    {
        list.Add(item);
        DeliverItem(NotifyCollectionChangedAction.Add, item);
    }

    public void AddRange(IEnumerable<T> collection)
    {
        // The copy walks the source only once, lets the list be added to itself, and gives
        // listeners a list that later changes here don't touch.
        var added = new List<T>(collection);
        list.AddRange(added);
        DeliverItems(NotifyCollectionChangedAction.Add, added);
    }

    public void Insert(int index, T item)
    {
        list.Insert(index, item);
        // Told like an Add at the end, without the index: a listener that needs the place has to
        // look it up.
        DeliverItem(NotifyCollectionChangedAction.Add, item);
    }

    public void RemoveAt(int index)
    {
        var item = list[index];
        list.RemoveAt(index);
        DeliverItem(NotifyCollectionChangedAction.Remove, item);
    }

    public void RemoveRange(int index, int count)
    {
        // Taken out before the removal, for listeners get these items; an invalid range throws
        // here, before the list changes.
        var removed = list.GetRange(index, count);
        list.RemoveRange(index, count);
        DeliverItems(NotifyCollectionChangedAction.Remove, removed);
    }

    /// <summary>Tells the removal even of an item that wasn't there.</summary>
    public bool Remove(T item)
    {
        var removed = list.Remove(item);
        DeliverItem(NotifyCollectionChangedAction.Remove, item);
        return removed;
    }

    public void Clear()
    {
        list.Clear();
        // Told even when the list was empty already.
        NotifyCollectionReset();
    }

    public void Sort()
    {
        Arrange(Comparer<T>.Default);
        NotifyCollectionMove();
    }

    public void Sort(Comparison<T> comparison)
    {
        Arrange(Comparer<T>.Create(comparison));
        NotifyCollectionMove();
    }

    public void Sort(IComparer<T> comparer)
    {
        Arrange(comparer);
        NotifyCollectionMove();
    }

    /// <summary>Equal items keep their order: rows that nothing distinguishes don't jump about.</summary>
    private void Arrange(IComparer<T> comparer)
    {
        // Insertion sort: the items before i are in order, and those greater than the item move up
        // one place until it fits. [3, 1, 2] becomes [1, 3, 2], then [1, 2, 3]. Only strictly
        // greater items move, which keeps equal ones in order; List.Sort doesn't promise that. A
        // list already in order costs one comparison per item, a reversed one a number that grows
        // with the square of its length.
        for (var i = 1; i < list.Count; i++)
        {
            var item = list[i];
            var at = i;
            for (; at > 0 && comparer.Compare(list[at - 1], item) > 0; at--) list[at] = list[at - 1];
            list[at] = item;
        }
    }

    /// <summary>Tells that the order has changed; the items told are the live list.</summary>
    public void NotifyCollectionMove() => DeliverItems(NotifyCollectionChangedAction.Move, list);

    public void NotifyCollectionReset() => Deliver(IsHeard ? new(NotifyCollectionChangedAction.Reset) : null);

    public bool Contains(T item) => list.Contains(item);

    public int IndexOf(T item) => list.IndexOf(item);

    public void CopyTo(T[] array, int arrayIndex) => list.CopyTo(array, arrayIndex);

    public List<T> GetRange(int index, int count) => list.GetRange(index, count);

    public List<T>.Enumerator GetEnumerator() => list.GetEnumerator();

    IEnumerator<T> IEnumerable<T>.GetEnumerator() => list.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => list.GetEnumerator();

    int IList.Add(object? value)
    {
        Add(Typed(value));
        return list.Count - 1;
    }

    bool IList.Contains(object? value) => Fits(value) && Contains((T)value!);

    /// <summary>
    /// A value that can't be a T can't be in the list, so the answer is -1 and not an exception.
    /// </summary>
    int IList.IndexOf(object? value) => Fits(value) ? IndexOf((T)value!) : -1;

    void IList.Insert(int index, object? value) => Insert(index, Typed(value));

    void IList.Remove(object? value)
    {
        if (Fits(value)) Remove((T)value!);
    }

    void ICollection.CopyTo(Array array, int index) => ((ICollection)list).CopyTo(array, index);

    /// <summary>
    /// Null fits only where T can hold it: a string or an int?, but not an int.
    /// </summary>
    private static bool Fits(object? value) => value is T || (value is null && default(T) is null);

    /// <summary>
    /// Throws before the caller touches the list, so a value of the wrong type changes nothing.
    /// </summary>
    private static T Typed(object? value) =>
        Fits(value) ? (T)value! : throw new ArgumentException($"{value ?? "null"} is no {typeof(T).Name}", nameof(value));

    /// <summary>
    /// The cast to object picks the constructor for one item, even when the item is itself a list.
    /// </summary>
    private void DeliverItem(NotifyCollectionChangedAction action, T item) => Deliver(IsHeard ? new(action, (object?)item) : null);

    private void DeliverItems(NotifyCollectionChangedAction action, List<T> items) => Deliver(IsHeard ? new(action, (IList)items) : null);

    private void Deliver(NotifyCollectionChangedEventArgs? change)
    {
        // A null change means that nobody is to hear it; the count is told regardless, even after
        // a replacement or a sort that left it the same.
        if (change is not null) CollectionChanged?.Invoke(this, change);
        PropertyChanged?.Invoke(this, nameof(Count));
    }
}
