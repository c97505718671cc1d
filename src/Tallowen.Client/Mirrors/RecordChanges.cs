using System.Collections;

namespace Tallowen.Client.Mirrors;

/// <summary>How the mirrors follow the player's records as they come and go.</summary>
public static class RecordChanges
{
    /// <summary>A record that is replaced goes first, then the new one comes.</summary>
    public static void Follow<TKey, TRecord>(this ObservableDictionary<TKey, TRecord> records, Action<TKey, TRecord> added, Action<TKey>? removed = null)
        where TKey : notnull
    {
        records.CollectionChanged += (_, change) =>
        {
            foreach (var (key, _) in Pairs<TKey, TRecord>(change.OldItems)) removed?.Invoke(key);
            foreach (var (key, record) in Pairs<TKey, TRecord>(change.NewItems)) added(key, record);
        };
    }

    public static IEnumerable<KeyValuePair<TKey, TRecord>> Pairs<TKey, TRecord>(IList? items) => items?.Cast<KeyValuePair<TKey, TRecord>>() ?? [];
}
