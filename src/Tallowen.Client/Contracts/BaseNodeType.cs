namespace Tallowen.Client.Contracts;

/// <summary>The kinds of things that light a badge on the menus.</summary>
public enum BaseNodeType
{
    None,
    DailyMissionItem,
    AchievementMissionItem,
    ActivityScoreItem,
    AchievementScoreItem,
    DailyRewardItem,
    VIPDailyReward,
    TimeGachaboxItem,
    LadderMission,
    StoryLevelTreasureA,
    StoryLevelTreasureB,
    StoryLevelTreasureC,
    EvolutionItem,
    RuneItem,
    MailItem,
}
