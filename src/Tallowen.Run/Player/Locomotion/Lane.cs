namespace Tallowen.Run.Player.Locomotion;

/// <summary>Names the lanes beside the spline it stands with; a side lane names only the middle one.</summary>
public sealed class Lane : Component
{
    public Spline? leftSpline;
    public Spline? rightSpline;

    /// <summary>Lays three objects with splines side by side: left, middle and right.</summary>
    public static void Join(SceneObject[] lanes)
    {
        var ways = Array.ConvertAll(lanes, static lane => lane.Get<Spline>()!);
        lanes[0].Add(new Lane { rightSpline = ways[1] });
        lanes[1].Add(new Lane { leftSpline = ways[0], rightSpline = ways[2] });
        lanes[2].Add(new Lane { leftSpline = ways[1] });
    }
}
