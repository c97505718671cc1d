namespace Tallowen.Run.Powers;

/// <summary>Keeps a mark on the road while the runner it belongs to jumps.</summary>
[Order(FrameOrder.HudFlights)]
public sealed class LaneHeight : Component
{
    protected override void OnLateUpdate(in FrameTime time)
    {
        if (PlayerController.Instance is not { locomotion: var lane }) return;
        Owner.WorldPosition = Owner.WorldPosition with { Y = lane.WorldPosition.Y + 0.06f };
    }
}
