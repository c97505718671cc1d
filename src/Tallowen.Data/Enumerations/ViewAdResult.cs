namespace Tallowen.Data.Enumerations;

/// <summary>Outcome of watching a rewarded clip.</summary>
public enum ViewAdResult
{
    Finished,
    Skipped,
    Failed,
    NotReady,
    AlreadyMaxViewCount,
    AlreadyViewAd,
}
