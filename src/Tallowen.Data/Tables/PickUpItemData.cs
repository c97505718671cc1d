namespace Tallowen.Data.Tables;

/// <summary>A thing met on the road whose effect can be strengthened.</summary>
public sealed class PickUpItemData : IItemData
{
    public ItemType ItemType { get; init; }

    public required string ItemID { get; init; }

    public string IconName { get; init; } = "";

    public string Name { get; init; } = "";

    public string Description { get; init; } = "";

    public string BagDescription { get; init; } = "";

    public string AbilityType { get; init; } = "";
}
