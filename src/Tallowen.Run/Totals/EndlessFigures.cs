namespace Tallowen.Run.Totals;

/// <summary>How an endless run grows harder with its metres.</summary>
public sealed record EndlessFigures
{
    public int HintDistanceSpan { get; init; } = 1000;

    public float DistanceHintDuration { get; init; } = 3;

    public int EnemyGrowthDistance { get; init; } = 1000;

    public int MaxEnemyGrowth { get; init; } = 9;

    public int SpeedUpDistance { get; init; } = 5000;

    public float SpeedUpRatio { get; init; } = 0.2f;
}
