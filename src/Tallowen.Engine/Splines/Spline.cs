namespace Tallowen.Engine.Splines;

/// <summary>A way through the control points on the children of its object. All values are in the spline's own space and follow each move of a point.</summary>
public sealed class Spline : Component
{
    private const int PiecesOfCurve = 12;

    private readonly List<ControlPoint> points = [];
    private readonly List<SplinePiece> pieces = [];
    private int measuredShape = -1;
    private float length;

    /// <summary>In metres.</summary>
    public float Length
    {
        get
        {
            Measure();
            return length;
        }
    }

    public IReadOnlyList<ControlPoint> Points
    {
        get
        {
            Measure();
            return points;
        }
    }

    /// <summary>The first control point, or null.</summary>
    public ControlPoint? First => EndPoint(-1);

    /// <summary>The last control point, or null.</summary>
    public ControlPoint? Last => EndPoint(1);

    public Vector3 PositionAt(float tf)
    {
        Measure();
        if (pieces.Count == 0) return points.Count > 0 ? points[0].Owner.Position : default;
        var piece = PieceAt(tf, out var share);
        return piece.PositionAt(share);
    }

    /// <summary>The way it runs at this place, one metre long; zero on a spline without length.</summary>
    public Vector3 DirectionAt(float tf)
    {
        Measure();
        return pieces.Count == 0 ? default : PieceAt(tf, out var share).DirectionAt(share);
    }

    public float TfAt(float distance) => Length <= 0 ? 0 : Maths.Clamp01(distance / length);

    public float DistanceAt(float tf) => Maths.Clamp01(tf) * Length;

    /// <summary>The place on the way that is closest to a point: exactly 0 or 1 for what lies beyond an end.</summary>
    public float NearestTf(Vector3 position)
    {
        Measure();
        float best = float.MaxValue, distance = 0;
        foreach (var piece in pieces)
        {
            var share = piece.NearestShare(position);
            var away = Vector3.DistanceSquared(piece.PositionAt(share), position);
            if (away >= best) continue;
            best = away;
            distance = share >= 1 ? piece.End : piece.Start + (share * (piece.End - piece.Start));
        }

        return TfAt(distance);
    }

    /// <summary>The control point from which the way runs to this place; null on a spline without points.</summary>
    public ControlPoint? PointBefore(float tf) => Points.Count == 0 ? null : Between(tf).From;

    /// <summary>A figure kept beside the control points, mixed from the point before to the one after; a point without one takes no part.</summary>
    public float Blend<T>(float tf, Func<T, float> of)
        where T : class
    {
        if (Points.Count == 0) return 0;
        var (from, to, share) = Between(tf);
        var (a, b) = (from.Get<T>(), to.Get<T>());
        if (a is null) return b is null ? 0 : of(b);
        return b is null ? of(a) : Maths.Lerp(of(a), of(b), share);
    }

    public override IEnumerable<string> Problems()
    {
        if (Length <= 0) yield return "A spline needs two control points on children of its object, apart from each other";
    }

    /// <summary>The next control point beyond a place, or null.</summary>
    internal ControlPoint? PointAhead(float tf, int direction)
    {
        Measure();
        if (direction > 0)
        {
            foreach (var point in points)
                if (point.Place.Tf > tf) return point;
        }
        else
        {
            for (var i = points.Count - 1; i >= 0; i--)
                if (points[i].Place.Tf < tf) return points[i];
        }

        return null;
    }

    internal ControlPoint? EndPoint(int direction) => Points.Count == 0 ? null : points[direction > 0 ? ^1 : 0];

    /// <summary>Measures the way anew if a point has come, gone or moved since.</summary>
    internal void Measure()
    {
        if (measuredShape == Owner.ChildrenShape) return;
        measuredShape = Owner.ChildrenShape;
        points.Clear();
        pieces.Clear();
        length = 0;
        foreach (var child in Owner.ChildList)
            if (child.Get<ControlPoint>() is { } point) points.Add(point);
        for (var i = 0; i < points.Count; i++)
        {
            points[i].Place = new(i, length, 0);
            if (i < points.Count - 1) AddSegment(i);
        }

        for (var i = 0; i < points.Count; i++)
        {
            var distance = points[i].Place.Distance;
            points[i].Place = new(i, distance, i > 0 && i == points.Count - 1 ? 1 : length <= 0 ? 0 : distance / length);
        }
    }

    private void AddSegment(int index)
    {
        Vector3 from = points[index].Owner.Position, to = points[index + 1].Owner.Position;
        var straight = Vector3.Distance(from, to);
        if (straight <= 0) return;
        var way = (to - from) / straight;
        var leaving = RoundDirection(index);
        var arriving = RoundDirection(index + 1);
        if (leaving is null && arriving is null) AddPiece(from, to, way, way, straight, isStraight: true);
        else AddCurve(from, to, leaving ?? Mirror(arriving!.Value), arriving ?? Mirror(leaving!.Value), straight);

        // An end without a direction of its own makes the way a part of a circle.
        Vector3 Mirror(Vector3 direction) => (2 * Vector3.Dot(direction, way) * way) - direction;
    }

    private void AddCurve(Vector3 from, Vector3 to, Vector3 leaving, Vector3 arriving, float straight)
    {
        const int steps = 4;
        var (at, direction) = (from, leaving);
        for (var piece = 1; piece <= PiecesOfCurve; piece++)
        {
            var start = at;
            var before = at;
            var way = 0f;
            for (var step = 1; step <= steps; step++)
            {
                before = at;
                at = SplinePiece.Curve(from, to, leaving * straight, arriving * straight, (piece - 1 + (step / (float)steps)) / PiecesOfCurve);
                way += Vector3.Distance(before, at);
            }

            var next = piece == PiecesOfCurve ? arriving : Tangent(piece / (float)PiecesOfCurve);
            AddPiece(start, at, direction, next, way, isStraight: false);
            direction = next;
        }

        Vector3 Tangent(float t)
        {
            const float near = 0.001f;
            return Vector3.Normalize(SplinePiece.Curve(from, to, leaving * straight, arriving * straight, t + near)
                - SplinePiece.Curve(from, to, leaving * straight, arriving * straight, t - near));
        }
    }

    private void AddPiece(Vector3 from, Vector3 to, Vector3 fromDirection, Vector3 toDirection, float way, bool isStraight)
    {
        pieces.Add(new(from, to, fromDirection, toDirection, length, length + way, isStraight));
        length += way;
    }

    /// <summary>Where a rounded point leads, between its two neighbours; null for a corner or an end.</summary>
    private Vector3? RoundDirection(int index)
    {
        if (!points[index].smooth || index == 0 || index == points.Count - 1) return null;
        var way = points[index + 1].Owner.Position - points[index - 1].Owner.Position;
        return way.LengthSquared() > 0 ? Vector3.Normalize(way) : null;
    }

    private SplinePiece PieceAt(float tf, out float share)
    {
        var distance = Maths.Clamp01(tf) * length;
        int low = 0, high = pieces.Count - 1;
        while (low < high)
        {
            var middle = (low + high) / 2;
            if (pieces[middle].End > distance) high = middle;
            else low = middle + 1;
        }

        var piece = pieces[low];
        share = tf >= 1 ? 1 : Maths.Clamp01((distance - piece.Start) / (piece.End - piece.Start));
        return piece;
    }

    /// <summary>The points around a place, and how far it is from the first to the second.</summary>
    private (ControlPoint From, ControlPoint To, float Share) Between(float tf)
    {
        var last = points.Count - 1;
        var before = 0;
        while (before < last - 1 && points[before + 1].Place.Tf <= tf) before++;
        var (from, to) = (points[before], points[Math.Min(before + 1, last)]);
        return (from, to, Maths.InverseLerp(from.Place.Tf, to.Place.Tf, tf));
    }
}
