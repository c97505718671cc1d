namespace Tallowen.Data.Enumerations;

/// <summary>Outcome of redeeming a gift code.</summary>
public enum GiftResult
{
    Success,
    InvalidCode,
    ExpiredCode,
    AlreadyRedeemed,
    NeedOnline,
}
