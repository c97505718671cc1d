using System.Text.RegularExpressions;

namespace Tallowen.Data.Tables.Checks;

/// <summary>Stars can be won one after the other, and chapters and treasures stay within reach.</summary>
internal sealed partial class LevelRules : IContentCheck
{
    private static readonly ClaimLevelChapterRewardFlag[] FirstTreasures =
        [ClaimLevelChapterRewardFlag.LevelA, ClaimLevelChapterRewardFlag.LevelB, ClaimLevelChapterRewardFlag.LevelC];

    public IEnumerable<ContentProblem> Problems(GameDataSet data) =>
    [
        .. data.levelDataDictionary.Values.Must(
            level => AreRising(level, data.kpiConfigDictionary[level.TaskType]),
            "Its targets must be three different ones, each harder than the one before"),
        .. data.levelDataDictionary.Values.Must(
            level => data.kpiConfigDictionary[level.TaskType].Category == KPICategory.Game, level => $"No run counts {level.TaskType}"),
        .. data.levelDataDictionary.Values.Must(
            level => Placeholder().Count(level.TaskTypeDescription) == 1 && level.TaskTypeDescription.Contains("{0}"),
            "The task's text needs exactly one {0}"),
        .. data.levelChapterDataDictionary.Values.Must(
            chapter => chapter.UnlockStarNumber <= 0.75 * 3 * data.levelDataDictionary.Keys.Count(id => id < chapter.levelIDs.Min()),
            "It must open with three quarters of the stars before it"),
        .. data.levelChapterDataDictionary.Values.Must(
            chapter => HasItsTreasures(chapter, data),
            "A chapter has three to eight treasures, the first three with LevelA, LevelB, LevelC, all within its stars"),
        .. data.fpsSpawnConfigDictionary.Values.Must(
            CanBeWon, "A bow episode needs three rising marks below the number of its targets, and arrows for all of them"),
        .. data.fpsSpawnConfigDictionary.Values.Must(
            row => row.Rewards.Count == 3 && row.Rewards.TrueForAll(IsSmall), "A bow episode pays each star in gold or pet food"),
    ];

    private static bool AreRising(LevelData level, KPIConfig task)
    {
        var isLess = task.Function is KPICompleteFunction.Less or KPICompleteFunction.LessEqual;
        var (first, second, third) = (level.TargetValueA, level.TargetValueB, level.TargetValueC);
        return isLess ? first > second && second > third && third > 0 : 0 < first && first < second && second < third;
    }

    private static bool HasItsTreasures(LevelChapterData chapter, GameDataSet data)
    {
        var treasures = data.levelChapterStarItemDataDictionary.Values.Where(treasure => treasure.ChapterID == chapter.ChapterID).ToList();
        return treasures.Count is >= 3 and <= 8
            && treasures.Take(3).Select(treasure => treasure.ClaimLevel).SequenceEqual(FirstTreasures)
            && treasures.TrueForAll(treasure => treasure.TargetStarNumber <= 3 * chapter.levelIDs.Count);
    }

    private static bool CanBeWon(FpsSpawnConfigData episode)
    {
        var targets = episode.ConfigItems.Sum(wave => wave.NormalCount + wave.FlyingCount);
        return episode.TargetValues is [> 0 and var first, var second, var third]
            && first < second && second < third && third < targets && episode.ArrowCount >= targets;
    }

    private static bool IsSmall(Reward reward) => reward.ItemID is "GoldOne" || reward.ItemID.StartsWith("PetFood_");

    [GeneratedRegex(@"\{\d")]
    private static partial Regex Placeholder();
}
