using Newtonsoft.Json.Linq;
using Tallowen.Data.Tables.Checks;

namespace Tallowen.Run.Track.Drawings;

/// <summary>The road of an episode offers what the list of levels promises: its stars are counted on that.</summary>
public sealed class StoryRoadCheck : IContentCheck
{
    private const string LevelsFile = "levels.json";

    public IEnumerable<ContentProblem> Problems(GameDataSet data)
    {
        var folder = DataManager.Instance.ContentFolder;
        var library = new ChunkLibrary(Path.Combine(folder, ChunkLibrary.Folder));
        foreach (var level in JArray.Parse(File.ReadAllText(Path.Combine(folder, LevelsFile))))
        {
            var scene = (string)level["scene"]!;
            var things = library.Drawings.Where(drawing => drawing.Group == scene).SelectMany(drawing => drawing.Things(library.Legend)).ToList();
            if (things.Count == 0) continue;
            (string Name, int Drawn)[] counts =
            [
                ("length", (int)MathF.Round(library.WayToGoal(scene) + library.StartLength - Scenes.RunScene.StartAt)),
                ("coins", things.Count(static thing => thing.What.Item?.ToString().StartsWith("Coin", StringComparison.Ordinal) == true)),
                ("jumps", things.Count(static thing => thing.Element is { Passage: Passage.Jump } jumped && jumped != TrackElements.Crate && jumped != TrackElements.BombCrate)),
                ("crates", things.Count(static thing => thing.Element == TrackElements.Crate || thing.Element == TrackElements.BombCrate)),
                ("bumpers", things.Count(static thing => thing.Element == TrackElements.Bumper)),
            ];
            foreach (var (name, drawn) in counts)
                if ((int?)level[name] is { } promised && promised != drawn) yield return new($"{scene} has {name} {drawn} on the road, {promised} in the list") { File = LevelsFile };
        }
    }
}
