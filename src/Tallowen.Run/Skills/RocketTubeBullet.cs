namespace Tallowen.Run.Skills;

/// <summary>Flies along its nose; the small ones burst on the road, or on what is in their way.</summary>
public sealed class RocketTubeBullet : Component
{
    public float currentSpeed;

    /// <summary>What makes it burst, and what the blast reaches.</summary>
    public int layerMask = Layers.Mask(Layers.Default, Layers.Enemy);

    /// <summary>Metres at which it feels something.</summary>
    public float radius = 0.5f;

    public float maxLifeTime = 5;

    /// <summary>What its speed gains in a second: a falling one has to grow faster.</summary>
    public float fallSpeed = 11;

    /// <summary>Metres above its landing place at which it bursts.</summary>
    public float groundOffset = 1;

    public float damageRadius = 5;
    public Template? boomFx;
    public bool useFallSpeed;

    /// <summary>It can burst.</summary>
    public bool usePhysicsDetect;

    public Vector3 landPosition;

    /// <summary>Its blast hurts.</summary>
    public bool enableDamgeBox;

    public DamageArgs args = new();

    private readonly List<Collider> found = new(32);
    private float lifeTimer;

    /// <summary>It is over.</summary>
    public event Action<RocketTubeBullet>? BulletBoom;

    /// <summary>Something was in the blast, whether it can be hurt or not.</summary>
    public event Action<IDamageable?>? DamagedEnemy;

    public void Kill()
    {
        if (BulletBoom is { } tell) tell(this);
        else Owner.Destroy();
    }

    public void ResetLifeTimer() => lifeTimer = 0;

    protected override void OnUpdate(in FrameTime time)
    {
        lifeTimer += time.Delta;
        if (lifeTimer > maxLifeTime)
        {
            lifeTimer = 0;
            Kill();
            return;
        }

        Owner.WorldPosition += Owner.Forward * currentSpeed * time.Delta;
        if (useFallSpeed) currentSpeed += fallSpeed * time.Delta;
        if (usePhysicsDetect && MustBurst()) Burst();
    }

    private bool MustBurst()
    {
        if (Owner.WorldPosition.Y < landPosition.Y + groundOffset) return true;
        found.Clear();
        return Physics.Overlap(Owner.WorldPosition, radius, layerMask, found) > 0;
    }

    private void Burst()
    {
        if (boomFx is not null) ParticlePool.Instance?.CreateFxDynamic(boomFx, Owner.WorldPosition, Quaternion.Identity);
        if (enableDamgeBox)
        {
            found.Clear();
            Physics.Overlap(Owner.WorldPosition, damageRadius, layerMask, found);
            foreach (var other in found)
            {
                var target = other.Entity.Get<IDamageable>();
                target?.Damage(args);
                DamagedEnemy?.Invoke(target);
            }
        }

        Kill();
    }
}
