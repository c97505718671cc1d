namespace Tallowen.Run.Track.Drawings;

/// <summary>Builds a piece of track from its drawing: road, lanes, scenery, and the points where things will stand.</summary>
public static class ChunkBuilder
{
    /// <summary>Metres from the start to the volume that notices the runner.</summary>
    private const float TriggerAt = 3;

    /// <summary>He touches it so far before its middle.</summary>
    private const float TouchedBefore = 0.82f;

    /// <summary>Things to collect that are nearer to each other than this belong to one pattern.</summary>
    private const float PatternGap = 4.5f;
    private const float CoinHeight = 0.75f;

    public static SceneObject Build(ChunkDrawing drawing, string style, Legend legend)
    {
        var things = drawing.Things(legend);
        var lanes = Lanes(drawing.Length, things);
        var points = new SceneObject("Points");
        var isEndless = Enum.TryParse<ChunkGroup>(drawing.Group, out var group);
        var elements = Points(things, style, points, lanes, isEndless);
        SceneObject start = new("Start"), end = new("End") { Position = new(0, 0, drawing.Length) }, trigger = new("Trigger") { Position = new(0, 0, TriggerAt - TouchedBefore) };
        return new SceneObject(drawing.Id)
        {
            Layer = Layers.Zones,
            Components =
            [
                new Chunk
                {
                    startNode = start, endNode = end, trigger = trigger, centerLane = lanes[1].Get<Lane>()!, elementsPoints = elements, style = style,
                },
                new EndlessChunkMetaData
                {
                    isEndlessChunk = isEndless, chunkGroup = group, chunkStyle = Enum.Parse<ChunkStyle>(style), instanceID = drawing.Id,
                },
                new Collider { shape = Volume.Box(16, 30, 1), center = new(0, 10, TriggerAt), isTrigger = true },
            ],
            Children = [start, end, trigger, Scenery(drawing, style), Road(drawing.Length, things), .. lanes, points],
        };
    }

    private static SceneObject Scenery(ChunkDrawing drawing, string style)
    {
        var place = Places.Of(style);
        ModelRenderer scenery = new() { surface = Surface.Scenery }, ground = new() { surface = Surface.Ground };
        var variants = new SceneryVariants { place = place, scenery = scenery, ground = ground };

        // Whatever is laid first: the models are made while the scene begins, so all have to be asked for.
        variants.Show((int)((uint)Hash.Of(drawing.Id) % (uint)place.Scenery.Length));
        return new SceneObject("Scenery") { Components = [scenery, ground, variants] };
    }

    /// <summary>One slab of ground, or one a lane between the holes.</summary>
    private static SceneObject Road(float length, List<DrawnThing> things)
    {
        var holes = things.FindAll(static thing => thing.Element == TrackElements.Pit || thing.Element == TrackElements.Gap);
        var road = new SceneObject("Road") { Tag = Tags.Ground, Layer = Layers.Ground };
        if (holes.Count == 0)
        {
            Lay(0, 12, 0, length);
            return road;
        }

        foreach (var (lane, middle, width) in new[] { (-1, -3.625f, 4.75f), (0, 0, 2.5f), (1, 3.625f, 4.75f) })
        {
            var from = 0f;
            foreach (var hole in holes.Where(hole => hole.Lane == lane || hole.Element == TrackElements.Gap))
            {
                Lay(middle, width, from, hole.At - hole.Element!.HalfLength);
                from = hole.At + hole.Element.HalfLength;
            }

            Lay(middle, width, from, length);
        }

        return road;

        void Lay(float middle, float width, float from, float to) =>
            road.Add(new Collider { shape = Volume.Box(width, 1, to - from), center = new(middle, -0.5f, (from + to) / 2) });
    }

    /// <summary>Left, middle and right; each has a safe place wherever nothing stands for some metres.</summary>
    private static SceneObject[] Lanes(float length, List<DrawnThing> things)
    {
        SceneObject[] lanes = [MakeLane(-1), MakeLane(0), MakeLane(1)];
        Lane.Join(lanes);
        return lanes;

        SceneObject MakeLane(int lane)
        {
            var made = new SceneObject(lane < 0 ? "Left" : lane > 0 ? "Right" : "Center") { Position = new(lane * Landscape.Lane, 0, 0), Components = [new Spline()] };
            made.Hang(Point(0));
            foreach (var at in TrackRules.SafePlaces(things, lane, length)) made.Hang(Point(at)).Add(new SafeSegment());
            made.Hang(Point(length));
            return made;
        }

        static SceneObject Point(float at) => new($"At {at:0}") { Position = new(0, 0, at), Components = [new ControlPoint()] };
    }

    private static List<GameElementPoint> Points(List<DrawnThing> things, string style, SceneObject parent, SceneObject[] lanes, bool isEndless)
    {
        var found = new List<GameElementPoint>();
        var patterns = new List<(SceneObject Node, List<DrawnThing> Members)>();
        foreach (var thing in things)
        {
            var node = new SceneObject(thing.What.ToString()) { Position = new(thing.Lane * Landscape.Lane, 0, thing.At) };
            var point = new GameElementPoint { totalDistance = thing.At };
            node.Add(point);
            found.Add(point);
            if (thing.What.Item is { } item)
            {
                point.pointType = GameElementPoint.PointType.CollectElement;
                node.Position = node.Position with { Y = CoinHeight + Arc(thing, things) };
                var pattern = PatternOf(thing, patterns);
                if (pattern.Members.Count == 0) pattern.Node.Add(new CollectableItemSpwanPoint { gpeType = item, groupNode = pattern.Node });
                else if (pattern.Node.Get<CollectableItemSpwanPoint>()!.gpeType != item) node.Add(new GPESpawnElement { overrideType = item });
                pattern.Members.Add(thing);
                pattern.Node.Hang(node);
            }
            else
            {
                parent.Hang(node);
                if (thing.What.Enemy is { } enemy)
                {
                    EnemyPlace.Set(point, enemy, lanes[thing.Lane + 1].Get<Spline>()!, thing.Lane, isEndless);
                }
                else if (thing.Element is { } element)
                {
                    (point.pointType, point.template, point.triggerDistance) = (element.Kind, element.Of(style), element.TriggerDistance);
                    if (element == TrackElements.Goal) node.Add(new GoalMarker { spline = lanes[thing.Lane + 1].Get<Spline>()! });
                    if (element.Kind == GameElementPoint.PointType.TriggeredElement) node.Add(new SplineContainer { containedSpline = lanes[thing.Lane + 1].Get<Spline>() });
                }
            }
        }

        foreach (var pattern in patterns) parent.Hang(pattern.Node);
        return found;
    }

    /// <summary>The pattern that a thing continues, on its own lane or the next one.</summary>
    private static (SceneObject Node, List<DrawnThing> Members) PatternOf(DrawnThing thing, List<(SceneObject Node, List<DrawnThing> Members)> patterns)
    {
        foreach (var pattern in patterns)
            if (pattern.Members.Exists(member => thing.At - member.At < PatternGap && Math.Abs(thing.Lane - member.Lane) <= 1)) return pattern;
        patterns.Add((new SceneObject("Pattern"), []));
        return patterns[^1];
    }

    /// <summary>Coins lead over what has to be jumped, and along the flight from a bumper.</summary>
    private static float Arc(DrawnThing coin, List<DrawnThing> things)
    {
        var highest = 0f;
        foreach (var thing in things)
        {
            if (thing.Lane == coin.Lane && thing.Element?.Arc is { } arc) highest = MathF.Max(highest, arc.HeightAt(coin.At - thing.At));
        }

        return highest;
    }
}
