namespace Tallowen.Data.Tables;

/// <summary>The reward of one day of signing in.</summary>
public sealed class DailyRewardData
{
    public DailyRewardType type;

    public int Day { get; init; }

    public string Title { get; init; } = "";

    public string Description { get; init; } = "";

    public bool DoubleRewards { get; init; }

    public int MinVipLevel { get; init; }

    public List<Reward> Rewards { get; init; } = [];
}
