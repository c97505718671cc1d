namespace Tallowen.Run.Player.Locomotion;

/// <summary>Finds places and measures ways along the track, over the joints of its splines. Positions are in the world.</summary>
public static partial class SplinePathHelper
{
    private const float Near = 0.001f;
    private const int MostSplines = 50;

    private static readonly Log Log = new(typeof(SplinePathHelper));

    public static float GetTFByPosition(Vector3 position, Spline spline) => spline.NearestTf(spline.Owner.ToLocal(position));

    public static float GetDistanceByPosition(Vector3 position, Spline spline) => spline.DistanceAt(GetTFByPosition(position, spline));

    public static Spline? GetNextSpline(Spline? spline) => Beyond(spline?.Last);

    public static Spline? GetPreviousSpline(Spline? spline) => Beyond(spline?.First);

    /// <summary>The spline that holds a position, following joints; null when the way ends before.</summary>
    public static Spline? SearchSplineLoop(Spline startSpline, Vector3 position, int direction, int maxLoopCount)
    {
        var spline = startSpline;
        for (var i = 0; i < maxLoopCount; i++)
        {
            if (!Is(GetTFByPosition(position, spline), direction == 1 ? 1 : 0)) break;
            if (Beyond(direction == 1 ? spline.Last : spline.First) is not { } next)
            {
                Log.Error($"Search Spline Fail! {spline.Owner} leads nowhere");
                return null;
            }

            spline = next;
        }

        return spline;
    }

    /// <summary>From the start of the start spline to the target position; the start position's share of that is in distanceDiff.</summary>
    public static float CalculateLevelLength(ref float distanceDiff, Spline? startSpline, Spline? targetSpline, Vector3 startPosition, Vector3 targetPosition)
    {
        if (startSpline is null || targetSpline is null) return 0;
        distanceDiff = GetDistanceByPosition(startPosition, startSpline);
        var sum = startSpline.Length;
        var at = GetNextSpline(startSpline);
        for (var i = 0; i < MostSplines && at is not null && at != targetSpline; i++, at = GetNextSpline(at)) sum += at.Length;
        return at == targetSpline ? sum + GetDistanceByPosition(targetPosition, targetSpline) : sum;
    }

    /// <summary>The way back from the start position to the target position.</summary>
    public static float CalculateLengthPrevious(Spline? startSpline, Spline? targetSpline, Vector3 startPosition, Vector3 targetPosition)
    {
        if (startSpline is null || targetSpline is null) return 0;
        var sum = GetDistanceByPosition(startPosition, startSpline);
        var at = GetPreviousSpline(startSpline);
        for (var i = 0; i < MostSplines && at is not null && at != targetSpline; i++, at = GetPreviousSpline(at)) sum += at.Length;
        return at == targetSpline ? sum + targetSpline.Length - GetDistanceByPosition(targetPosition, targetSpline) : sum;
    }

    /// <summary>The spline that passes closest; of equal ones the first.</summary>
    public static Spline? FindClosestSpline(Vector3 position, IReadOnlyList<Spline> splines)
    {
        Spline? closest = null;
        var best = float.MaxValue;
        for (var i = 0; i < splines.Count; i++)
        {
            if (DistanceSquared(position, splines[i], out _) is var away && away >= best) continue;
            (best, closest) = (away, splines[i]);
        }

        return closest;
    }

    /// <summary>
    /// The first spline, of the given one and those that follow it, which holds the position; the distance is
    /// from the start of the given one.
    /// </summary>
    public static Spline? GetNeanestSpline(Vector3 position, Spline from, IReadOnlyList<Spline> splines, out int splineIndex, out float totalDistance)
    {
        const float reach = 200;
        (splineIndex, totalDistance) = (0, 0);
        var spline = from;
        while (DistanceSquared(position, spline, out var tf) >= reach * reach || Maths.Approximately(tf, 1))
        {
            totalDistance += spline.Length;
            if (splineIndex == splines.Count)
            {
                Log.Error($"Can't find valid spline for {position}");
                return splines.Count > 0 ? splines[^1] : null;
            }

            spline = splines[splineIndex++];
        }

        totalDistance += GetDistanceByPosition(position, spline);
        return spline;
    }

    /// <summary>Along the track from the position to a safe point: positive when that lies ahead.</summary>
    public static float GetDistanceByPositionOnSafePoint(Vector3 position, ControlPoint controlPoint)
    {
        var spline = controlPoint.Spline!;
        var tf = GetTFByPosition(position, spline);
        if (Is(tf, 1) && GetNextSpline(spline) is { } next)
            return controlPoint.Distance - spline.Length - next.DistanceAt(Inside(GetTFByPosition(position, next), 1));
        if (Is(tf, 0) && GetPreviousSpline(spline) is { } previous)
            return controlPoint.Distance + previous.Length - previous.DistanceAt(Inside(GetTFByPosition(position, previous), 0));
        return controlPoint.Distance - spline.DistanceAt(tf);

        static float Inside(float tf, float end)
        {
            if (Is(tf, end)) Log.Error($"Can't find correct spline , the distance calculated error");
            return tf;
        }
    }

    /// <summary>The next place to stand up again, and how far it is; negative behind.</summary>
    public static SafeSegment? GetSafeSegment(Spline currentSpline, Vector3 position, out float distance, int direction, int maxSearchCount)
    {
        if (direction == 0)
        {
            Log.Warning($" Direction equals zero! Will auto change to 1");
            direction = 1;
        }

        var start = GetDistanceByPosition(position, currentSpline);
        var spline = currentSpline;
        var at = currentSpline.PointBefore(currentSpline.TfAt(start));
        if (at?.Get<SafeSegment>() is { } here && (direction > 0 ? at.Distance > start : at.Distance <= start))
        {
            distance = at.Distance - start;
            return here;
        }

        // Metres from the position to the start of the spline that is searched.
        var before = -start;
        for (var i = 0; i <= maxSearchCount && at is not null; i++)
        {
            var index = at.Index + direction;
            if (index < 0 || index >= spline.Points.Count)
            {
                var end = direction > 0 ? spline.Last : spline.First;
                if (Beyond(end) is not { } next) break;
                before += direction > 0 ? spline.Length : -next.Length;
                spline = next;
                index = direction > 0 ? 0 : next.Points.Count - 1;
            }

            at = spline.Points[index];
            if (at.Get<SafeSegment>() is not { } safe) continue;
            distance = before + at.Distance;
            return safe;
        }

        distance = 0;
        return null;
    }

    /// <summary>The point of the track so far ahead, or behind if negative; the origin and no spline when the track ends before.</summary>
    public static Vector3 GetTargetPositionByDistance(Spline currentSpline, Vector3 currentPosition, float distance, out Spline? targetSpline)
    {
        targetSpline = currentSpline;
        if (distance == 0) return currentPosition;
        var goal = GetDistanceByPosition(currentPosition, currentSpline) + distance;
        return distance > 0 ? GetNextTargetPositionByDistance(goal, ref targetSpline) : GetPreviousTargetPositionByDistance(goal, ref targetSpline);
    }

    /// <summary>Along the track from the player to the enemy, negative behind him; on other lanes the plain distance.</summary>
    public static float DistanceBetweenTarget(LaneLocomotion enemy, LaneLocomotion player)
    {
        if (player.CurrentSpline is { } own && enemy.CurrentSpline is { } other)
        {
            var way = other.DistanceAt(enemy.CurrentTF) - own.DistanceAt(player.CurrentTF);
            if (GetNextSpline(own) == other) return own.Length + way;
            if (own == other) return way;
        }

        var away = enemy.WorldPosition - player.WorldPosition;
        return new Vector2(away.X, away.Z).Length();
    }

    private static Vector3 GetNextTargetPositionByDistance(float goal, ref Spline? spline)
    {
        const int mostFollowing = 5;
        for (var i = 0; i <= mostFollowing && spline is not null; i++)
        {
            if (goal < spline.Length) return spline.WorldAt(spline.TfAt(goal));
            goal -= spline.Length;
            spline = GetNextSpline(spline);
        }

        spline = null;
        return Vector3.Zero;
    }

    private static Vector3 GetPreviousTargetPositionByDistance(float goal, ref Spline? spline)
    {
        if (goal <= 0)
        {
            spline = GetPreviousSpline(spline);
            goal += spline?.Length ?? 0;
        }

        return spline is null ? Vector3.Zero : spline.WorldAt(spline.TfAt(goal));
    }

    private static bool Is(float a, float b) => MathUtility.Approximately(a, b, Near);

    private static Spline? Beyond(ControlPoint? end) => end?.Connection?.Next(end)?.Spline;

    private static float DistanceSquared(Vector3 position, Spline spline, out float tf)
    {
        var local = spline.Owner.ToLocal(position);
        tf = spline.NearestTf(local);
        return Vector3.DistanceSquared(local, spline.PositionAt(tf));
    }
}
