namespace Tallowen.Data.Enumerations;

/// <summary>The four treasure boxes.</summary>
public enum TimeGachaboxType
{
    FreeGachabox,
    CollectGachabox,
    PurchaseGachaboxA,
    PurchaseGachaboxB,
}
