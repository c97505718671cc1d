namespace Tallowen.Data.Tables;

/// <summary>The offers of the shop, by their id.</summary>
public sealed class ShopItemContainer
{
    public Dictionary<int, ShopItemData> ShopItems { get; init; } = [];
}
