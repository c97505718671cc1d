namespace Tallowen.Data.Enumerations;

/// <summary>Groups of daily missions.</summary>
public enum DailyMissionType
{
    Run,
    Kill,
    Collect,
    Shop,
    Level,
}
