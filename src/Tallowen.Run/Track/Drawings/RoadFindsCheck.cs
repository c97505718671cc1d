using Tallowen.Data.Tables.Checks;

namespace Tallowen.Run.Track.Drawings;

/// <summary>What the legend names and what can be found is met on some road: players pay for much of it.</summary>
public sealed class RoadFindsCheck : IContentCheck
{
    public IEnumerable<ContentProblem> Problems(GameDataSet data) => Missing(ChunkLibrary.Instance);

    /// <summary>Says what of the legend, and which finds, no drawing holds.</summary>
    public static IEnumerable<ContentProblem> Missing(ChunkLibrary library)
    {
        var met = library.Drawings.SelectMany(drawing => drawing.Things(library.Legend)).Select(static thing => thing.What).ToHashSet();
        foreach (var (character, what) in library.Legend.Entries)
        {
            if (met.Contains(what)) continue;
            var file = what.Enemy is { } enemy ? EnemyFigures.FileOf(enemy) : Path.Combine(ChunkLibrary.Folder, ChunkLibrary.LegendFile);
            yield return new($"'{character}' stands on no road") { File = file };
        }

        foreach (var find in CollectableTemplates.All.Select(static config => config.Type)
            .Except(met.Select(static what => what.Item).OfType<CollectableGPEType>()))
            yield return $"{find} lies on no road";
    }
}
