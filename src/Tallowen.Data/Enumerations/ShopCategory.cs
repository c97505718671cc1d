namespace Tallowen.Data.Enumerations;

/// <summary>Pages of the shop.</summary>
public enum ShopCategory
{
    Heart,
    Currency,
    PowerUp,
    Package,
    SpecialItem,
}
