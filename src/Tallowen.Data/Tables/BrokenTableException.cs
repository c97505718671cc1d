namespace Tallowen.Data.Tables;

/// <summary>A table file can't be read at all; tells where reading stopped.</summary>
public sealed class BrokenTableException(RowPlace place, Exception cause) : Exception($"{place}: {cause.Message}", cause)
{
    public RowPlace Place => place;
}
