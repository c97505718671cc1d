namespace Tallowen.Data.Tables;

/// <summary>An item that opens a feature of the game.</summary>
public sealed class FeatureUnlockItemData : IItemData
{
    public ItemType ItemType { get; init; }

    public required string ItemID { get; init; }

    public FeatureUnlockFlag FeatureUnlockFlag { get; init; }
}
