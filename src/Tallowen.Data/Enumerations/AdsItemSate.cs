namespace Tallowen.Data.Enumerations;

/// <summary>Whether a rewarded clip can be watched now.</summary>
public enum AdsItemSate
{
    CountDown,
    CountDownComplete,
    Finish,
}
