namespace Tallowen.Run.Combat.Weapon;

/// <summary>What the runner shoots: it follows its target, or flies to a point, and hurts what it meets.</summary>
public sealed class Bullet : Component
{
    /// <summary>The road stops it, unless it still has somebody to follow.</summary>
    public bool killByGround;

    /// <summary>Seconds that it lies where it has ended.</summary>
    public float delayKillTime;
    public float velocity;
    public float acceleration;
    public float maxShootDistance = 50;
    public float explosionRadius;
    public string[] targetTags = [];
    public int targetMask = Layers.Everything;

    /// <summary>Hits all around it instead of the one that it has met.</summary>
    public bool enableExplosion;
    public DamageArgs damageArgs = new();

    /// <summary>The wake of a shot from the left hand, and of one from the right.</summary>
    public ParticleEffect[] fxs = [];
    public float groundYAxisMin = -0.5f;

    /// <summary>Degrees a second around its way.</summary>
    public float rotateSpeed;

    /// <summary>Somebody else moves it.</summary>
    public bool ignoreMove;
    public Template? bombFx;
    public bool enableCameraShake;
    public bool fxOnlyApplyGrounded;

    /// <summary>Where the burst on the road is drawn.</summary>
    public int fxLayerMask = Layers.Default;
    public Trail[] trails = [];

    /// <summary>It has met the road.</summary>
    public bool touchGround;

    private readonly Blast blast = new();
    private readonly List<Renderer> burst = [];
    private AttackController.BulletIndicator indicator;
    private IBulletContainer? owner;
    private Template sourceTemplate = null!;
    private Collider? body;
    private Animator? animator;
    private ParticleEffect? flight;
    private float distance;
    private float roll;
    private float? lying;
    private bool enableDown;
    private bool vituralTarget;
    private bool damagedTarget;
    private bool markKilled;
    private bool isLeftBullet;

    /// <summary>Sends it straight on, at the height of its target; it turns to the side on its way.</summary>
    public void InitBullet(Template template, float speed, IBulletContainer? owner, in AttackController.BulletIndicator target)
    {
        Ready(template, speed, owner, target);
        Face(target.Target is { } aim ? Level(Towards(aim.CurrentPosition) with { X = 0 }, down: false) : Vector3.UnitZ);
    }

    /// <summary>Sends it at its target at once, or the given way.</summary>
    public void InitBullet(
        Template template, float speed, IBulletContainer? owner, in AttackController.BulletIndicator target, Vector3 defaultForward, bool down)
    {
        Ready(template, speed, owner, target);
        enableDown = down;
        Face(target.Target is { } aim ? Level(Towards(aim.CurrentPosition), down) : defaultForward);
        vituralTarget = false;
    }

    /// <summary>Lets it fly to a point without following anybody.</summary>
    public void SetVirtualTarget(Vector3 point)
    {
        vituralTarget = true;
        var way = Towards(point);
        Face(way == Vector3.Zero ? Vector3.UnitZ : Level(way, enableDown));
    }

    public void PlayFx(bool left)
    {
        if (fxs.Length == 0) return;
        isLeftBullet = left;
        ParticleSystemPlayHelper.PlayFx(fxs[0], left);
        ParticleSystemPlayHelper.PlayFx(fxs[1], !left);
    }

    /// <summary>Ends it now.</summary>
    public void Kill()
    {
        foreach (var trail in trails) trail.Clear();
        Leave();
    }

    public override IEnumerable<string> Problems()
    {
        if (targetTags.Length == 0) yield return "A shot without tags hits nothing";
        if (fxs.Length == 1) yield return "A shot has two wakes or none";
    }

    protected override void OnCreate()
    {
        body = Owner.GetBelow<Collider>();
        animator = Owner.GetBelow<Animator>();
        flight = Owner.GetBelow<ParticleEffect>();
    }

    protected override void OnUpdate(in FrameTime time)
    {
        if (lying is { } left && (lying = left - time.Delta) <= 0)
        {
            Leave();
            return;
        }

        if (ignoreMove) return;
        if (touchGround && Owner.WorldPosition.Y <= groundYAxisMin)
        {
            Owner.WorldPosition = Owner.WorldPosition with { Y = groundYAxisMin };

            // Whom it waits for will not come any more.
            if (lying is null && CheckCanTouchGround()) Kill();
            return;
        }

        var step = velocity * time.Delta;
        Owner.WorldPosition += Owner.Forward * step;
        velocity += acceleration * time.Delta;
        distance -= step;
        roll += (isLeftBullet ? rotateSpeed : -rotateSpeed) * time.Delta;
        Steer();
        if (distance < 0) Kill();
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (markKilled) return;
        if (killByGround && other.Owner.Tag == Tags.Ground) MeetGround();
        else if (Tag.CheckTag(other, targetTags)) Strike(other.Entity);
    }

    private static Vector3 Level(Vector3 way, bool down) => down ? way : way with { Y = MathF.Max(way.Y, 0) };

    private Vector3 Towards(Vector3 point)
    {
        var way = point - Owner.WorldPosition;
        return way.LengthSquared() > 1E-8f ? Vector3.Normalize(way) : Vector3.Zero;
    }

    private void Ready(Template template, float speed, IBulletContainer? owner, in AttackController.BulletIndicator target)
    {
        ParticleSystemPlayHelper.PlayFx(flight, true);
        markKilled = damagedTarget = touchGround = false;
        lying = null;
        if (body is not null) body.Enabled = true;
        if (animator is not null) animator.Enabled = true;
        (sourceTemplate, distance, velocity, this.owner, indicator) = (template, maxShootDistance, speed, owner, target);
    }

    private void Steer()
    {
        var way = Owner.Forward;
        if (!vituralTarget && indicator.Target is { IsValidTarget: true } target)
        {
            // Whom it has passed it lets go.
            var aim = Level(Towards(target.CurrentPosition), enableDown);
            if (Vector3.Dot(way, aim) >= 0) way = aim;
        }

        Face(way);
    }

    private void Face(Vector3 way)
    {
        if (way.LengthSquared() < 1E-8f) return;
        Owner.WorldRotation = Maths.LookRotation(way) * Quaternion.CreateFromAxisAngle(Vector3.UnitZ, float.DegreesToRadians(roll));
    }

    private void MeetGround()
    {
        if (bombFx is not null && ParticlePool.Instance?.CreateFxDynamic(bombFx, Owner.WorldPosition, Quaternion.Identity) is { } fx)
        {
            burst.Clear();
            fx.GetAllBelow(burst);
            foreach (var renderer in burst) renderer.Owner.Layer = fxLayerMask;
        }

        Shake();
        touchGround = true;
        if (!CheckCanTouchGround()) return;
        if (delayKillTime > 0) Lie(stopsMoving: true);
        else Kill();
    }

    private void Strike(SceneObject entity)
    {
        var isBomb = entity.Get<Crate>() is { crateType: Crate.CrateType.BombCrate };
        damagedTarget = true;
        if (!fxOnlyApplyGrounded && !isBomb)
        {
            if (bombFx is not null) ParticlePool.Instance?.CreateFxDynamic(bombFx, Owner.WorldPosition, Quaternion.Identity);
            Shake();
        }

        if (enableExplosion) blast.Strike(Owner.WorldPosition, explosionRadius, targetMask, damageArgs);
        else if (entity.Get<IDamageable>() is { } receiver) damageArgs.Strike(receiver);

        if (touchGround && delayKillTime > 0) Lie(stopsMoving: !ignoreMove);
        else Kill();
    }

    private void Shake()
    {
        if (enableCameraShake) CameraEffectManager.GetInstance()?.StartEffect(CameraEffectManager.ShakeEffect);
    }

    /// <summary>The road is for those that have nobody to follow any more.</summary>
    private bool CheckCanTouchGround() => damagedTarget || indicator.Target is not { IsValidTarget: true };

    private void Lie(bool stopsMoving)
    {
        if (body is not null) body.Enabled = false;
        if (stopsMoving && animator is not null) animator.Enabled = false;
        markKilled = true;
        lying = delayKillTime;
    }

    private void Leave()
    {
        markKilled = true;
        lying = null;
        indicator = default;
        if (owner is null) Owner.Destroy();
        else owner.RecycleBullet(Owner, sourceTemplate);
    }
}
