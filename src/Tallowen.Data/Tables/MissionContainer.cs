/*
 * Holds the mission and achievement rows, one list for each row type. When TableReading fills it,
 * an unreadable row is dropped from its list, but a null list or null row breaks the whole table.
 */
namespace Tallowen.Data.Tables;

/// <summary>Missions, achievements and their chests.</summary>
public sealed class MissionContainer
{
    public List<DailyMissionData> DailyMissions { get; init; } = [];

    public List<StarMissionData> StarMissions { get; init; } = [];

    public List<ActivityMissionData> ActivityMissions { get; init; } = [];

    public List<AchievementActivityMissionData> AchievementActivityMissions { get; init; } = [];

    public List<AchievementMissionData> AchievementMissions { get; init; } = [];

    public List<AchievementRewardData> AchievementMissionRewards { get; init; } = [];
}
