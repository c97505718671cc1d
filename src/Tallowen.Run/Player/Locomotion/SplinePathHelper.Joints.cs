namespace Tallowen.Run.Player.Locomotion;

/// <content>Joins the lanes of one piece of track to those of the next, and parts them.</content>
public static partial class SplinePathHelper
{
    /// <summary>One of the three lanes of a section.</summary>
    public enum ConnectChunkIndex
    {
        Left,
        Center,
        Right,
    }

    /// <summary>Adds every lane spline of a piece of track, each once.</summary>
    public static void GetAllLaneSplineInChunk(ILaneSections chunk, List<Spline> list)
    {
        var lanes = new List<Lane>();
        chunk.Owner.GetAllBelow(lanes, activeOnly: true);
        foreach (var lane in lanes)
        {
            Add(lane.leftSpline);
            Add(lane.rightSpline);
            Add(lane.Owner.Get<Spline>());
        }

        void Add(Spline? spline)
        {
            if (spline is not null && !list.Contains(spline)) list.Add(spline);
        }
    }

    public static Lane SearchLastLane(ILaneSections chunk) => chunk.ExtraLanes.Count > 0 ? chunk.ExtraLanes[^1] : chunk.CenterLane;

    /// <summary>The middle spline of the section that the lane belongs to.</summary>
    public static Spline? GetCenterSpline(Lane lane) =>
        lane.leftSpline is null ? lane.rightSpline : lane.rightSpline is null ? lane.leftSpline : lane.Owner.Get<Spline>();

    /// <summary>Joins one lane of the last section to the first section of the next piece.</summary>
    public static void ConnectChunk(ILaneSections first, ILaneSections next, ConnectChunkIndex index) =>
        ConnectLane(SearchLastLane(first), next.CenterLane, index);

    public static void ConnectLane(Lane first, Lane next, ConnectChunkIndex index) => ConnectSpline(SplineOf(first, index), SplineOf(next, index));

    /// <summary>Parts all three lanes of a piece from both its neighbours.</summary>
    public static void DisconnectChunk(ILaneSections chunk) => DisconnectLane(chunk.CenterLane, SearchLastLane(chunk));

    /// <summary>Hangs a point onto the joint of another, such as the end of a bumper's way onto the lane behind it.</summary>
    public static void ConnectControlPointsPeer(ControlPoint firstNode, ControlPoint nextNode)
    {
        if (nextNode.Connection is null) Log.Error($"The CP after bumper not connect yet: {nextNode.Owner}");
        else nextNode.Join(firstNode);
    }

    /// <summary>
    /// Where a way goes on that leaves a point through its joint: of several the one that begins its spline there
    /// (direction 1) or ends it (-1).
    /// </summary>
    public static ControlPoint? GetConnectedCP(Connection? connection, ControlPoint? source, int direction)
    {
        if (connection is null || source is null)
        {
            Log.Error($"Invalid Arguments GetConnectedCP()");
            return null;
        }

        ControlPoint? only = null, match = null;
        var others = 0;
        for (var i = 0; i < connection.Points.Count; i++)
        {
            var point = connection.Points[i];
            if (point == source) continue;
            others++;
            only = point;
            if (match is null && point.Spline is { } spline && ((direction == 1 && spline.First == point) || (direction == -1 && spline.Last == point)))
                match = point;
        }

        if (others == 1) return only;
        if (others == 0) Log.Error($"Connection Error: {source.Owner} is joined to nothing");
        else if (match is null) Log.Error($"Get Next Spline by connection failed: {source.Owner}");
        return match;
    }

    private static Spline? SplineOf(Lane lane, ConnectChunkIndex index) => index switch
    {
        ConnectChunkIndex.Left => lane.leftSpline,
        ConnectChunkIndex.Right => lane.rightSpline,
        _ => lane.Owner.Get<Spline>(),
    };

    /// <summary>The end of the first takes the place of the start of the next, so that no step is left.</summary>
    private static void ConnectSpline(Spline? first, Spline? next)
    {
        if (first?.Last is not { } end || next?.First is not { } start || (end.Connection is not null && start.Connection is not null)) return;
        end.Owner.WorldPosition = start.Owner.WorldPosition;
        end.Join(start);
    }

    private static void DisconnectLane(Lane first, Lane last)
    {
        for (var index = ConnectChunkIndex.Left; index <= ConnectChunkIndex.Right; index++) DisconnectSpline(SplineOf(first, index), SplineOf(last, index));
    }

    private static void DisconnectSpline(Spline? firstSpline, Spline? lastSpline)
    {
        if (firstSpline is null || lastSpline is null) return;
        lastSpline.Last?.Leave();
        firstSpline.First?.Leave();
    }
}
