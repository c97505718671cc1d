namespace Tallowen.Run.Boss;

/// <summary>Marks the place of a boss and says how he fights.</summary>
public sealed class BossEnemyConfig : Component
{
    /// <summary>Each pattern once; what he does after his opening is never the first of them.</summary>
    public AttackConfig[] attackPatterns = [];

    /// <summary>He escapes at every so many hits; 0 never.</summary>
    public int escapeCount;

    /// <summary>Seconds.</summary>
    public int escapeDuration = 2;

    /// <summary>Seconds that he stays away after an escape, least and most.</summary>
    public Vector2 relaxTimeRange = new(10, 20);

    public override IEnumerable<string> Problems()
    {
        if (attackPatterns.Length == 0) yield return "A boss without a way to attack";
        foreach (var twice in attackPatterns.GroupBy(static one => one.attackPattern).Where(static group => group.Count() > 1))
            yield return $"{twice.Key} is there twice";
    }

    /// <summary>One way to attack: how often, how long, and with what. The least number is drawn, the largest never, unless they are equal.</summary>
    public sealed record AttackConfig
    {
        public BossAttackPattern attackPattern;
        public int attackWaveMin;
        public int attackWaveMax;

        /// <summary>Missiles of a wave.</summary>
        public int attackCountMax = 2;
        public int attackCountMin;

        /// <summary>Seconds between two waves.</summary>
        public float bossWaveWaitTime = 1;
        public Template? bulletPrefab;

        /// <summary>Whom a summons can bring.</summary>
        public Template[] summonPrefab = [];
        public EnemySpawner.EnemyInfo enemyInfo = new();
    }
}
