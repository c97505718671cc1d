/*
 * Compares a dictionary with the entries last taken as sent and sorts the differences into three
 * lists, which hold until the next call. Entries are told apart by key, then by reference, then by
 * their dirty marks. Apply finally brings the remembered entries up to date.
 */
namespace Tallowen.Data.Messages;

/// <summary>The entries of a message dictionary as the other side knows them, and what has changed since.</summary>
public sealed class DictionaryShadow<TKey, TValue>
    where TKey : notnull
    where TValue : class, IMessage, IMarkable
{
    /// <summary>
    /// Ordinal comparison keeps the order of string keys independent of the culture.
    /// </summary>
    private static readonly Comparer<TKey> KeyOrder = typeof(TKey) == typeof(string)
        ? Comparer<TKey>.Create((a, b) => string.CompareOrdinal((string)(object)a, (string)(object)b))
        : Comparer<TKey>.Default;

    private static readonly Comparison<KeyValuePair<TKey, TValue>> EntryOrder = (a, b) => KeyOrder.Compare(a.Key, b.Key);

    private readonly Dictionary<TKey, TValue> sent = [];

    public List<TKey> Removed { get; } = [];

    public List<KeyValuePair<TKey, TValue>> Added { get; } = [];

    public List<KeyValuePair<TKey, TValue>> Updated { get; } = [];

    /// <summary>Sorts out what to send and from then on takes it as sent.</summary>
    public void SyncMessageDictionary(IDictionary<TKey, TValue> entries)
    {
        Removed.Clear();
        Added.Clear();
        Updated.Clear();
        var kept = 0;
        foreach (var entry in entries)
        {
            if (!sent.TryGetValue(entry.Key, out var known))
            {
                Added.Add(entry);
                continue;
            }

            kept++;
            // Another object under a known key shares no marks with the old one, so it goes out as
            // removed and added.
            if (!ReferenceEquals(known, entry.Value)) Replace(entry);
            else if (known.DirtyFlags != 0) Updated.Add(entry);
        }

        // With three entries sent and two met again, one is missing; equal numbers spare the
        // search.
        if (kept < sent.Count) FindRemoved(entries);
        Removed.Sort(KeyOrder);
        Added.Sort(EntryOrder);
        Updated.Sort(EntryOrder);
        Apply();
    }

    private void Replace(KeyValuePair<TKey, TValue> entry)
    {
        Removed.Add(entry.Key);
        Added.Add(entry);
    }

    private void FindRemoved(IDictionary<TKey, TValue> entries)
    {
        foreach (var key in sent.Keys)
        {
            if (!entries.ContainsKey(key)) Removed.Add(key);
        }
    }

    private void Apply()
    {
        // Removal comes first, or Add would throw on a replaced key.
        foreach (var key in Removed) sent.Remove(key);
        foreach (var (key, value) in Added)
        {
            sent.Add(key, value);
            // Sets all bits, so that an object already serialized elsewhere still travels whole.
            value.DirtyFlags = -1;
        }
    }
}
