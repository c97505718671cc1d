namespace Tallowen.Data.Tables;

/// <summary>The reward of one step of an achievement.</summary>
public sealed class AchievementRewardData
{
    public required string ItemID { get; init; }

    public Reward RewardData { get; init; } = new();
}
