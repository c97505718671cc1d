namespace Tallowen.Engine.Splines;

/// <summary>Control points of several splines that lead on to each other, in the order they were joined.</summary>
public sealed class Connection
{
    private readonly List<ControlPoint> points = [];

    internal Connection()
    {
    }

    public IReadOnlyList<ControlPoint> Points => points;

    /// <summary>The first other member, or null.</summary>
    public ControlPoint? Next(ControlPoint from)
    {
        foreach (var point in points)
            if (point != from && !point.Owner.IsDestroyed) return point;
        return null;
    }

    internal void Add(ControlPoint point) => points.Add(point);

    internal void Remove(ControlPoint point) => points.Remove(point);
}
