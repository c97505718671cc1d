namespace Tallowen.Run.Boss;

/// <summary>What a boss bears, how he fights and what he says, as the content has it.</summary>
public sealed record BossFigures : EnemyFigures
{
    private static readonly Log Log = new(typeof(BossFigures));

    public EnemyType Type { get; init; }

    public string Id { get; init; } = "";

    /// <summary>Metres before the runner from which he attacks.</summary>
    public float BattleDitance { get; init; } = 13;

    /// <summary>How much faster than the runner he backs off.</summary>
    public float BackForwardSpeed { get; init; } = 6;

    /// <summary>Seconds.</summary>
    public float AttackCoolDownTime { get; init; } = 2;

    public float InvincibleTime { get; init; } = 0.25f;

    public float TauntDuration { get; init; } = 2;

    public int EscapeCount { get; init; }

    /// <summary>His pace while he lets the runner come up for a chop; slower than anybody runs.</summary>
    public float HackForwardSpeed { get; init; } = 9;

    /// <summary>Metres before the runner from which he chops.</summary>
    public float HackBattleDistance { get; init; } = 8;

    public List<Pattern> AttackPatterns { get; init; } = [];

    /// <summary>His first and his last words, each in two languages.</summary>
    public List<string[]> Lines { get; init; } = [];

    public string Icon => $"Icon_boss_{Id}";

    public string FirstWords => Lines is [[var first, ..], ..] ? first : "";

    public string LastWords => Lines is [_, [var last, ..], ..] ? last : "";

    public static List<BossFigures> All => RunningGame.Get<Known>().Bosses;

    public static new BossFigures? Of(EnemyType type) => All.Find(one => one.Type == type);

    /// <summary>Lays his plan of attack beside the place where he will appear; others than bosses have none.</summary>
    public static void Equip(SceneObject place, EnemyType type)
    {
        if (Of(type) is not { } figures) return;
        place.Add(new BossEnemyConfig
        {
            escapeCount = figures.EscapeCount,
            attackPatterns = [.. figures.AttackPatterns.Select(pattern => new BossEnemyConfig.AttackConfig
            {
                attackPattern = pattern.AttackPattern, attackWaveMin = pattern.AttackWaveMin,
                attackWaveMax = pattern.AttackWaveMax, attackCountMin = pattern.AttackCountMin,
                attackCountMax = pattern.AttackCountMax, bossWaveWaitTime = pattern.BossWaveWaitTime,
                bulletPrefab = BossMissiles.Of(type, pattern.AttackPattern),
                summonPrefab = [.. pattern.Summon.Select(static extra => EnemyKind.Of(extra)?.Template).OfType<Template>()],
                enemyInfo = new()
                {
                    hp = pattern.Summon.Count == 0 ? 0 : pattern.Summon.Max(static extra => EnemyFigures.Of(extra).StoryHp),
                    score = 20, feverEnergy = 4,
                },
            })],
        });
    }

    public sealed record Pattern
    {
        public BossAttackPattern AttackPattern { get; init; }

        public int AttackWaveMin { get; init; }

        public int AttackWaveMax { get; init; }

        public int AttackCountMin { get; init; }

        public int AttackCountMax { get; init; } = 2;

        public float BossWaveWaitTime { get; init; } = 1;

        public List<EnemyType> Summon { get; init; } = [];
    }

    private sealed class Known
    {
        public Known()
        {
            if (Bosses.Count == 0) Log.Error($"{RunTuning.File} has no bosses");
        }

        public List<BossFigures> Bosses { get; } = RunTuning.Instance.Read<List<BossFigures>>("bosses") ?? [];
    }
}
