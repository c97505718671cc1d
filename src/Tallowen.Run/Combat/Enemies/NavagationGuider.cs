namespace Tallowen.Run.Combat.Enemies;

/// <summary>Leads a rival along the lanes, always as fast as the runner is.</summary>
public sealed class NavagationGuider : Component
{
    public required LaneLocomotion locomotion;

    /// <summary>Set by whom it leads.</summary>
    public INavagationOwner? owner;

    /// <summary>It stands still and leads nobody.</summary>
    public bool ignoreLocomotion;

    public float MoveSpeed
    {
        get => locomotion.Speed;
        set => locomotion.Speed = value;
    }

    protected override void OnCreate() => locomotion.OnControlPointReached += Pass;

    protected override void OnUpdate(in FrameTime time)
    {
        var runner = PlayerController.Instance;
        if (owner is IEnemy && runner is { IsDead: true }) return;
        if (runner is not null && !MathUtility.Approximately(MoveSpeed, runner.MoveSpeed, 0.001f)) MoveSpeed = runner.MoveSpeed;
        if (ignoreLocomotion || owner is null) return;
        var before = Owner.WorldPosition;
        locomotion.UpdateLocomotion();
        owner.UpdateTransform(locomotion.WorldPosition - before, locomotion.LocalRotation);
    }

    private void Pass(ControlPoint point)
    {
        if (owner is null || point.Get<PathFindGuid>() is not { } guide) return;
        owner.OnNavagationAction(guide.actionType);
        if (guide.overrideSpeed) MoveSpeed = guide.moveSpeed;
    }
}
