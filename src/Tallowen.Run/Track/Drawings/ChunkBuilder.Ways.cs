namespace Tallowen.Run.Track.Drawings;

/// <content>Walls between the lanes, ropes over them, and what smokes beside them.</content>
public static partial class ChunkBuilder
{
    /// <summary>Metres from the middle of the road to what the place itself has beside it.</summary>
    private const float UsualAside = 6.2f;

    private const float RopeSpeed = 17;

    /// <summary>Metres of rope above his feet.</summary>
    private const float Reach = 2.3f;

    /// <summary>A fence, or a row of tents, between two lanes, and in the lanes volumes that keep him there.</summary>
    private static IEnumerable<SceneObject> Walls(ChunkDrawing drawing, string style)
    {
        var wall = Roadworks.WallOf(style);
        foreach (var (row, x) in new[] { (drawing.LeftWall, -0.5f), (drawing.RightWall, 0.5f) })
            for (var i = 0; i < row.Length; i++)
                if (row[i] == ChunkDrawing.Wall)
                    yield return new("Fence")
                    {
                        Position = new(x * Landscape.Lane, 0, (i + 0.5f) * ChunkDrawing.Cell), Components = [new ModelRenderer { model = wall }],
                    };

        var cells = Math.Max(drawing.LeftWall.Length, drawing.RightWall.Length);
        for (var lane = -1; lane <= 1; lane++)
        {
            for (var i = 0; i < cells; i++)
            {
                var (first, closed) = (i, ClosedAt(lane, i));
                if (closed == LaneSegment.SegmentType.None) continue;
                while (i + 1 < cells && ClosedAt(lane, i + 1) == closed) i++;

                // From a little before: a step takes some metres.
                yield return Lock(lane, (first * ChunkDrawing.Cell) - 1, (i + 1) * ChunkDrawing.Cell, closed);
            }
        }

        LaneSegment.SegmentType ClosedAt(int lane, int cell)
        {
            var at = (cell + 0.5f) * ChunkDrawing.Cell;
            bool left = lane > -1 && drawing.IsWalled(lane, lane - 1, at), right = lane < 1 && drawing.IsWalled(lane, lane + 1, at);
            return (left, right) switch
            {
                (true, true) => LaneSegment.SegmentType.OverrideBoth,
                (true, false) => LaneSegment.SegmentType.OverrideLeft,
                (false, true) => LaneSegment.SegmentType.OverrideRight,
                _ => LaneSegment.SegmentType.None,
            };
        }
    }

    private static SceneObject Lock(int lane, float from, float to, LaneSegment.SegmentType closed)
    {
        var sensor = new SensorController { targetTags = [Tags.Player] };
        return RoadParts.Zone(
            new(lane * Landscape.Lane, 3, (from + to) / 2), new(1.6f, 8, to - from), sensor, new SensorEnterHandler(),
            new SensorExitHandler(), new LaneSwitchTrigger { overrideType = closed, lockSwitchSensor = sensor });
    }

    private static (SceneObject Way, Chunk.ConnectPointsPeer End) Rope(ChunkDrawing.SideWay drawn, DrawnLanes lanes)
    {
        const int points = 9;
        var line = new LineRenderer { startWidth = 0.07f, endWidth = 0.07f, startColor = Color.Hex("#FFE9B8"), endColor = Color.Hex("#FFB23E") };
        var way = new SceneObject("Rope") { Position = new(0, 0, drawn.From), Components = [new Spline(), line] };
        for (var i = 0; i < points; i++)
        {
            var share = i / (points - 1f);
            var place = new Vector3(
                Maths.Lerp(drawn.LaneNumber, drawn.IntoNumber, share * share * (3 - (2 * share))) * Landscape.Lane,
                4 * drawn.Height * share * (1 - share), share * (drawn.To - drawn.From));
            way.Hang(new SceneObject("Point")
            {
                Position = place, Components = [new ControlPoint { smooth = true }, new HeightMetaData { FloatValue = RopeSpeed }],
            });
            line.points.Add(place + new Vector3(0, Reach, 0));
        }

        way.Hang(new SceneObject("Start")
        {
            Position = new(drawn.LaneNumber * Landscape.Lane, 0, 0),
            Components = [new ModelRenderer { model = Roadworks.RopePost }],
            Children =
            [
                RoadParts.Zone(new(0, 1, 0), new(1.8f, 3, 1), new SplineBumper
                {
                    splineMoveData = new() { splineData = way.Get<Spline>()!, disableSwitchLane = true, distance2Start = drawn.To },
                }),
            ],
        });
        return (way, new(way.Get<Spline>()!.Last!, lanes.At(drawn.IntoNumber, drawn.To).Last!));
    }

    private static List<Chunk.ChunkManagedParticle> Effects(ChunkDrawing drawing, List<DrawnThing> things, SceneObject parent, string style)
    {
        if (drawing.Effects.Count == 0)
            return
            [
                Place(TrackEffects.UsualOf(style), drawing.Length * 0.3f, -UsualAside, 0.6f),
                Place(TrackEffects.UsualOf(style), drawing.Length * 0.75f, UsualAside, 0.6f),
            ];
        return [.. from effect in drawing.Effects
            orderby effect.At
            let template = TrackEffects.Named(effect.Name)
            where template is not null
            select Place(template, effect.At, effect.Aside, effect.Height)];

        Chunk.ChunkManagedParticle Place(Template template, float at, float aside, float height) => new()
        {
            parentNode = parent, particleTemplate = template, totalDistance = at, localPosition = new(aside, height + RoadParts.GroundAt(things, at), at),
        };
    }
}
