/*
 * Lets a simple enemy stand, step back and die through three states. Damage takes the points off
 * and picks BackState while some are left, or DeadState after the last. The states move him
 * through the shared Move, which adds the fall, and DeadState ends by handing him to the spawner.
 * OnCreate builds the state machine and must run before Init or any hit.
 */
using Tallowen.Core.States;

namespace Tallowen.Run.Combat.Enemies;

/// <summary>The plainest of all: stands there, backs off when he is hit, and flies away from the last blow.</summary>
/// <remarks>Hits reach him as the message "Damage": nobody can aim at him.</remarks>
public sealed class Enemy : Component, IEnemy, IDynamicGroupElement
{
    public float score = 10;
    public float hp = 10;
    public float fallSpeed = -10;

    /// <summary>Away from the runner, metres a second.</summary>
    public float backSpeed = 2;
    public float backDuration = 1;

    /// <summary>Hurts who runs into him.</summary>
    public required AttackBox attackBox;
    public DeathConfig deathConfig = new();
    public ParticleEffect? hitFx;
    public bool enableDebug;

    private static readonly Log Log = new(typeof(Enemy));

    /// <summary>
    /// Only the first one found shows his points.
    /// </summary>
    private readonly List<WorldText> texts = [];
    private Animator? animator;
    private CapsuleMover characterController = null!;
    private HierarchicalStateMachine hsm = null!;
    /// <summary>
    /// Set by the last blow and read by DeadState; zero when the blow has no sender or comes from
    /// his very position, and then he only falls.
    /// </summary>
    private Vector3 damageDirection;

    public float HP
    {
        get => hp;
        // Change the points through this property, as writing the field leaves the old number on
        // display.
        set
        {
            hp = value;
            ShowHp();
        }
    }

    public float Score
    {
        get => score;
        set => score = value;
    }

    public float FeverEnergy { get; set; }

    public float Exp { get; set; }

    public bool IsDead { get; private set; }

    public AttackBox? CurrentAttackBox => attackBox;

    public bool IsPreparingAttack => false;

    /// <summary>
    /// Begins a life with the HP he has at this moment, so the points must be set by the caller.
    /// Without a config he stays where he is.
    /// </summary>
    public void Init(InitConfig? config)
    {
        if (config is not null) Owner.WorldPosition = config.position;
        IsDead = false;
        attackBox.SetEnable(true);
        ShowHp();
        ParticleSystemPlayHelper.PlayFx(deathConfig.deadFx, false);
        ParticleSystemPlayHelper.PlayFx(hitFx, false);
        // A state asked for in the last life is dropped before the new one is chosen.
        hsm.CleanPendingState();
        hsm.ChangeState(nameof(IdleState));
    }

    public void UpdateSlideTask()
    {
    }

    [Message]
    public void Damage(DamageArgs args)
    {
        // Hits while he backs off cost nothing, so with a backDuration of 1 he loses points at
        // most about once a second.
        if (IsDead || hsm.In(nameof(BackState))) return;
        if (enableDebug) Log.Debug($"Damage");
        HP -= args.damagePoint;
        // Exactly 0 already counts as dead.
        if (hp > 0)
        {
            ParticleSystemPlayHelper.PlayFx(hitFx, true);
            hsm.ChangeState(nameof(BackState));
            return;
        }

        if (GameData.Instance is { } run) run.Score += GameData.CalculateFloatScore(score);
        // Set at once, not in DeadState, so another hit can't pay the score twice.
        IsDead = true;
        var away = args.sender is { } sender ? Owner.WorldPosition - sender.WorldPosition : Vector3.Zero;
        // A zero vector can't be normalized, so it is passed on as it is. Height is dropped after
        // normalizing, so a steep blow throws him less far: (0, 3, 4) becomes (0, 0.6, 0.8) and
        // then (0, 0, 0.8).
        damageDirection = away == Vector3.Zero ? away : Vector3.Normalize(away) with { Y = 0 };
        hsm.ChangeState(nameof(DeadState));
    }

    [Message]
    public void Kill() => EnemySpawner.Instance?.RecycleEnemy(Owner);

    protected override void OnCreate()
    {
        Owner.GetAllBelow(texts);
        animator = Owner.GetBelow<Animator>();
        characterController = Owner.Get<CapsuleMover>()!;
        hsm = new(enableDebug, this);
        hsm.Init([new IdleState(this, hsm), new BackState(this, hsm), new DeadState(this, hsm)], nameof(IdleState));
    }

    protected override void OnUpdate(in FrameTime time)
    {
        hsm.Update();
        // The number disappears once he counts as passed.
        if (texts.Count > 0) texts[0].Enabled = !EnemyInfoItem.IsPassed(Owner);
    }

    private void ShowHp()
    {
        // Rounded up, so 0.2 shows as 1 and a living enemy never shows 0.
        if (texts.Count > 0) texts[0].text = hp > 0 ? $"{MathF.Ceiling(hp)}" : "";
    }

    /// <summary>
    /// Expects metres a second and adds the fall to it, so standing still also needs a call with
    /// zero to keep him on the ground.
    /// </summary>
    private void Move(Vector3 velocity) => characterController.Move((velocity + new Vector3(0, fallSpeed, 0)) * Clock.Delta);

    /// <summary>How he flies off.</summary>
    public sealed class DeathConfig
    {
        /// <summary>Speed over the share of the time.</summary>
        public Curve speedCurve = Curve.EaseInOut(0, 0, 1, 1);
        public float duration = 1;
        public float scaleY = 1;
        public ParticleEffect? deadFx;
    }

    private sealed class IdleState(Enemy owner, HierarchicalStateMachine hsm) : State<Enemy>(owner, hsm)
    {
        public override void OnEnter() => owner.animator?.Set("Speed", 0);

        public override void Update() => owner.Move(Vector3.Zero);
    }

    private sealed class BackState(Enemy owner, HierarchicalStateMachine hsm) : State<Enemy>(owner, hsm)
    {
        /// <summary>
        /// The duration is read once, when OnCreate builds the state; changing backDuration later
        /// has no effect on it.
        /// </summary>
        private Timer timer = new(owner.backDuration);

        public override void OnEnter()
        {
            timer.Reset();
            owner.animator?.Set("Speed", -1);
        }

        public override void Update()
        {
            timer.Update();
            owner.Move(new(0, 0, owner.backSpeed));
            if (timer.IsEnd) hsm.ChangeState(nameof(IdleState));
        }

        public override void OnExit() => owner.animator?.Set("Speed", 0);
    }

    private sealed class DeadState(Enemy owner, HierarchicalStateMachine hsm) : State<Enemy>(owner, hsm)
    {
        private Timer timer = new(owner.deathConfig.duration);

        public override void OnEnter()
        {
            timer.Reset();
            // His body must not hurt the runner while it flies off.
            owner.attackBox.SetEnable(false);
            ParticleSystemPlayHelper.PlayFx(owner.deathConfig.deadFx, true);
            owner.animator?.SetTrigger("Die");
        }

        public override void Update()
        {
            timer.Update();
            // The factor scaleY multiplies the whole speed, not the height. With the default curve
            // he starts at 0 and reaches scaleY metres a second at the end.
            owner.Move(owner.damageDirection * (owner.deathConfig.speedCurve.At(timer.NormalizedTime) * owner.deathConfig.scaleY));
            if (timer.IsEnd) owner.Kill();
        }
    }
}
