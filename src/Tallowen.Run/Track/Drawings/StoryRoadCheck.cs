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
            if (level["boss"] is not null && library.BossesOf(scene).Count == 0) yield return new($"{scene} has no gate with its boss") { File = LevelsFile };
            if (data.levelDataDictionary.Values.FirstOrDefault(row => row.SceneName == scene) is { } row && TooLittle(row, BestWay.Of(library, scene, row.TaskType)) is { } lack) yield return new(lack) { File = LevelsFile };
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

    /// <summary>Says what an episode lacks for its last star; null when one run can earn all stars.</summary>
    /// <param name="level">Its task and the marks.</param>
    /// <param name="way">The best for this task.</param>
    public static string? TooLittle(LevelData level, BestWay way) =>
        level.TaskType != KPIType.TimeTicks && way.Worth < level.TargetValueC
            ? $"{level.SceneName}: the best way meets {way.Worth} for its task {level.TaskType}, its last star asks for {level.TargetValueC}" : null;
}
