namespace Tallowen.Run.Bow;

/// <summary>How long the parts of a bow episode last, in seconds, and from how many places its targets come.</summary>
public sealed record BowFigures
{
    public float Duration { get; init; } = 30;

    /// <summary>Between two looks at whether the next wave is due.</summary>
    public float SpawnSpan { get; init; } = 1;

    public float PrepareDuration { get; init; } = 2;

    public float ExitDuration { get; init; } = 1;

    public float StatisticDuration { get; init; } = 3;

    /// <summary>Into the result, when its rewards fly off.</summary>
    public float ViewOutPoint { get; init; } = 1.5f;

    /// <summary>Between two arrows.</summary>
    public float ReloadSpeed { get; init; } = 0.25f;

    public int GroundPoints { get; init; } = 6;

    public int FlyingPoints { get; init; } = 4;

    public static BowFigures Read() => RunTuning.Instance.Read<BowFigures>("bow") ?? new();
}
