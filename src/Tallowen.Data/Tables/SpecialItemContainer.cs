namespace Tallowen.Data.Tables;

/// <summary>Items with a lasting effect.</summary>
public sealed class SpecialItemContainer
{
    public List<SpecialItemData> SpecialItems { get; init; } = [];
}
