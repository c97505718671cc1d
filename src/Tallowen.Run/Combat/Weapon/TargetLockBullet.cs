/*
 * Throws a shot in an arc that is worked out once, so that it comes down near a target that runs
 * on at a steady pace. InitBullet has to come first: until then isDead keeps OnUpdate and
 * OnTriggerEnter idle. After it OnUpdate moves and turns the shot and makes the mark pulse, and
 * OnLateUpdate lays the mark on the road. The ground or a tagged body ends the flight through
 * Kill, which gives the object back to the pool, if there is one, for another InitBullet.
 */
namespace Tallowen.Run.Combat.Weapon;

/// <summary>Thrown from above to where the runner will be; a mark on the road tells where that is.</summary>
public sealed class TargetLockBullet : Component
{
    /// <summary>Metres by which it misses along the road; drawn by chance.</summary>
    public Vector2 distanceError = new(-2, 2);
    /// <summary>
    /// An acceleration in spite of its name: OnUpdate takes it from the vertical speed each second.
    /// It must be above zero, as InitBullet divides by it.
    /// </summary>
    public float fallSpeed = 10;
    public float explosionRadius = 1;
    public float initVerticalVelocity = 20;
    public string[] targetTags = [];
    public int targetMask = Layers.Everything;

    /// <summary>Hits all around it instead of the one that it has met.</summary>
    public bool enableExplosion;
    public Template? explosionPrefab;
    public DamageArgs damageArgs = new();
    public int groundMask = Layers.Mask(Layers.Ground, Layers.Environment);
    public float maxDistance = 10;

    /// <summary>Of the mark, from the road below.</summary>
    public Vector3 offset = new(0, 0.05f, 0);
    public SceneObject? hintItem;

    /// <summary>Size of the mark over one pulse.</summary>
    public Curve hintItemCurve = Curve.Constant(1);
    public float scaleDuration = 0.3f;

    private readonly Blast blast = new();
    private readonly List<Trail> trails = [];
    private float velocity;
    private float verticalVelocity;
    private bool isDead = true;
    private Quaternion startRotation;
    private Timer scaleTimer;

    /// <summary>Seconds from the throw to the road.</summary>
    public float Duration { get; private set; }

    /// <param name="target">The one who runs below.</param>
    /// <param name="shootPoint">The hand that throws.</param>
    /// <param name="targetSpeed">How fast the target runs on.</param>
    public void InitBullet(SceneObject target, SceneObject shootPoint, float targetSpeed)
    {
        scaleTimer = new Timer(scaleDuration);
        isDead = false;
        verticalVelocity = initVerticalVelocity;
        Owner.WorldPosition = shootPoint.WorldPosition;
        Owner.Forward = shootPoint.Forward;
        // Kept after Forward has been set, since Turn applies each later direction on top of it.
        startRotation = Owner.WorldRotation;
        var rise = verticalVelocity / fallSpeed;
        // Solves height + v * t - g * t * t / 2 = 0 for the later time, with the road at height 0.
        // Thrown at 20 from 2 metres up with a fall of 10: rise is 2, the root of 4 + 0.4 is about
        // 2.1, so about 4.1 seconds. The Max keeps the root real for a throw from far below the
        // road.
        Duration = rise + MathF.Sqrt(MathF.Max(0, (rise * rise) + (2 * Owner.WorldPosition.Y / fallSpeed)));
        // A throw without upward speed from the height of the road would take no time, and the
        // next division needs some.
        if (MathUtility.Approximately(Duration, 0, 0.001f)) Duration = 1;
        var error = Rng.Run.Between(distanceError.X, distanceError.Y);
        // Makes up the gap within the flight while the target runs on. Thrown 20 metres ahead of a
        // target with speed 8, over 4 seconds and without error: 8 - 20 / 4 = 3, and both arrive
        // at 32. An error of 2 brings it down at 30.
        velocity = targetSpeed - ((shootPoint.WorldPosition.Z - target.WorldPosition.Z + error) / Duration);
        Turn();
    }

    public void PlayExplosionFx()
    {
        if (explosionPrefab is not null) ParticlePool.Instance?.CreateFx(explosionPrefab, Owner.WorldPosition, Quaternion.Identity);
    }

    public void Kill()
    {
        // Two contacts may come at once; the second must not give the same object back again.
        if (isDead) return;
        isDead = true;
        foreach (var trail in trails) trail.Clear();
        if (GameElementController.Instance is { } spawner) spawner.pool.SetFreeObject(Owner);
        else Owner.Destroy();
    }

    public override IEnumerable<string> Problems()
    {
        if (fallSpeed <= 0) yield return "What is thrown must fall";
    }

    protected override void OnCreate() => Owner.GetAllBelow(trails);

    protected override void OnUpdate(in FrameTime time)
    {
        if (isDead) return;
        // Moves along the world's axes, as the speeds were worked out, not along Forward; the turn
        // only changes how it looks.
        Owner.WorldPosition += new Vector3(0, verticalVelocity, velocity) * time.Delta;
        verticalVelocity -= fallSpeed * time.Delta;
        Turn();
        scaleTimer.Update();
        // Read before the reset below, so that the curve is also sampled at its end.
        if (hintItem is not null) hintItem.Scale = new(hintItemCurve.At(scaleTimer.NormalizedTime));
        if (scaleTimer.IsEnd) scaleTimer.Reset();
    }

    protected override void OnLateUpdate(in FrameTime time)
    {
        if (hintItem is null) return;
        // The mark lies straight under the shot and travels with it. While no ground is within
        // maxDistance below, its position isn't set here.
        if (Physics.RayCast(Owner.WorldPosition, -Vector3.UnitY, maxDistance, groundMask, out var ground))
            hintItem.WorldPosition = Owner.WorldPosition - new Vector3(0, ground.Distance, 0) + offset;
        // Undoes the turn of the shot, which would tilt a mark that hangs from it.
        hintItem.WorldRotation = Quaternion.Identity;
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (isDead) return;
        // Comes before the tags: the road gets the burst but deals no damage, while a strike on a
        // body deals damage without this burst.
        if (other.Owner.Tag == Tags.Ground)
        {
            PlayExplosionFx();
            Kill();
            return;
        }

        if (!Tag.CheckTag(other, targetTags)) return;
        if (enableExplosion) blast.Strike(Owner.WorldPosition, explosionRadius, targetMask, damageArgs);
        else damageArgs.Strike(other);

        Kill();
    }

    /// <summary>
    /// The way has no X part, so X as the up direction is never parallel to it, even when the shot
    /// goes straight up or down.
    /// </summary>
    private void Turn() => Owner.WorldRotation = startRotation * Maths.LookRotation(new Vector3(0, verticalVelocity, velocity), Vector3.UnitX);
}
