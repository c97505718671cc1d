namespace Tallowen.Run.Skills;

/// <summary>Runs down the middle of the road ahead of the runner, and nothing there stops it.</summary>
public sealed class FurySkillBullet : Component
{
    private static readonly string[] Targets = [Tags.Enemy, Tags.Block, Tags.FlyingEnemy];

    public DamageArgs damage = new();
    public float startSpeed = 16;
    public float moveSpeed = 40;

    /// <summary>Seconds from the first speed to the second.</summary>
    public float speedLerpTime = 1;

    public float lifeTime = 2.5f;
    public required LaneLocomotion locomotion;

    private Ref<FurySkill> owner;
    private Vector3 offset;
    private float timer;
    private float lerpTimer;

    public void Init(Spline spline, Vector3 position, FurySkill skillOwner)
    {
        owner = new(skillOwner);
        skillOwner.Arm(damage);
        (timer, lerpTimer) = (0, 0);
        locomotion.ignoreDirection = true;
        locomotion.Init(spline, position);
        locomotion.UpdateLocomotion();
        (Owner.WorldPosition, Owner.Rotation) = (position, locomotion.GetCurrentRotationWithoutSmooth());
        offset = new(0, position.Y - locomotion.WorldPosition.Y, 0);
    }

    public void Kill()
    {
        timer = 0;
        if (GameElementController.Instance is { } elements) elements.pool.SetFreeObject(Owner);
        else Owner.Destroy();
    }

    protected override void OnUpdate(in FrameTime time)
    {
        timer += time.Delta;
        lerpTimer += time.Delta;
        locomotion.Speed = float.Lerp(startSpeed, moveSpeed, Maths.Clamp01(lerpTimer / speedLerpTime));
        locomotion.UpdateLocomotion();
        (Owner.WorldPosition, Owner.Rotation) = (locomotion.WorldPosition + offset, locomotion.LocalRotation);
        if (timer > lifeTime) Kill();
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (!Tag.CheckTag(other, Targets)) return;
        var target = other.Entity.Get<IDamageable>();
        target?.Damage(damage.Clone());
        if (owner.Value is not { } skill) return;
        skill.DropCoin(other.Owner);
        skill.OnDamagedTarget(target);
    }
}
