namespace Tallowen.Run.Track.Drawings;

/// <content>The places where things, people and coins will be.</content>
public static partial class ChunkBuilder
{
    /// <summary>Things to collect that are nearer to each other than this belong to one pattern.</summary>
    private const float PatternGap = 4.5f;
    private const float CoinHeight = 0.75f;

    private static List<GameElementPoint> Points(
        ChunkDrawing drawing, List<DrawnThing> things, string style, SceneObject parent, DrawnLanes lanes, bool isEndless)
    {
        var found = new List<GameElementPoint>();
        var patterns = new List<(SceneObject Node, List<DrawnThing> Members)>();
        var groups = new Dictionary<string, List<GameElementPoint>>();
        foreach (var thing in things)
        {
            var place = new Vector3(
                thing.Lane * Landscape.Lane, RoadParts.GroundAt(things, thing.At) + (thing.Element?.Lift ?? 0) + thing.What.Height, thing.At);
            if (thing.Element?.Part is { } build)
            {
                var part = build(thing, style);
                part.Position = new(part.Position.X, 0, thing.At);
                if (thing.Element == RoadParts.BossGate && !isEndless) part.Add(new GoalMarker { spline = lanes.At(thing.Lane, thing.At) });
                parent.Hang(part);
                continue;
            }

            var node = new SceneObject(thing.What.ToString()) { Position = place };
            var point = new GameElementPoint { totalDistance = thing.At, duration = thing.Settings.Duration, usePhysicsTrigger = thing.Settings.OnTouch };
            node.Add(point);
            found.Add(point);
            if (thing.What.Item is { } item)
            {
                point.pointType = GameElementPoint.PointType.CollectElement;
                node.Position = place with { Y = place.Y + CoinHeight + Arc(thing, things) };
                var pattern = PatternOf(thing, patterns, drawing.OnePattern);
                if (pattern.Members.Count == 0)
                    pattern.Node.Add(new CollectableItemSpwanPoint { gpeType = item, groupNode = pattern.Node, isNeedHappyAnimation = drawing.OnePattern });
                else if (pattern.Node.Get<CollectableItemSpwanPoint>()!.gpeType != item) node.Add(new GPESpawnElement { overrideType = item });
                pattern.Members.Add(thing);
                pattern.Node.Hang(node);
                continue;
            }

            parent.Hang(node);
            var lane = lanes.At(thing.Lane, thing.At);
            if (thing.What.Enemy is { } enemy && thing.Element is null)
            {
                EnemyPlace.Set(point, enemy, lane, thing.Lane, isEndless);
                point.spawnDistance = thing.Settings.SpawnDistance ?? point.spawnDistance;
                if (thing.Settings.Swipes > 0) node.Add(new CounterEnemyConfig { counterMaxCount = thing.Settings.Swipes });
            }
            else if (thing.Element is { } element)
            {
                (point.pointType, point.template, point.triggerDistance) = (
                    element.Kind, element.Of(style), thing.Settings.TriggerDistance ?? element.TriggerDistance);
                if (element == TrackElements.Goal) node.Add(new GoalMarker { spline = lane });
                node.Add(new SplineContainer { containedSpline = lane });
                if (thing.Settings.Blocks) node.Add(new GameElementExtension { laneSwitchItems = [.. Closed(thing, parent)] });
            }

            if (thing.Settings.Together is not { } word) continue;
            if (!groups.TryGetValue(word, out var group)) groups.Add(word, group = []);
            group.Add(point);
        }

        foreach (var group in groups.Values)
            foreach (var point in group) point.effectedSceneObjects = [.. group.Where(other => other != point).Select(static other => other.Owner)];
        var whole = drawing.Group == nameof(ChunkGroup.GroupCollect) && patterns.Count > 1
            ? new SceneObject("Patterns") { Components = [new PerfectCollectGroup()] } : parent;
        if (whole != parent) parent.Hang(whole);
        foreach (var pattern in patterns) whole.Hang(pattern.Node);
        return found;
    }

    /// <summary>Keeps who runs beside a thing from stepping into it; once it is gone the lanes are free again.</summary>
    private static IEnumerable<GameElementExtension.LaneSwitchItem> Closed(DrawnThing thing, SceneObject parent)
    {
        foreach (var side in new[] { -1, 1 })
        {
            var beside = thing.Lane + side;
            if (beside is < -1 or > 1) continue;
            var closed = side < 0 ? LaneSegment.SegmentType.OverrideRight : LaneSegment.SegmentType.OverrideLeft;
            var zone = Lock(beside, thing.At - thing.HalfLength - 1.5f, thing.At + thing.HalfLength, closed);
            parent.Hang(zone);
            yield return new(closed, zone.Get<LaneSwitchTrigger>());
        }
    }

    internal static bool Belong(DrawnThing thing, DrawnThing earlier) => thing.At - earlier.At < PatternGap && Math.Abs(thing.Lane - earlier.Lane) <= 1;

    /// <summary>The pattern that a thing continues, on its own lane or the next one.</summary>
    private static (SceneObject Node, List<DrawnThing> Members) PatternOf(
        DrawnThing thing, List<(SceneObject Node, List<DrawnThing> Members)> patterns, bool isOne)
    {
        foreach (var pattern in patterns)
            if (isOne || pattern.Members.Exists(member => Belong(thing, member))) return pattern;
        patterns.Add((new SceneObject("Pattern"), []));
        return patterns[^1];
    }

    /// <summary>Coins lead over what has to be jumped, along the flight from a bumper, and lie on what he can run along on.</summary>
    private static float Arc(DrawnThing coin, List<DrawnThing> things)
    {
        var highest = 0f;
        foreach (var thing in things)
        {
            if (thing.Lane != coin.Lane && thing.Element is not { IsWide: true }) continue;
            if (thing.Element?.Arc is { } arc) highest = MathF.Max(highest, arc.HeightAt(coin.At - thing.At));
            if (thing.Element is { Top: var top } && MathF.Abs(coin.At - thing.At) < thing.HalfLength) highest = MathF.Max(highest, top);
        }

        return highest;
    }
}
