namespace Tallowen.Data.Tables;

/// <summary>A step of the ladder.</summary>
public sealed class LadderGroupData
{
    public LadderTournamentGroup Group { get; init; }

    public string Name { get; init; } = "";

    public string IconName { get; init; } = "";

    [RefersTo<LadderMissionData>]
    public string MissionID { get; init; } = "";

    /// <summary>By rank in the leaderboard.</summary>
    [RefersTo<LadderRewardData>]
    public ObjectDataColumn<string> RankRewardColumn { get; init; } = new();
}
