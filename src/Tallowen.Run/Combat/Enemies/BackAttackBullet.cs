namespace Tallowen.Run.Combat.Enemies;

/// <summary>Glides along a lane and sinks meanwhile; it ends with what it hits.</summary>
public sealed class BackAttackBullet : Component
{
    public required LaneLocomotion locomotion;
    public required AttackBox attackBox;
    public float velocity;
    public float lifeTime;

    /// <summary>Heights above the lane at its start and in the end.</summary>
    public float startHeight;
    public float minHeight;
    public float downDuration;

    /// <summary>What is left of the way down, over the share of the time.</summary>
    public Curve downCurve = Curve.EaseInOut(0, 1, 1, 0);
    public Template? fx;

    /// <summary>Lies on the road before it.</summary>
    public RoadMark? mark;

    private float timer;

    public void InitSpline(Spline spline, Vector3 position)
    {
        Owner.WorldPosition = spline.NearestWorld(position) + new Vector3(0, startHeight, 0);
        locomotion.Speed = velocity;
        locomotion.Init(spline, position);
        locomotion.ignoreDirection = true;
    }

    public void KillBullet()
    {
        if (fx is not null) ParticlePool.Instance?.CreateFx(fx, Owner.WorldPosition, Owner.WorldRotation);
        Owner.Destroy();
    }

    protected override void OnCreate() => attackBox.DamageEvent += _ => KillBullet();

    protected override void OnUpdate(in FrameTime time)
    {
        timer += time.Delta;
        var height = minHeight + (downCurve.At(downDuration == 0 ? 1 : Maths.Clamp01(timer / downDuration)) * (startHeight - minHeight));
        if (timer > lifeTime)
        {
            KillBullet();
            return;
        }

        locomotion.UpdateLocomotion();
        Owner.WorldPosition = locomotion.WorldPosition + new Vector3(0, height, 0);
        Owner.Rotation = locomotion.LocalRotation;
        if (mark is null) return;
        mark.IsOn = true;
        mark.Owner.WorldPosition = locomotion.WorldPosition + new Vector3(0, 0.06f, 0);
    }
}
