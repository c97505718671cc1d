namespace Tallowen.Run.Player.Locomotion;

/// <content>Leads over the joints of the track.</content>
public sealed partial class LaneLocomotion
{
    /// <summary>Hears of the points on the lane it is on, or on the one it changes to.</summary>
    private sealed class Way(LaneLocomotion mover, bool isTarget) : ISplineTraveller
    {
        /// <summary>The end where it stands: told once, not every frame.</summary>
        private ControlPoint? end;

        public void OnPoint(ref SplineArrival at)
        {
            if (at.IsEnd) FollowJoint(ref at);
            else if (!isTarget) mover.Pass(at.Point);
        }

        private void FollowJoint(ref SplineArrival at)
        {
            if (at.Point.Connection is not { } connection)
            {
                if (end != at.Point) Log.Error($"{(isTarget ? "Target" : "Current")} spline is ended: {mover.Owner} on {at.Point.Owner}");
                end = at.Point;
                return;
            }

            end = null;
            var next = isTarget ? connection.Next(at.Point) : SplinePathHelper.GetConnectedCP(connection, at.Point, 1);
            if (next?.Spline is not { } spline) return;
            at.Follow(next);
            mover.currentLaneSegment = spline.PointBefore(next.Tf)?.Get<LaneSegment>();
            if (!isTarget) mover.CurrentLane = spline.Owner.Get<Lane>();
        }
    }

    private void Pass(ControlPoint point)
    {
        currentLaneSegment = point.Get<LaneSegment>();
        OnControlPointReached?.Invoke(point);
    }
}
