namespace Tallowen.Data.Enumerations;

/// <summary>Page of the shop that a hint leads to.</summary>
public enum OpenPageType
{
    None,
    ShopGold,
    ShopDiamond,
    ShopHeart,
    ShopPackage,
}
