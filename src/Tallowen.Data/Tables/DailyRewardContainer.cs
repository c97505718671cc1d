namespace Tallowen.Data.Tables;

/// <summary>Rewards of signing in.</summary>
public sealed class DailyRewardContainer
{
    public List<DailyRewardData> DailyRewards { get; init; } = [];

    /// <summary>Prizes of the last day once the first week is over.</summary>
    public List<GachaboxEntry> DailyRewardTypeB { get; init; } = [];
}
