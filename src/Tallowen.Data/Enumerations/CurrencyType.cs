namespace Tallowen.Data.Enumerations;

/// <summary>Currencies of a price. The game settles only in gold and diamonds.</summary>
public enum CurrencyType
{
    Gold,
    Diamond,
    CNY,
}
