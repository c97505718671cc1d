/*
 * Describes one achievement whose targets, points and rewards run side by side, one entry a step.
 */
namespace Tallowen.Data.Tables;

/// <summary>An achievement with several steps.</summary>
public sealed class AchievementMissionData
{
    public int MissionID { get; init; }

    public string AchievmentName { get; init; } = "";

    public string Description { get; init; } = "";

    /// <summary>
    /// CountingRules wants this above zero and equal to the length of all three lists: 3 steps need
    /// 3 targets, 3 scores and 3 reward ids.
    /// </summary>
    public int MaxLevel { get; init; }

    [RefersTo<KPIConfig>]
    public KPIType Type { get; init; }

    public int InitialValue { get; init; }

    /// <summary>Read at the current step.</summary>
    public ListDataColumn<long> TargetValues { get; init; } = new();

    public ListDataColumn<int> ActivityScores { get; init; } = new();

    /// <summary>One entry a step.</summary>
    [RefersTo<AchievementRewardData>]
    public List<string> RewardIDList { get; init; } = [];

    [RefersTo<CollectWayItemData>]
    public string GotoWayItemID { get; init; } = "";
}
