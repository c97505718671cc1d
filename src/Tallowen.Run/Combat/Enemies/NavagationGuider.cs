namespace Tallowen.Run.Combat.Enemies;

/// <summary>Leads a rival along the lanes, always as fast as the runner is.</summary>
public sealed class NavagationGuider : Component
{
    public required LaneLocomotion locomotion;

    /// <summary>Set by whom it leads.</summary>
    public INavagationOwner? owner;

    /// <summary>It stands still and leads nobody.</summary>
    public bool ignoreLocomotion;

    /// <summary>Metres after which it sends him away.</summary>
    public float reach = float.PositiveInfinity;

    private float led;

    public float MoveSpeed
    {
        get => locomotion.Speed;
        set => locomotion.Speed = value;
    }

    /// <summary>Begins to count the metres.</summary>
    public void Begin() => led = 0;

    /// <summary>He goes soon.</summary>
    public void Leave(float metres) => led = MathF.Max(led, reach - metres);

    protected override void OnCreate() => locomotion.OnControlPointReached += Pass;

    protected override void OnUpdate(in FrameTime time)
    {
        var runner = PlayerController.Instance;
        if (owner is IEnemy && runner is { IsDead: true }) return;
        if (runner is not null && !MathUtility.Approximately(MoveSpeed, runner.MoveSpeed, 0.001f)) MoveSpeed = runner.MoveSpeed;
        if (ignoreLocomotion || owner is null) return;
        var before = Owner.WorldPosition;
        locomotion.UpdateLocomotion();
        led += locomotion.WorldPosition.Z - before.Z;
        owner.UpdateTransform(locomotion.WorldPosition - before, locomotion.LocalRotation);
        if (led > reach) owner.OnNavagationAction(PathFindGuid.ActionType.GoAway);
    }

    private void Pass(ControlPoint point)
    {
        if (owner is null || point.Get<PathFindGuid>() is not { } guide) return;
        owner.OnNavagationAction(guide.actionType);
        if (guide.actionType == PathFindGuid.ActionType.StepLeft) locomotion.SwitchLane(LaneLocomotion.SwitchDirection.Left);
        else if (guide.actionType == PathFindGuid.ActionType.StepRight) locomotion.SwitchLane(LaneLocomotion.SwitchDirection.Right);
        if (guide.overrideSpeed) MoveSpeed = guide.moveSpeed;
    }
}
