namespace Tallowen.Run.Track.Hazards;

/// <summary>A crate that hops into the next lane just before the runner.</summary>
public sealed class MoveEgg : Crate
{
    public required LaneHop hop;

    public override void ActiveInstance()
    {
        base.ActiveInstance();
        hop.Renew();
    }

    protected override void OnStart() => hop.Start(Owner, laneLocomotion);

    protected override void OnUpdate(in FrameTime time)
    {
        base.OnUpdate(time);
        hop.Update();
    }
}
