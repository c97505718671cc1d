namespace Tallowen.Data.Tables;

/// <summary>One value for each row from a first one on.</summary>
public sealed class ListDataColumn<T> : IDataColumn<T>
    where T : struct
{
    public T? defaultValue;
    public int rowStart;
    public List<T>? valueList;

    public T GetValue(long row) => GetValue((int)row);

    public T GetValue(int row)
    {
        var index = (long)row - rowStart;
        return valueList is not null && index >= 0 && index < valueList.Count ? valueList[(int)index] : defaultValue.GetValueOrDefault();
    }
}
