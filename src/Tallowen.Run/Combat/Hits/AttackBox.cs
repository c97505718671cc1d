namespace Tallowen.Run.Combat.Hits;

/// <summary>A volume that hits what comes into it.</summary>
public sealed class AttackBox : Component
{
    public string[] targetTags = [];

    /// <summary>Each hit is a copy of this.</summary>
    public DamageArgs damage = new();

    /// <summary>Hits one thing each time it is switched on.</summary>
    public bool effectOnce;

    /// <summary>Passes over what is in <see cref="EnemyCheckList"/>.</summary>
    public bool enableTargetCheck;

    /// <summary>Asked with every hit, and credited.</summary>
    public PerfectAttackController? perfectAttackCheck;

    public bool enableDebug;

    private static readonly Log Log = new(typeof(AttackBox));

    private readonly DamageArgs hit = new();
    private bool hasAttacked;

    /// <summary>After each hit, taken or not, with the object that was touched.</summary>
    public event Action<SceneObject>? DamageEvent;

    public List<IDamageable> EnemyCheckList { get; } = [];

    public void SetEnable(bool enable) => Owner.Active = enable;

    public override IEnumerable<string> Problems()
    {
        if (targetTags.Length == 0) yield return "An attack volume without tags hits nothing";
    }

    protected override void OnActivate() => hasAttacked = false;

    protected override void OnTriggerEnter(Collider other)
    {
        if (effectOnce && hasAttacked) return;
        if (enableDebug) Log.Debug($"AttackBox collide with {other.Owner.Name}");
        if (!Tag.CheckTag(other, targetTags)) return;
        var target = other.Entity.Get<IDamageable>();
        if (enableTargetCheck && target is not null && EnemyCheckList.Contains(target)) return;

        hit.CopyFrom(damage);
        var isPerfect = perfectAttackCheck?.PerfectAttackCheck() == true;
        if (isPerfect) hit.additionalEffect = AdditionalEffect.PerfectAttack;
        var isTaken = true;
        if (target is not null) isTaken = target.Damage(hit);
        else other.Owner.Send("Damage", hit);

        DamageEvent?.Invoke(other.Owner);
        if (isTaken && target is IEnemy enemy) perfectAttackCheck?.ApplyPerfectAttack(isPerfect, enemy.IsDead);
        hasAttacked = true;
    }
}
