namespace Tallowen.Run.Track.Hazards;

/// <summary>An obstacle that hops into the next lane just before the runner.</summary>
public sealed class MoveObstacle : BreakableEnement, ISplineMoveItem
{
    public required LaneHop hop;
    public required LaneLocomotion laneLocomotion;

    private Spline? spline;

    public Spline? Spline
    {
        get => spline;
        set
        {
            spline = value;
            if (value is not null) laneLocomotion.Init(value, Owner.WorldPosition);
        }
    }

    public override void ActiveInstance()
    {
        base.ActiveInstance();
        hop.Renew();
    }

    protected override void OnStart() => hop.Start(Owner, laneLocomotion);

    protected override void OnUpdate(in FrameTime time) => hop.Update();
}
