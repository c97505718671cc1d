namespace Tallowen.Run.Skills;

/// <summary>One shot of a volley: flies at its lane, hits once, lies on the road for a moment and sinks into it.</summary>
public sealed class GoldPassiveSkillBullet : Component
{
    /// <summary>The ground ends it.</summary>
    public bool killByGround = true;

    /// <summary>Seconds that it lies there.</summary>
    public float delayKillTime = 1;

    /// <summary>Seconds before it sinks.</summary>
    public float downTime = 0.5f;

    public float acceleration;

    /// <summary>The longest flight in seconds.</summary>
    public float maxLiftTime = 3;

    public float explosionRadius = 2;
    public string[] targetTags = [];
    public int targetMask = Layers.Mask(Layers.Default, Layers.Enemy);

    /// <summary>Hits all around it instead of one.</summary>
    public bool enableExplosion;

    public DamageArgs damageArgs = new();

    /// <summary>Height at which it lies.</summary>
    public float groundYAxisMin = -0.5f;

    /// <summary>Holds the model, turned to suit the lane.</summary>
    public SceneObject? modelPoint;

    /// <summary>How fast it sinks.</summary>
    public float minVelocity = 5;

    public Animator? modelAnimator;

    /// <summary>What the movement of the model gains in a second once it has landed.</summary>
    public float animationSpeedDown = 1;

    public Template? bombFx;
    public bool enableCameraShake;

    /// <summary>Only the ground ends it, not a hit.</summary>
    public bool mustTouchGround;

    private readonly Blast blast = new();
    private IBulletContainer? owner;
    private Template? sourceTemplate;
    private AttackController.BulletIndicator indicator;
    private float velocity;
    private float timer;
    private bool enableDown;
    private bool vituralTarget;
    private bool touchGround;
    private bool damagedTarget;
    private bool markKilled;
    private bool touchGroundFxEnabled;
    private float animationSpeed;
    private Timer endTimer;
    private Timer delayTimer;

    /// <summary>Sends it out.</summary>
    /// <param name="template">What it was made from.</param>
    /// <param name="speed">Metres a second.</param>
    /// <param name="container">Takes it back.</param>
    /// <param name="target">Whom it flies at.</param>
    /// <param name="defaultForward">Its way without a target.</param>
    /// <param name="down">It may fly downwards.</param>
    public void InitBullet(
        Template template, float speed, IBulletContainer? container, in AttackController.BulletIndicator target, Vector3 defaultForward, bool down)
    {
        (sourceTemplate, velocity, owner, indicator, enableDown, timer) = (template, speed, container, target, down, maxLiftTime);
        (markKilled, touchGround, damagedTarget, vituralTarget, touchGroundFxEnabled) = (false, false, false, false, false);
        (delayTimer, endTimer, animationSpeed) = (default, new(delayKillTime), 1);
        ParticleSystemPlayHelper.PlayFx(Owner.GetBelow<ParticleEffect>(), true);
        if (Owner.GetBelow<Collider>() is { } volume) volume.Enabled = true;
        modelAnimator?.Set("Speed", animationSpeed);
        Owner.Forward = target.Target is { } aim
            ? Towards(aim.CurrentPosition) is var way && !down ? way with { Y = MathF.Max(way.Y, 0) } : way
            : defaultForward;
    }

    /// <summary>It flies at a place instead of somebody.</summary>
    public void SetVirtualTarget(Vector3 point)
    {
        vituralTarget = true;
        Owner.Forward = Towards(point);
    }

    public void SetRotation(TargetLockSkill.Road road)
    {
        if (modelPoint is null || !Enum.IsDefined(road)) return;
        modelPoint.WorldRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, float.DegreesToRadians(-60 - (30 * (int)road)));
    }

    /// <summary>It waits so many seconds first.</summary>
    public void SetDelayTime(float seconds) => delayTimer = new(seconds);

    public void Kill()
    {
        markKilled = true;
        indicator = default;
        if (owner is not null && sourceTemplate is not null) owner.RecycleBullet(Owner, sourceTemplate);
        else Owner.Destroy();
    }

    protected override void OnUpdate(in FrameTime time)
    {
        delayTimer.Update();
        if (!delayTimer.IsEnd) return;
        if (!touchGroundFxEnabled && MathUtility.Approximately(Owner.WorldPosition.Y, groundYAxisMin, 0.001f)) PlayGroundFx();
        if (touchGround && modelAnimator is not null)
        {
            animationSpeed = MathF.Max(0, animationSpeed + (animationSpeedDown * time.Delta));
            modelAnimator.Set("Speed", animationSpeed);
        }

        if (markKilled)
        {
            endTimer.Update();
            if (endTimer.IsEnd)
            {
                Kill();
                return;
            }
        }

        if (markKilled && endTimer.Exceed(downTime)) Owner.WorldPosition -= new Vector3(0, minVelocity * time.Delta, 0);
        else if (touchGround && Owner.WorldPosition.Y <= groundYAxisMin) Owner.WorldPosition = Owner.WorldPosition with { Y = groundYAxisMin };
        else Fly(time.Delta);
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (markKilled) return;
        if (killByGround && other.Owner.Tag == Tags.Ground)
        {
            touchGround = true;
            if (CanEndOnGround) End();
            return;
        }

        if (damagedTarget || !Tag.CheckTag(other, targetTags)) return;
        damagedTarget = true;
        if (enableExplosion) blast.Strike(Owner.WorldPosition, explosionRadius, targetMask, damageArgs);
        else damageArgs.Strike(other);
        if (mustTouchGround) return;
        if (touchGround) End();
        else Kill();
    }

    /// <summary>It passes through the ground as long as it can still hit whom it was meant for.</summary>
    private bool CanEndOnGround => damagedTarget || indicator.Target is not { IsValidTarget: true };

    private Vector3 Towards(Vector3 point) => Vector3.Normalize(point - Owner.WorldPosition);

    private void Fly(float seconds)
    {
        Owner.WorldPosition += Owner.Forward * velocity * seconds;
        if (!touchGround) velocity += acceleration * seconds;
        timer -= seconds;
        if (!markKilled && !damagedTarget && !vituralTarget && indicator.Target is { IsValidTarget: true } target)
        {
            var way = Towards(target.CurrentPosition);
            if (Vector3.Dot(way, Owner.Forward) < 0) return;
            Owner.Forward = enableDown ? way : new(0, MathF.Max(way.Y, 0), way.Z);
        }

        if (timer < 0) Kill();
    }

    /// <summary>It lies there for a while before it goes.</summary>
    private void End()
    {
        if (delayKillTime <= 0)
        {
            Kill();
            return;
        }

        markKilled = true;
        endTimer.Reset();
        if (Owner.GetBelow<Collider>() is { } volume) volume.Enabled = false;
    }

    private void PlayGroundFx()
    {
        touchGroundFxEnabled = true;
        if (bombFx is not null)
        {
            var fx = ParticlePool.Instance?.CreateFxDynamic(bombFx, Owner.WorldPosition with { Y = 0 }, Quaternion.Identity);
            ParticleSystemPlayHelper.PlayFx(fx, true);
        }

        if (enableCameraShake) CameraEffectManager.GetInstance()?.StartEffect(CameraEffectManager.ShakeEffect);
    }
}
