namespace Tallowen.Data.Enumerations;

/// <summary>Outcome of a pet draw or of opening a treasure box.</summary>
public enum GachaboxResult
{
    Success,
    InvalidGachaboxType,
    InvalidItemType,
    InvalidItemID,
    InvalidAmount,
    NotEnoughGold,
    NotEnoughRuble,
    NeedOnline,
    AlreadyCountdown,
    OtherItemCountdown,
    AlreadyCountdownComplete,
}
