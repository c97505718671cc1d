namespace Tallowen.Engine.Splines;

/// <summary>A place on a spline that moves along it by metres. Keep it in a field: a property would move a copy.</summary>
/// <param name="On">The spline it stands on.</param>
/// <param name="Tf">Distance divided by length: 0 at the first control point, 1 at the last.</param>
/// <param name="Direction">1 forwards, -1 backwards.</param>
public record struct SplineCursor(Spline On, float Tf, int Direction = 1)
{
    /// <summary>A ring of splines without length would never end.</summary>
    private const int MostPoints = 10_000;

    /// <summary>Tells the traveller of each control point on the way; at an end it can lead on to another spline.</summary>
    public void Move(float metres, ISplineTraveller? traveller = null)
    {
        if (metres <= 0 || On is null) return;
        for (var points = 0; points < MostPoints && Advance(ref metres, traveller); points++)
        {
        }
    }

    /// <summary>Goes to the next control point; false if the way ends before or there.</summary>
    private bool Advance(ref float metres, ISplineTraveller? traveller)
    {
        var end = Direction > 0 ? 1f : 0f;
        if (Tf == end) return On.EndPoint(Direction) is { } last && Tell(last, ref metres, isEnd: true, traveller);

        var length = On.Length;
        var goal = length <= 0 ? end : (float)(Tf + (metres / (double)length * Direction));
        var point = On.PointAhead(Tf, Direction);
        if (point is null || (Direction > 0 ? point.Place.Tf > goal : point.Place.Tf < goal))
        {
            Tf = Maths.Clamp01(goal);
            return false;
        }

        metres = MathF.Max(0, metres - (MathF.Abs(point.Place.Tf - Tf) * length));
        Tf = point.Place.Tf;
        return Tell(point, ref metres, isEnd: false, traveller);
    }

    /// <summary>False at an end that nothing follows, or when the traveller has put its cursor elsewhere.</summary>
    private bool Tell(ControlPoint point, ref float metres, bool isEnd, ISplineTraveller? traveller)
    {
        if (traveller is null) return !isEnd;
        var before = this;
        var arrival = new SplineArrival(point, Direction, metres, isEnd);
        traveller.OnPoint(ref arrival);
        if (this != before) return false;
        metres = MathF.Max(0, arrival.Remaining);
        if (arrival.Next is not { } next || next.Spline is not { } spline) return !isEnd;

        (On, Tf) = (spline, next.Tf);
        Direction = Tf <= 0 ? 1 : Tf >= 1 ? -1 : Direction;
        return true;
    }
}
