namespace Tallowen.Run.Skills;

/// <summary>A volume that hits one thing at a time, with a pause in between.</summary>
public sealed class ContinousAttackBox : Component
{
    public string[] targetTags = [];

    /// <summary>Each hit is a copy of this.</summary>
    public DamageArgs damage = new();

    /// <summary>Seconds from one hit to the next.</summary>
    public float damageValidSpan = 0.5f;

    public bool enableDebug;

    /// <summary>Asked with every hit, and credited.</summary>
    public PerfectAttackController? perfectAttackCheck;

    private static readonly Log Log = new(typeof(ContinousAttackBox));

    private float timer;

    public event Action<SceneObject>? DamageEvent;

    public void SetEnable(bool enable) => Owner.Active = enable;

    protected override void OnUpdate(in FrameTime time) => timer -= time.Delta;

    protected override void OnTriggerEnter(Collider other)
    {
        if (enableDebug) Log.Debug($"AttackBox collide with {other.Owner.Name}");
        if (timer > 0 || !Tag.CheckTag(other, targetTags)) return;
        timer = damageValidSpan;
        var hit = damage.Clone();
        var isPerfect = perfectAttackCheck?.PerfectAttackCheck() == true;
        if (isPerfect) hit.additionalEffect = AdditionalEffect.PerfectAttack;
        var target = other.Entity.Get<IDamageable>();
        if (target is null) hit.SendTo(other.Owner);
        else if (!target.Damage(hit)) return;
        DamageEvent?.Invoke(other.Owner);
        if (target is IEnemy enemy) perfectAttackCheck?.ApplyPerfectAttack(isPerfect, enemy.IsDead);
    }
}
