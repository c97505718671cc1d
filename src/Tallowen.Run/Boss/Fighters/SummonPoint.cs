namespace Tallowen.Run.Boss.Fighters;

/// <summary>A place on a lane where somebody is called to.</summary>
public readonly record struct SummonPoint(Spline Spline, Vector3 Position, Quaternion Rotation)
{
    /// <summary>So many metres further along the lanes; null where the track ends before.</summary>
    public static SummonPoint? Ahead(Spline from, Vector3 position, float distance)
    {
        var place = SplinePathHelper.GetTargetPositionByDistance(from, position, distance, out var lane);
        return lane is null ? null : new(lane, place, Maths.LookRotation(lane.WorldDirectionAt(SplinePathHelper.GetTFByPosition(place, lane))));
    }
}
