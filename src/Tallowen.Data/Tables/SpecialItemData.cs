namespace Tallowen.Data.Tables;

/// <summary>An item with a lasting effect on the account.</summary>
public sealed class SpecialItemData : IItemData
{
    /// <summary>What a special item is good for.</summary>
    public enum Category
    {
        TimeGachabox,
        DoubleDailyReward,
        GoldOnSaleDiscount,
        HeartOnSaleDiscount,
        Other,
    }

    public ItemType ItemType { get; init; }

    public required string ItemID { get; init; }

    public Category ItemCategory { get; init; }

    public string IconName { get; init; } = "";

    public string Name { get; init; } = "";

    public string BagDescription { get; init; } = "";

    public string Description { get; init; } = "";

    public ExtraValue ExtraInfo { get; init; } = new();
}
