/*
 * Numbers success as 0 and the refusals 1 to 9; BoxedValues writes that number, so order matters.
 */
namespace Tallowen.Data.Enumerations;

/// <summary>Outcome of buying or spending stamina.</summary>
public enum HeartResult
{
    Success,
    InvalidShopItem,
    InvalidItemID,
    InvalidAmount,
    NotEnoughGold,
    NotEnoughRuble,
    NotEnoughHeart,
    ReachMaxContainerCapacity,
    ReachHeartDailyBuyMaxNumber,
    ReachContainerDailyBuyMaxNumber,
}
