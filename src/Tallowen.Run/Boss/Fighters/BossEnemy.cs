using Tallowen.Core.States;

namespace Tallowen.Run.Boss.Fighters;

/// <summary>水龙头: teaches long dangers. He spits drops down one lane after another, and sweeps the road with his jet.</summary>
public sealed partial class BossEnemy : BossFighter
{
    /// <summary>The hit of his drops.</summary>
    public DamageArgs damage = new() { damagePoint = 1, attackType = GenericAttackType.BossBullet };
    public JumpAttackConfig jumpAttackConfig = new();
    public required CannonAttackConfig cannonAttackConfig;

    /// <summary>Seconds that he is stunned, and that he is gone.</summary>
    public float preDeadDuration = 2;
    public float deadDuration = 2;

    /// <summary>Of his fall onto the road: metres a second, at first and added each second.</summary>
    public float initVelocity;
    public float fallAcceleration;

    private static readonly string[] Breakable = [nameof(ShootAttackState), nameof(SummonState)];

    /// <summary>A lane as he sees it.</summary>
    public enum BulletPosition
    {
        Left,
        Center,
        Right,
    }

    /// <summary>His jet goes on, whoever lies on the road.</summary>
    protected override string[] AttackStates => Breakable;

    protected override int LevelBonus => 0;

    protected override string KilledState => nameof(PreDeadState);

    protected override BossAttackPattern OpeningPattern => currentAttackPattern;

    protected override (Template?, int)[] Missiles => [(BossMissiles.Drop, 4)];

    public override void ResetBossAI()
    {
        if (!IsDead) HandleAttackEnd();
    }

    public override void Kill()
    {
        if (IsDead) LeaveBattle();
        base.Kill();
    }

    public override void PlayFx(string message)
    {
        base.PlayFx(message);
        if (message != "JumpAttack") return;
        if (jumpAttackConfig.jumpAttackFx is { } splash) ParticlePool.Instance?.CreateFx(splash, Owner.WorldPosition, Quaternion.Identity);
        CameraEffectManager.GetInstance()?.StartEffect(CameraEffectManager.ShakeEffect);
    }

    public override IEnumerable<string> Problems()
    {
        if (jumpAttackConfig.verticalShootPoint is null) yield return "His drops come from nowhere";
        foreach (var problem in base.Problems()) yield return problem;
    }

    /// <summary>Always with drops, whatever his plan begins with.</summary>
    protected override void Open(BossEnemyConfig.AttackConfig config) => Begin(BossAttackPattern.FallingSpear, config, 0);

    protected override void Begin(BossAttackPattern pattern, BossEnemyConfig.AttackConfig config, int bonus)
    {
        switch (pattern)
        {
            case BossAttackPattern.ThrowSpear:
                summonAttackConfig.Take(config, bonus);
                Hsm.ChangeState(nameof(SummonState));
                break;
            case BossAttackPattern.FallingSpear:
                (jumpAttackConfig.attackWaveMin, jumpAttackConfig.attackWaveMax) = (config.attackWaveMin, config.attackWaveMax);
                (jumpAttackConfig.jumpAttackWaitTime, jumpAttackConfig.bulletPrefab) = (config.bossWaveWaitTime, config.bulletPrefab ?? BossMissiles.Drop);
                Hsm.ChangeState(nameof(ShootAttackState));
                break;
            case BossAttackPattern.Summon:
                (cannonAttackConfig.attackWaveMin, cannonAttackConfig.attackWaveMax) = (config.attackWaveMin, config.attackWaveMax);
                Hsm.ChangeState(nameof(WaterCannonState));
                break;
        }
    }

    protected override IEnumerable<IState> MakeAttackStates() =>
        [new ShootAttackState(this), new SummonState(this), new PreDeadState(this), new WaterCannonState(this)];

    protected override IState MakeMoveInState() => new MoveInState(this);

    protected override IState MakeHurtState() => new HurtState(this);

    protected override IState MakeDeadState() => new DeadState(this);

    /// <summary>One drop a wave.</summary>
    public sealed class JumpAttackConfig : WaveAttackConfig
    {
        /// <summary>Seconds between two drops; from the plan of attack, like the next two.</summary>
        public float jumpAttackWaitTime;
        public Template? bulletPrefab;
        public Template? jumpAttackFx;

        /// <summary>His spout.</summary>
        public SceneObject? verticalShootPoint;
        public float delayAttackTime = 0.25f;
    }

    /// <summary>A jet that sweeps from one side of the road to the other, and back.</summary>
    public sealed class CannonAttackConfig
    {
        public float attackDuration;
        public float prepareDuration;
        public float endDuration;
        public ParticleEffect? attackFx;
        public ParticleEffect? prepareFx;
        public required AttackBox attackBox;

        /// <summary>Lies on the road where the jet will be in a moment; its parent turns.</summary>
        public RoadMark? sweepHint;

        /// <summary>Seconds that the mark is ahead.</summary>
        public float hintLead = 0.6f;

        /// <summary>The ends of a sweep.</summary>
        public Quaternion leftRotation = Quaternion.Identity;
        public Quaternion rightRotation = Quaternion.Identity;
        public int attackWaveMin;
        public int attackWaveMax;

        internal int attckCount;
    }
}
