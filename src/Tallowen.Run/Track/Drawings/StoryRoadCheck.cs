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
            var pieces = library.Drawings.Where(drawing => drawing.Group == scene).Select(drawing => drawing.Things(library.Legend)).ToList();
            var things = pieces.SelectMany(static piece => piece).ToList();
            if (things.Count == 0) continue;
            if (data.levelDataDictionary.Values.FirstOrDefault(row => row.SceneName == scene) is { } row && TooLittle(row, pieces) is { } lack) yield return new(lack) { File = LevelsFile };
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

    /// <summary>Says what an episode lacks for its last star; null when all stars can be had.</summary>
    /// <param name="level">Its task and the marks.</param>
    /// <param name="pieces">What stands on each piece of its road.</param>
    public static string? TooLittle(LevelData level, IReadOnlyList<List<DrawnThing>> pieces)
    {
        var things = pieces.SelectMany(static piece => piece).ToList();
        int? offered = level.TaskType switch
        {
            KPIType.KillEnemy => things.Count(static thing => thing.What.Enemy is not null && thing.Element is null),
            KPIType.PerfectKillEnemy => things.Count(static thing => thing.What.Enemy is EnemyType.NormalAttack),
            KPIType.BrokenCrate => things.Count(static thing => thing.Element == TrackElements.Crate || thing.Element == TrackElements.BombCrate),
            KPIType.JumpOverObstacle => things.Count(static thing => thing.Element is { Passage: Passage.Jump }),
            KPIType.CollectCoin => things.Sum(static thing => thing.What.Item is not null ? 1 : thing.What.Enemy is { } enemy ? EnemyFigures.Of(enemy).Coins : 0),
            KPIType.PerfectCollection => pieces.Sum(static piece => piece.Count(thing => thing.What.Item is not null && ChunkBuilder.BeginsPattern(thing, piece))),
            KPIType.TimeTicks when !things.Exists(static thing => thing.Element == RoadParts.BossGate) => 0,
            _ => null,
        };
        return offered < level.TargetValueC ? $"{level.SceneName} offers {offered} for its task {level.TaskType}, its last star asks for {level.TargetValueC}" : null;
    }
}
