namespace Tallowen.Run.Track.Drawings;

/// <summary>Tells who is led along a lane what to do before each thing that stands there: jump, slide, or step aside.</summary>
internal static class GuidePoints
{
    /// <summary>Metres before the middle of a thing: half of a jump, half of a slide.</summary>
    private const float JumpBefore = 4.2f, SlideBefore = 4.4f;

    /// <summary>Metres before the front of a thing at which a step begins.</summary>
    private const float StepBefore = 4.6f;

    /// <summary>Free metres on the other lane, before and behind the place where he comes.</summary>
    private const float RoomBefore = 4.5f, RoomAfter = 7;

    public static IEnumerable<(float At, PathFindGuid.ActionType Action)> On(int lane, List<DrawnThing> things) =>
        from thing in things
        where IsInTheWay(thing, lane)
        select thing.Element!.Passage switch
        {
            Passage.Jump when thing.Element.Top == 0 => (thing.At - JumpBefore, PathFindGuid.ActionType.Jump),
            Passage.Slide => (thing.At - SlideBefore, PathFindGuid.ActionType.Slide),
            _ => (thing.At - thing.HalfLength - StepBefore, Aside(lane, thing, things)),
        };

    /// <summary>Who can't get out of the way leaves the road.</summary>
    private static PathFindGuid.ActionType Aside(int lane, DrawnThing thing, List<DrawnThing> things)
    {
        if (IsFree(lane - 1)) return PathFindGuid.ActionType.StepLeft;
        return IsFree(lane + 1) ? PathFindGuid.ActionType.StepRight : PathFindGuid.ActionType.GoAway;

        bool IsFree(int other) => other is >= -1 and <= 1 && !things.Exists(next =>
            IsInTheWay(next, other) && next.At + next.HalfLength > thing.At - thing.HalfLength - RoomBefore
                && next.At - next.HalfLength < thing.At - thing.HalfLength + RoomAfter);
    }

    private static bool IsInTheWay(DrawnThing thing, int lane) =>
        thing.Element is { Passage: not Passage.Free } && (thing.Lane == lane || thing.Element.IsWide);
}
