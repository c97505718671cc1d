namespace Tallowen.Data.Tables;

/// <summary>A chest for the points of one day.</summary>
public sealed class ActivityMissionData
{
    public int MissionID { get; init; }

    [RefersTo<KPIConfig>]
    public KPIType Type { get; init; }

    public int TargetValue { get; init; }

    public List<Reward> Rewards { get; init; } = [];
}
