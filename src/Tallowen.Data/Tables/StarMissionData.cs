namespace Tallowen.Data.Tables;

/// <summary>A reward for all stars of the story.</summary>
public sealed class StarMissionData
{
    public int MissionID { get; init; }

    [RefersTo<KPIConfig>]
    public KPIType Type { get; init; }

    public int TargetValue { get; init; }

    public List<Reward> Rewards { get; init; } = [];
}
