/*
 * Runs a rival through a state machine: he idles until something enters moveSensor, notices the
 * runner, then runs, jumps and slides, and is held in HurtState while he is answered.
 * NavagationGuider does the leading: it hands each step along the lane to UpdateTransform and each
 * action to OnNavagationAction, while its flag ignoreLocomotion, which the states and several
 * methods here set, stops it. OnCreate builds the machine and subscribes to the sensors once; Init
 * needs both and readies him for each new use. Leave and Kill end that use and give him back to
 * the spawner.
 */
using Tallowen.Core.States;

namespace Tallowen.Run.Combat.Enemies;

/// <summary>A rival who runs before the runner, as fast as he does, and takes what lies on his lane; he is answered, not beaten.</summary>
public sealed class NavagationEnemy
    : Component, IEnemy, INavagationOwner, ISupportCounter, ICounterZoneSupport, IDamageable, ISlicableTarget, IDynamicGroupElement
{
    public required NavagationGuider navagationGuider;

    /// <summary>The runner comes near: he sets off.</summary>
    public required SensorController moveSensor;

    /// <summary>Falls out of him with each hit.</summary>
    public DropController? hurtDrop;

    /// <summary>Touches the things that he takes.</summary>
    public SensorController? collectSensor;
    /// <summary>
    /// Metres per second, negative for down; a steady speed, so it doesn't build up while he falls.
    /// </summary>
    public float fallSpeed = -10;

    /// <summary>Seconds for each answer, and how many there are.</summary>
    public float counterTimeSpan = 2;
    public int counterMaxCount = 1;
    public float hurtFxRandomRadius = 1.5f;
    public Vector3 wreckOffset;
    public Vector3 hurtScale = new(1.5f);

    /// <summary>How he reels.</summary>
    public List<RandomAnimationConfig> randomAnimationConfig = [];
    public ParticleEffect? runFx;
    public ParticleEffect? slideFx;
    public ParticleEffect? counterHurtFx;
    public Template? hitPrefab;

    /// <summary>Where something was that he has taken.</summary>
    public Template? collectFx;

    /// <summary>Left where he was when he goes.</summary>
    public Template? leaveFx;

    /// <summary>Metres of his jumps.</summary>
    public float jumpHeight = 1.3f;
    public bool enableDebug;

    /// <summary>Seconds from one whim to the next while he runs.</summary>
    public float idleAnimationChangeTime = 3;
    public List<RandomAnimationConfig> idleAnimationConfig = [];

    /// <summary>Seconds in which he notices the runner.</summary>
    public float findAnimationTime = 1;

    /// <summary>Layers of his animator.</summary>
    private const int Legs = 0, Body = 1;

    /// <summary>Metres that he still runs after an exchange of blows.</summary>
    private const float LastMetres = 14;

    /// <summary>Seconds of a jump.</summary>
    private const float JumpTime = 0.72f;

    private static readonly int SlideHash = Hash.Of("Slide"), JumpHash = Hash.Of("Jump"), HurtHash = Hash.Of("CounterHurt");

    private Animator animator = null!;
    private AnimatorStateController animatorStateController = null!;
    private CapsuleMover characterController = null!;
    /// <summary>
    /// Keeps one instance of each state and enters it again and again, so a state's fields outlive
    /// a single stay and have to be reset in OnEnter.
    /// </summary>
    private HierarchicalStateMachine hsm = null!;
    private float coinTotal;
    private float scoreTotal;

    public float HP { get; set; }

    public float Score { get; set; }

    public float FeverEnergy { get; set; }

    public float Exp { get; set; }

    public bool IsDead { get; private set; }

    public AttackBox? CurrentAttackBox => null;

    public bool IsPreparingAttack => false;

    public IDamageable DamageInstance => this;

    public int CounterMaxCount => counterMaxCount;

    public float CounterTimeSpan => counterTimeSpan;

    /// <summary>Once in his life he is answered.</summary>
    public bool IsCountered { get; set; }

    public CounterInputType InputType => CounterInputType.ClickAndCounterZone;

    /// <summary>
    /// The capsule's centre is added as it is, without Owner's rotation or the larger scale of
    /// HurtState.
    /// </summary>
    public Vector3 CurrentPosition => Owner.WorldPosition + characterController.center;

    public bool IsValidTarget => true;

    public LaneLocomotion Locomotion => navagationGuider.locomotion;

    public bool NeedRotateCamera => false;

    /// <summary>What he has taken, by kind.</summary>
    public Dictionary<CollectableGPEType, int> CollectedItemDictionary => field ??= [];

    /// <summary>What it was worth.</summary>
    public (float Coins, float Score) Collected => (coinTotal, scoreTotal);

    /// <summary>
    /// Without a config the defaults of InitConfig apply; without a spline he is only placed, and
    /// the guider keeps the lane and the count of metres it had.
    /// </summary>
    public void Init(InitConfig? config)
    {
        config ??= new();
        IsCountered = false;
        CollectedItemDictionary.Clear();
        (coinTotal, scoreTotal) = (0, 0);
        if (config.spline is { } lane)
        {
            Locomotion.Init(lane, config.position);
            navagationGuider.ignoreLocomotion = true;
            // Sets the metres led back to zero, or a rival used again would be sent away too
            // early.
            navagationGuider.Begin();
            // Only a first value: the guider takes over a living runner's speed in its own update,
            // even while he still waits.
            navagationGuider.MoveSpeed = config.moveSpeed;
            Locomotion.ignoreDirection = true;
            // Takes only the yaw of the lane's direction at its start, so a slope doesn't tilt
            // him.
            Owner.WorldRotation = Maths.Rotation(0, Maths.Angles(Maths.LookRotation(lane.WorldDirectionAt(0))).Y, 0);
        }

        Owner.WorldPosition = config.position;
        IsDead = false;
        // StartMove switched it off in his last use.
        moveSensor.SetEnable(true);
        ParticleSystemPlayHelper.PlayFx(runFx, true);
        hsm.ForceChangeState(nameof(IdleState));
        animator.Play("Idle", Body);
    }

    public void UpdateSlideTask()
    {
    }

    public void UpdateSliceDeadTask()
    {
    }

    public void UpdateTransform(Vector3 motion, Quaternion rotation)
    {
        Owner.WorldRotation = rotation;
        // The lane's own step in height gives way to the fall, at -10 and a frame of 0.02 s that
        // is -0.2 m. During a jump the lane's step stays, and JumpState adds the arc to the model.
        if (!hsm.In(nameof(JumpState))) motion.Y = fallSpeed * Clock.Delta;
        if (characterController.Owner.ActiveInScene) characterController.Move(motion);

        // He outruns the piece of track on which he waited.
        if (Scene.Find<ICurrentTrack>()?.GroupAt(Owner.WorldPosition) is { } group) Owner.SetParent(group, keepWorldPose: true);
    }

    /// <summary>
    /// Called by the guider, at a guide point or when his metres are used up. Steps to the left or
    /// right need nothing here, since the guider switches the lane itself after this call.
    /// </summary>
    public void OnNavagationAction(PathFindGuid.ActionType action)
    {
        if (action == PathFindGuid.ActionType.Jump) hsm.ChangeState(nameof(JumpState));
        else if (action == PathFindGuid.ActionType.Slide) hsm.ChangeState(nameof(SlideState));
        else if (action == PathFindGuid.ActionType.GoAway) Leave();
    }

    /// <summary>
    /// Hits never lower HP here: one that counts only makes him drop something, shows an effect and
    /// returns true. Special skills, boosts and hits after his end return false.
    /// </summary>
    [Message]
    public bool Damage(DamageArgs args)
    {
        if (IsDead || args.attackType is GenericAttackType.PlayerSpecialSkill or GenericAttackType.PlayerBoost) return false;
        hurtDrop?.DropWithoutDogFood();
        if (hitPrefab is not null) ParticlePool.Instance?.CreateFxDynamic(hitPrefab, CurrentPosition, Quaternion.Identity);
        return true;
    }

    public void OnCounterStart()
    {
        hsm.ChangeState(nameof(HurtState));
        // Turns only the animator's object, in world terms; Owner keeps its heading, and
        // OnCounterEnd undoes the turn by clearing the local rotation.
        animator.Owner.WorldRotation = Maths.Rotation(0, 180, 0);
        GameElementSplineMove.Instance?.ForceDestroyAliveGold();
    }

    /// <summary>He runs on until his way leads him off the road.</summary>
    public void OnCounterEnd(bool success)
    {
        animator.Owner.Rotation = Quaternion.Identity;
        // Moves the guider's count forward, never back: with a reach of 100 and 40 metres led it
        // becomes 86, so GoAway comes after 14 more. At 95 it stays 95.
        navagationGuider.Leave(LastMetres);
        hsm.ChangeState(nameof(MoveState));
    }

    /// <summary>
    /// Holds the guider as well, or its next update would move him on from the place given here.
    /// </summary>
    public void SetTarget2CounterZone(Vector3 position)
    {
        Owner.WorldPosition = position;
        navagationGuider.ignoreLocomotion = true;
    }

    public void UpdateAnimator(float deltaTime) => animator.Step(deltaTime);

    public void OnAnswered()
    {
        PlayCounterHurtAnimation();
        DoCoinExplode();
    }

    public void PlayCounterHurtAnimation()
    {
        if (RandomAnimationConfig.GetRandomAnimationConfig(randomAnimationConfig) is { } chosen) animator.SetTrigger(chosen.animationTriggerName);
        // Ends here if no effect is set or the last one still plays, so quick answers don't shift
        // or restart it; the animation was triggered all the same.
        if (counterHurtFx is not { IsPlaying: false } fx) return;
        var place = Rng.Looks.InCircle() * hurtFxRandomRadius;
        fx.Owner.Position = new(place.X, place.Y, 0);
        ParticleSystemPlayHelper.PlayFx(fx, true);
        // Real time, because the game clock may stand still; HurtState.Update carries the effect
        // on in the same way.
        fx.Step(Clock.RealDelta);
    }

    public void DoCoinExplode() => GameElementSplineMove.Instance?.ApplyCoinExplode(wreckOffset, Owner, ignoreTimeScale: true, moveToTrackTarget: false);

    /// <summary>He was faster.</summary>
    public void CollectItem(bool isCoin, float amount, CollectableGPEType type)
    {
        if (isCoin) coinTotal += amount;
        else scoreTotal += amount;
        // Counts pieces, not worth: a coin of amount 5 adds 5 to the coins but 1 here.
        CollectedItemDictionary[type] = CollectedItemDictionary.GetValueOrDefault(type) + 1;
    }

    /// <summary>
    /// Switches the counter targets on again itself, as he may go while HurtState still has them
    /// off.
    /// </summary>
    [Message]
    public void Kill()
    {
        IsDead = true;
        GameGUIInstance.Instance?.SetEnableEnemyCounterTargets(true);
        EnemySpawner.Instance?.RecycleEnemy(Owner);
    }

    protected override void OnCreate()
    {
        animator = Owner.GetBelow<Animator>()!;
        animatorStateController = Owner.GetBelow<AnimatorStateController>()!;
        characterController = Owner.GetBelow<CapsuleMover>()!;
        // Until this is set the guider leads nobody and passes over its guide points.
        navagationGuider.owner = this;
        navagationGuider.ignoreLocomotion = true;
        moveSensor.TriggerEnter += StartMove;
        if (collectSensor is not null) collectSensor.TriggerEnter += Take;
        RandomAnimationConfig.SetupRandomConfig(randomAnimationConfig);
        RandomAnimationConfig.SetupRandomConfig(idleAnimationConfig);
        // Ties the tags to the Body layer, so that IsExit in JumpState and SlideState looks at the
        // layer on which those animations run.
        foreach (var tag in (ReadOnlySpan<int>)[SlideHash, JumpHash, HurtHash]) animatorStateController.BindTagLayer(tag, Body);
        hsm = new(enableDebug, this);
        hsm.Init(
            [
                new IdleState(this, hsm), new FindState(this, hsm), new MoveState(this, hsm),
                new JumpState(this, hsm), new SlideState(this, hsm), new HurtState(this, hsm),
            ],
            nameof(IdleState));
        animator.Play("Idle", Body);
    }

    protected override void OnUpdate(in FrameTime time) => hsm.Update();

    /// <summary>In a puff of flour: rivals love an exit.</summary>
    private void Leave()
    {
        // A GoAway point and the limit of metres can both send him off within one update of the
        // guider; the second call ends here, so he is recycled once.
        if (IsDead) return;
        if (leaveFx is not null) ParticlePool.Instance?.CreateFx(leaveFx, CurrentPosition, Quaternion.Identity);
        GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.PuffBomb);
        Kill();
    }

    private void StartMove(Collider other)
    {
        hsm.ChangeState(nameof(FindState));
        moveSensor.SetEnable(false);
        navagationGuider.ignoreLocomotion = false;
        if (GameData.Instance is { } run) run.CurrentHintState = GameData.HintState.TreasureHint;
    }

    private void Take(Collider other)
    {
        // While he waits, notices the runner or is answered, he takes nothing. Items with
        // splineMove set are passed over too.
        if (!hsm.In(nameof(MoveState), nameof(JumpState), nameof(SlideState)) || other.Owner.Get<CollectableItem>() is not { splineMove: false } item) return;
        if (item is not (CoinItem or ScoreItem)) return;
        // The item learns who took it, and its position is read for the effect, before Kill
        // removes it.
        item.CollectedByEnemy(this);
        if (collectFx is not null) ParticlePool.Instance?.CreateFx(collectFx, other.Owner.WorldPosition, Quaternion.Identity);
        item.Kill();
    }

    /// <summary>
    /// Has no way out of its own: StartMove ends it.
    /// </summary>
    private sealed class IdleState(NavagationEnemy owner, HierarchicalStateMachine hsm) : State<NavagationEnemy>(owner, hsm)
    {
        public override void OnEnter() => owner.navagationGuider.ignoreLocomotion = true;

        public override void OnExit() => owner.navagationGuider.ignoreLocomotion = false;
    }

    private sealed class FindState(NavagationEnemy owner, HierarchicalStateMachine hsm) : State<NavagationEnemy>(owner, hsm)
    {
        public override void OnEnter()
        {
            After(owner.findAnimationTime, nameof(MoveState));
            owner.navagationGuider.ignoreLocomotion = true;
            owner.animator.Play("Null", Body);
            owner.animator.SetTrigger("Find");
        }

        public override void OnExit() => owner.navagationGuider.ignoreLocomotion = false;
    }

    private sealed class MoveState(NavagationEnemy owner, HierarchicalStateMachine hsm) : State<NavagationEnemy>(owner, hsm)
    {
        /// <summary>
        /// Reads the span once, when OnCreate builds the state; a later change of
        /// idleAnimationChangeTime doesn't reach it.
        /// </summary>
        private Timer timer = new(owner.idleAnimationChangeTime);

        public override void OnEnter()
        {
            // Each return from a jump or slide starts the wait anew, so a whim needs a full span
            // of unbroken running.
            timer.Reset();
            owner.navagationGuider.ignoreLocomotion = false;
        }

        public override void Update()
        {
            timer.Update();
            if (!timer.IsEnd) return;
            // Before the choice, so that a full span also follows when there is nothing to choose.
            timer.Reset();
            if (RandomAnimationConfig.GetRandomAnimationConfig(owner.idleAnimationConfig) is { } chosen) owner.animator.SetTrigger(chosen.animationTriggerName);
        }
    }

    private sealed class JumpState(NavagationEnemy owner, HierarchicalStateMachine hsm) : State<NavagationEnemy>(owner, hsm)
    {
        private Timer timer = new(JumpTime);

        public override void OnEnter()
        {
            timer.Reset();
            owner.animator.SetTrigger("Jump");
        }

        public override void Update()
        {
            timer.Update();
            var share = timer.NormalizedTime;
            // A parabola that is zero at share 0 and 1: with a height of 1.3 it gives 0.975 m at a
            // quarter of the time and 1.3 m at half.
            owner.animator.Owner.Position = new(0, 4 * owner.jumpHeight * share * (1 - share), 0);
            // The animation ends the state, not the timer; OnExit then puts the model back down,
            // whatever height is left.
            if (owner.animatorStateController.IsExit(JumpHash)) hsm.ChangeState(nameof(MoveState));
        }

        public override void OnExit() => owner.animator.Owner.Position = Vector3.Zero;
    }

    private sealed class SlideState(NavagationEnemy owner, HierarchicalStateMachine hsm) : State<NavagationEnemy>(owner, hsm)
    {
        public override void OnEnter()
        {
            owner.animator.SetTrigger("EnterSlide");
            if (owner.runFx is not null) owner.runFx.Owner.Active = false;
            ParticleSystemPlayHelper.PlayFx(owner.slideFx, true);
        }

        public override void Update()
        {
            if (owner.animatorStateController.IsExit(SlideHash)) hsm.ChangeState(nameof(MoveState));
        }

        public override void OnExit()
        {
            // A trigger that no transition has used up could otherwise start another slide later.
            owner.animator.ResetTrigger("EnterSlide");
            ParticleSystemPlayHelper.PlayFx(owner.runFx, true);
            if (owner.slideFx is not null) owner.slideFx.Owner.Active = false;
        }
    }

    /// <summary>The runner's answers hit him; meanwhile the game may stand still.</summary>
    private sealed class HurtState(NavagationEnemy owner, HierarchicalStateMachine hsm) : State<NavagationEnemy>(owner, hsm)
    {
        public override void OnEnter()
        {
            ParticleSystemPlayHelper.PlayFx(owner.runFx, false);
            owner.animator.Play("Idle", Legs);
            owner.navagationGuider.ignoreLocomotion = true;
            owner.Owner.Scale = owner.hurtScale;
            GameGUIInstance.Instance?.SetEnableEnemyCounterTargets(false);
        }

        public override void Update()
        {
            // The effect has to be stepped by hand in real time, or it would freeze with the game
            // clock.
            if (owner.counterHurtFx is { IsPlaying: true } fx) fx.Step(Clock.RealDelta);
        }

        public override void OnExit()
        {
            owner.navagationGuider.ignoreLocomotion = false;
            owner.animator.Play("Run", Legs);
            // Back to exactly one, not to a scale he had before.
            owner.Owner.Scale = Vector3.One;
            GameGUIInstance.Instance?.SetEnableEnemyCounterTargets(true);
        }
    }
}
