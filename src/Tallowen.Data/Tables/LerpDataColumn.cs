namespace Tallowen.Data.Tables;

/// <summary>Values that change evenly over ranges of rows.</summary>
public abstract class LerpDataColumn<T> : IDataColumn<T>
    where T : struct
{
    public T? defaultValue;
    public List<Entry>? entryList;

    public T GetValue(long row)
    {
        foreach (var entry in entryList ?? [])
        {
            if (row < entry.rowStart || row > entry.rowEnd) continue;

            // A range of a single row has nothing to blend.
            if (entry.rowStart == entry.rowEnd) return entry.startValue;
            return GetInterpolatedValue(entry.startValue, entry.endValue, (row - entry.rowStart) / (float)(entry.rowEnd - entry.rowStart));
        }

        return defaultValue.GetValueOrDefault();
    }

    protected abstract T GetInterpolatedValue(T start, T end, float t);

    /// <summary>One range with both its ends.</summary>
    public sealed class Entry
    {
        public int rowStart;
        public int rowEnd;
        public T startValue;
        public T endValue;
    }
}
