using Tallowen.Engine.Collisions;

namespace Tallowen.Run.Combat.Hits;

/// <summary>Hits everything that comes in, as often as it comes.</summary>
public sealed class DamageZone : Component
{
    public string[] targetTags = [];

    /// <summary>Each hit is a copy of this.</summary>
    public DamageArgs damage = new();

    public event Action<Collider>? DamageEvent;

    public void SetEnable(bool enable) => Owner.Active = enable;

    protected override void OnTriggerEnter(Collider other)
    {
        if (!Tag.CheckTag(other, targetTags)) return;
        other.Entity.Send("Damage", damage.Clone());
        DamageEvent?.Invoke(other);
    }
}
