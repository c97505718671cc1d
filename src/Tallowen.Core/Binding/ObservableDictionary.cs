/*
 * Wraps a dictionary and tells listeners what Add, AddRange, Clear, the indexer and Remove by key
 * have done to it. Each of these changes the dictionary first, then tells the properties, then the
 * collection change, so listeners already read the new state. The change object is built only when
 * IsHeard says that somebody will receive it. Entries travel in it as KeyValuePair objects.
 */
using System.Collections;
using System.Diagnostics.CodeAnalysis;

namespace Tallowen.Core.Binding;

/// <summary>A map that mirrors and screens follow: it tells each pair that comes, goes or is replaced.</summary>
public sealed class ObservableDictionary<TKey, TValue>
    : IDictionary<TKey, TValue>, IReadOnlyDictionary<TKey, TValue>, INotifyCollectionChanged, INotifyPropertyChanged
    where TKey : notnull
{
    private const string SameKey = "An item with the same key has already been added.";

    /// <summary>
    /// AddRange puts a new instance here when the map is empty, so Keys and Values have to be asked
    /// for anew after it.
    /// </summary>
    private Dictionary<TKey, TValue> dictionary = [];

    public event Action<object, NotifyCollectionChangedEventArgs>? CollectionChanged;

    public event Action<object, string?>? PropertyChanged;

    /// <summary>While false, only the changed properties are told.</summary>
    public bool IsNotifying { get; set; } = true;

    public int Count => dictionary.Count;

    public bool IsReadOnly => false;

    public Dictionary<TKey, TValue>.KeyCollection Keys => dictionary.Keys;

    public Dictionary<TKey, TValue>.ValueCollection Values => dictionary.Values;

    ICollection<TKey> IDictionary<TKey, TValue>.Keys => dictionary.Keys;

    ICollection<TValue> IDictionary<TKey, TValue>.Values => dictionary.Values;

    IEnumerable<TKey> IReadOnlyDictionary<TKey, TValue>.Keys => dictionary.Keys;

    IEnumerable<TValue> IReadOnlyDictionary<TKey, TValue>.Values => dictionary.Values;

    /// <summary>
    /// Asked after TellProperties, so it takes into account what a property listener has just
    /// subscribed or switched off.
    /// </summary>
    private bool IsHeard => IsNotifying && CollectionChanged is not null;

    public TValue this[TKey key]
    {
        get => dictionary[key];
        set
        {
            // A key that is not there yet goes through Add, so listeners hear Add and not Replace.
            if (!dictionary.TryGetValue(key, out var old))
            {
                Add(key, value);
                return;
            }

            // An equal value tells nothing and isn't stored: where a class defines its own
            // equality, the old instance stays.
            if (EqualityComparer<TValue>.Default.Equals(old, value)) return;
            dictionary[key] = value;
            TellProperties();
            // The new pair comes first, then the old one: changing "a" from 1 to 2 gives NewItems
            // ("a", 2) and OldItems ("a", 1).
            if (IsHeard) Tell(new(NotifyCollectionChangedAction.Replace, Pair(key, value), Pair(key, old)));
        }
    }

    public void Add(TKey key, TValue value)
    {
        ArgumentNullException.ThrowIfNull(key);
        // TryAdd leaves the map as it is when the key is taken, so the exception comes before
        // anything is changed or told.
        if (!dictionary.TryAdd(key, value)) throw new ArgumentException(SameKey);
        TellProperties();
        if (IsHeard) Tell(new(NotifyCollectionChangedAction.Add, Pair(key, value)));
    }

    public void Add(KeyValuePair<TKey, TValue> item) => Add(item.Key, item.Value);

    /// <summary>Adds all entries, or none when one of the keys is taken.</summary>
    public void AddRange(IDictionary<TKey, TValue> items)
    {
        ArgumentNullException.ThrowIfNull(items);
        if (items.Count == 0) return;
        // Checked for all keys before the first one goes in: if "a" is present, adding "b" and "a"
        // throws and "b" stays out too.
        if (items.Keys.Any(dictionary.ContainsKey)) throw new ArgumentException(SameKey);

        // Listeners get this copy, which later changes to the caller's dictionary don't reach.
        var added = items.ToList();
        if (dictionary.Count == 0) dictionary = new(added);
        else foreach (var (key, value) in added) dictionary.Add(key, value);
        TellProperties();
        if (IsHeard) Tell(new(NotifyCollectionChangedAction.Add, (IList)added));
    }

    public bool Remove(TKey key)
    {
        ArgumentNullException.ThrowIfNull(key);
        // The old value is taken out along with the key, because the change told below still needs
        // it.
        if (!dictionary.Remove(key, out var old)) return false;
        TellProperties();
        if (IsHeard) Tell(new(NotifyCollectionChangedAction.Remove, Pair(key, old)));
        return true;
    }

    /// <summary>Removes the pair's key without telling anybody.</summary>
    public bool Remove(KeyValuePair<TKey, TValue> item) => dictionary.Remove(item.Key);

    public void Clear()
    {
        if (dictionary.Count == 0) return;
        dictionary.Clear();
        TellProperties();
        if (IsHeard) Tell(new(NotifyCollectionChangedAction.Reset));
    }

    public bool ContainsKey(TKey key) => dictionary.ContainsKey(key);

    public bool TryGetValue(TKey key, [MaybeNullWhen(false)] out TValue value) => dictionary.TryGetValue(key, out value);

    /// <summary>
    /// Both key and value must match, the value by its default equality.
    /// </summary>
    public bool Contains(KeyValuePair<TKey, TValue> item) => ((ICollection<KeyValuePair<TKey, TValue>>)dictionary).Contains(item);

    public void CopyTo(KeyValuePair<TKey, TValue>[] array, int arrayIndex) =>
        ((ICollection<KeyValuePair<TKey, TValue>>)dictionary).CopyTo(array, arrayIndex);

    public Dictionary<TKey, TValue>.Enumerator GetEnumerator() => dictionary.GetEnumerator();

    IEnumerator<KeyValuePair<TKey, TValue>> IEnumerable<KeyValuePair<TKey, TValue>>.GetEnumerator() => dictionary.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => dictionary.GetEnumerator();

    private static object Pair(TKey key, TValue value) => new KeyValuePair<TKey, TValue>(key, value);

    private void Tell(NotifyCollectionChangedEventArgs change) => CollectionChanged?.Invoke(this, change);

    private void TellProperties()
    {
        // After the first call the event is checked anew each time, since a listener may have
        // unsubscribed and left it null.
        if (PropertyChanged is null) return;
        PropertyChanged(this, nameof(Count));
        PropertyChanged?.Invoke(this, "Item[]");
        PropertyChanged?.Invoke(this, nameof(Keys));
        PropertyChanged?.Invoke(this, nameof(Values));
    }
}
