namespace Tallowen.Data.Tables;

/// <summary>The reward for a place in the leaderboard.</summary>
public sealed class LadderRewardData
{
    public required string RewardID { get; init; }

    public List<Reward> Rewards { get; init; } = [];
}
