/*
 * Counts what the drawings of one episode put on its road, and adds the length of the way to the
 * goal and the worth of the best way for PerfectCollection.
 */
namespace Tallowen.Tools.Careers;

/// <summary>What the road of an episode holds.</summary>
internal sealed record RoadOffer(int Length, int Coins, int Enemies, int Crates, int Jumps, int Patterns)
{
    public static RoadOffer Of(ChunkLibrary library, string scene)
    {
        var things = library.Drawings.Where(drawing => drawing.Group == scene).SelectMany(drawing => drawing.Things(library.Legend)).ToList();
        return new(
            Length: (int)library.WayToGoal(scene),
            Coins: things.Count(static thing => thing.What.Item?.ToString().StartsWith("Coin", StringComparison.Ordinal) == true),
            Enemies: things.Count(static thing => thing.Element is null && thing.What.Enemy is not null),
            Crates: things.Count(IsCrate),
            Jumps: things.Count(static thing => thing.Element?.Passage == Passage.Jump && !IsCrate(thing)),
            Patterns: BestWay.Of(library, scene, KPIType.PerfectCollection).Worth);
    }

    /// <summary>
    /// Also keeps crates out of the jumps, so that a thing counts as one of the two and not as
    /// both.
    /// </summary>
    private static bool IsCrate(DrawnThing thing) => thing.Element == TrackElements.Crate || thing.Element == TrackElements.BombCrate;
}
