namespace Tallowen.Client.Reporting;

/// <summary>The partner's words for the reasons of rewards.</summary>
public static class VekAnalyticsDefine
{
    public const string OnRewardForAchievementMission = "成就任务";
    public const string OnRewardForDailyActivityMission = "每日任务宝箱";
    public const string OnRewardForAchievementActivityMission = "成就任务宝箱";
}
