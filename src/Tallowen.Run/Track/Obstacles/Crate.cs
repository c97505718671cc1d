/*
 * Takes a road crate from its first hit to its return to the pool. Damage marks it as hit and
 * splits by crateType: a breakable one goes through Break to Shatter, a bomb is lit by Arm, and
 * OnUpdate waits out the delays before it calls BombAction or Shatter. Both end in Kill, which
 * hands the owner to the pool or hides it. A player's touch also lights a bomb, and a strike by
 * attackBox breaks a breakable crate, both without passing through Damage. What belongs to one
 * life is kept in Life and wiped by OnReuse.
 */
using Tallowen.Engine.Pooling;

namespace Tallowen.Run.Track.Obstacles;

/// <summary>A crate on the road: it blocks, breaks and pays, or blows up with all around it.</summary>
public class Crate
    : Component, IDamageable, IRecyclableInstance, IMultipleElement, IDynamicGroupElement, IJumpOverElement, ISlicableTarget, IEnemy, ISplineMoveItem
{
    /// <summary>The most colliders that one blast reaches.</summary>
    public const int MostHit = 20;

    public CrateType crateType = CrateType.BreakableCrate;
    public int bombTargetMask = Layers.Everything;

    /// <summary>Reach of the blast.</summary>
    public float damageRadius = 5;

    /// <summary>Notice who goes round a crate that summons.</summary>
    public CollisionBox[] avoidDetectBox = [];

    /// <summary>Breaks the crate on whatever it strikes; its damage is also that of the blast.</summary>
    public AttackBox? attackBox;
    public Template bombFxTemplate = GameEffects.Explosion;
    public Template brokenFx = GameEffects.CrateBreak;

    /// <summary>What stays of it, if more than an effect.</summary>
    public Template? wreckTemplate;

    /// <summary>Of its splinters.</summary>
    public Material? material;

    /// <summary>Shown only this near to the eye.</summary>
    public SceneObject? glowFx;
    public float fxVisibleDistance = 30;
    public float score = 1;
    public int elementCount = 1;

    /// <summary>Seconds from the hit to the blast.</summary>
    public float delayBombTime = 0.1f;

    /// <summary>Seconds from the hit to the breaking.</summary>
    public float delayDeadTime;
    public int dropCoinNumber = 3;
    public LaneLocomotion? laneLocomotion;

    /// <summary>Shakes it when it is hit.</summary>
    public Animator? hurtFlicker;

    /// <summary>The model, which a bomb hides before the blast.</summary>
    public SceneObject? shown;

    private readonly List<Collider> reached = new(MostHit);
    private readonly List<IDamageable> hit = new(MostHit);
    private DamageArgs bombArgs = new();
    private Spline? spline;

    private Life life;

    /// <summary>Somebody went round a crate that summons.</summary>
    public event Action<SceneObject>? TrapAvoided;

    /// <summary>What it does when it is hit.</summary>
    public enum CrateType
    {
        Normal,
        /// <summary>
        /// Damage answers false for it and nothing breaks; its part is to raise TrapAvoided when
        /// something enters one of the avoidDetectBox sensors.
        /// </summary>
        SummonCrate,
        BreakableCrate,
        BombCrate,
    }

    public SceneObject SceneObject => Owner;

    public int ElementCount => elementCount;

    public bool CanJumpOver => true;

    public Vector3 CurrentPosition => Owner.WorldPosition + new Vector3(0, 0.5f, 0);

    public bool IsValidTarget => spline is not null && laneLocomotion is not null && !IsDead;

    public LaneLocomotion? Locomotion => laneLocomotion;

    public float HP
    {
        get => life.hp;
        set => life.hp = value;
    }

    public float Score
    {
        get => score;
        set => score = value;
    }

    public float FeverEnergy { get; set; }

    public float Exp { get; set; }

    public AttackBox? CurrentAttackBox => attackBox;

    /// <summary>It takes one hit in its life.</summary>
    public bool IsDead
    {
        get => life.isDead;
        private set => life.isDead = value;
    }

    public bool IsPreparingAttack => false;

    public Spline? Spline
    {
        get => spline;
        set
        {
            spline = value;
            // Locomotion starts from where the owner stands now, so the crate has to be placed
            // before its lane is set. Null clears the lane but leaves the locomotion as it was.
            if (value is not null) laneLocomotion?.Init(value, Owner.WorldPosition);
        }
    }

    // The track itself makes it ready.
    public void Init(InitConfig? config)
    {
    }

    public void UpdateSlideTask()
    {
    }

    public void UpdateSliceDeadTask()
    {
    }

    public bool Damage(DamageArgs args)
    {
        if (IsDead || args.sender == Owner) return false;
        // Set before any effect or reward, so that a hit that comes back while this one is handled
        // is refused above.
        IsDead = true;
        if (crateType == CrateType.BreakableCrate)
        {
            Count(args.attackType);
            // HP is 0 in a new life unless somebody sets it, so a hit of 1 gives -1 and breaks the
            // crate.
            HP -= args.damagePoint;
            if (HP > 0) hurtFlicker?.Play("Hurt", 1);
            else Break(args);
            return true;
        }

        // A bomb already lit by the player's touch is refused here, so it pays no score and drops
        // no coins; one that is hit does both before it goes off.
        if (crateType != CrateType.BombCrate || life.hasBombed) return false;
        ElementReward.Pay(score, showsAll: true);
        ElementReward.DropCoins(args, dropCoinNumber);
        Arm(Quaternion.Identity);
        return true;
    }

    /// <summary>The blast: everything in reach is hit once.</summary>
    public void BombAction()
    {
        CameraEffectManager.GetInstance()?.StartEffect(CameraEffectManager.ShakeEffect);
        reached.Clear();
        hit.Clear();
        Physics.Overlap(Owner.WorldPosition, damageRadius, bombTargetMask, reached);
        for (var i = 0; i < Math.Min(reached.Count, MostHit); i++)
        {
            // The eyes and aims of the runner reach far ahead of him.
            if (reached[i] is { isTrigger: true, Owner.Layer: Layers.Player }
                || reached[i].Entity.Get<IDamageable>() is not { } target || target == this || hit.Contains(target))
                continue;
            // A target with several colliders would otherwise be hit once for each; the first one
            // met decides the damage.
            hit.Add(target);
            bombArgs.damagePoint = reached[i].Owner.Tag is Tags.Enemy or Tags.FlyingEnemy ? 999_999 : attackBox?.damage.damagePoint ?? 1;
            target.Damage(bombArgs);
        }

        GameAudioManager.GetInstance()?.PlayMultipleAudio(AudioName.Explosion, this);
        Kill();
    }

    public void Kill()
    {
        IsDead = true;
        // A fuse or a breaking still under way must not go off after the crate has been given
        // back.
        life.bombTimer = life.breakTimer = null;
        if (GameElementController.Instance is { } spawner) spawner.pool.SetFreeObject(Owner);
        else DeActiveInstance();
    }

    public virtual void ActiveInstance()
    {
        Owner.Active = true;
        if (spline is not null) laneLocomotion?.Init(spline, Owner.WorldPosition);
    }

    public void DeActiveInstance() => Owner.Active = false;

    protected override void OnCreate()
    {
        foreach (var box in avoidDetectBox) box.TriggerEnter += Avoided;
        if (attackBox is not null) attackBox.DamageEvent += Struck;
        // A bomb's box is switched off as a weapon, yet BombAction still reads its damage for the
        // blast.
        if (crateType == CrateType.BombCrate) attackBox?.SetEnable(false);
        bombArgs = new DamageArgs { sender = Owner, attackType = GenericAttackType.GPEBombAttack };
    }

    /// <summary>
    /// One assignment clears the hit, the timers and HP. Score, lane and the subscribers of
    /// TrapAvoided lie outside Life and stay, which BellAlarm relies on, as it subscribes only in
    /// OnCreate.
    /// </summary>
    protected override void OnReuse() => life = default;

    protected override void OnUpdate(in FrameTime time)
    {
        // Null means that no fuse burns. The new sum is stored and compared in one go: with a
        // delay of 0.1 and frames of 0.04 it reads 0.04, 0.08 and 0.12, so the third update sets
        // off the blast.
        if (life.bombTimer is { } fuse && (life.bombTimer = fuse + time.Delta) > delayBombTime)
        {
            life.bombTimer = null;
            BombAction();
        }

        // If the blast above has just run, Kill has cleared this timer too, and the crate doesn't
        // shatter as well.
        if (life.breakTimer is { } wait && (life.breakTimer = wait + time.Delta) > delayDeadTime) Shatter(Quaternion.Identity);
        if (glowFx is not null && CameraEffectManager.GetInstance() is { mainCamera: var eye })
            glowFx.Active = eye.ToViewport(Owner.WorldPosition).Z <= fxVisibleDistance;
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (crateType != CrateType.BombCrate || life.hasBombed || other.Owner.Tag != Tags.Player) return;
        // Set before lighting, so another collider with the player's tag can't start the fuse
        // again.
        life.hasBombed = true;
        Arm(other.Owner.WorldRotation);
    }

    private void Arm(Quaternion rotation)
    {
        ParticlePool.Instance?.CreateFx(bombFxTemplate, Owner.WorldPosition, rotation);
        life.bombTimer = 0;
        if (shown is not null) shown.Active = false;
    }

    private void Break(DamageArgs args)
    {
        attackBox?.SetEnable(false);
        // Coins, drop and score are given at the blow, not after the delay; Shatter itself gives
        // none.
        ElementReward.DropCoins(args, dropCoinNumber);
        Owner.Get<DropController>()?.Drop();
        ElementReward.Pay(score, showsAll: true);
        // It waits only with both a flicker and a delay above 0; with the default delay of 0 it
        // shatters within this call.
        if (hurtFlicker is not null && delayDeadTime > 0)
        {
            hurtFlicker.Play("Hurt", 0);

            // It bursts at once for whoever runs right behind the blow.
            if (Owner.Get<Collider>() is { } body) body.Enabled = false;
            life.breakTimer = 0;
        }
        else
        {
            Shatter(Quaternion.Identity);
        }
    }

    private void Shatter(Quaternion rotation)
    {
        WreckController.Create(wreckTemplate, Owner);
        WreckFxMaterialController.CreateFx(brokenFx, Owner.WorldPosition + new Vector3(0, 0.6f, 0), rotation, material);
        GameAudioManager.GetInstance()?.PlayMultipleAudio(AudioName.BrakePot, this);
        Kill();
    }

    private void Struck(SceneObject target)
    {
        // This goes straight to Shatter, so a crate that breaks on what it strikes pays nothing
        // and isn't counted for tasks. One that was hit and waits to break is left to its timer.
        if (crateType == CrateType.BreakableCrate && !IsDead) Shatter(PlayerController.Instance?.Owner.WorldRotation ?? Quaternion.Identity);
    }

    private void Avoided(Collider other)
    {
        // Nothing is remembered here, so each entry is reported; BellAlarm keeps its own flag to
        // ring once in a life.
        if (crateType == CrateType.SummonCrate) TrapAvoided?.Invoke(other.Owner);
    }

    private void Count(GenericAttackType attack)
    {
        if (TaskViewModel.Instance is not { } tasks) return;
        if (attack == GenericAttackType.PlayerSpecialSkill) tasks.AddData(elementCount, KPIType.AutoBrokenCrate);
        else if (attack == GenericAttackType.PlayerBoost) tasks.AddData(elementCount, KPIType.BoostBrokenCrate);
        // Special skills and boosts count twice: 3 elements broken by a boost add 3 to
        // BoostBrokenCrate and 3 to BrokenCrate.
        tasks.AddData(elementCount, KPIType.BrokenCrate);
    }

    /// <summary>All that must not survive recycling.</summary>
    private struct Life
    {
        public bool isDead;
        public float hp;
        public bool hasBombed;
        public float? bombTimer;
        public float? breakTimer;
    }
}
