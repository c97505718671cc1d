/*
 * Flies a thrown spear along an arc until it meets the runner or the road. Init works out the
 * launch velocity once, OnUpdate then adds the acceleration and moves it, and OnTriggerEnter
 * either strikes the runner and ends it or leaves it stuck in the ground. Its age runs on while it
 * sticks, so lifeTime covers flight and standing together.
 */
namespace Tallowen.Run.Boss.Missiles;

/// <summary>A spear thrown in an arc; it sticks where it comes down.</summary>
public sealed class BossSpear : BossMissile
{
    public ParticleEffect? hitFx;
    public float lifeTime = 2;

    /// <summary>Spins about its own length.</summary>
    public SceneObject? modelPoint;

    /// <summary>Degrees a second.</summary>
    public float rotateSpeed;
    public Vector3 fxOffset;

    /// <summary>Looks at the road where it sticks.</summary>
    public required SceneObject fxProjectPoint;
    public bool enableDebug;

    private static readonly Log Log = new(typeof(BossSpear));

    private Vector3 velocity;
    private Vector3 acceleration;
    private Vector3 target;
    private float age;
    private bool isStuck;
    private bool isNew;

    /// <summary>
    /// In flight the danger is where it will come down, not where it is now.
    /// </summary>
    public override Vector3 Place => isStuck ? Owner.WorldPosition : target;

    /// <summary>From a point to another, both in the world, leaving at an angle above the level. A higher target counts as level.</summary>
    public static Vector3 LaunchVelocity(Vector3 start, Vector3 target, float verticalAcceleration, float angle)
    {
        var way = (target - start) with { Y = 0 };
        var distance = way.Length();

        // Straight down, it only has to fall.
        if (distance < 0.001f) return Vector3.Zero;
        var drop = 2 * MathF.Max(0, start.Y - target.Y);
        var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
        // Solves the throw for the speed that covers the distance while it falls by the drop. For
        // 10 m on the level at 45 degrees and an acceleration of 10: 10 * sqrt(10 / (0.707 *
        // 14.14)) = 10 m/s. A level throw needs an angle between 0 and 90, both excluded, to keep
        // the divisor above zero.
        var speed = distance * MathF.Sqrt(MathF.Abs(verticalAcceleration) / (cos * ((2 * distance * sin) + (drop * cos))));
        return ((way / distance * cos) + new Vector3(0, sin, 0)) * speed;
    }

    public void Init(Vector3 start, Vector3 target, float verticalAcceleration, float angle, IBulletContainer? owner, Template? template)
    {
        Launch(owner, template);
        (this.target, age, isStuck, isNew) = (target, 0, false, true);
        (velocity, acceleration) = (LaunchVelocity(start, target, verticalAcceleration, angle), new(0, verticalAcceleration, 0));
        Owner.WorldPosition = start;
        if (enableDebug) Log.Debug($"velocity = {velocity}");
        Turn();
    }

    protected override void OnUpdate(in FrameTime time)
    {
        // The first update after Init neither moves nor ages it, so it stays at its start for that
        // one.
        if (isNew)
        {
            isNew = false;
            return;
        }

        age += time.Delta;
        if (age > lifeTime)
        {
            Kill();
            return;
        }

        if (isStuck) return;
        if (modelPoint is not null) modelPoint.Rotation = Quaternion.Normalize(modelPoint.Rotation * Maths.Rotation(0, 0, rotateSpeed * time.Delta));
        velocity += acceleration * time.Delta;
        Owner.WorldPosition += velocity * time.Delta;
        Turn();
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (!IsLive || other.Owner.Tag is not (Tags.Player or Tags.Ground)) return;
        if (enableDebug) Log.Debug($"{Owner.Name} collides with {other.Owner.Name}");
        // A stuck spear still strikes a runner who enters it; only further ground contacts are
        // ignored.
        if (other.Owner.Tag == Tags.Player)
        {
            damage.Strike(other);
            Kill();
        }
        else if (!isStuck)
        {
            isStuck = true;
            ShowImpact(hitFx, fxProjectPoint, fxOffset);
        }
    }

    protected override void OnEnd() => ParticleSystemPlayHelper.PlayFx(hitFx, false);

    /// <summary>Its back looks the way it flies.</summary>
    private void Turn()
    {
        // Dropped straight down it starts without velocity, and a zero vector cannot be
        // normalised; it keeps its rotation until it falls.
        if (velocity.LengthSquared() > 0.0001f) Owner.WorldRotation = Maths.FromTo(-Vector3.UnitZ, Vector3.Normalize(velocity));
    }
}
