namespace Tallowen.Run.Combat.Enemies;

/// <summary>Several who hang in the air as one: who hits them slows the world for a moment, and none of them falls.</summary>
public sealed class EnemyGroup : Component, IEnemy, IDamageable, IDynamicGroupElement
{
    public required AttackBox attackBox;
    public float score;
    public float hp;

    private readonly List<IEnemyGroup> members = [];
    private readonly InitConfig place = new() { shiledHp = 0 };

    /// <summary>The one beside it unless somebody gives another.</summary>
    public TimeScaleController? TimeController { get; set; }

    public float HP
    {
        get => hp;
        set => hp = value;
    }

    public float Score
    {
        get => score;
        set => score = value;
    }

    public float FeverEnergy { get; set; }

    public float Exp { get; set; }

    public bool IsDead => false;

    public AttackBox? CurrentAttackBox => attackBox;

    public bool IsPreparingAttack => false;

    public Vector3 CurrentPosition => Owner.WorldPosition;

    /// <summary>Hangs them up at their place, each where he belongs.</summary>
    public void Init(InitConfig? config)
    {
        if (config is null) return;
        Owner.WorldPosition = config.position;
        foreach (var member in members)
        {
            if (member is not AttackEnemy { Owner: var actor } one) continue;
            place.position = actor.WorldPosition;
            one.Init(place);
        }

        Float();
        attackBox.SetEnable(true);
    }

    public void UpdateSlideTask()
    {
    }

    [Message]
    public void Kill() => EnemySpawner.Instance?.RecycleEnemy(Owner);

    [Message]
    public bool Damage(DamageArgs args)
    {
        attackBox.SetEnable(false);
        TimeController?.EnableTimeScale(true);
        return true;
    }

    protected override void OnCreate()
    {
        TimeController ??= Owner.Get<TimeScaleController>();
        Owner.GetAllBelow(members);
        Float();
    }

    private void Float()
    {
        foreach (var member in members)
        {
            member.ResetFallSpeed(0);
            member.SetupGroupItem();
        }
    }
}
