using Tallowen.Core.States;

namespace Tallowen.Run.Boss.Fighters;

/// <summary>霍霍: teaches rhythm. Blades come in pairs, spikes leave a lane free, and his chop wants to be left late.</summary>
public sealed partial class BossBarbarian : BossFighter
{
    public BladeAttackConfig bladeAttackConfig = new();
    public SpikeAttackConfig spikeAttackConfig = new();
    public required HackAttackConfig hackAttackConfig;

    /// <summary>While he rolls in.</summary>
    public ParticleEffect? rollFx;

    private static readonly string[] Breakable = [nameof(SpikeAttackState), nameof(BladeAttackState), nameof(HackAttackState)];

    protected override string[] AttackStates => Breakable;

    protected override BossAttackPattern OpeningPattern => BossAttackPattern.BladeAttack;

    protected override (Template?, int)[] Missiles => [(BossMissiles.Blade, 4), (spikeAttackConfig.bulletPrefab, 3), (hackAttackConfig.attackHint, 1)];

    protected override float LastPace =>
        Runner is { } runner && Owner.WorldPosition.Z - runner.Owner.WorldPosition.Z < battleDitance ? backForwardSpeed : slowMoveSpeed;

    public override void PlayFx(string message)
    {
        base.PlayFx(message);
        if (message != "Hack") return;
        hackAttackConfig.attackFx?.PlayFx();
        GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.BossSkillShake);
    }

    public override IEnumerable<string> Problems()
    {
        if (hackAttackConfig.battleDistance >= battleDitance) yield return "He chops before he attacks";
        if (spikeAttackConfig.bulletPrefab is null || hackAttackConfig.attackHint is null) yield return "He has no spikes, or nobody sees where he chops";
        foreach (var problem in base.Problems()) yield return problem;
    }

    protected override void Open(BossEnemyConfig.AttackConfig config) => Begin(OpeningPattern, config, 0);

    protected override void Begin(BossAttackPattern pattern, BossEnemyConfig.AttackConfig config, int bonus)
    {
        var (least, largest) = (config.attackWaveMin + bonus, config.attackWaveMax + bonus);
        switch (pattern)
        {
            case BossAttackPattern.BladeAttack:
                (bladeAttackConfig.attackWaveMin, bladeAttackConfig.attackWaveMax) = (least, largest);
                (bladeAttackConfig.relaxDuration, bladeAttackConfig.bulletPrefab) = (config.bossWaveWaitTime, config.bulletPrefab);
                Hsm.ChangeState(nameof(BladeAttackState));
                break;
            case BossAttackPattern.SpikeAttack:
                (spikeAttackConfig.attackWaveMin, spikeAttackConfig.attackWaveMax, spikeAttackConfig.relaxDuration) = (least, largest, config.bossWaveWaitTime);
                Hsm.ChangeState(nameof(SpikeAttackState));
                break;
            case BossAttackPattern.HackAttack:
                (hackAttackConfig.attackWaveMin, hackAttackConfig.attackWaveMax) = (least, largest);
                Hsm.ChangeState(nameof(HackAttackCloseState));
                break;
        }
    }

    protected override IEnumerable<IState> MakeAttackStates() =>
        [new BladeAttackState(this), new SpikeAttackState(this), new HackAttackState(this), new HackAttackCloseState(this)];

    /// <summary>He comes rolling along the road.</summary>
    protected override IState MakeMoveInState() => ComesFrom(new(0, 0, moveInHeight));

    protected override void OnMoveIn(bool begins)
    {
        animator.SetTrigger(begins ? "Roll" : "ExitRoll");
        ParticleSystemPlayHelper.PlayFx(rollFx, begins);
    }

    protected override void OnBackOff(bool begins) => animator.SetTrigger(begins ? "RollBack" : "ExitRoll");

    protected override void Straighten() => Turn(Quaternion.Identity, hackAttackConfig.modelResumeSpeed * Clock.Delta);

    protected override void StopEffects()
    {
        base.StopEffects();
        bossRoot.Rotation = Quaternion.Identity;
    }

    private void Turn(Quaternion goal, float share) => bossRoot.Rotation = Quaternion.Lerp(bossRoot.Rotation, goal, Maths.Clamp01(share));

    /// <summary>Two blades a wave, from one side of the road.</summary>
    public sealed class BladeAttackConfig : WaveAttackConfig
    {
        /// <summary>From the plan of attack, like the waves and the rest between them.</summary>
        public Template? bulletPrefab;
        public SceneObject? shootPoint;
        public float prepareDuration;

        /// <summary>Seconds after the first and after the second blade.</summary>
        public float leftAttackDuration;
        public float rightAttackDuration;
        public float relaxDuration;

        /// <summary>Between the middle and a side lane: both are hit.</summary>
        public float roadOffset = 1.625f;

        /// <summary>Chance that they come on the runner's side.</summary>
        public float intelligenceLevel = 0.5f;

        /// <summary>Degrees that they lie over, least and most.</summary>
        public Vector2 bulletAngleRange;

        internal Vector3 cachedPosition;
    }

    /// <summary>Spikes run down some of the lanes.</summary>
    public sealed class SpikeAttackConfig : WaveAttackConfig
    {
        public Template? bulletPrefab;
        public SceneObject? shootPoint;
        public float prepareDuration;
        public float attackDuration;
        public float relaxDuration;

        /// <summary>Bound of the lanes of a wave: 3 gives one or two.</summary>
        public int attackRoadCount = 3;

        /// <summary>Chance that the runner's lane is one of them.</summary>
        public float intelligenceLevel = 0.5f;
    }

    /// <summary>He lets the runner come up, and chops at his lane.</summary>
    public sealed class HackAttackConfig : AimedAttackConfig
    {
        /// <summary>Degrees that he turns towards a side lane, and how fast he turns back.</summary>
        public float modelAngle;
        public float modelResumeSpeed;

        /// <summary>Metres before the runner from which he chops.</summary>
        public float battleDistance = 12;

        /// <summary>His pace meanwhile, slower than anybody runs.</summary>
        public float forwardSpeed;

        /// <summary>Open from the blow to the end of the chop; it turns with him.</summary>
        public required AttackBox attackBox;
        public FxPositionController? attackFx;
    }
}
