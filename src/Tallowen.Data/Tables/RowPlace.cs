namespace Tallowen.Data.Tables;

/// <summary>Where a row stands: the table's path and the line in its file, or nothing when nobody kept it.</summary>
public readonly record struct RowPlace(string? Table, int Line)
{
    public override string ToString() => Table is null ? "Tables" : $"{Table}, line {Line}";
}
