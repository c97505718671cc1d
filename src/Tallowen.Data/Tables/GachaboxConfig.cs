namespace Tallowen.Data.Tables;

/// <summary>Prices and counts of one pet draw.</summary>
public sealed class GachaboxConfig
{
    public GachaboxType Type { get; init; }

    public Payment OncePrice { get; init; } = new();

    public Payment MultiplePrice { get; init; } = new();

    public int MultipleCount { get; init; }

    /// <summary>After so many draws the next one is from the special list.</summary>
    public int SpecialCount { get; init; }

    /// <summary>Time between free draws.</summary>
    public TimeSpan FreeInterval { get; init; }

    /// <summary>Given with each single draw.</summary>
    public Reward FixedReward { get; init; } = new();
}
