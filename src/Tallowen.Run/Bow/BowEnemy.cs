using Tallowen.Core.States;

namespace Tallowen.Run.Bow;

/// <summary>What all targets of the bow share: one arrow beats them, each can be aimed at once, and in the end they leave.</summary>
public abstract class BowEnemy : Component, IEnemy, IDynamicGroupElement, IDamageable, IHsmUser, IFpsEnemy, IWindUp
{
    public DropController? dropController;
    public DeadConfig deadConfig = new();
    public EscapeConfig escapeConfig = new();

    /// <summary>Marks him on the screen.</summary>
    public required SceneObject aimHint;

    /// <summary>With the <see cref="FpsRaycaster"/> that taps find.</summary>
    public required SceneObject raycaster;

    public SpriteRenderer[] aimFx = [];
    public Color normalColor = Color.Clear;
    public Color aimedColor = Color.White;
    public bool enableDebug;

    protected const string AttackCue = "Attack", DieCue = "Die";

    protected CapsuleMover body = null!;
    protected Animator animator = null!;
    protected bool isDead;

    public HierarchicalStateMachine Hsm { get; private set; } = null!;

    public float HP { get; set; } = 1;

    public float Score { get; set; }

    public float FeverEnergy { get; set; }

    public float Exp { get; set; }

    public bool IsDead => isDead;

    public bool IsBeaten => isDead && HP <= 0;

    public AttackBox? CurrentAttackBox => null;

    public bool IsPreparingAttack => false;

    /// <summary>Still to be aimed at.</summary>
    public bool IsFree => !isDead && raycaster.Active;

    /// <summary>0 while he only comes; then it grows, and at 1 he is there.</summary>
    public float Threat { get; protected set; }

    public bool IsWindingUp => Threat > 0;

    /// <summary>His middle, in the world.</summary>
    public Vector3 Middle => Owner.WorldPosition + body.center;

    protected abstract string FirstState { get; }

    protected abstract string BeatenState { get; }

    public virtual void Init(InitConfig? config)
    {
        isDead = false;
        Threat = 0;
        Owner.Rotation = Quaternion.Identity;
        body.Enabled = true;
        aimHint.Active = raycaster.Active = true;
        Tint(normalColor);
        Hsm.ChangeState(FirstState);
    }

    public void UpdateSlideTask()
    {
    }

    public void Kill()
    {
        EnemySpawner.Instance?.RecycleEnemy(Owner);
        FPSModeController.Instance?.EnemyRecycled(Owner);
    }

    [Message]
    public virtual bool Damage(DamageArgs args)
    {
        if (isDead) return false;
        (isDead, HP, Threat) = (true, 0, 0);
        aimHint.Active = false;
        Hsm.ChangeState(BeatenState);
        dropController?.Drop();
        FPSModeController.Instance?.Beaten(Middle);
        return true;
    }

    public void AimedEnemy()
    {
        raycaster.Active = false;
        Tint(aimedColor);
    }

    public virtual void Escape()
    {
        if (isDead) return;
        (isDead, Threat) = (true, 0);
        aimHint.Active = raycaster.Active = false;
        Owner.Rotation = Maths.Rotation(0, 180, 0);
        Hsm.ChangeState(nameof(EscapeState));
    }

    protected override void OnCreate()
    {
        body = Owner.Get<CapsuleMover>()!;
        animator = Owner.GetBelow<Animator>()!;
        Hsm = new(enableDebug, Owner);
        Hsm.Init([new IdleState(this, Hsm), new DeadState(this, Hsm), new EscapeState(this, Hsm), .. States()], nameof(IdleState));
    }

    protected override void OnUpdate(in FrameTime time) => Hsm.Update();

    protected abstract IEnumerable<IState> States();

    protected void PlayDeath()
    {
        animator.SetTrigger(DieCue);
        if (deadConfig.deadFx is { } splash) ParticlePool.Instance?.CreateFx(splash, Middle, Owner.WorldRotation);
    }

    /// <summary>He has reached the runner, and is gone.</summary>
    protected void Strike()
    {
        FPSModeController.Instance?.OnDamage(1);
        ParticlePool.Instance?.CreateFx(GameEffects.Hit, Middle, Quaternion.Identity);
    }

    private void Tint(Color color)
    {
        foreach (var sprite in aimFx) sprite.tint = color;
    }

    /// <summary>What happens when an arrow has found him.</summary>
    public sealed class DeadConfig
    {
        /// <summary>Seconds that he lies there.</summary>
        public float duration = 0.8f;
        public Template? deadFx;

        /// <summary>Metres a second, for those who fall out of the air.</summary>
        public float fallSpeed = -6;
    }

    /// <summary>How he leaves at the end.</summary>
    public sealed class EscapeConfig
    {
        public float duration = 2;

        /// <summary>Metres a second along the road.</summary>
        public float escapeSpeed = 11;
    }

    private sealed class IdleState(BowEnemy owner, HierarchicalStateMachine hsm) : State<BowEnemy>(owner, hsm);

    /// <summary>Lies there, then goes back to the pool.</summary>
    protected sealed class DeadState(BowEnemy owner, HierarchicalStateMachine hsm) : State<BowEnemy>(owner, hsm)
    {
        private Timer timer;

        public override void OnEnter()
        {
            timer = new(owner.deadConfig.duration);
            if (hsm.PreviousState is not { Name: "DeadFallState" }) owner.PlayDeath();
        }

        public override void Update()
        {
            timer.Update();
            if (timer.IsEnd) owner.Kill();
        }
    }

    private sealed class EscapeState(BowEnemy owner, HierarchicalStateMachine hsm) : State<BowEnemy>(owner, hsm)
    {
        private Timer timer;

        public override void OnEnter() => timer = new(owner.escapeConfig.duration);

        public override void Update()
        {
            owner.body.Move(new Vector3(0, owner.EscapeFall, owner.escapeConfig.escapeSpeed) * Clock.Delta);
            timer.Update();
            if (timer.IsEnd) owner.Kill();
        }
    }

    /// <summary>Metres a second downwards while he leaves.</summary>
    protected virtual float EscapeFall => 0;
}
