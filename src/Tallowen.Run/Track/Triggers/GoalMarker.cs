namespace Tallowen.Run.Track.Triggers;

/// <summary>Puts the place of the goal on the map long before the goal itself appears.</summary>
public sealed class GoalMarker : Component
{
    public required Spline spline;

    protected override void OnStart() => MiniMapController.Instance?.AddHintPoint(new HintPoint { Spline = spline, Position = Owner.WorldPosition });
}
