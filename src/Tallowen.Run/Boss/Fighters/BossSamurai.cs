using Tallowen.Core.States;

namespace Tallowen.Run.Boss.Fighters;

/// <summary>甲不离: teaches to read marks on the ground. His spears fall from the sky, or fly in an arc at the runner's lane.</summary>
public sealed partial class BossSamurai : BossFighter
{
    public SpearAttackConfig throwSpearConfig = new();
    public FallingSpearConfig fallingSpearConfig = new();

    private static readonly string[] Breakable = [nameof(ShootAttackState), nameof(SummonState), nameof(SpearAttackState)];

    protected override string[] AttackStates => Breakable;

    protected override BossAttackPattern OpeningPattern => BossAttackPattern.FallingSpear;

    protected override (Template?, int)[] Missiles =>
        [(throwSpearConfig.attackHint, 1), (throwSpearConfig.spearBullet, 4), (fallingSpearConfig.attackHint, 3), (BossMissiles.FallingSpear, 6)];

    public override void PlayFx(string message)
    {
        base.PlayFx(message);
        if (message != "Summon") return;
        ParticleSystemPlayHelper.PlayFx(summonAttackConfig.attackFx, true);
        GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.BossSkillShake);
    }

    public override IEnumerable<string> Problems()
    {
        if (throwSpearConfig is not { spearBullet: not null, attackHint: not null, shootPoint: not null }) yield return "He has no spear to throw";
        if (fallingSpearConfig.attackHint is null) yield return "Nobody sees where his spears fall";
        foreach (var problem in base.Problems()) yield return problem;
    }

    protected override void Open(BossEnemyConfig.AttackConfig config) => Begin(OpeningPattern, config, 0);

    protected override void Begin(BossAttackPattern pattern, BossEnemyConfig.AttackConfig config, int bonus)
    {
        switch (pattern)
        {
            case BossAttackPattern.ThrowSpear:
                (throwSpearConfig.attackWaveMin, throwSpearConfig.attackWaveMax) = (config.attackWaveMin + bonus, config.attackWaveMax + bonus);
                Hsm.ChangeState(nameof(SpearAttackState));
                break;
            case BossAttackPattern.FallingSpear:
                var rain = fallingSpearConfig;
                (rain.attackWaveMin, rain.attackWaveMax, rain.jumpAttackWaitTime) = (
                    config.attackWaveMin + bonus, config.attackWaveMax + bonus, config.bossWaveWaitTime);
                (rain.attackCountMin, rain.attackCountMax, rain.spearPrefab) = (config.attackCountMin, config.attackCountMax, config.bulletPrefab);
                Hsm.ChangeState(nameof(ShootAttackState));
                break;
            case BossAttackPattern.Summon:
                summonAttackConfig.Take(config, bonus);
                Hsm.ChangeState(nameof(SummonState));
                break;
        }
    }

    protected override IEnumerable<IState> MakeAttackStates() => [new ShootAttackState(this), new SummonState(this), new SpearAttackState(this)];

    /// <summary>Each throw is one spear at the runner's lane.</summary>
    public sealed class SpearAttackConfig : AimedAttackConfig
    {
        public Template? spearBullet;
        public SceneObject? shootPoint;

        /// <summary>From the runner, who goes on running while the spear flies.</summary>
        public Vector3 targetOffset;
        public float throwAngle;

        /// <summary>Added to the spear's vertical speed each second.</summary>
        public float fallSpeed;
        public ParticleEffect? attackFx;
    }

    /// <summary>Marks travel with him, are locked, and spears fall on them one by one.</summary>
    public sealed class FallingSpearConfig : WaveAttackConfig
    {
        public float attackLockTime;
        public float attackDuration;

        /// <summary>Seconds into the fall of the spears.</summary>
        public float hintDisableTime;
        public float bulletDelayTime;

        /// <summary>Seconds that a spear falls: the mark is full then.</summary>
        public float fallTime;
        public float jumpAttackWaitTime;

        /// <summary>From him; x comes from the lane.</summary>
        public Vector3 targetOffset;
        public float offsetRandom = 1;

        /// <summary>Metres that each spear of a wave falls further on.</summary>
        public float stepOffset;
        public Template? spearPrefab;
        public Template? attackHint;
        public ParticleEffect? prepareFx;
        public int attackCountMin;
        public int attackCountMax;

        internal readonly List<FallingSpearTarget> cachedBulletTarget = [];
        internal readonly List<SceneObject> hintInstanceContainer = [];
    }
}
