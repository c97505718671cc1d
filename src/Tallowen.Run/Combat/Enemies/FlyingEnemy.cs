/*
 * Runs an enemy that hovers over a lane as a small state machine: idle, attack, a side step to the
 * left or right, fall and death. Sensors drive it: one sees a target and starts the attack, one
 * starts the lane change, one feels the ground after a fatal hit. The spawner sets HP, animation
 * offset and lane switch first and then calls Init, which resets him for a new life. Damage pays
 * the reward and starts the fall, and the fall or the death state ends in Kill, which hands him
 * back to the spawner.
 */
using Tallowen.Core.States;

namespace Tallowen.Run.Combat.Enemies;

/// <summary>Hangs over a lane and drops something on whom he sees; beaten he falls to the ground.</summary>
public sealed class FlyingEnemy : Component, IEnemy, IAnimationOffset, IMoveable, IDamageable, ISlicableTarget, IDynamicGroupElement, IWindUp
{
    public KPIType[] sliceTaskType = [];
    public required LaneLocomotion locomotion;

    /// <summary>Hurts who touches him.</summary>
    public required AttackBox attackBox;
    public required SensorController attackSensor;
    public SensorController? switchLaneSensor;

    /// <summary>Feels the ground when he falls.</summary>
    public required SensorController feetSensor;

    /// <summary>With a <see cref="TargetLockBullet"/>.</summary>
    public required Template bulletPrefab;
    public required SceneObject shootPoint;
    public Template? hitFx;
    public ParticleEffect? attackFx;
    public DeathConfig deathConfig = new();
    public EnemyInfoItem? enemyInfo;

    /// <summary>Seconds from the start of the attack to its shot, and to its end.</summary>
    public Vector2 attackValidRange = new(0, 0.8f);
    public bool enableDebug;

    /// <summary>Layers of his animator.</summary>
    private const int Body = 1, Hurt = 3;
    /// <summary>
    /// Seconds after which a fall ends even if the feet sensor has met no ground; without this
    /// limit he would never go back to the spawner.
    /// </summary>
    private const float LongestFall = 5;

    private static readonly Log Log = new(typeof(FlyingEnemy));
    private static readonly KPIType[] ConnectTaskType = [KPIType.KillFlyingEnemy, KPIType.KillEnemy];

    private Animator animator = null!;
    private CapsuleMover characterController = null!;
    private HierarchicalStateMachine hsm = null!;
    /// <summary>
    /// HP as it stood at Init, the full length of the bar.
    /// </summary>
    private float hpTotal;
    private float animationOffset;
    private EenemySwitchDirection switchLane;
    /// <summary>
    /// A target was seen during a side step; IdleState starts the attack once the step is over.
    /// </summary>
    private bool pendingAttackEvent;
    /// <summary>
    /// Set when the sensor sees somebody and cleared on leaving AttackState, so it lasts through a
    /// side step that delays the attack.
    /// </summary>
    private Ref<SceneObject> target;

    public float HP { get; set; } = 10;

    public float Score { get; set; } = 10;

    public float FeverEnergy { get; set; } = 10;

    public float Exp { get; set; } = 1;

    public bool IsDead { get; private set; }

    public AttackBox? CurrentAttackBox => attackBox;

    public bool IsPreparingAttack { get; private set; }

    public bool IsWindingUp => IsPreparingAttack;

    /// <summary>
    /// The centre of the capsule, added without his rotation or scale; hit effects appear here.
    /// </summary>
    public Vector3 CurrentPosition => Owner.WorldPosition + characterController.center;

    public bool IsValidTarget => !IsDead;

    public LaneLocomotion Locomotion => locomotion;

    public bool IsMoving => false;

    public bool CanMove { get; set; }

    public EenemySwitchDirection SwitchLane
    {
        // The sensor is on only while there is a side to go to. Init repeats this, because
        // DoChangeLane switches the sensor off in each life.
        set
        {
            switchLane = value;
            switchLaneSensor?.SetEnable(value != EenemySwitchDirection.None);
        }
    }

    public void SetAnimationOffset(float offset) => animationOffset = offset;

    /// <summary>
    /// Needs HP, SwitchLane and the animation offset set beforehand: HP becomes the full bar, and
    /// entering IdleState plays from the offset. With null, or without a spline, he stays where the
    /// caller has put him.
    /// </summary>
    public void Init(InitConfig? config)
    {
        pendingAttackEvent = IsDead = IsPreparingAttack = false;
        if (config is { spline: { } lane })
        {
            locomotion.Init(lane, config.position);
            locomotion.UpdateLocomotion();
            // The lane gives X and Z, while the height comes from the spawn place, so he hangs
            // above the lane and not on it.
            Owner.WorldPosition = locomotion.WorldPosition with { Y = config.position.Y };
        }

        // Undoes what DeadFallState switched off or on in the life before.
        characterController.Enabled = true;
        attackBox.SetEnable(true);
        attackSensor.SetEnable(true);
        switchLaneSensor?.SetEnable(switchLane != EenemySwitchDirection.None);
        feetSensor.SetEnable(false);
        hpTotal = HP;
        UpdateInfoDisplay(false);
        // A state change still waiting from the last life must not follow the change to IdleState.
        hsm.CleanPendingState();
        hsm.ChangeState(nameof(IdleState));
    }

    public void UpdateSlideTask()
    {
    }

    [Message]
    public bool Damage(DamageArgs args)
    {
        // Once beaten he takes no more hits, so his end is paid only once.
        if (IsDead) return false;
        if (enableDebug) Log.Debug($"Damage");
        var damage = args.damagePoint;
        if (GameData.Instance is { DataSource: var sheet } && sheet.CheckHasAbility(ModifyDataType.FemaleAttackScale, out var scale))
        {
            enemyInfo?.StartScaleAnimation();
            // The scale is a share on top: 10 damage with a scale of 0.5 makes 15.
            damage += damage * scale;
        }

        HP -= damage;
        UpdateInfoDisplay(true);
        animator.Play("EnemyHurt", Hurt);
        if (HP <= 0)
        {
            Statistic();
            // Set before the state changes, because AttackState.OnExit reads it to leave the
            // attack sensor off.
            IsDead = true;
            hsm.ChangeState(nameof(DeadFallState), overwriteFlag: false);
        }

        if (hitFx is not null) ParticlePool.Instance?.CreateFx(hitFx, CurrentPosition, Owner.WorldRotation);
        return true;
    }

    public void UpdateSliceDeadTask() => EnemyHelper.Count(sliceTaskType);

    [Message]
    public void Kill()
    {
        // The same object serves a later enemy, which must not inherit a changed size.
        Owner.Scale = Vector3.One;
        EnemySpawner.Instance?.RecycleEnemy(Owner);
    }

    protected override void OnCreate()
    {
        animator = Owner.GetBelow<Animator>()!;
        characterController = Owner.Get<CapsuleMover>()!;
        // Handlers are attached here and not in Init, which runs for each life and would attach
        // them again.
        attackSensor.TriggerEnter += OnTargetInsight;
        feetSensor.TriggerEnter += OnGrounded;
        if (switchLaneSensor is not null) switchLaneSensor.TriggerEnter += DoChangeLane;
        hsm = new(enableDebug, this);
        hsm.Init(
            [
                new IdleState(this, hsm), new AttackState(this, hsm), new SideLeftState(this, hsm),
                new SideRightState(this, hsm), new DeadFallState(this, hsm), new DeadState(this, hsm),
            ],
            nameof(IdleState));
    }

    protected override void OnUpdate(in FrameTime time)
    {
        hsm.Update();
        // Asked after the states have run, since one of them may have called Kill in this very
        // update.
        if (IsActive && locomotion.WaitInit) locomotion.UpdateLocomotion();
    }

    private void UpdateInfoDisplay(bool show) => enemyInfo?.Show(HP, hpTotal, show);

    private void OnTargetInsight(Collider other)
    {
        if (IsDead || PlayerController.Instance is { IsBoostMoving: true } || hsm.In(nameof(DeadState), nameof(AttackState))) return;
        target = new(other.Owner);
        if (hsm.In(nameof(SideLeftState), nameof(SideRightState))) pendingAttackEvent = true;
        else hsm.ChangeState(nameof(AttackState));
    }

    private void DoChangeLane(Collider other)
    {
        if (switchLane == EenemySwitchDirection.None) return;
        // Switched off before the lane is looked up, so he tries once per life even if there is no
        // lane on that side.
        switchLaneSensor!.SetEnable(false);
        if (EnemyHelper.SwitchLane(locomotion, switchLane))
            hsm.ChangeState(switchLane == EenemySwitchDirection.Left ? nameof(SideLeftState) : nameof(SideRightState));
    }

    private void OnGrounded(Collider ground)
    {
        hsm.ChangeState(nameof(DeadState));
        // Further contact with the ground must not enter DeadState again and restart its timer.
        feetSensor.SetEnable(false);
    }

    private void Shoot()
    {
        // Without a target or a player, or while the player is boosting, no bullet comes, but the
        // attack still runs to its end.
        if (target.Value is not { } runner || PlayerController.Instance is not { IsBoostMoving: false } player) return;
        GameElementController.Instance?.GetFreeObject(bulletPrefab)?.Get<TargetLockBullet>()!.InitBullet(runner, shootPoint, player.MoveSpeed);
        GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.ShootEnemy);
    }

    /// <summary>Pays for his end; now and then twice.</summary>
    private void Statistic()
    {
        Owner.Get<DropController>()?.Drop();
        if (GameData.Instance is { DataSource: var sheet } run)
        {
            var credited = Score;
            // The parameter is a chance from 0 to 1. When it hits, a Score of 50 shows an extra
            // "+50" and credits 100; at 0 it never does.
            if (Rng.Run.Between(0, 1) < sheet.GetFloatParameter(ModifyDataType.FlyEnemyDoubleScore))
            {
                var shown = (int)MathF.Round(Score);
                ScoreAddController.Instance?.AddScoreItem(shown, $"+{shown}");
                credited *= 2;
            }

            run.Score += GameData.CalculateFloatScore(credited);
            run.Exp += Exp;
            EnemyHelper.PayCoins(run, sheet.GetFloatParameter(ModifyDataType.KillEnemyExtraCoin));
            EnemyHelper.CutCoolDown(sheet);
        }

        EnemyHelper.Count(ConnectTaskType);
    }

    /// <summary>How he comes down.</summary>
    public sealed class DeathConfig
    {
        /// <summary>Seconds from the ground until he is gone.</summary>
        public float duration = 1;
        public ParticleEffect? deadFx;

        /// <summary>Left where he was.</summary>
        public Template? fxPrefab;
        public Vector3 offset;
        public float fallSpeed;
    }

    private sealed class IdleState(FlyingEnemy owner, HierarchicalStateMachine hsm) : State<FlyingEnemy>(owner, hsm)
    {
        public override void OnEnter() => owner.animator.Play("Idle", 0, owner.animationOffset);

        public override void Update()
        {
            if (!owner.pendingAttackEvent) return;
            owner.pendingAttackEvent = false;
            hsm.ChangeState(nameof(AttackState));
        }
    }

    private sealed class AttackState(FlyingEnemy owner, HierarchicalStateMachine hsm) : State<FlyingEnemy>(owner, hsm)
    {
        private float timer;

        public override void OnEnter()
        {
            timer = 0;
            owner.animator.SetTrigger("Attack");
            owner.attackSensor.SetEnable(false);
            owner.IsPreparingAttack = true;
            ParticleSystemPlayHelper.PlayFx(owner.attackFx, true);
        }

        public override void Update()
        {
            timer += Clock.Delta;
            // IsPreparingAttack doubles as the mark that the shot is still due, so it falls once.
            // With the default range of 0 to 0.8 it comes in the first update that has time in it,
            // and idle follows after 0.8 seconds.
            if (timer > owner.attackValidRange.X && owner.IsPreparingAttack)
            {
                owner.IsPreparingAttack = false;
                owner.Shoot();
            }

            if (timer > owner.attackValidRange.Y) hsm.ChangeState(nameof(IdleState));
        }

        public override void OnExit()
        {
            owner.IsPreparingAttack = false;
            owner.attackSensor.SetEnable(!owner.IsDead);
            owner.target = default;
        }
    }

    private abstract class SideState(FlyingEnemy owner, HierarchicalStateMachine hsm, string movement) : State<FlyingEnemy>(owner, hsm)
    {
        public override void OnEnter()
        {
            // The step lasts as long as the locomotion's own lane change, so both end together.
            After(owner.locomotion.switchDuration, nameof(IdleState));
            owner.animator.Play(movement, Body);
        }

        public override void Update()
        {
            owner.locomotion.overrideDeltaTime = Clock.Delta;
            owner.locomotion.UpdateLocomotion();
            // Moves by the gap to the lane position, not by a fixed step, so differences don't add
            // up; Y is 0 to keep his height.
            owner.characterController.Move((owner.locomotion.WorldPosition - owner.Owner.WorldPosition) with { Y = 0 });
        }
    }

    private sealed class SideLeftState(FlyingEnemy owner, HierarchicalStateMachine hsm) : SideState(owner, hsm, "Move_L");

    private sealed class SideRightState(FlyingEnemy owner, HierarchicalStateMachine hsm) : SideState(owner, hsm, "Move_R");

    private sealed class DeadFallState(FlyingEnemy owner, HierarchicalStateMachine hsm) : State<FlyingEnemy>(owner, hsm)
    {
        private Timer timer = new(LongestFall);

        public override void OnEnter()
        {
            timer.Reset();
            owner.animator.SetTrigger("Die");
            owner.feetSensor.SetEnable(true);
            owner.attackBox.SetEnable(false);
            // From here on the fall sets the position directly, without the mover.
            owner.characterController.Enabled = false;
            ParticleSystemPlayHelper.PlayFx(owner.attackFx, false);
        }

        public override void Update()
        {
            // fallSpeed is added to the height, so it must be negative to bring him down: -6 over
            // 0.02 seconds lowers him by 0.12.
            owner.Owner.WorldPosition += new Vector3(0, owner.deathConfig.fallSpeed * Clock.Delta, 0);
            timer.Update();
            if (timer.IsEnd) owner.Kill();
        }
    }

    private sealed class DeadState(FlyingEnemy owner, HierarchicalStateMachine hsm) : State<FlyingEnemy>(owner, hsm)
    {
        /// <summary>
        /// The duration is read once, when OnCreate builds the states; OnEnter only restarts the
        /// timer for each death.
        /// </summary>
        private Timer timer = new(owner.deathConfig.duration);

        public override void OnEnter()
        {
            timer.Reset();
            ParticleSystemPlayHelper.PlayFx(owner.deathConfig.deadFx, true);
        }

        public override void Update()
        {
            timer.Update();
            if (!timer.IsEnd) return;
            if (owner.deathConfig.fxPrefab is { } fx)
                ParticlePool.Instance?.CreateFx(fx, owner.Owner.WorldPosition + owner.deathConfig.offset, Quaternion.Identity);
            // Comes last, because the effect above still needs his position.
            owner.Kill();
        }
    }
}
