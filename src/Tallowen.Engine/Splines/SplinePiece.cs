namespace Tallowen.Engine.Splines;

/// <summary>A short piece of a spline, passed at even speed while the share goes from 0 to 1.</summary>
internal readonly record struct SplinePiece(Vector3 From, Vector3 To, Vector3 FromDirection, Vector3 ToDirection, float Start, float End, bool IsStraight)
{
    private float Length => End - Start;

    public Vector3 PositionAt(float share) =>
        IsStraight ? Vector3.Lerp(From, To, share) : Curve(From, To, FromDirection * Length, ToDirection * Length, share);

    public Vector3 DirectionAt(float share) =>
        IsStraight ? FromDirection : Vector3.Normalize(Vector3.Lerp(FromDirection, ToDirection, share));

    public float NearestShare(Vector3 position)
    {
        var way = To - From;
        var share = Maths.Clamp01(Vector3.Dot(position - From, way) / way.LengthSquared());
        if (IsStraight) return share;
        for (var i = 0; i < 2; i++) share = Maths.Clamp01(share + (Vector3.Dot(position - PositionAt(share), DirectionAt(share)) / Length));
        return share;
    }

    /// <summary>The smooth way between two points with given speeds there.</summary>
    public static Vector3 Curve(Vector3 from, Vector3 to, Vector3 fromSpeed, Vector3 toSpeed, float t)
    {
        float t2 = t * t, t3 = t2 * t;
        return (((2 * t3) - (3 * t2) + 1) * from) + ((t3 - (2 * t2) + t) * fromSpeed) + (((-2 * t3) + (3 * t2)) * to) + ((t3 - t2) * toSpeed);
    }
}
