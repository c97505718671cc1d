namespace Tallowen.Run.Track.Triggers;

/// <summary>A pit that knows where the runner will stand up again.</summary>
public sealed class KillZoneWithSafePoints : KillZone
{
    /// <summary>1 ahead, below that behind.</summary>
    public int direction = 1;
    public required Spline referrenceSpline;
    public List<SafeSementItem> segments = [];

    private static readonly Log Log = new(typeof(KillZoneWithSafePoints));

    /// <summary>Measures the safe places along the reference and puts them in order.</summary>
    public void ConfigSegments()
    {
        foreach (var item in segments) item.distanceToRefSpline = SplinePathHelper.GetDistanceByPosition(item.Segment.Owner.WorldPosition, referrenceSpline);
        SortSegments();
    }

    public void SortSegments() => segments.Sort(static (a, b) => a.distanceToRefSpline.CompareTo(b.distanceToRefSpline));

    /// <summary>The next safe place in the direction; null if there is none.</summary>
    public SafeSementItem? FindSafePoint(float distance) =>
        direction >= 1 ? segments.Find(item => item.distanceToRefSpline >= distance) : segments.FindLast(item => item.distanceToRefSpline <= distance);

    protected override void OnStart() => ConfigSegments();

    protected override void BeforeKill(Collider other)
    {
        if (other.Owner.Tag != Tags.Player || PlayerController.Instance is not { } runner) return;
        if (FindSafePoint(SplinePathHelper.GetDistanceByPosition(runner.Owner.WorldPosition, referrenceSpline)) is not { } found) return;
        runner.safeSegment = found.Segment;
        if (enableDebug) Log.Debug($"Find Safe Point {found.Segment.Owner}");
    }

    /// <summary>A safe place and how far along the reference it lies.</summary>
    public sealed record SafeSementItem(SafeSegment Segment)
    {
        public float distanceToRefSpline;
    }
}
