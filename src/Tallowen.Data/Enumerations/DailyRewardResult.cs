namespace Tallowen.Data.Enumerations;

/// <summary>Outcome of signing in for the day.</summary>
public enum DailyRewardResult
{
    Success,
    AlreadyClaimed,
    SignBroken,
    TypeBSuccess,
    NeedOnline,
}
