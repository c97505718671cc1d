namespace Tallowen.Run.Boss.Fighters;

/// <summary>How a boss calls somebody onto the road ahead of him.</summary>
public sealed class SummonAttackConfig : WaveAttackConfig
{
    /// <summary>Whom, or what; from the plan of attack, like the next.</summary>
    public Template[] elementPrefabs = [];
    public float summonAttackWaitTime;
    public EnemySpawner.EnemyInfo enemyInfo = new();

    /// <summary>Seconds from the signs on the road to the arrival.</summary>
    public float doSummonDuration = 1;

    /// <summary>Metres before him of the first row, least and most.</summary>
    public Vector2 summonDistanceRange;

    /// <summary>Bound of the rows after the first.</summary>
    public int maxSummonCount = 3;

    /// <summary>Metres between two rows.</summary>
    public float step = 4;
    public Template? summonPointFx;
    public ParticleEffect? attackFx;

    internal void Take(BossEnemyConfig.AttackConfig config, int bonus)
    {
        (attackWaveMin, attackWaveMax, summonAttackWaitTime) = (config.attackWaveMin + bonus, config.attackWaveMax + bonus, config.bossWaveWaitTime);
        (elementPrefabs, enemyInfo) = (config.summonPrefab, config.enemyInfo);
    }
}
