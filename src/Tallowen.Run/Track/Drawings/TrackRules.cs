namespace Tallowen.Run.Track.Drawings;

/// <summary>What a drawn road has to offer the runner: a way through, and places to stand up again.</summary>
public static class TrackRules
{
    /// <summary>Free metres that somebody needs who stands up again.</summary>
    private const float SafeBefore = 3;
    private const float SafeAfter = 12;
    private const float SafeStep = 10;
    private const float UsualHalfLength = 2;

    /// <summary>Between two moves in one lane: he has to land, or to get up, first.</summary>
    private const float MoveGap = 7;

    /// <summary>Free metres around the place where somebody comes down.</summary>
    private const float LandingBefore = 4;
    private const float LandingAfter = 6;

    /// <summary>Behind a boost pad, until he has his feet back.</summary>
    private const float AfterPad = 4;

    /// <summary>Metres that a step to the next lane takes.</summary>
    private const float StepWay = 3.2f;

    /// <summary>Metres from the start of the piece where nothing stands for a while.</summary>
    public static IEnumerable<float> SafePlaces(List<DrawnThing> things, int lane, float length)
    {
        things = OnEachLane(things);
        for (var at = SafeStep / 2; at < length - 1; at += SafeStep)
            if (!things.Exists(thing => thing.Lane == lane && IsInTheWay(thing)
                && thing.At + Beyond(thing) > at - SafeBefore && thing.At - Beyond(thing) < at + SafeAfter))
                yield return at;

        // The metres above hold for things of the usual length.
        static float Beyond(DrawnThing thing) => MathF.Max(0, thing.HalfLength - UsualHalfLength);
    }

    /// <summary>The first metre that can't be reached by running, stepping, jumping and sliding; null when there is a way through.</summary>
    public static float? FirstDeadEnd(ChunkDrawing drawing, Legend legend)
    {
        const float step = 0.5f;
        var obstacles = OnEachLane(drawing.Things(legend)).FindAll(IsInTheWay);
        var ways = new HashSet<(int Lane, float FreeFrom)> { (-1, 0), (0, 0), (1, 0) };
        for (var at = 0f; at < drawing.Length; at += step)
        {
            var next = new HashSet<(int Lane, float FreeFrom)>();
            foreach (var (lane, freeFrom) in ways)
            {
                if (Blocking(lane, at) is not { } thing)
                {
                    next.Add((lane, freeFrom));
                    if (freeFrom > at) continue;
                    foreach (var side in new[] { lane - 1, lane + 1 })
                        if (side is >= -1 and <= 1 && !IsWalled(lane, side, at) && IsFree(lane, at, StepWay / 2) && IsFree(side, at, StepWay))
                            next.Add((side, at + StepWay));
                }
                else if (thing.Element!.Passage != Passage.None && (freeFrom <= thing.JumpAt - (MoveGap / 2) || freeFrom == After(thing)))
                {
                    next.Add((lane, After(thing)));
                }
            }

            if (next.Count == 0) return at;
            ways = next;
        }

        return null;

        DrawnThing? Blocking(int lane, float at)
        {
            foreach (var thing in obstacles)
                if (thing.Lane == lane && MathF.Abs(thing.At - at) <= thing.HalfLength + 0.3f) return thing;
            return null;
        }

        bool IsWalled(int lane, int side, float from) => drawing.IsWalled(lane, side, from) || drawing.IsWalled(lane, side, from + StepWay);

        bool IsFree(int lane, float from, float way)
        {
            for (var at = from; at <= from + way; at += step)
                if (Blocking(lane, at) is not null) return false;
            return true;
        }

        static float After(DrawnThing thing) => thing.JumpAt + (MoveGap / 2);
    }

    /// <summary>What throws the runner onto something that stands in his way, or onto the next piece.</summary>
    public static IEnumerable<DrawnThing> BadLandings(List<DrawnThing> things, float length) =>
        from thrower in things
        where thrower.Element is { Passage: Passage.Free, Arc: not null }
        let landing = thrower.At + thrower.Element!.Arc!.To
        where landing > length || things.Exists(thing => thing.Lane == thrower.Lane && IsInTheWay(thing)
            && thing.At > landing - LandingBefore && thing.At < landing + LandingAfter)
        select thrower;

    /// <summary>Holes that he reaches while a boost pad drives him: then he can't jump.</summary>
    public static IEnumerable<DrawnThing> HolesBehindPads(List<DrawnThing> things) =>
        from hole in things
        where hole.Element is { Hole: > 0 } && things.Exists(pad => pad.Element == TrackElements.BoostPad && (pad.Lane == hole.Lane || hole.Element.IsWide)
            && hole.At + hole.HalfLength > pad.At - pad.HalfLength && hole.At - hole.HalfLength < pad.At + pad.HalfLength + AfterPad)
        select hole;

    /// <summary>Who flees, and would end at something on his lane, or with his piece, before anybody can catch him.</summary>
    public static IEnumerable<DrawnThing> LostRunaways(List<DrawnThing> things, float length)
    {
        var way = EnemyFigures.Of(EnemyType.EscapeEnemy).MoveSpeed * Crowd.Flight;
        return from runaway in things
            where runaway.What.Enemy == EnemyType.EscapeEnemy
            let end = runaway.At + way
            where end > length + TrackDrawingCheck.FreeStart || things.Exists(thing => IsInTheWay(thing)
                && (thing.Lane == runaway.Lane || thing.Element!.IsWide) && thing.At > runaway.At && thing.At - thing.HalfLength < end)
            select runaway;
    }

    /// <summary>What lies over the whole road lies on every lane.</summary>
    private static List<DrawnThing> OnEachLane(List<DrawnThing> things) =>
        [.. things.SelectMany(static thing => thing.Element is { IsWide: true }
            ? [thing with { Lane = -1 }, thing with { Lane = 0 }, thing with { Lane = 1 }] : new[] { thing })];

    private static bool IsInTheWay(DrawnThing thing) => thing.Element is { Passage: not Passage.Free };
}
