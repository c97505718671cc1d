using Tallowen.Data.Tables.Checks;

namespace Tallowen.Run.Track.Drawings;

/// <summary>The road of an episode offers what its row promises: enough for the last star, and the boss.</summary>
public sealed class StoryRoadCheck : IContentCheck
{
    public IEnumerable<ContentProblem> Problems(GameDataSet data)
    {
        var library = ChunkLibrary.Instance;
        foreach (var level in data.levelDataDictionary.Values.Where(level => library.Drawings.Exists(drawing => drawing.Group == level.SceneName)))
        {
            if (level.levelCategory == LevelCategory.Boss && library.BossesOf(level.SceneName).Count == 0)
                yield return new(level, $"{level.SceneName} has no gate with its boss");
            if (TooLittle(level, BestWay.Of(library, level.SceneName, level.TaskType)) is { } lack) yield return new(level, lack);
        }
    }

    /// <summary>Says what an episode lacks for its last star; null when one run can earn all stars.</summary>
    /// <param name="level">Its task and the marks.</param>
    /// <param name="way">The best for this task.</param>
    public static string? TooLittle(LevelData level, BestWay way) =>
        level.TaskType != KPIType.TimeTicks && way.Worth < level.TargetValueC
            ? $"{level.SceneName}: the best way meets {way.Worth} for its task {level.TaskType}, its last star asks for {level.TargetValueC}" : null;
}
