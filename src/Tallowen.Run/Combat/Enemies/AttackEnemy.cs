/*
 * Runs one lane fighter from his first creation through as many lives as he is given. OnCreate
 * finds his components, connects his sensors and builds the state machine, so it has to come
 * before Init, which starts a life by replacing the Life struct and choosing the first state. From
 * then on the states decide what he does, and OnUpdate runs them first, then moves the body, then
 * counts the timers. Sensors, group calls and DoSummon steer him from outside by changing flags in
 * Life or by asking the state machine for another state.
 */
using Tallowen.Core.States;

namespace Tallowen.Run.Combat.Enemies;

/// <summary>Whoever fights on the lanes: with a broom, with a leap, with cabbage, rolling, or by running off with the till.</summary>
public sealed partial class AttackEnemy
    : Component, IEnemy, IMoveable, IDamageable, IEnemyGroup, ISlicableTarget, IDynamicGroupElement, IBulletContainer, IWindUp, IHsmUser
{
    /// <summary>Layers of his animator.</summary>
    private const int Legs = 0, Body = 1, Death = 2, Hurt = 3;
    private const string AttackTag = "Attack", DeathTag = "Death";

    private static readonly Log Log = new(typeof(AttackEnemy));
    private static readonly int AttackHash = Hash.Of(AttackTag), DeathHash = Hash.Of(DeathTag);

    private Animator animator = null!;
    private AnimatorStateController animatorStateController = null!;
    private CapsuleMover characterController = null!;
    private BulletQueue bullets = null!;
    private FollowPlayer? sightFollower;
    private Shield? shield;
    /// <summary>
    /// Taken at creation and once more at the first activation; Init turns him back to it for each
    /// life.
    /// </summary>
    private Quaternion restRotation;
    private float characterHeight;
    private bool hasBeenActive;
    /// <summary>
    /// Replaced as a whole in Init, so a flag added to the struct is cleared for the next life
    /// unless Init copies it over.
    /// </summary>
    private Life life;

    /// <summary>A hit has been taken; the flag says whether it was the last one.</summary>
    public event Action<DamageArgs, bool>? WasHit;

    /// <summary>A hit of a kind that can't harm him.</summary>
    public event Action<DamageArgs>? Refused;

    public HierarchicalStateMachine Hsm { get; private set; } = null!;

    public float HP { get; set; } = 10;

    public float Score { get; set; } = 10;

    public float FeverEnergy { get; set; } = 10;

    public float Exp { get; set; } = 1;

    public bool IsDead => life.isDead;

    /// <summary>
    /// Wider than IsDead: it also holds while the state machine is in DeadState.
    /// </summary>
    public bool IsBeaten => life.isDead || Hsm.In(nameof(DeadState));

    public AttackBox? CurrentAttackBox => attackBox;

    public bool IsPreparingAttack => life.isPreparingAttack;

    public bool IsWindingUp => life.isPreparingAttack || life.isWindingUp;

    public bool IsRollTarget => attackType != AttackType.Boost;

    public bool IsMoving => Hsm.In(nameof(PreBoostState), nameof(BoostingState));

    /// <summary>
    /// Can be set before Init, which carries the value into the new life.
    /// </summary>
    public bool CanMove
    {
        set => life.canMove = value;
    }

    /// <summary>
    /// Choosing a side also arms the sensor that starts the change, and None disarms it. The side
    /// outlasts Init, which sets the sensor again to match.
    /// </summary>
    public EenemySwitchDirection SwitchLane
    {
        set
        {
            life.switchLane = value;
            switchLaneSensor?.SetEnable(value != EenemySwitchDirection.None);
        }
    }

    /// <summary>
    /// The centre is added as it is, without his rotation or scale.
    /// </summary>
    public Vector3 CurrentPosition => Owner.WorldPosition + characterController.center;

    public bool IsValidTarget => !life.isDead && !life.ignoreDamage && attackType != AttackType.Escape;

    public LaneLocomotion Locomotion => locomotion;

    /// <summary>Along the lane; negative is towards the runner.</summary>
    public float MoveSpeed
    {
        get => locomotion.Speed;
        set => locomotion.Speed = value;
    }

    /// <summary>The side to which he will change his lane.</summary>
    public EenemySwitchDirection SwitchSide => life.switchLane;

    /// <summary>
    /// Starts a life, with a default config when none is given. HP must already be set, because the
    /// shield is added to it here.
    /// </summary>
    public void Init(InitConfig? config)
    {
        config ??= new();
        enemyInfo?.Reset();
        characterController.Enabled = true;
        // The right side is read before the assignment, so canMove and switchLane come from the
        // old life while all other flags fall back to false or zero.
        life = new Life
        {
            canMove = life.canMove, switchLane = life.switchLane,
            attackCoolDownTimer = new(attackCoolDownTime), invincibleTimer = new(invincibleTime),
        };
        locomotion.ignoreDirection = true;
        if (config.spline is { } lane) locomotion.Init(lane, config.position);
        else locomotion.CurrentSpline = null;
        (Owner.WorldPosition, Owner.Scale, Owner.WorldRotation) = (config.position, Vector3.One, restRotation);
        ShowShadow(isDead: false);
        attackSensor?.SetEnable(true);
        closeAttackSensor?.SetEnable(true);
        attackBox.SetEnable(false);
        closeAttackBox?.SetEnable(true);
        if (sightFollower is not null) sightFollower.ignoreOwnerRotation = false;
        switchLaneSensor?.SetEnable(life.switchLane != EenemySwitchDirection.None);
        if (enemyInfo is not null) enemyInfo.Owner.Active = attackType != AttackType.Escape;
        // With HP 10, shiledHp 5 and a scale of 2 he starts with 20, and hpTotal keeps that 20 as
        // the full amount. The Shield component gets the same product of 10 further down.
        HP += config.shiledHp * config.shieldHpScale;
        life.hpTotal = HP;
        UpdateInfoDisplay(false);

        // A death that was asked for in the last life must not begin this one.
        Hsm.CleanPendingState();
        // The first match wins: a jump point goes before the kind of attack. A summoned one gets
        // no state here, since DoSummon has asked for JumpInState itself.
        if (config.jumpPoint is not null) Hsm.ChangeState(nameof(JumpInPrepareState));
        else if (attackType is AttackType.Boost or AttackType.Escape) Hsm.ChangeState(nameof(PreBoostState));
        else if (!summonConfig.isSummoned) Hsm.ChangeState(nameof(IdleState));
        characterController.height = characterHeight;
        if (attackType == AttackType.Escape) boostAttackConfig.scale = config.moveSpeed;

        // Layers from 1 up are sent to "Null" so that no attack, hurt or death pose stays from the
        // last life; the legs on layer 0 are left to the states. The single step applies this at
        // once instead of with the next animation update.
        animator.Owner.Active = true;
        for (var layer = 1; layer < animator.LayerCount; layer++) animator.Play("Null", layer);
        animator.Step(Clock.RealDelta);
        shield = Owner.Get<Shield>();
        shield?.Init(config.shieldHpScale * config.shiledHp);
        // OnCreate has disabled the animator. Either the controller takes it over here, or it is
        // enabled to run by itself.
        if (GameElementController.Instance is { } elements) elements.RegisterEnemyAnimator(animator);
        else animator.Enabled = true;
        PlaceModel(config);
    }

    public void UpdateSlideTask()
    {
    }

    /// <summary>
    /// MoveBody uses the value as a signed vertical speed: 0 lets him hang in the air, a negative
    /// one lets him sink.
    /// </summary>
    public void ResetFallSpeed(float speed) => fallSpeed = speed;

    /// <summary>
    /// Init undoes both settings, as it clears Life and enables the sensor. A group therefore has
    /// to call this after Init, as EnemyGroup does.
    /// </summary>
    public void SetupGroupItem()
    {
        life.ignoreDamage = true;
        attackSensor?.SetEnable(false);
    }

    /// <summary>
    /// Target and speed are stored before the state is asked for, so they are in place when it
    /// begins.
    /// </summary>
    public void GroupDeployed(Vector3 targetPosition, Vector3 speed)
    {
        (floatingConfig.targetPosition, floatingConfig.speed) = (targetPosition, speed);
        Hsm.ChangeState(nameof(FloatingState));
    }

    /// <summary>Calls him to a place of a lane.</summary>
    public void DoSummon(Spline spline, Vector3 position)
    {
        // The lane has to be known before the jump begins. The isSummoned flag then keeps a later
        // Init from sending him to IdleState.
        locomotion.Init(spline, position);
        summonConfig.isSummoned = true;
        Hsm.ChangeState(nameof(JumpInState));
    }

    /// <summary>
    /// The template is ignored, because one queue holds all his bullets.
    /// </summary>
    public void RecycleBullet(SceneObject instance, Template template) => bullets.Recycle(instance);

    /// <summary>A movement has come to a marked moment.</summary>
    [Message]
    public void PlayFx(string signal)
    {
        if (signal == "Jump") ParticleSystemPlayHelper.PlayFx(jumpInConfig.preJumpFx, true);
        else if (signal == "Land") ParticleSystemPlayHelper.PlayFx(jumpInConfig.landFx, true);
    }

    public override IEnumerable<string> Problems()
    {
        if (attackType == AttackType.Escape && knockOutController is null) yield return "Who flees needs something that throws him off the road";
        // The pattern also fails when shootConfig itself is null, so one message covers all three
        // cases.
        if (attackType == AttackType.Shoot && shootConfig is not { bulletTemplate: not null, shootPoint: not null })
            yield return "Who shoots needs a bullet and a place where it leaves";
    }

    protected override void OnCreate()
    {
        animator = Owner.GetBelow<Animator>()!;
        animator.Enabled = false;
        animatorStateController = Owner.GetBelow<AnimatorStateController>()!;
        // Ties each tag to the layer that plays it, death to 2 and attack to 1.
        animatorStateController.BindTagLayer(DeathHash, Death);
        animatorStateController.BindTagLayer(AttackHash, Body);
        characterController = Owner.Get<CapsuleMover>()!;
        bullets = new(Owner);

        // The first may still fly when he comes again.
        if (shootConfig.bulletTemplate is { } bullet) bullets.Prepare(bullet, 2);
        restRotation = Owner.WorldRotation;
        characterHeight = characterController.height;
        // The follower is looked up on the sensor's own object, not on his.
        sightFollower = attackSensor?.Owner.Get<FollowPlayer>();
        // One who escapes is not connected, so seeing the runner starts no attack even though Init
        // enables the sensor.
        if (attackSensor is not null && attackType != AttackType.Escape) attackSensor.TriggerEnter += OnTargetInsight;
        if (closeAttackSensor is not null) closeAttackSensor.TriggerEnter += CloseAttack;
        if (obstacleSensor is not null) obstacleSensor.TriggerEnter += MeetObstacle;
        if (moveSensor is not null) moveSensor.TriggerEnter += StartMove;
        if (switchLaneSensor is not null) switchLaneSensor.TriggerEnter += ChangeLane;
        locomotion.overrideDeltaTime = locomotionUpdateTime;
        connectTaskType = TasksOfKind();
        Hsm = new(enableDebug, this);
        // States are asked for by class name, so a new state must be listed here before
        // ChangeState can reach it. They are built last, when the components and settings above
        // are filled in.
        Hsm.Init(
            [
                new IdleState(this), new MoveState(this), new DeadState(this), new NormalAttackState(this), new JumpAttackState(this), new PreBoostState(this),
                new BoostingState(this), new FloatingState(this), new JumpInState(this), new CrashState(this), new DizzyState(this), new SideLeftState(this),
                new SideRightState(this), new ShootState(this), new JumpInPrepareState(this),
            ],
            nameof(IdleState));
    }

    protected override void OnActivate()
    {
        // Only the first activation counts; on later ones he may still be turned from his last
        // life.
        if (hasBeenActive) return;
        hasBeenActive = true;
        restRotation = Owner.WorldRotation;
    }

    protected override void OnUpdate(in FrameTime time)
    {
        Hsm.Update();
        // Checked after the states have run, because one of them may have switched him off; then
        // he neither moves nor counts timers.
        if (!IsActive) return;
        MoveBody(time.Delta);
        if (life.attackState == EnemyAttackState.AttackCooling)
        {
            life.attackCoolDownTimer.Update();
            if (life.attackCoolDownTimer.IsEnd)
            {
                // Wound up again at once, so the next cooling starts with its full time.
                life.attackCoolDownTimer.Reset();
                life.attackState = EnemyAttackState.CanAttack;
            }
        }

        life.invincibleTimer.Update();
    }

    /// <summary>The body goes straight along the road: its bends are only seen.</summary>
    private void MoveBody(float delta)
    {
        // Stands before the return below, so a waiting locomotion gets its update even while his
        // own movement is disabled.
        if (life.switchLane != EenemySwitchDirection.None && locomotion.WaitInit) locomotion.UpdateLocomotion();
        // Nothing moves him here then, and he doesn't fall either, since the fall is part of the
        // same Move.
        if (life.disableLocomotion || knockOutController is { IsFloating: true }) return;
        Vector3 step;
        if (life.switchLane != EenemySwitchDirection.None && Hsm.In(nameof(SideLeftState), nameof(SideRightState)))
        {
            locomotion.overrideDeltaTime = delta;
            locomotion.UpdateLocomotion();
            // The way from where he stands to where the lane path is now, so he is pulled onto the
            // path and earlier deviations are made up.
            step = locomotion.WorldPosition - Owner.WorldPosition;
        }
        else
        {
            // At a MoveSpeed of -8 and a delta of 0.02 he comes 0.16 nearer to the runner.
            step = new(0, 0, MoveSpeed * delta);
        }

        // The fall replaces the height of the step in both cases, so the path's own height never
        // lifts him.
        characterController.Move(step with { Y = fallSpeed * delta });
    }

    /// <summary>
    /// For a jump only the model is put at the starting point, while its owner already stands at
    /// the landing place. Otherwise the model is set back to the middle of its owner, which also
    /// clears what an earlier jump left.
    /// </summary>
    private void PlaceModel(InitConfig config)
    {
        var model = animator.Owner;
        if (config.jumpPoint is { } from)
        {
            model.WorldPosition = EnemySpawner.Instance?.BendSpawnPoint(from.WorldPosition) ?? from.WorldPosition;
            model.Scale = from.Scale;
            // The config's own curve is used when it asks for that, and also when there is no
            // spawner or the spawner has no curve.
            jumpInConfig.curve = config.useLocalCurve ? config.jumpCurve : EnemySpawner.Instance?.gloabalJumpCurve ?? config.jumpCurve;
        }
        else
        {
            (model.Position, model.Scale, model.Angles) = (Vector3.Zero, Vector3.One, new(0, 180, 0));
        }
    }

    private void ChangeLane(Collider other)
    {
        if (life.switchLane == EenemySwitchDirection.None) return;
        // Switched off before the attempt, so one arming gives one attempt, even if SwitchLane
        // refuses and he keeps his state.
        switchLaneSensor!.SetEnable(false);
        if (EnemyHelper.SwitchLane(locomotion, life.switchLane))
            Hsm.ChangeState(life.switchLane == EenemySwitchDirection.Left ? nameof(SideLeftState) : nameof(SideRightState));
    }

    /// <summary>
    /// Works only as a pair: if either shadow is missing, neither is touched.
    /// </summary>
    private void ShowShadow(bool isDead)
    {
        if (normalShadow is null || deadShadow is null) return;
        (normalShadow.Active, deadShadow.Active) = (!isDead, isDead);
    }

    private void PlayAttackFx(bool flag) => ParticleSystemPlayHelper.PlayFx(attackFx, flag);

    /// <summary>All that must not outlive him.</summary>
    private struct Life
    {
        public bool isDead;
        public bool ignoreDamage;
        public bool isPreparingAttack;

        /// <summary>The same for blows that nobody can slide into.</summary>
        public bool isWindingUp;
        public bool canMove;
        public bool disableLocomotion;

        /// <summary>He ran into a block: nobody is paid.</summary>
        public bool perfectAttackDead;

        /// <summary>His end has been paid, also when it has not begun yet.</summary>
        public bool isPaid;

        /// <summary>He has seen the runner while he was busy.</summary>
        public bool pendingAttackEvent;
        public EenemySwitchDirection switchLane;
        public EnemyAttackState attackState;
        public Timer attackCoolDownTimer;
        public Timer invincibleTimer;
        public float hpTotal;
        public SceneObject? runFx;
    }
}
