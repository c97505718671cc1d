using Tallowen.Core.States;

namespace Tallowen.Run.Boss.Fighters;

/// <summary>What all bosses share: they run ahead of the runner, draw one attack after another, take hits, and go with a bow.</summary>
public abstract partial class BossFighter
    : Component, IEnemy, ISupportCounter, IDamageable, IBossBattleElement, IBossEnemy, ISlicableTarget, IBulletContainer, IWindUp, IHsmUser
{
    /// <summary>Layers of his animator.</summary>
    protected const int Body = 1, Hurt = 3;
    protected const string Null = "Null";

    /// <summary>Bound of the things in a row of a summons: one or two.</summary>
    private const int MaxVerticalShootCount = 3;

    public required LaneLocomotion locomotion;

    /// <summary>The runner who touches it begins the battle.</summary>
    public required SensorController moveSensor;
    public DropController? dropController;
    public SceneObject[] cameraPoints = [];
    public SceneObject? cameraFollowPoint;

    /// <summary>Slow motion of his first blow, his end and his taunt.</summary>
    public TimeScaleController? attackTimeScale;
    public TimeScaleController? deadTimeScale;
    public TimeScaleController? startTimeScale;

    /// <summary>All that is seen of him, hidden while he rests; the model only comes with his entrance.</summary>
    public required SceneObject bossRoot;
    public required SceneObject modelRoot;
    public ParticleEffect? hurtFx;
    public ParticleEffect? lastHurtFx;
    public ParticleEffect? tauntFx;

    /// <summary>Of his right and of his left hand, when it swings a weapon.</summary>
    public ParticleEffect? bladeLightFx;
    public ParticleEffect? bladeLeftFx;
    public float cameraHoldTime;
    public float tauntDuration;
    public float escapeTime = 2;
    public float escapeSpeed = 60;
    public int escapeCount = 3;
    public Vector2 relaxTime = new(10, 20);

    /// <summary>Metres from which he enters.</summary>
    public float moveInHeight;
    public float moveInDuration;
    public int counterMaxCount = 10;
    public float counterTimeSpan = 0.25f;
    public float fallSpeed = -11;
    public float invincibleTime = 0.25f;
    public float backForwardSpeed;
    public float attackCoolDownTime = 1;
    public float battleDitance;
    public float slowMoveSpeed = 5;

    /// <summary>Seconds from the last blow until he gives in.</summary>
    public float hurtDuration = 2;
    public float hurtFxRange = 1;
    public Vector3 wreckOffset = new(0, 4, 0);
    public DeadConfig deadConfig = new();
    public SummonAttackConfig summonAttackConfig = new();
    public bool enableDebug;

    private static readonly Log Log = new(typeof(BossFighter));
    private static readonly KPIType[] ConnectTaskType = [KPIType.KillBossEnemy, KPIType.KillEnemy];

    protected Animator animator = null!;
    protected BossAttackPattern currentAttackPattern;

    private readonly List<BossAttackPattern> attackConfig = [];
    private readonly List<BossAttackPattern> candidates = [];
    private readonly Dictionary<BossAttackPattern, BossEnemyConfig.AttackConfig> attackConfigContainer = [];
    private CapsuleMover characterController = null!;
    private BulletQueue bullets = null!;
    private Vector3 hurtFxPosition;
    private Timer attackCoolDownTimer;
    private Timer invincibleTimer;
    private float hp;
    private float hpTotal;
    private int hurtCount;
    private bool disableLocomotion;

    public HierarchicalStateMachine Hsm { get; private set; } = null!;

    public BossFigures? Figures { get; private set; }

    /// <summary>Whose figures are his.</summary>
    public EnemyType Type { get; init; }

    public float HP
    {
        get => hp;
        set
        {
            if (hp == value) return;
            hp = value;
            HpFillAmount = hpTotal == 0 ? 1 : Maths.Clamp01(hp / hpTotal);
        }
    }

    public float HpFillAmount
    {
        get;
        private set
        {
            if (field == value) return;
            field = value;
            NotifyPropertyChanged?.Invoke(nameof(HpFillAmount));
        }
    } = 1;

    public float Score { get; set; }

    public float FeverEnergy { get; set; }

    public float Exp { get; set; }

    public bool IsDead { get; private set; }

    public AttackBox? CurrentAttackBox => null;

    public bool IsPreparingAttack => false;

    /// <summary>Set by his states while the player should look at him.</summary>
    public bool IsWindingUp { get; protected set; }

    public IDamageable DamageInstance => this;

    public int CounterMaxCount => counterMaxCount;

    public float CounterTimeSpan => counterTimeSpan;

    public bool IsCountered { get; set; }

    public IEnemy EnemyInstance => this;

    public float CameraHoldTime => cameraHoldTime;

    public float TauntDuration => tauntDuration;

    public SceneObject CameraFollowPoint => cameraFollowPoint ?? Owner;

    public SceneObject[] CameraPoints => cameraPoints;

    public SceneObject EnemyTransform => Owner;

    public Action<string?>? NotifyPropertyChanged { get; set; }

    public Vector3 CurrentPosition => Owner.WorldPosition + characterController.center;

    public bool IsValidTarget => !IsDead && !IsAway;

    public LaneLocomotion Locomotion => locomotion;

    public float MoveSpeed
    {
        get => locomotion.Speed;
        set => locomotion.Speed = value;
    }

    /// <summary>Missiles and marks of his that are in play.</summary>
    public int LiveCount => bullets.LiveCount;

    protected static PlayerController? Runner => PlayerController.Instance;

    /// <summary>Along the track from the runner to him.</summary>
    protected float Distance => Runner is { } runner ? SplinePathHelper.DistanceBetweenTarget(locomotion, runner.locomotion) : 0;

    /// <summary>Attacks that end with the runner's life.</summary>
    protected abstract string[] AttackStates { get; }

    /// <summary>With each change of place a boss attacks in one more wave.</summary>
    protected virtual int LevelBonus => LevelManager.IsEndless ? ChunkManager.Instance?.bossLevel ?? 0 : 0;

    protected virtual string KilledState => nameof(HurtState);

    private bool IsAway => Hsm.In(nameof(RelaxState), nameof(EscapeState));

    public void Init(InitConfig? config)
    {
        StopEffects();
        BossBattleController.Instance?.SetupBoss(this);
        moveSensor.SetEnable(true);
        hpTotal = hp;
        HpFillAmount = 1;
        if (config is { spline: { } lane })
        {
            locomotion.Init(lane, config.position);
            locomotion.UpdateLocomotion();
            Owner.WorldPosition = locomotion.WorldPosition;
        }

        locomotion.ignoreDirection = true;
        Owner.WorldRotation = locomotion.GetCurrentRotationWithoutSmooth();
        invincibleTimer = new(invincibleTime);
        attackCoolDownTimer = new(attackCoolDownTime);
        IsDead = false;
        (hurtCount, IsWindingUp) = (0, false);
        called.Clear();
        SetBossVisible(true);
        modelRoot.Active = false;
        deadConfig.weapon?.Active = true;

        // A death that was asked for in the last life must not begin this one.
        Hsm.CleanPendingState();
        Hsm.ChangeState(nameof(IdleState));
        for (var layer = 1; layer < animator.LayerCount; layer++) animator.Play(Null, layer);
    }

    public void SetupBossEnemy(BossEnemyConfig? config)
    {
        if (config is not { attackPatterns.Length: > 0 }) return;
        currentAttackPattern = config.attackPatterns[0].attackPattern;
        (escapeCount, escapeTime, relaxTime) = (config.escapeCount, config.escapeDuration, config.relaxTimeRange);
        attackConfig.Clear();
        attackConfigContainer.Clear();
        foreach (var one in config.attackPatterns)
        {
            attackConfig.Add(one.attackPattern);
            attackConfigContainer.Add(one.attackPattern, one);
        }
    }

    /// <summary>The opening: each boss has one of his own.</summary>
    public void Attack()
    {
        attackCoolDownTimer.Reset();
        attackTimeScale?.EnableTimeScale(true);
        if (attackConfigContainer.TryGetValue(OpeningPattern, out var config)) Open(config);
        else Log.Error($"{Owner} has no {OpeningPattern} to begin with");
    }

    public void ChangeToMoveState() => Hsm.ChangeState(nameof(MoveState));

    public void StartTaunt(bool enableTaunt) => Hsm.ChangeState(enableTaunt ? nameof(TauntState) : nameof(IdleState));

    public void MoveIn() => Hsm.ChangeState(nameof(MoveInState));

    public virtual void ResetBossAI()
    {
        if (IsDead) return;
        for (var layer = 1; layer < animator.LayerCount - 1; layer++) animator.Play(Null, layer);
        HandleAttackEnd();
    }

    public void UpdateSlideTask()
    {
    }

    public void UpdateSliceDeadTask()
    {
    }

    public void RecycleBullet(SceneObject instance, Template template) => bullets.Recycle(instance);

    /// <summary>One of his missiles or marks, active; place it first.</summary>
    public SceneObject GetBullet(Template template, Vector3 position)
    {
        var made = bullets.Take(template);
        (made.WorldPosition, made.WorldRotation) = (position, Quaternion.Identity);
        made.Active = true;
        return made;
    }

    public void RecycleAliveBullet() => bullets.RecycleAll();

    public void HandleAttackEnd()
    {
        attackCoolDownTimer.Reset();
        Hsm.ChangeState(Distance > battleDitance ? nameof(ForwardState) : nameof(MoveState));
    }

    /// <summary>Another pattern than the last one, if he has others.</summary>
    public void ChooseAttackPattern()
    {
        if (Runner is not { IsDead: false } || attackConfig.Count == 0) return;
        candidates.Clear();
        candidates.AddRange(attackConfig);
        candidates.Remove(currentAttackPattern);
        if (candidates.Count > 0) currentAttackPattern = Rng.Run.Pick(candidates);
        Begin(currentAttackPattern, attackConfigContainer[currentAttackPattern], LevelBonus);
    }

    public void SetBossVisible(bool visible)
    {
        characterController.Enabled = visible;
        bossRoot.Active = visible;
    }

    /// <summary>He has gone; his place in the pool is free again.</summary>
    [Message]
    public virtual void Kill()
    {
        if (IsAway) return;
        RecycleAliveBullet();
        NotifyPropertyChanged = null;
        EnemySpawner.Instance?.RecycleEnemy(Owner);
    }

    /// <summary>A movement has come to a marked moment.</summary>
    [Message]
    public virtual void PlayFx(string message) =>
        ParticleSystemPlayHelper.PlayFx(message switch { "Taunt" => tauntFx, "Blade" => bladeLightFx, "BladeLeft" => bladeLeftFx, _ => null }, true);

    public override IEnumerable<string> Problems()
    {
        if (backForwardSpeed <= 0) yield return "He would never get away from the runner";
        if (battleDitance <= 0) yield return "He would never attack";
        if (deadConfig.statisticPoint >= deadConfig.deadDuration || deadConfig.transparentPoint >= deadConfig.deadDuration)
            yield return "He would be gone before his end is noted";
    }

    /// <summary>What he has ready, marks too.</summary>
    protected abstract (Template? Template, int Count)[] Missiles { get; }

    protected abstract BossAttackPattern OpeningPattern { get; }

    protected abstract void Open(BossEnemyConfig.AttackConfig config);

    /// <summary>Takes what the plan says of the pattern and begins it; what a boss can't do he leaves.</summary>
    protected abstract void Begin(BossAttackPattern pattern, BossEnemyConfig.AttackConfig config, int bonus);

    protected abstract IEnumerable<IState> MakeAttackStates();

    /// <summary>What a new life begins without.</summary>
    protected virtual void StopEffects()
    {
        ParticleSystemPlayHelper.PlayFx(deadConfig.deadFx, false);
        ParticleSystemPlayHelper.PlayFx(tauntFx, false);
        ParticleSystemPlayHelper.PlayFx(summonAttackConfig.attackFx, false);
        ParticleSystemPlayHelper.PlayFx(bladeLightFx, false);
        ParticleSystemPlayHelper.PlayFx(bladeLeftFx, false);
    }

    /// <summary>Middle of the lane at a place across the road.</summary>
    protected static float LaneAt(float x) => MathF.Round(x / Landscape.Lane) * Landscape.Lane;

    /// <summary>As fast as the runner, never faster than he usually is.</summary>
    protected void KeepPace()
    {
        if (Runner is { } runner) MoveSpeed = Math.Clamp(runner.locomotion.Speed, 0, runner.moveSpeedBackup);
    }

    protected static void PlaySound(AudioName sound, object owner) => GameAudioManager.GetInstance()?.PlayMultipleAudio(sound, owner);

    protected override void OnCreate()
    {
        Figures = BossFigures.Of(Type);
        animator = Owner.GetBelow<Animator>()!;
        animator.eventTarget = Owner;
        characterController = Owner.Get<CapsuleMover>()!;
        bullets = new(Owner);
        foreach (var (template, count) in Missiles)
            if (template is not null) bullets.Prepare(template, count);
        if (hurtFx is not null) hurtFxPosition = hurtFx.Owner.Position;
        Hsm = new(enableDebug, Owner);
        Hsm.Init([.. MakeCommonStates(), .. MakeAttackStates()], nameof(IdleState));
        moveSensor.TriggerEnter += StartMove;
    }

    protected override void OnUpdate(in FrameTime time)
    {
        Hsm.Update();
        invincibleTimer.Update();
        EnemyHelper.EnemyUpdateTransform(locomotion, disableLocomotion, characterController, fallSpeed);
        if (Runner is { IsDead: true } && Hsm.In(AttackStates)) HandleAttackEnd();
    }

    private void StartMove(Collider other)
    {
        if (BossBattleController.Instance is not { } director) return;
        director.StartBossBattle();
        moveSensor.SetEnable(false);
    }

    /// <summary>How he goes.</summary>
    public sealed class DeadConfig
    {
        /// <summary>Real seconds.</summary>
        public float deadDuration = 2;

        /// <summary>When the battle counts as won, and when he turns to paper.</summary>
        public float statisticPoint = 0.5f;
        public float transparentPoint = 1;
        public ParticleEffect? deadFx;
        public SceneObject? weapon;
    }
}
