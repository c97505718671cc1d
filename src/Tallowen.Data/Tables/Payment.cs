namespace Tallowen.Data.Tables;

/// <summary>A price in whole units.</summary>
public sealed class Payment
{
    public CurrencyType Currency { get; set; }

    public int Price { get; set; }
}
