namespace Tallowen.Run.Combat.Hits;

/// <summary>Hits everything that comes in, as often as it comes.</summary>
public sealed class DamageZone : Component
{
    public string[] targetTags = [];

    /// <summary>Each hit is a copy of this.</summary>
    public DamageArgs damage = new();

    public bool enableDebug;

    private static readonly Log Log = new(typeof(DamageZone));

    public event Action<Collider>? DamageEvent;

    public void SetEnable(bool enable) => Owner.Active = enable;

    protected override void OnTriggerEnter(Collider other)
    {
        if (!Tag.CheckTag(other, targetTags)) return;
        if (enableDebug) Log.Debug($"DamageZone collide with {other.Owner.Name}");
        damage.SendTo(other.Entity);
        DamageEvent?.Invoke(other);
    }
}
