namespace Tallowen.Run.Track.Drawings;

/// <summary>The lanes of a drawn piece, cut where a rope ends: only at a joint can another way lead in.</summary>
internal sealed class DrawnLanes
{
    private readonly List<(float End, SceneObject[] Lanes)> sections = [];

    public DrawnLanes(ChunkDrawing drawing, List<DrawnThing> things)
    {
        (float At, Component Mark)[][] marks =
        [
            .. new[] { -1, 0, 1 }.Select(lane => TrackRules.SafePlaces(things, lane, drawing.Length).Select(static at => (at, (Component)new SafeSegment()))
                .Concat(GuidePoints.On(lane, things).Select(static guide => (guide.At, (Component)new PathFindGuid { actionType = guide.Action })))
                .OrderBy(static mark => mark.Item1)
                .ToArray()),
        ];
        var from = 0f;
        foreach (var to in drawing.Ways.Select(static way => way.To).Append(drawing.Length).Distinct().Order())
        {
            SceneObject[] lanes = [Make(-1, from, to, marks[0]), Make(0, from, to, marks[1]), Make(1, from, to, marks[2])];
            Lane.Join(lanes);
            sections.Add((to, lanes));
            from = to;
        }
    }

    public IEnumerable<SceneObject> All => sections.SelectMany(static section => section.Lanes);

    public Lane First => sections[0].Lanes[1].Get<Lane>()!;

    /// <summary>The middle lanes behind the joints.</summary>
    public Lane[] Later => [.. sections.Skip(1).Select(static section => section.Lanes[1].Get<Lane>()!)];

    /// <summary>The way on which something stands.</summary>
    public Spline At(int lane, float at) =>
        sections.Find(section => at <= section.End) is { Lanes: { } lanes } ? lanes[lane + 1].Get<Spline>()! : sections[^1].Lanes[lane + 1].Get<Spline>()!;

    /// <summary>Each has a safe place wherever nothing stands for some metres, and tells who is led along it what comes.</summary>
    private static SceneObject Make(int lane, float from, float to, (float At, Component Mark)[] marks)
    {
        var made = new SceneObject(lane < 0 ? "Left" : lane > 0 ? "Right" : "Center")
        {
            Position = new(lane * Landscape.Lane, 0, from), Components = [new Spline()],
        };
        made.Hang(Point(0));
        foreach (var (at, mark) in marks)
            if (at > from + 0.5f && at < to - 0.5f) made.Hang(Point(at - from)).Add(mark);
        made.Hang(Point(to - from));
        return made;
    }

    private static SceneObject Point(float at) => new($"At {at:0}") { Position = new(0, 0, at), Components = [new ControlPoint()] };
}
