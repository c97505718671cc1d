namespace Tallowen.Data.Messages;

/// <summary>Lasting effects of the bundles the player has bought.</summary>
public sealed class PaymentStateMessage : Message<PaymentStateMessage>
{
    public PackageCategoryFlag PackageFlag { get; set => Set(ref field, value, 0); }
    public int DailyRewardFactor { get; set => Set(ref field, value, 1); }
    public float CoinSaleDiscount { get; set => Set(ref field, value, 2); }
    public float HeartSaleDiscount { get; set => Set(ref field, value, 3); }
}
