namespace Tallowen.Data.Tables;

/// <summary>What the next runs of the day cost in a story level; one row for each time they were bought.</summary>
public sealed class LevelConfig
{
    /// <summary>In diamonds.</summary>
    public int ResetChallengeCountPrice { get; init; }
}
