namespace Tallowen.Run.Boss.Missiles;

/// <summary>Something that a boss has sent off. It ends once, and goes back to him, or for good if nobody wants it back.</summary>
public abstract class BossMissile : Component, IDamageable, IBossThreat
{
    public DamageArgs damage = new() { damagePoint = 1, attackType = GenericAttackType.BossBullet };

    /// <summary>Metres to each side of its middle in which it hits.</summary>
    public float halfWidth = 0.4f;

    private IBulletContainer? owner;
    private Template? template;
    private bool isLive;

    public virtual Vector3 Place => Owner.WorldPosition;

    public float HalfWidth => halfWidth;

    public virtual bool IsSettled => isLive;

    /// <summary>The runner hits it out of the air.</summary>
    [Message]
    public bool Damage(DamageArgs args)
    {
        Kill();
        return true;
    }

    [Message]
    public void Kill()
    {
        if (!isLive) return;
        isLive = false;
        OnEnd();
        if (owner is not null && template is not null) owner.RecycleBullet(Owner, template);
        else Owner.Destroy();
    }

    protected void Launch(IBulletContainer? owner, Template? template) => (this.owner, this.template, isLive) = (owner, template, true);

    protected bool IsLive => isLive;

    protected virtual void OnEnd()
    {
    }

    protected override void OnReuse() => isLive = false;

    /// <summary>Marks the place on the road below where it has come down, and tells it.</summary>
    protected static Vector3 ShowImpact(ParticleEffect? effect, SceneObject tip, Vector3 offset)
    {
        var place = Physics.RayCast(tip.WorldPosition, tip.Forward, 20, Layers.Mask(Layers.Ground), out var hit) ? hit.Point : tip.WorldPosition;
        if (effect is null) return place;
        effect.Owner.WorldPosition = place + offset;
        ParticleSystemPlayHelper.PlayFx(effect, true);
        return place;
    }
}
