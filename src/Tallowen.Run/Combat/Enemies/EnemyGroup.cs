namespace Tallowen.Run.Combat.Enemies;

/// <summary>Several who hang in the air as one: who hits them slows the world for a moment, and none of them falls.</summary>
public sealed class EnemyGroup : Component, IEnemy, IDamageable
{
    public required AttackBox attackBox;
    public float score;
    public float hp;

    private readonly List<IEnemyGroup> members = [];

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

    public void Init(InitConfig? config)
    {
    }

    public void UpdateSlideTask()
    {
    }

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
        foreach (var member in members)
        {
            member.ResetFallSpeed(0);
            member.SetupGroupItem();
        }
    }
}
