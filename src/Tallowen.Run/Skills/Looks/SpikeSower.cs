namespace Tallowen.Run.Skills.Looks;

/// <summary>Strews things on the road ahead as long as the volume that it sits on is switched on.</summary>
public sealed class SpikeSower : Component
{
    public required ShootAttackSkill skill;
    public required Template spike;

    /// <summary>Seconds from one to the next, and how far ahead they land.</summary>
    public float pace = 0.12f;
    public Vector2 reach = new(8, 20);

    private float next;

    protected override void OnUpdate(in FrameTime time)
    {
        next -= time.Delta;
        if (next > 0) return;
        next = pace;
        var made = skill.TakeBullet(spike);
        made.WorldPosition = new((Rng.Run.Next(0, 3) - 1) * 2.5f, 0, skill.Owner.WorldPosition.Z + Rng.Run.Between(reach.X, reach.Y));
        made.Active = true;
        made.Get<SkillSpikeWeed>()!.InitBullet(spike, skill);
    }
}
