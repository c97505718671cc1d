/*
 * Flies a homing projectile by moving its object directly, frame by frame. Init loads the state of
 * one flight and has to come before the first update; OnUpdate then moves, speeds up and turns it,
 * and OnTriggerEnter strikes what carries a wanted tag. Hit and timeout both end in Kill, which
 * hands the object to its container or destroys it. Since objects can be recycled, Init restarts
 * both timers and lowers hasEnded.
 */
namespace Tallowen.Run.Combat.Weapon;

/// <summary>A letter that rises, looks round for its addressee and never comes late.</summary>
public sealed class TargetLockMissile : Component
{
    public float acceleration;

    /// <summary>Seconds in which it turns from the sky to its target.</summary>
    public float lockLerpTime = 0.6f;

    /// <summary>Degrees by which it leaves forwards or back; drawn by chance.</summary>
    public Vector2 forwardAngle = new(-30, 30);

    /// <summary>Degrees for a left and for a right one.</summary>
    public Vector2 horizontalAngle = new(-15, 15);
    public string[] targetTags = [];
    public DamageArgs damageArgs = new();
    public float maxLifeTime = 3;
    public Template? bombFx;
    public Trail[] trails = [];

    private Timer timer;
    private Timer rotateTimer;
    private IBulletContainer? owner;
    private float velocity;
    private Template sourceTemplate = null!;
    private AttackController.BulletIndicator indicator;
    private Vector3 startForward;
    private Vector3 targetPosition;
    private bool hasEnded;

    public void Init(Template template, float speed, IBulletContainer? owner, in AttackController.BulletIndicator target, TargetLockSkill.Road road)
    {
        timer = new Timer(maxLifeTime);
        rotateTimer = new Timer(lockLerpTime);
        var yaw = float.DegreesToRadians(road switch
        {
            TargetLockSkill.Road.Left => horizontalAngle.X,
            TargetLockSkill.Road.Right => horizontalAngle.Y,
            _ => 0,
        });
        var pitch = float.DegreesToRadians(Rng.Run.Between(forwardAngle.X, forwardAngle.Y));
        // Pitch is measured from straight up, and yaw turns that lean sideways. A pitch of 30° and
        // a yaw of 15° give about (0.13, 0.87, 0.48), a unit vector.
        startForward = new Vector3(MathF.Sin(pitch) * MathF.Sin(yaw), MathF.Cos(pitch), MathF.Sin(pitch) * MathF.Cos(yaw));
        Owner.Forward = startForward;
        (sourceTemplate, velocity, this.owner, indicator) = (template, speed, owner, target);
        // Without a target it aims one unit along its start. SetVirtualTarget has to come after
        // Init, or its point is overwritten here.
        targetPosition = target.Target?.CurrentPosition ?? Owner.WorldPosition + startForward;
        hasEnded = false;
    }

    /// <summary>Where it goes while it has nobody to follow.</summary>
    public void SetVirtualTarget(Vector3 point) => targetPosition = point;

    public void Kill()
    {
        // A hit and the timeout may both ask for the end; only the first may recycle the object.
        if (hasEnded) return;
        hasEnded = true;
        indicator = default;
        foreach (var trail in trails) trail.Clear();
        if (owner is null) Owner.Destroy();
        else owner.RecycleBullet(Owner, sourceTemplate);
    }

    public override IEnumerable<string> Problems()
    {
        if (targetTags.Length == 0) yield return "A letter without tags reaches nobody";
    }

    protected override void OnUpdate(in FrameTime time)
    {
        timer.Update();
        rotateTimer.Update();
        if (timer.IsEnd)
        {
            Kill();
            return;
        }

        Owner.WorldPosition += Owner.Forward * velocity * time.Delta;
        velocity += acceleration * time.Delta;
        // Once the target is invalid, its last known position stays the goal.
        if (indicator.Target is { IsValidTarget: true } target) targetPosition = target.CurrentPosition;
        var way = targetPosition - Owner.WorldPosition;
        // Closer than 0.0001 there is no usable direction, and normalising a zero vector would
        // give NaN.
        if (way.LengthSquared() < 1E-8f) return;
        way = Vector3.Normalize(way);

        // On its way down it doesn't turn back.
        var heading = Owner.Forward;
        // The blend starts from startForward each frame, not from the present heading, so the
        // timer alone sets how far the turn has come.
        if (heading.Y > 0 || Vector3.Dot(heading, way) >= 0) Owner.Forward = Vector3.Lerp(startForward, way, rotateTimer.NormalizedTime);
    }

    protected override void OnTriggerEnter(Collider other)
    {
        // Ground counts only after the turn, so brushing the road on the climb doesn't end the
        // flight.
        if (hasEnded || !Tag.CheckTag(other, targetTags) || (other.Owner.Tag == Tags.Ground && !rotateTimer.IsEnd)) return;
        damageArgs.Strike(other);

        if (bombFx is not null) ParticlePool.Instance?.CreateFxDynamic(bombFx, Owner.WorldPosition, Quaternion.Identity);
        Kill();
    }
}
