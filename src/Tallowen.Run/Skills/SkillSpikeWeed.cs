/*
 * Strikes what touches it and carries one of its target tags, until its time is up. InitBullet
 * must come first: it wakes the parts, notes where to go back to and starts the timer. When that
 * ends, OnUpdate calls Kill, which returns the object to its container or destroys it.
 */
namespace Tallowen.Run.Skills;

/// <summary>Stands on the road for a while and hits who runs into it.</summary>
public sealed class SkillSpikeWeed : Component
{
    public float lifeTime = 3;
    public string[] targetTags = [];
    public DamageArgs damageArgs = new();

    private IBulletContainer? owner;
    private Template? sourceTemplate;
    private Timer timer;

    /// <summary>Sends it out.</summary>
    public void InitBullet(Template template, IBulletContainer? container)
    {
        ParticleSystemPlayHelper.PlayFx(Owner.GetBelow<ParticleEffect>(), true);
        if (Owner.GetBelow<Collider>() is { } volume) volume.Enabled = true;
        if (Owner.GetBelow<Animator>() is { } animator) animator.Enabled = true;
        (sourceTemplate, owner) = (template, container);
        Owner.Forward = Vector3.UnitZ;
        // A new timer each time gives a reused one its full life again.
        timer = new(lifeTime);
    }

    public void Kill()
    {
        if (owner is not null && sourceTemplate is not null) owner.RecycleBullet(Owner, sourceTemplate);
        else Owner.Destroy();
    }

    protected override void OnUpdate(in FrameTime time)
    {
        timer.Update();
        if (timer.IsEnd) Kill();
    }

    protected override void OnTriggerEnter(Collider other)
    {
        // A hit doesn't end it, so it can strike several.
        if (Tag.CheckTag(other, targetTags)) damageArgs.Strike(other);
    }
}
