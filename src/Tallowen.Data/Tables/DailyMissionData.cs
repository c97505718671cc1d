/*
 * A row of Common/MissionData, which GameDataSet indexes by MissionID and also groups by
 * MissionType; with no daily missions at all, loading stops.
 */
namespace Tallowen.Data.Tables;

/// <summary>A mission for one day.</summary>
public sealed class DailyMissionData
{
    public int MissionID { get; init; }

    public DailyMissionType MissionType { get; init; }

    public string Description { get; init; } = "";

    [RefersTo<KPIConfig>]
    public KPIType Type { get; init; }

    public int TargetValue { get; init; }

    public int ActivityScore { get; init; }

    public List<Reward> Rewards { get; init; } = [];

    [RefersTo<CollectWayItemData>]
    public string GotoWayItemID { get; init; } = "";
}
