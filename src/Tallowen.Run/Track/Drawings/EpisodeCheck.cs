using Tallowen.Data.Tables.Checks;

namespace Tallowen.Run.Track.Drawings;

/// <summary>Each level has a scene of its own, and a road to run on; each volume has its book.</summary>
public sealed class EpisodeCheck : IContentCheck
{
    public IEnumerable<ContentProblem> Problems(GameDataSet data)
    {
        var library = ChunkLibrary.Instance;
        var pieces = library.Drawings.Where(static drawing => drawing.IsInEpisode);
        var roads = pieces.Select(static drawing => drawing.Group).ToHashSet();
        var scenes = new HashSet<string>();
        foreach (var level in data.levelDataDictionary.Values)
        {
            if (!roads.Contains(level.SceneName))
                yield return new(level, $"Level {level.LevelID} has no road: {ChunkLibrary.Folder}/{ChunkLibrary.Episodes}/{level.SceneName}.json is missing");
            else if (!scenes.Add(level.SceneName))
                yield return new(level, $"Level {level.LevelID} needs a scene of its own: another has {level.SceneName}");
        }

        foreach (var volume in data.levelChapterDataDictionary.Values)
            if (volume.ChapterID > StoryBooks.All.Length) yield return new(volume, $"Volume {volume.ChapterID} has no book: BookLook and BookCast paint it");
    }
}
