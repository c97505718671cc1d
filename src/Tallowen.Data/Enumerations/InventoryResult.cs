namespace Tallowen.Data.Enumerations;

/// <summary>Outcome of buying, selling, exchanging, upgrading or using an item.</summary>
public enum InventoryResult
{
    Success,
    InvalidInstanceID,
    InvalidItemType,
    InvalidItemID,
    InvalidAmount,
    InvalidPayment,
    InvalidWeaponID,
    InvalidFragmentID,
    NotEnoughGold,
    NotEnoughRuble,
    NotEnoughFragment,
    NeedStarUpgrade,
    AlreadyBought,
    ReachItemMaxCount,
    ReachMaxLevel,
    ReachMaxStarLevel,
    NeedOnline,
    PurchaseFailed,
    PurchaseCanceled,
}
