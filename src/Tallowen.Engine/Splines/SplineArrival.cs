namespace Tallowen.Engine.Splines;

/// <summary>A control point that a cursor has come to, and the way that is still to go.</summary>
public struct SplineArrival
{
    internal SplineArrival(ControlPoint point, int direction, float remaining, bool isEnd)
    {
        Point = point;
        Direction = direction;
        Remaining = remaining;
        IsEnd = isEnd;
    }

    public ControlPoint Point { get; }

    /// <summary>1 forwards, -1 backwards along the spline of the point.</summary>
    public int Direction { get; }

    /// <summary>The spline ends here: without <see cref="Follow"/> the cursor stops. Each end is first told as a point, then once more as the end.</summary>
    public bool IsEnd { get; }

    /// <summary>Metres still to go in this move.</summary>
    public float Remaining { get; set; }

    internal ControlPoint? Next { get; private set; }

    /// <summary>Goes on from this point, away from the end of its spline that it stands at.</summary>
    public void Follow(ControlPoint next) => Next = next;
}
