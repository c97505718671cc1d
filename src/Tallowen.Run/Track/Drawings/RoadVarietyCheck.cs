using Tallowen.Data.Tables.Checks;

namespace Tallowen.Run.Track.Drawings;

/// <summary>On the road of an episode nothing looks like what the player has just seen.</summary>
public sealed class RoadVarietyCheck : IContentCheck
{
    /// <summary>Metres from the start of a piece until another one may look like it.</summary>
    private const float Memory = 300;

    /// <summary>The share of things at the same places from which on two pieces look alike.</summary>
    private const float Likeness = 0.6f;

    public IEnumerable<ContentProblem> Problems(GameDataSet data)
    {
        var library = ChunkLibrary.Instance;
        foreach (var road in library.Drawings.Where(static drawing => drawing.IsInEpisode)
            .GroupBy(static drawing => drawing.Group))
            foreach (var (one, other) in Repeats([.. road], library.Legend))
                yield return new($"{other.Id} looks like {one.Id}, less than {Memory} m before it")
                {
                    File = Path.Combine(ChunkLibrary.Folder, other.File), Line = other.Line,
                };
    }

    /// <summary>Pieces of one road that look alike and follow each other too soon.</summary>
    public static IEnumerable<(ChunkDrawing One, ChunkDrawing Other)> Repeats(IReadOnlyList<ChunkDrawing> road, Legend legend)
    {
        for (var later = 1; later < road.Count; later++)
        {
            var away = 0f;
            for (var earlier = later - 1; earlier >= 0 && (away += road[earlier].Length) < Memory; earlier--)
                if (AreAlike(road[earlier], road[later], legend)) yield return (road[earlier], road[later]);
        }
    }

    /// <summary>What stands in the way makes a piece; only where nothing does, its coins.</summary>
    private static bool AreAlike(ChunkDrawing one, ChunkDrawing other, Legend legend)
    {
        var (first, second) = (Look(one, isItem: false), Look(other, isItem: false));
        if (first.Count + second.Count == 0) (first, second) = (Look(one, isItem: true), Look(other, isItem: true));
        return first.Count > 0 && second.Count > 0 && 2 * first.Intersect(second).Count() >= Likeness * (first.Count + second.Count);

        List<(float At, int Lane, LegendEntry What)> Look(ChunkDrawing drawing, bool isItem) =>
            [.. from thing in drawing.Things(legend)
                where thing.What.Item is not null == isItem && thing.Element?.Name != RoadParts.Lesson.Name
                select (thing.At, thing.Lane, thing.What)];
    }
}
