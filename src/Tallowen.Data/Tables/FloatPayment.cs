namespace Tallowen.Data.Tables;

/// <summary>A price for each unit of something, such as a minute of waiting.</summary>
public sealed class FloatPayment
{
    public CurrencyType Currency { get; set; }

    public float Price { get; set; }
}
