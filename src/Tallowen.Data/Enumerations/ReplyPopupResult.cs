namespace Tallowen.Data.Enumerations;

/// <summary>Outcome of answering an offer.</summary>
public enum ReplyPopupResult
{
    Success,
    Failed,
    AlreadyPay,
}
