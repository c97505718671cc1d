namespace Tallowen.Run.Combat.Enemies.Kinds;

/// <summary>What one kind of enemy bears and deals, as the content says.</summary>
public record EnemyFigures
{
    private static readonly EnemyFigures None = new();

    public EnemyType Type { get; init; }

    public string Name { get; init; } = "";

    /// <summary>For a hero of the strength that the level asks for.</summary>
    public float StoryHp { get; init; } = 20;

    /// <summary>The run without end multiplies it as it goes on.</summary>
    public float EndlessHp { get; init; } = 0.4f;

    /// <summary>Hearts.</summary>
    public float Damage { get; init; } = 1;

    /// <summary>Metres a second; negative is towards the runner.</summary>
    public float MoveSpeed { get; init; }

    /// <summary>What his shield bears, as a share of himself.</summary>
    public float Shield { get; init; }

    /// <summary>Jump out of him when he is beaten.</summary>
    public int Coins { get; init; }

    public static EnemyFigures Of(EnemyType type) => RunningGame.Get<Known>().Types.GetValueOrDefault(type, None);

    private sealed class Known
    {
        public Dictionary<EnemyType, EnemyFigures> Types { get; } =
            (RunTuning.Instance.Read<List<EnemyFigures>>("enemies") ?? []).Concat(BossFigures.All)
                .DistinctBy(static row => row.Type).ToDictionary(static row => row.Type);
    }
}
