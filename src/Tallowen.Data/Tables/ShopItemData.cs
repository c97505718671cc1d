namespace Tallowen.Data.Tables;

/// <summary>An offer of the shop.</summary>
public sealed class ShopItemData
{
    public ShopCategory Category { get; init; }

    public ShopType Type { get; init; }

    public CurrencyType Currency { get; init; }

    public decimal GeneralPrice { get; init; }

    public required ItemReferenceData ItemRef { get; init; }

    public decimal Price => GeneralPrice;

    /// <summary>What is charged: the price without its fraction.</summary>
    public int IntPrice => (int)GeneralPrice;
}
