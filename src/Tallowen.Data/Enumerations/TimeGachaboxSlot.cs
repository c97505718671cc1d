namespace Tallowen.Data.Enumerations;

/// <summary>Places where treasure boxes wait to be opened.</summary>
public enum TimeGachaboxSlot
{
    FreeSlot,
    NormalASlot,
    NormalBSlot,
    NormalCSlot,
    NormalDSlot,
    PurchaseASlot,
    PurchaseBSlot,
}
