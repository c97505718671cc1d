namespace Tallowen.Data.Tables;

/// <summary>A value that depends on a level or another row number.</summary>
public interface IDataColumn<out T>
{
    T GetValue(long row);
}
