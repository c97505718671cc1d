namespace Tallowen.Data.Enumerations;

/// <summary>Whether an offer stands in the shop or is made when money is short.</summary>
public enum ShopType
{
    NormalShop,
    QuickPayment,
}
