/*
 * Runs the sparring actor as a machine of states that OnCreate builds and OnUpdate drives. Init
 * puts him on his lane and into idle, with the sensor on; the first collider it reports leads
 * through FindState and back to idle. OnCounterEnd then sends him either to AttackState and idle,
 * or to HurtState and from there to DeadState. Damage reaches DeadState directly, and DeadState
 * ends in Kill, which hands him to the spawner. The states keep their own timers but share the
 * animator and flags of the owner, so OnCreate must come before Init.
 */
using Tallowen.Core.States;

namespace Tallowen.Run.Combat.Counter;

/// <summary>The sparring actor: stops the runner, asks for a row of swipes, and bows to who gives them. Only skills get past him otherwise.</summary>
public sealed class CounterEnemy : Component, IEnemy, IDamageable, ISupportCounter, ICounterSetup, IDynamicGroupElement, IHsmUser
{
    /// <summary>Layer of his animator that plays moves.</summary>
    public const int Moves = 1;

    public KPIType[] connectTaskType = [];
    public required LaneLocomotion locomotion;

    /// <summary>Notices the runner.</summary>
    public required SensorController sensor;

    /// <summary>Its hit is that of a lost exchange; the volume itself stays off.</summary>
    public required AttackBox attackBox;
    public Animator? findAnimator;

    /// <summary>Where the big coins burst when he is run over.</summary>
    public Vector3 wreckOffset = new(0, 0, 2);
    public DeathConfig deathConfig = new();
    public int counterMaxCount = 3;
    public float counterTimeSpan = 1.5f;

    /// <summary>Seconds that he reels after a lost exchange.</summary>
    public float counterAttackTime = 2;

    /// <summary>Between the two, each time that he is hit.</summary>
    public Template? hitFx;

    /// <summary>Real seconds from hit to hit.</summary>
    public float hitFxSpanTime = 0.35f;
    public Vector3 hitOffset = new(-0.45f, 1.15f, -0.6f);
    public ParticleEffect? counterLeftHitFx;
    public ParticleEffect? counterRightHitFx;
    public bool enableDebug;

    private static readonly int AttackHash = Hash.Of("Attack"), FindHash = Hash.Of("Find"), HurtHash = Hash.Of("Hurt");

    private Animator animator = null!;
    private AnimatorStateController animatorStateController = null!;
    private CapsuleMover characterController = null!;
    private HierarchicalStateMachine hsm = null!;
    /// <summary>
    /// The runner's forward at the hit that Damage accepted; DeadState pushes him along it.
    /// </summary>
    private Vector3 damageDirection;
    /// <summary>
    /// False until Turn has found a lane to face along; Init clears it so that he turns anew.
    /// </summary>
    private bool rotationInit;
    /// <summary>
    /// Keeps EnemyStatistic to one call for each Init, even if DeadState is entered again.
    /// </summary>
    private bool hasPaid;

    public HierarchicalStateMachine Hsm => hsm;

    public float HP { get; set; }

    public float Score { get; set; }

    public float FeverEnergy { get; set; }

    public float Exp { get; set; }

    /// <summary>
    /// Damage sets it at the hit. After a lost exchange it stays false through HurtState and
    /// DeadState, until Kill.
    /// </summary>
    public bool IsDead { get; private set; }

    public AttackBox CurrentAttackBox => attackBox;

    public bool IsPreparingAttack => false;

    public IDamageable DamageInstance => this;

    public int CounterMaxCount => counterMaxCount;

    public float CounterTimeSpan => counterTimeSpan;

    public bool IsCountered { get; set; }

    public CounterInputType InputType => CounterInputType.Slide;

    public bool IsCounterEnemy => true;

    /// <summary>
    /// Replaces both values as they come, with no check of range. Init doesn't restore them, so
    /// they last until the next setup.
    /// </summary>
    public void SetupCounter(CounterEnemyConfig config) => (counterMaxCount, counterTimeSpan) = (config.counterMaxCount, config.counterTimeSpan);

    /// <summary>
    /// Makes him ready for a new life. Without a config he keeps lane, speed and position, but
    /// flags, sensor and state are still reset.
    /// </summary>
    public void Init(InitConfig? config)
    {
        rotationInit = IsDead = IsCountered = hasPaid = false;
        if (config is not null)
        {
            locomotion.Speed = 1;
            if (config.spline is { } lane) locomotion.Init(lane, config.position);
            locomotion.ignoreDirection = true;
            Owner.WorldPosition = config.position;
        }

        attackBox.SetEnable(false);
        sensor.SetEnable(true);
        // Drops a change of state that still waits, so that it can't override the return to idle.
        hsm.CleanPendingState();
        hsm.ChangeState(nameof(IdleState));
    }

    public void UpdateSlideTask()
    {
    }

    /// <summary>Only skills, giants and a run-up move him; one hit is enough.</summary>
    [Message]
    public bool Damage(DamageArgs args)
    {
        // A missing sender fails the pattern too, and false tells the caller that the hit had no
        // effect.
        if (IsDead || args.sender is not { Tag: Tags.Player } sender) return false;
        if (args.attackType is not (GenericAttackType.PlayerSkill or GenericAttackType.PlayerSpecialSkill or GenericAttackType.PlayerQTE)) return false;
        if (args.attackType == GenericAttackType.PlayerQTE) GameElementSplineMove.Instance?.ApplyBigCoinExplode(wreckOffset, sender, ignoreTimeScale: true);
        damageDirection = sender.Forward;
        // Set before the change of state, so that later hits and a late OnCounterEnd are turned
        // away.
        IsDead = true;
        hsm.ChangeState(nameof(DeadState));
        return true;
    }

    /// <summary>
    /// Success is his, not the runner's: true plays his attack and leaves him alive, false makes
    /// him reel and then die. It is ignored once a hit has killed him.
    /// </summary>
    public void OnCounterEnd(bool success)
    {
        if (!IsDead) hsm.ChangeState(success ? nameof(AttackState) : nameof(HurtState));
    }

    /// <summary>
    /// Gives him back at once, without the motion or effects of dying; DeadState calls it when its
    /// timer has run out.
    /// </summary>
    [Message]
    public void Kill()
    {
        IsDead = true;
        EnemySpawner.Instance?.RecycleEnemy(Owner);
    }

    /// <summary>His clips tell when he is hit.</summary>
    [Message]
    public void PlayFx(string signal)
    {
        if (signal == "Left") ParticleSystemPlayHelper.PlayFx(counterLeftHitFx, true);
        else if (signal == "Right") ParticleSystemPlayHelper.PlayFx(counterRightHitFx, true);
    }

    protected override void OnCreate()
    {
        sensor.TriggerEnter += Find;
        animator = Owner.GetBelow<Animator>()!;
        animatorStateController = Owner.GetBelow<AnimatorStateController>()!;
        characterController = Owner.Get<CapsuleMover>()!;
        // The states wait on IsExit with these tags, so each is tied to the layer of moves before
        // any state runs.
        foreach (var tag in (ReadOnlySpan<int>)[AttackHash, FindHash, HurtHash]) animatorStateController.BindTagLayer(tag, Moves);
        hsm = new(enableDebug, this);
        hsm.Init(
            [new IdleState(this, hsm), new AttackState(this, hsm), new FindState(this, hsm), new DeadState(this, hsm), new HurtState(this, hsm)],
            nameof(IdleState));
    }

    protected override void OnUpdate(in FrameTime time)
    {
        // Tried again in each frame, because the lane may not be ready when Init returns.
        if (!rotationInit) Turn();
        hsm.Update();
    }

    /// <summary>Along his lane, once that is ready.</summary>
    private void Turn()
    {
        locomotion.UpdateLocomotion();
        if (locomotion.WaitInit || locomotion.CurrentSpline is null) return;
        Owner.WorldRotation = locomotion.GetCurrentRotationWithoutSmooth();
        rotationInit = true;
    }

    /// <summary>
    /// Answers only from idle and then switches the sensor off. Nothing but Init switches it on
    /// again, so he notices once in each life.
    /// </summary>
    private void Find(Collider other)
    {
        if (!hsm.In(nameof(IdleState))) return;
        sensor.SetEnable(false);
        hsm.ChangeState(nameof(FindState));
    }

    /// <summary>How he goes.</summary>
    public sealed class DeathConfig
    {
        /// <summary>Speed over the share of the time.</summary>
        public Curve speedCurve = Curve.EaseInOut(0, 0, 1, 1);
        public float duration = 1;
        /// <summary>
        /// Multiplies the speed from the curve, and so the push along the hit's direction; it has
        /// no part in height.
        /// </summary>
        public float scaleY = 1;
        /// <summary>
        /// Added to the vertical speed as it is, so a negative value takes him down and 0 leaves
        /// only the push.
        /// </summary>
        public float fallSpeed;
        public ParticleEffect? deadFx;
        public Template? deathFxTemplate;
        public Vector3 offset;
    }

    private sealed class IdleState(CounterEnemy owner, HierarchicalStateMachine hsm) : State<CounterEnemy>(owner, hsm)
    {
        public override void OnEnter() => owner.animator.Set("Speed", 0);
    }

    private sealed class FindState(CounterEnemy owner, HierarchicalStateMachine hsm) : State<CounterEnemy>(owner, hsm)
    {
        public override void OnEnter()
        {
            owner.animator.SetTrigger("Find");
            if (owner.findAnimator is not { } sign) return;
            sign.Owner.Active = true;
            sign.SetTrigger("Find");
        }

        public override void Update()
        {
            if (owner.animatorStateController.IsExit(FindHash)) hsm.ChangeState(nameof(IdleState));
        }

        /// <summary>
        /// Hides the sign however the state is left, and clears the trigger so that one not yet
        /// used can't start the clip later.
        /// </summary>
        public override void OnExit()
        {
            if (owner.findAnimator is { } sign) sign.Owner.Active = false;
            owner.animator.ResetTrigger("Find");
        }
    }

    private sealed class AttackState(CounterEnemy owner, HierarchicalStateMachine hsm) : State<CounterEnemy>(owner, hsm)
    {
        public override void OnEnter() => owner.animator.SetTrigger("Attack");

        public override void Update()
        {
            if (owner.animatorStateController.IsExit(AttackHash)) hsm.ChangeState(nameof(IdleState));
        }
    }

    private sealed class HurtState(CounterEnemy owner, HierarchicalStateMachine hsm) : State<CounterEnemy>(owner, hsm)
    {
        private float timer;
        private float nextHit;

        /// <summary>
        /// With nextHit at 0 the first effect comes in the first Update, not after a whole span.
        /// </summary>
        public override void OnEnter()
        {
            (timer, nextHit) = (owner.counterAttackTime, 0);
            owner.animator.SetTrigger("CounterHurt");
        }

        public override void Update()
        {
            // Stepped by real time, so that he reels at full pace in slow motion, but held while
            // the level is paused. With no level machine he is stepped as well.
            if (LevelStateMachine.GetInstance() is not { IsPaused: true }) owner.animator.Step(Clock.RealDelta);
            timer -= Clock.Delta;
            nextHit -= Clock.Delta;
            // With the defaults, 2 seconds of reeling and a span of 0.35, at most six effects are
            // made.
            if (nextHit <= 0 && owner.hitFx is { } fx)
            {
                nextHit = owner.hitFxSpanTime;
                ParticlePool.Instance?.CreateFx(fx, owner.animator.Owner.WorldPosition + owner.hitOffset, Quaternion.Identity);
            }

            var range = PlayerController.Instance?.counterController?.animationSpeedRange ?? Vector2.One;
            // Goes from X to Y as the time runs out: with 0.5 of 2 seconds left the share is 0.75.
            // The clamp holds it at 1 in the last frame, when the timer is below zero. Without a
            // controller both ends are 1, so the speed stays 1.
            owner.animator.Set("HurtSpeed", Maths.Lerp(range.X, range.Y, Maths.Clamp01(1 - (timer / owner.counterAttackTime))));
            if (timer < 0) hsm.ChangeState(nameof(DeadState));
        }

        /// <summary>
        /// Frees the layer of moves from the hurt clip, also when a hit cuts the reeling short.
        /// </summary>
        public override void OnExit() => owner.animator.Play("Null", Moves);
    }

    private sealed class DeadState(CounterEnemy owner, HierarchicalStateMachine hsm) : State<CounterEnemy>(owner, hsm)
    {
        private Timer timer;

        public override void OnEnter()
        {
            timer = new Timer(owner.deathConfig.duration);
            ParticleSystemPlayHelper.PlayFx(owner.deathConfig.deadFx, true);
            owner.animator.SetTrigger("Die");
            if (owner.hasPaid) return;
            owner.hasPaid = true;
            EnemyHelper.EnemyStatistic(owner, owner.connectTaskType);
        }

        public override void Update()
        {
            timer.Update();
            var config = owner.deathConfig;
            // The curve gives speed, not distance: at a value of 0.5 and a scale of 4 he moves 2
            // units a second along the hit. The fall is added after scaling, and the whole is then
            // multiplied by the frame's time.
            owner.characterController.Move(
                ((owner.damageDirection * (config.speedCurve.At(timer.NormalizedTime) * config.scaleY)) + new Vector3(0, config.fallSpeed, 0)) * Clock.Delta);
            if (!timer.IsEnd) return;
            // Made before Kill, while his place and rotation are still his own.
            if (config.deathFxTemplate is { } fx) ParticlePool.Instance?.CreateFx(fx, owner.Owner.WorldPosition + config.offset, owner.Owner.WorldRotation);
            owner.Kill();
        }
    }
}
