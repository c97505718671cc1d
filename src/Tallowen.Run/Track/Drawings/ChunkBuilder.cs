namespace Tallowen.Run.Track.Drawings;

/// <summary>Builds a piece of track from its drawing: road, lanes, scenery, and the points where things will stand.</summary>
public static partial class ChunkBuilder
{
    /// <summary>Metres from the start to the volume that notices the runner.</summary>
    private const float TriggerAt = 3;

    /// <summary>He touches it so far before its middle.</summary>
    private const float TouchedBefore = 0.82f;

    public static SceneObject Build(ChunkDrawing drawing, string style, Legend legend)
    {
        var things = drawing.Things(legend);
        var lanes = new DrawnLanes(drawing, things);
        var points = new SceneObject("Points");
        var isEndless = Enum.TryParse<ChunkGroup>(drawing.Group, out var group);
        var elements = Points(drawing, things, style, points, lanes, isEndless);
        var incline = MathF.Asin(drawing.Rise / drawing.Length);
        var start = new SceneObject("Start");
        var end = new SceneObject("End") { Position = new(0, drawing.Rise, MathF.Cos(incline) * drawing.Length) };
        var trigger = new SceneObject("Trigger") { Position = new(0, 0, TriggerAt - TouchedBefore) };
        var ropes = drawing.Ways.ConvertAll(way => Rope(way, lanes));
        return new SceneObject(drawing.Id)
        {
            Layer = Layers.Zones,
            Components =
            [
                new Chunk
                {
                    startNode = start, endNode = end, trigger = trigger, centerLane = lanes.First,
                    extraLanes = lanes.Later, elementsPoints = elements, style = style,
                    connectPointsPeer = [.. ropes.Select(static rope => rope.End)], particleList = Effects(drawing, things, points, style),
                },
                new EndlessChunkMetaData
                {
                    isEndlessChunk = isEndless, chunkGroup = group, chunkStyle = Enum.Parse<ChunkStyle>(style), instanceID = drawing.Id,
                },
                new BendTrigger(),
                new Collider { shape = Volume.Box(16, 30, 1), center = new(0, 10, TriggerAt), isTrigger = true },
            ],
            Children =
            [
                start, end,
                new SceneObject("Way")
                {
                    Angles = new(-incline * 180 / MathF.PI, 0, 0),
                    Children =
                    [
                        trigger, Scenery(drawing, style), Road(drawing.Length, things), .. lanes.All,
                        .. Walls(drawing, style), .. ropes.Select(static rope => rope.Way), points,
                    ],
                },
            ],
        };
    }

    private static SceneObject Scenery(ChunkDrawing drawing, string style)
    {
        var place = drawing.Group is nameof(ChunkGroup.GroupBoss) or nameof(ChunkGroup.GroupBossChunk) ? Places.ArenaOf(style) : Places.Of(style);
        ModelRenderer scenery = new() { surface = Surface.Scenery }, ground = new() { surface = Surface.Ground };
        var variants = new SceneryVariants { place = place, scenery = scenery, ground = ground };

        // Whatever is laid first: the models are made while the scene begins, so all have to be asked for.
        variants.Show((int)((uint)Hash.Of(drawing.Id) % (uint)place.Scenery.Length), RoadFace.Usual);
        TemplateLightmapData[] lights = drawing.Group == nameof(ChunkGroup.GroupFever)
            ? [new() { localLightmaps = [PartyLights.OnRoad], rendererInfos = [new() { renderer = ground }] }]
            : [];
        return new SceneObject("Scenery")
        {
            Components = [scenery, ground, variants, .. lights], Children = Waters.Of(place.Style) is { } water ? [Flowing(water)] : [],
        };

        static SceneObject Flowing(Engine.Art.Model water) => new("Water")
        {
            Components = [new ModelRenderer { model = water, surface = Surface.Scenery, castsShadow = false }, new WaterAnimation { velocity = new(0, 0.22f) }],
        };
    }

    /// <summary>One slab of ground, or one a lane between the holes.</summary>
    private static SceneObject Road(float length, List<DrawnThing> things)
    {
        var holes = things.FindAll(static thing => thing.Element is { Hole: > 0 });
        var road = new SceneObject("Road") { Tag = Tags.Ground, Layer = Layers.Ground };
        if (holes.Count == 0)
        {
            Lay(0, 12, 0, length);
            return road;
        }

        foreach (var (lane, middle, width) in new[] { (-1, -3.625f, 4.75f), (0, 0, 2.5f), (1, 3.625f, 4.75f) })
        {
            var from = 0f;
            foreach (var hole in holes.Where(hole => hole.Lane == lane || hole.Element!.IsWide))
            {
                var half = hole.Element!.Hole / 2;
                Lay(middle, width, from, hole.At - half);
                from = hole.At + half;
            }

            Lay(middle, width, from, length);
        }

        return road;

        void Lay(float middle, float width, float from, float to) =>
            road.Add(new Collider { shape = Volume.Box(width, 1, to - from), center = new(middle, -0.5f, (from + to) / 2) });
    }
}
