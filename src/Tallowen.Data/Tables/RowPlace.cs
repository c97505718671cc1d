namespace Tallowen.Data.Tables;

/// <summary>Where a row stands: the table's path and the line in its file.</summary>
public readonly record struct RowPlace(string Table, int Line);
