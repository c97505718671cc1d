namespace Tallowen.Run.Bow;

/// <summary>An arrow of the player's: it finds whom he has tapped, and flies in an arc where he has tapped nobody.</summary>
public sealed class Arrow : Component
{
    public Template? hitFx;

    /// <summary>Seconds.</summary>
    public float lifeTime = 3;
    public DamageArgs damage = new();
    public string[] targetTags = [];

    /// <summary>Metres a second.</summary>
    public float velocity = 42;

    /// <summary>From somebody's feet to where he is hit.</summary>
    public Vector3 aimOffset = new(0, 1, 0);

    /// <summary>Degrees a second about its length.</summary>
    public float rotateSpeed = 540;
    public required SceneObject modelPoint;
    public bool enableDebug;

    private static readonly Log Log = new(typeof(Arrow));

    private Flight flight;

    /// <summary>An aimed shot.</summary>
    /// <param name="startPosition">The bow.</param>
    /// <param name="target">Who was tapped.</param>
    /// <param name="angle">Degrees by which it points down at first.</param>
    public void Init(Vector3 startPosition, SceneObject target, float angle)
    {
        flight = new() { isAimed = true, targetTransform = target };
        Launch(startPosition, target.WorldPosition, angle);
    }

    /// <summary>A shot at a point where nobody is.</summary>
    public void Init(Vector3 startPosition, Vector3 targetPosition, float angle)
    {
        flight = new() { targetPosition = targetPosition };
        Launch(startPosition, targetPosition, angle);
    }

    protected override void OnUpdate(in FrameTime time)
    {
        // It is seen in the bow first.
        if (!flight.init)
        {
            flight.init = true;
            return;
        }

        flight.elpasedTime += time.Delta;
        var target = flight.targetTransform.Value;
        if (flight.elpasedTime > lifeTime || (flight.isAimed && target is not { ActiveInScene: true }))
        {
            End();
            return;
        }

        flight.aimLerpTimer.Update(time.Delta);
        var way = (target?.WorldPosition ?? flight.targetPosition) + aimOffset - Owner.WorldPosition;
        var length = way.Length();
        var direction = length > 1e-5f ? way / length : Vector3.Zero;
        if (!flight.isAimed && Vector3.Dot(direction, Owner.Forward) < 0)
        {
            End();
            return;
        }

        var forward = flight.isAimed ? direction : Vector3.Lerp(flight.startForward, direction, flight.aimLerpTimer.NormalizedTime);
        if (forward.LengthSquared() > 0) Owner.Forward = Vector3.Normalize(forward);
        Owner.WorldPosition += forward * (velocity * time.Delta);
        modelPoint.Rotation *= Maths.Rotation(0, 0, rotateSpeed * time.Delta);
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (flight.isOver || !Tag.CheckTag(other, targetTags)) return;
        if (enableDebug) Log.Debug($"{Owner.Name} collides with {other.Owner.Name}");
        if (!flight.isAimed)
        {
            End();
            return;
        }

        if (flight.targetTransform.Value?.Get<IDamageable>() is not { } target || other.Entity.Get<IDamageable>() != target) return;
        damage.Strike(target);
        if (hitFx is not null) ParticlePool.Instance?.CreateFx(hitFx, Owner.WorldPosition, Quaternion.Identity);
        End();
    }

    private void Launch(Vector3 start, Vector3 target, float angle)
    {
        Owner.WorldPosition = start;
        Owner.WorldRotation = Maths.Rotation(angle, 0, 0);
        flight.startForward = Owner.Forward;
        flight.aimLerpTimer = new((target.Z - start.Z) / velocity / 2);
        Owner.Active = true;
    }

    private void End()
    {
        flight.isOver = true;
        if (GameElementController.Instance is { } spawner) spawner.pool.SetFreeObject(Owner);
        else Owner.Destroy();
    }

    private struct Flight
    {
        public bool init;
        public bool isOver;
        public bool isAimed;
        public Ref<SceneObject> targetTransform;
        public Vector3 targetPosition;
        public Vector3 startForward;
        public float elpasedTime;
        public Timer aimLerpTimer;
    }
}
