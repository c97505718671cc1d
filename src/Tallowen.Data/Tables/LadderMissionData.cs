namespace Tallowen.Data.Tables;

/// <summary>What lifts the player to the next step of the ladder.</summary>
public sealed class LadderMissionData
{
    public required string MissionID { get; init; }

    public string Description { get; init; } = "";

    public string TypeIconName { get; init; } = "";

    [RefersTo<KPIConfig>]
    public KPIType Type { get; init; }

    public string TypeFormatDescription { get; init; } = "";

    public int TargetValue { get; init; }

    public List<Reward> Rewards { get; init; } = [];
}
