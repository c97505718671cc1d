namespace Tallowen.Run.Tests.Combat;

/// <summary>Stands on a lane, takes hits and counts them.</summary>
internal sealed class Dummy : Component, ISlicableTarget, IDamageable, IEnemy, IMoveable
{
    private readonly LaneLocomotion locomotion = new();

    public List<DamageArgs> Hits { get; } = [];

    public int SliceKills { get; private set; }

    public bool IsValid { get; set; } = true;

    public bool Refuses { get; set; }

    public Vector3 CurrentPosition => Owner.WorldPosition + new Vector3(0, 0.8f, 0);

    public bool IsValidTarget => IsValid && !IsDead;

    public LaneLocomotion Locomotion => locomotion;

    public float HP { get; set; } = 1000;

    public float Score { get; set; }

    public float FeverEnergy { get; set; }

    public float Exp { get; set; }

    public bool IsDead => HP <= 0;

    public AttackBox? CurrentAttackBox => null;

    public bool IsPreparingAttack { get; set; }

    public bool IsMoving { get; set; }

    public bool CanMove { get; set; }

    public EenemySwitchDirection SwitchLane { get; set; }

    /// <param name="lane">-1 left, 0 middle, 1 right.</param>
    /// <param name="metres">From the start of the drawn road.</param>
    public static Dummy Stand(HeadlessRun run, int lane, float metres, string tag = Tags.Enemy, float height = 0)
    {
        var dummy = new Dummy();
        var owner = new SceneObject("Dummy")
        {
            Tag = tag,
            Layer = Layers.Enemy,
            Position = new(lane * Landscape.Lane, height, metres + Landscape.Length),
            Components = [dummy, new Body(), new Collider { shape = Volume.Box(1, 1.6f, 1), center = new(0, 0.8f, 0) }],
            Children = [new("Locomotion") { Components = [dummy.locomotion] }],
        };
        Scene.Add(owner);
        var middle = run.Runner.GetCenterSpline()!;
        var lanes = middle.Owner.Get<Lane>()!;
        dummy.locomotion.Init((lane < 0 ? lanes.leftSpline : lane > 0 ? lanes.rightSpline : middle)!, owner.WorldPosition);
        return dummy;
    }

    public bool Damage(DamageArgs args)
    {
        if (IsDead || Refuses) return false;
        Hits.Add(args.Clone());
        HP -= args.damagePoint;
        return true;
    }

    public void Init(InitConfig? config)
    {
    }

    public void UpdateSlideTask()
    {
    }

    public void UpdateSliceDeadTask() => SliceKills++;
}
