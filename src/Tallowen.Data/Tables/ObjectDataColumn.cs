namespace Tallowen.Data.Tables;

/// <summary>Objects over ranges of rows; the first range that holds the row counts.</summary>
public sealed class ObjectDataColumn<T> : IDataColumn<T?>
    where T : class
{
    public T? defaultValue;
    public List<Entry>? entryList;

    public T? GetValue(long row)
    {
        foreach (var entry in entryList ?? [])
        {
            if (entry.rowStart <= row && row <= entry.rowEnd) return entry.value;
        }

        return defaultValue;
    }

    /// <summary>One range with both its ends.</summary>
    public sealed class Entry
    {
        public int rowStart;
        public int rowEnd;
        public required T value;
    }
}
