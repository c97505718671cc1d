namespace Tallowen.Run.Track.Triggers;

/// <summary>Puts the place of the goal, or of the boss before it, on the map long before anything appears there.</summary>
public sealed class GoalMarker : Component
{
    public required Spline spline;

    protected override void OnStart() => MiniMapController.Instance?.AddHintPoint(new HintPoint { Spline = spline, Position = Owner.WorldPosition });
}
