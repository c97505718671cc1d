/*
 * Turns an accepted hit into a flight off the road. Damage pays, shuts down what belongs to the
 * thing and calls Launch, which picks a direction and fills the state that OnUpdate passes to Fly
 * in each frame. When the timer ends, Release hides the thing and gives it back, and FloatingOver
 * follows. Prepare has to run before the hit if the instances of a GameElementPoint are to go down
 * with the thing.
 */
using Tallowen.Engine.Pooling;

namespace Tallowen.Run.Track.Obstacles;

/// <summary>Lets a hard hit throw the thing beside it off the road, and pays for it.</summary>
public sealed class KnockOutController : Component, IDamageable, IRecyclableInstance, IMultipleElement, IKnockedAway
{
    /// <summary>Coins that a hit can shake out.</summary>
    public const int CoinNumber = 5;

    private const float PuffDelay = 0.2f;

    /// <summary>Height over the share of the flight, in <see cref="scale"/> metres.</summary>
    public Curve curve = new(new(0, 0, 4, 4), new(0.5f, 1), new(1, 0, -4, -4));
    public float scale = 3;

    /// <summary>Its size at the end of the flight.</summary>
    public Vector3? targetScale;

    /// <summary>Metres a second at the hit.</summary>
    public float forwardMaxSpeed = 10;
    public float acceleration = 8;
    public float floatingTime = 0.9f;

    /// <summary>The widest way to the side.</summary>
    public Vector3 maxDirection = Vector3.Normalize(new(0.8f, 0, 0.6f));

    /// <summary>The narrowest: what stays over the lane hides what comes.</summary>
    public float leastAside;

    /// <summary>Degrees to which the direction is left to chance.</summary>
    public Vector2 randomRange = new(-20, 20);

    /// <summary>Flies before the runner instead of staying behind.</summary>
    public bool followPlayerSpeed = true;

    /// <summary>Flies where the runner looks instead of away from him.</summary>
    public bool forceForward;
    public Template? bombFx = GameEffects.Hit;
    public Vector3 offset = new(0, 0.8f, 0);
    public float score = 1;

    /// <summary>A skill makes it worth more.</summary>
    public float multiplier = 1;
    public int elementCount = 1;

    /// <summary>Has the states "GPENormal" and, by the trigger of that name, "Rotate".</summary>
    public Animator? animator;

    /// <summary>It stays where the flight ends.</summary>
    public bool ignoreDeactive;

    /// <summary>It neither turns nor puffs.</summary>
    public bool ignoreAnimation;

    /// <summary>The group that pays for it.</summary>
    public GroupKnockOutController? owner;

    private readonly List<Collider> colliders = [];
    private readonly List<IParticleUser> particleUsers = [];
    private readonly List<IRecyclableInstance> effectedInstances = [];
    private readonly List<GameElementPoint> effectedDynamicInstances = [];
    private GameElementExtension? laneSwitchComponent;
    private Obstacle? obstacle;
    private IMoveGameElement? moveableComponent;
    private JumpPointController? jumpPointController;
    private Vector3 startPosition;
    private Quaternion startRotation;

    /// <summary>
    /// One struct, so that OnReuse can wipe a whole flight with a single assignment; state of a
    /// flight kept outside it would leak into the next use.
    /// </summary>
    private Life life;

    /// <summary>A flight has ended.</summary>
    public event Action? FloatingOver;

    public SceneObject SceneObject => Owner;

    public int ElementCount => elementCount;

    public bool IsFloating
    {
        get => life.isFloating;
        private set => life.isFloating = value;
    }

    /// <summary>
    /// Clears both lists first, or a reused thing would shut down the instances of its former
    /// point. The point's extension goes before the one on the owner.
    /// </summary>
    public void Prepare(GameElementPoint point)
    {
        effectedInstances.Clear();
        effectedDynamicInstances.Clear();
        point.GetEffectedInstances(effectedInstances);
        point.GetDynamicInstances(effectedDynamicInstances);
        laneSwitchComponent = point.Extension ?? Owner.Get<GameElementExtension>();
    }

    public bool Damage(DamageArgs args)
    {
        // A second hit during the flight is refused, so it neither pays nor launches again. The
        // false tells the caller that the hit had no effect.
        if (IsFloating || args.attackType is not (GenericAttackType.PlayerSpecialSkill or GenericAttackType.PlayerBoost or GenericAttackType.GPEBombAttack))
            return false;
        ElementReward.FreeLanes(laneSwitchComponent);
        // In a group the owner pays once for the whole row. Alone, a score of 1 with a multiplier
        // of 2 hands 2 to Pay.
        if (owner is null)
        {
            ElementReward.DropCoins(args, CoinNumber);
            ElementReward.Pay(score * multiplier, showsAll: false);
        }

        // Until Release takes these flags back, a Kill from outside can't make the thing vanish in
        // mid-flight.
        if (obstacle is not null) obstacle.IgnoreKillEvent = true;
        if (moveableComponent is not null) moveableComponent.IgoreKillEvent = true;
        // A MoveableCar that still rolled would write its own position over that of Fly.
        moveableComponent?.StopMove();
        foreach (var part in effectedInstances) part.DeActiveInstance();
        foreach (var point in effectedDynamicInstances) point.elementInstance.Value?.Kill();
        Count(args);
        Launch(args.sender);
        return true;
    }

    public void ResetTransform() => (Owner.Position, Owner.Scale, Owner.Rotation) = (startPosition, Vector3.One, startRotation);

    public void ActiveInstance()
    {
        Owner.Active = true;
        if (jumpPointController is not null) jumpPointController.disableHint = false;
        // A raised multiplier holds for one use only.
        multiplier = 1;
    }

    public void DeActiveInstance()
    {
        // Back to the resting state while the owner is still active, with a step of no time, so
        // that the next use doesn't begin with the turning.
        if (animator is { IsReady: true })
        {
            animator.ResetTrigger("Rotate");
            animator.Play("GPENormal");
            animator.Step(0);
        }

        Owner.Active = false;
        ResetTransform();
    }

    protected override void OnCreate()
    {
        // Launch compares its X with that of a unit vector, so it needs length 1 whatever was set.
        maxDirection = Vector3.Normalize(maxDirection);
        Owner.GetAllBelow(colliders);
        Owner.GetAllBelow(particleUsers);
        (startPosition, startRotation) = (Owner.Position, Owner.Rotation);
        obstacle = Owner.GetBelow<Obstacle>();
        moveableComponent = Owner.Get<IMoveGameElement>();
        jumpPointController = Owner.GetBelow<JumpPointController>();
        animator ??= Owner.Get<Animator>();
        laneSwitchComponent = Owner.Get<GameElementExtension>();
    }

    protected override void OnReuse() => life = default;

    protected override void OnUpdate(in FrameTime time)
    {
        // Null means that no puff is due. With frames of 0.06 seconds the count goes 0.06, 0.12,
        // 0.18, 0.24, so the sound comes in the fourth frame, and the null keeps it from coming
        // again.
        if (life.puffTimer is { } wait && (life.puffTimer = wait + time.Delta) > PuffDelay)
        {
            life.puffTimer = null;
            GameAudioManager.GetInstance()?.PlayMultipleAudio(AudioName.PuffBomb, this);
        }

        if (IsFloating) Fly(time.Delta);
    }

    private void Launch(SceneObject? sender)
    {
        // Forced or without a sender, it goes where the runner faces, or along Z if there is no
        // runner. The 0.01 keeps Normalize from getting a zero vector when sender and thing share
        // one place.
        var away = forceForward || sender is null
            ? PlayerController.Instance?.Owner.Forward ?? Vector3.UnitZ
            : Vector3.Normalize(Owner.WorldPosition - sender.WorldPosition + new Vector3(0, 0, 0.01f));
        life.direction = Vector3.Transform(away, Maths.Rotation(0, Rng.Run.Between(randomRange.X, randomRange.Y), 0));
        // Too steep to the side, the whole direction is replaced and only the side is kept: with
        // the default limit, (-0.9, 0, 0.44) becomes (-0.8, 0, 0.6).
        if (!forceForward && MathF.Abs(life.direction.X) > maxDirection.X)
            life.direction = maxDirection with { X = MathF.CopySign(maxDirection.X, life.direction.X) };
        // Height comes from the curve alone.
        life.direction.Y = 0;
        // Only X is raised, Z stays: with leastAside 0.5, (0.1, 0, 0.99) becomes (0.5, 0, 0.99) on
        // the middle lane. That is about 1.11 long, so the thing flies a little faster than
        // forwardSpeed says.
        if (!forceForward && MathF.Abs(life.direction.X) < leastAside)
        {
            // From an outer lane outwards.
            var isLeft = MathF.Abs(Owner.WorldPosition.X) > 1 ? Owner.WorldPosition.X < 0 : life.direction.X < 0;
            life.direction.X = isLeft ? -leastAside : leastAside;
        }

        (life.startY, life.forwardSpeed, life.floatingTimer, IsFloating) = (Owner.WorldPosition.Y, forwardMaxSpeed, new Timer(floatingTime), true);
        foreach (var collider in colliders) collider.Enabled = false;
        if (animator is not null && !ignoreAnimation)
        {
            animator.Enabled = true;
            animator.SetTrigger("Rotate");
            // Starts the wait for the puff, which OnUpdate counts.
            life.puffTimer = 0;
        }

        if (bombFx is not null) ParticlePool.Instance?.CreateFx(bombFx, Owner.WorldPosition + offset, Owner.WorldRotation);
        if (jumpPointController is not null) jumpPointController.disableHint = true;
        // A MoveableCar, for one, lets go of its lamp here.
        foreach (var user in particleUsers) user.RecycleParticle();
    }

    private void Fly(float delta)
    {
        life.floatingTimer.Update();
        var share = life.floatingTimer.NormalizedTime;
        var step = life.direction * (life.forwardSpeed * delta);
        // Without the runner's own pace on top he would soon catch up with a slow thing.
        if (followPlayerSpeed && PlayerController.Instance is { } runner) step += runner.Owner.Forward * (runner.MoveSpeed * delta);
        var at = Owner.WorldPosition + step;
        // Reckoned from the starting height in each frame, not added up. With the default curve
        // and scale it is 3 metres up at half time and back at startY at the end.
        at.Y = life.startY + (curve.At(share) * scale);
        Owner.WorldPosition = at;
        // Raised after the step, so forwardMaxSpeed is the speed at the start, not a limit: with
        // the defaults, 10 grows to about 17.2 in 0.9 seconds.
        life.forwardSpeed += acceleration * delta;
        if (targetScale is { } end) Owner.Scale = Vector3.Lerp(Vector3.One, end, share);
        if (!life.floatingTimer.IsEnd) return;
        // Cleared before the event, so a listener may count on the flight being over and, unless
        // ignoreDeactive is set, on the thing being hidden.
        IsFloating = false;
        Release();
        FloatingOver?.Invoke();
    }

    private void Release()
    {
        // The ignore flags stay set too, so a later Kill on the obstacle leaves the thing lying
        // there.
        if (ignoreDeactive) return;
        // Has to come before the Kill below, which does nothing while the flag is set.
        if (obstacle is not null) obstacle.IgnoreKillEvent = false;
        if (moveableComponent is not null) moveableComponent.IgoreKillEvent = false;
        DeActiveInstance();
        if (owner?.Obstacle is { } group) group.Kill();
        else obstacle?.Kill();
        (moveableComponent as MoveableCar)?.Kill();
    }

    /// <summary>
    /// A hit by boost counts twice, once as such and once as a broken obstacle. Without a sender,
    /// or with one not tagged as the player, nothing counts.
    /// </summary>
    private static void Count(DamageArgs args)
    {
        if (TaskViewModel.Instance is not { } tasks || args.sender?.Tag != Tags.Player) return;
        if (args.attackType == GenericAttackType.PlayerBoost) tasks.AddData(1, KPIType.BoostBrokenObstacle);
        tasks.AddData(1, KPIType.BrokenObstacle);
    }

    /// <summary>All that must not survive recycling.</summary>
    private struct Life
    {
        public bool isFloating;
        public Vector3 direction;
        public Timer floatingTimer;
        public float startY;
        public float forwardSpeed;
        public float? puffTimer;
    }
}
