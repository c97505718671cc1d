using Tallowen.Core.States;

namespace Tallowen.Run.Player;

/// <summary>The hero of a run: what he does, how fast he is and what happens to him. Others reach him through <see cref="Instance"/>.</summary>
public sealed partial class PlayerController : Component, IDamageable, ICameraTarget, ICollideMessageReceiver, IHsmUser, IRunner
{
    /// <summary>Seconds without double taps after a hunt.</summary>
    public const float DisableDoubleTapDuration = 0.5f;

    /// <summary>The time factor that grows with the distance.</summary>
    public const string SpeedTimeScale = "Speed";

    // Companions
    public required LaneLocomotion locomotion;
    public required CustomizationController customization;
    public required PlayerConfig attributeConfig;

    /// <summary>Meets what stands in his way.</summary>
    public required SensorController blockSensor;

    /// <summary>Feels the ground in the air.</summary>
    public required SensorController footSensor;

    /// <summary>Sees enemies close ahead.</summary>
    public required SensorController enemySensor;

    /// <summary>Notices what he jumps over.</summary>
    public required SensorController footObstacleSensor;
    public required GiantForm giant;
    public required Saddle saddle;
    public required Hunt hunt;
    public RunnerVoice? voice;
    public BoostController? boostController;
    public AvailableTargets? availableTargets;
    public CounterController? counterController;
    public AttackController? attackController;
    public ComboController? comboController;
    public SkillManager? skillManager;
    public PerfectAttackController? perfectAttackController;
    public TimeScaleController? hurtTimeScaleController;
    public TimeScaleController? goalZoneScaleController;

    // Tuning
    /// <summary>From a slow run to the fastest, as the animator knows it.</summary>
    public Vector2 speedRange = new(6, 24);

    /// <summary>Seconds between two whims.</summary>
    public Vector2 emotionTimeRange = new(5, 10);
    public float bossBattleAccelerationTime = 2;
    public float deadDuration = 1.1f;
    public float reviveDuration = 0.9f;
    public float victoryDuration = 1;
    public float victoryView = 1;
    public float showTime = 2.5f;
    public float victoryAudioFade = 3;
    public float counterAttackDuration = 2;
    public float hintDuration = 3;
    public float invincibleTime = 0.5f;
    public float reviveInvincibleTime = 2;
    public bool enableAirJump = true;

    /// <summary>Of a giant, and of one who lies there: half his height, or he sinks into the road.</summary>
    public Vector3 gaintCenter = new(0, 0.75f, 0);

    /// <summary>Off, he stays where he is.</summary>
    public bool enableMove = true;
    public int maxReviveCount = 4;
    public float autoReviveSpan = 4;
    public int airSwitchMaxCount = 2;

    /// <summary>Where the camera aims, seen from him.</summary>
    public Vector3 focusOffset;

    /// <summary>How far the camera stays towards the middle while he is on an outer lane.</summary>
    public float laneFocusX = 0.5f;

    /// <summary>What a look straight down can find as ground.</summary>
    public int groundLayerMask = Layers.Mask(Layers.Ground, Layers.Environment);
    public bool enableDebug;
    public bool enableIntro;

    // Run
    /// <summary>Set by the tutorial: he does only what it asks for.</summary>
    public bool tutorialMode;

    /// <summary>Where he is along the track, counted from the start of the piece he is on.</summary>
    public float calculatedDistance;

    private static readonly Log Log = new(typeof(PlayerController));
    private static readonly Renderer[] None = [];

    internal CharacterAnimatorController animator = null!;
    internal CapsuleMover characterController = null!;
    private AnimatorStateController? animatorStateController;
    private Animator? mainAnimator;
    private SceneObject? shadow;
    private Renderer[] renders = None;

    /// <summary>After he has moved.</summary>
    public event Action? OnPositionUpdate;

    /// <summary>The runner of the scene, or null.</summary>
    public static PlayerController? Instance => Scene.Find<PlayerController>(Log, "Can't find PlayerController instance");

    public HierarchicalStateMachine Hsm { get; private set; } = null!;

    public bool IsDead => isDead || attributeConfig.HP <= 0;

    public bool IsDeadState => Hsm.CurrentState is DyingState;

    public bool IsVictory => Hsm.In(PlayerControllerStateName.VictoryState);

    public bool IsJumping => Hsm.In(PlayerControllerStateName.JumpState, PlayerControllerStateName.AirJumpState)
        || Hsm.CurrentStateName == PlayerControllerStateName.SpringJump;

    /// <summary>On the ground now and in the frame before.</summary>
    public bool IsGrounded => characterController.IsGrounded && groundedFlag;

    public bool IsRidingRocket => Hsm.In(PlayerControllerStateName.FlyingState);

    public bool IsDriving => Hsm.In(PlayerControllerStateName.DrivingCarState);

    /// <summary>A car, a rocket or a spring carries him until its time is over.</summary>
    public bool IsRiding => Hsm.CurrentState is PrepareDriveState or DrivingCarState or PrepareFlyState or FlyingState or SpringRunState;

    public bool IsGlideState => isGlideState;

    public bool IsBoostMoving => boostController is { BoostEnabled: true };

    /// <summary>He never sits on an animal.</summary>
    public static bool IsMounting => false;

    public bool IsSkillLocked => skillLocked;

    /// <summary>The automatic weapon may shoot.</summary>
    public bool IsValidAttackState => State.Allows.HasFlag(Allowed.Shots) && !IsBoostMoving;

    /// <summary>He can leap at a target.</summary>
    public bool CanSlice => !IsBoostMoving && !giant.inGaint && !IsDriving && !IsDead && !IsRidingRocket;

    public bool CanUseSkill => !IsDead && !giant.inGaint && !hunt.isHuntingState && State.Allows.HasFlag(Allowed.Skill);

    public bool InSideStep => Hsm.CurrentState is SideStep;

    public bool InBossBattleAcceleration => isBossBattleAcceleration;

    /// <summary>He is in the middle of a blow that nothing can stop.</summary>
    public bool IsSliceAttacking { get; set; }

    /// <summary>Metres a second along the lane.</summary>
    public float MoveSpeed
    {
        get => locomotion.Speed;
        set
        {
            locomotion.Speed = enableMove ? value : 0;
            moveConfig.moveSpeed = locomotion.Speed;
        }
    }

    /// <summary>The usual pace, to which he comes back.</summary>
    public float MoveSpeedBake => moveSpeedBackup;

    public PlayerMoveType MoveType { get; set; }

    /// <summary>Metres run in this run.</summary>
    public float Distance { get; set; }

    public PlayerInputExtention InputExtention { get; } = new();

    public HintViewModel HintViewModel { get; private set; } = null!;

    public string TargetState => Hsm.CurrentState?.Name ?? "";

    public override IEnumerable<string> Problems()
    {
        if (Owner.Get<CapsuleMover>() is null) yield return "The runner needs a capsule mover beside him";
        if (jumpConfig.curve.At(1) > 0) yield return "The jump curve doesn't come back to the ground";
    }

    /// <summary>What he does now, and what that allows.</summary>
    private IRunnerState State => (IRunnerState)Hsm.CurrentState!;

    protected override void OnStart()
    {
        Hsm = new HierarchicalStateMachine(enableDebug, Owner);
        characterController = Owner.Get<CapsuleMover>()!;
        customization.LoadModel(this);
        animator.SetFloat(Cues.PreAttackSpeed, attackController?.attackAnimationSpeed ?? 1);
        pendingInput = new InputBuffer(moveConfig.inputTTL, enableDebug);
        jump = new JumpArc(this);
        reviveController = new ReviveController(maxReviveCount, autoReviveSpan);
        flickerController = new CharacterFlickerController(this);
        invincibleTimer = new Timer(invincibleTime);
        shadow = Owner.GetBelow<SpriteShadow>()?.Owner;
        RandomAnimationConfig.SetupRandomConfig(moveConfig.emotionConfig);
        StartMoving();
        HintViewModel = new HintViewModel(hintDuration);
        BindingManager.Instance.AddSource(HintViewModel, nameof(HintViewModel));
        attributeConfig.BindSource(true);
        attributeConfig.Reset();
        attributeConfig.AttackPoint = GameData.Instance?.DataSource.AttackPoint ?? 1;
        rollingConfig.attackBox?.SetEnable(false);
        impactConfig.attackBox?.SetEnable(false);
        RememberShape();
        Listen();
        renders = FindRenderers();
        Hsm.Init(CreateStates(), enableIntro ? PlayerControllerStateName.IntroState : PlayerControllerStateName.IdleState);
        if (enableIntro) animator.Owner.Active = false;
    }

    protected override void OnDestroy()
    {
        if (Hsm is null) return;
        attributeConfig.BindSource(false);
        BindingManager.Instance.RemoveSource(HintViewModel);
    }

    private void StartMoving()
    {
        baseMoveSpeed = moveConfig.moveSpeed;
        locomotion.switchDuration = moveConfig.switchDuration;
        if (moveConfig.spline is { } spline) locomotion.Init(spline, Owner.WorldPosition);
        else Log.Error($"{Owner} has no lane to run on");
        MoveSpeed = moveConfig.moveSpeed;
        moveSpeedBackup = MoveSpeed;
    }

    private void RememberShape()
    {
        (rollingConfig.srcCenter, rollingConfig.srcHeight) = (characterController.center, characterController.height);
        if (blockSensor.Owner.Get<Collider>() is { } front) (rollingConfig.frontSrcSize, rollingConfig.frontSrcCenter) = (front.shape.Size, front.center);
    }

    private void Listen()
    {
        locomotion.SwitchEnd += OnSwitchEnd;
        if (rollingConfig.attackBox is { } box) box.perfectAttackCheck = perfectAttackController;
        blockSensor.TriggerEnter += FrontTriggerEnter;
        footSensor.TriggerEnter += FootTriggerEnter;
        footSensor.SetEnable(false);
        enemySensor.TriggerEnter += EnemyTriggerEnter;
        enemySensor.TriggerExit += EnemyTriggerExit;
        footObstacleSensor.TriggerEnter += FootObstacleTriggerEnter;
    }

    private Renderer[] FindRenderers()
    {
        var found = new List<Renderer>();
        animator.Owner.GetAllBelow(found, activeOnly: true);
        return [.. found];
    }

    private IState[] CreateStates() =>
    [
        new IdleState(this, Hsm), new SplineJumpState(this, Hsm), new SpecialMoveState(this, Hsm), new StepLeftState(this, Hsm), new StepRightState(this, Hsm),
        new WallRunFadeState(this, Hsm), new TutorialSlideAttackState(this, Hsm),
        new SlideState(this, Hsm), new KnockBackState(this, Hsm), new KnockAirState(this, Hsm),
        new KnockFallState(this, Hsm), new CrashState(this, Hsm), new JumpState(this, Hsm), new AirJumpState(this, Hsm), new FallState(this, Hsm),
        new ImpactState(this, Hsm), new PreAirAttackState(this, Hsm), new PreAirComboState(this, Hsm), new AirAttackFallState(this, Hsm),
        new WaittingReviveState(this, Hsm), new DeadState(this, Hsm), new GlideState(this, Hsm), new RevivingPositionSnapState(this, Hsm),
        new RevivingShowState(this, Hsm), new RevivingState(this, Hsm),
        new PrepareDizzyBattleState(this, Hsm), new TauntState(this, Hsm), new IntroState(this, Hsm),
        new VictoryState(this, Hsm), new PrepareFlyState(this, Hsm), new FlyingState(this, Hsm), new SplineMoveState(this, Hsm), new SpringRunState(this, Hsm),
        new SkillState(this, Hsm), new CounterState(this, Hsm), new BossCounterExitState(this, Hsm),
        new CounterDeadState(this, Hsm), new BowAttackState(this, Hsm),
        new RelayViewState(this, Hsm), new VictoryViewState(this, Hsm), new ShowState(this, Hsm),
        new PrepareDriveState(this, Hsm), new DrivingCarState(this, Hsm), new BossCounterState(this, Hsm),
    ];
}
