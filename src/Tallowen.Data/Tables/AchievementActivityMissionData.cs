namespace Tallowen.Data.Tables;

/// <summary>A chest for the points of all achievements.</summary>
public sealed class AchievementActivityMissionData
{
    public int MissionID { get; init; }

    [RefersTo<KPIConfig>]
    public KPIType Type { get; init; }

    public int TargetValue { get; init; }

    public List<Reward> Rewards { get; init; } = [];
}
