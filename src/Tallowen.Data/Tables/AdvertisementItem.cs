/*
 * Describes one clip with its texts, its rewards and two limits, a daily count and an interval,
 * each of which has a switch of its own beside its value.
 */
namespace Tallowen.Data.Tables;

/// <summary>A clip that is watched for a reward.</summary>
public sealed class AdvertisementItem
{
    public required string ItemID { get; init; }

    public AdCategory Category { get; init; }

    public string IconName { get; init; } = "";

    public string Title { get; init; } = "";

    public bool EnableDailyCount { get; init; }

    public int DailyCount { get; init; }

    public bool EnableInterval { get; init; }

    public TimeSpan CDTime { get; init; }

    public string Desc { get; init; } = "";

    public List<Reward> RewardItems { get; init; } = [];

    public string AdsUnitId { get; init; } = "";
}
