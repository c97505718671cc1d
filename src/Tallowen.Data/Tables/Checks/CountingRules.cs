/*
 * Checks that statistics, missions, chests and the ladder agree with each other, and yields a
 * problem for whatever breaks a rule. ContentCheck finds the class by reflection, creates it
 * without arguments and reports its problems under the class name. The rules only read the
 * dictionaries of the data set, so the tables must be loaded before they run. Rules about rows
 * name the row at fault, while those about counts and missing rows carry only a text.
 */
namespace Tallowen.Data.Tables.Checks;

/// <summary>Statistics count what missions ask for, and missions ask for what can be done.</summary>
internal sealed class CountingRules : IContentCheck
{
    // They report which shop item was bought, not how many.
    private static readonly KPIType[] ShopNumbers = [KPIType.BuyBoostPowerUpItemCount, KPIType.BuySomeShopPackage];

    /// <summary>
    /// The whole list is built before it is returned, so a rule that throws takes the other
    /// problems with it, and ContentCheck reports the exception instead. For daily missions the
    /// shop numbers are ruled out first, and only then is the statistic's row looked up to see
    /// whether it is a total. The ladder's rewards are probed at both ends, 0 and long.MaxValue.
    /// </summary>
    public IEnumerable<ContentProblem> Problems(GameDataSet data) =>
    [
        .. Enum.GetValues<KPIType>()
            .Where(type => type != KPIType.None && !data.kpiConfigDictionary.ContainsKey(type))
            .Select(type => new ContentProblem($"KPIData has no row for {type}")),
        .. data.kpiConfigDictionary.Values.Must(row => row.RelatedType != KPIType.BuyRubleCount, "Write RelatedType out, or it counts as bought diamonds"),
        .. data.kpiConfigDictionary.Values.Must(
            row => row is not { Category: KPICategory.Game, Operation: KPIValueOperation.Overwrite },
            "Each run reports all its statistics, so a 0 would wipe the total"),
        .. RowRules.Must(data.dailyMissionGroupDictionary.Count == Enum.GetValues<DailyMissionType>().Length, "Each of the five kinds needs a daily mission"),
        .. data.dailyMissionDataDictionary.Values.Must(
            row => !ShopNumbers.Contains(row.Type) && !IsTotal(data.kpiConfigDictionary[row.Type]), row => $"{row.Type} is no count of one day"),
        .. data.achievementMissionDataDictionary.Values.Must(row => !ShopNumbers.Contains(row.Type), row => $"{row.Type} is no count"),
        .. data.achievementMissionDataDictionary.Values.Must(row => row.MaxLevel > 0
            && row.TargetValues.valueList?.Count == row.MaxLevel
            && row.ActivityScores.valueList?.Count == row.MaxLevel
            && row.RewardIDList.Count == row.MaxLevel, "Targets, points and rewards must be as many as its steps"),
        .. Chests(data),
        .. data.ladderGroupDataDictionary.Values.Must(
            row => row.MissionID != "" && row.RankRewardColumn.GetValue(0) is not null && row.RankRewardColumn.GetValue(long.MaxValue) is not null,
            "A step of the ladder needs a task, and a reward for every place"),
        .. RowRules.Must(
            data.ladderGroupDataDictionary.Count == Enum.GetValues<LadderTournamentGroup>().Length,
            "The ladder needs a row for each of its 31 steps"),
    ];

    /// <summary>What the account has reached already is done the moment the mission begins.</summary>
    private static bool IsTotal(KPIConfig row) => row.Category != KPICategory.Game && row.Operation != KPIValueOperation.Add;

    /// <summary>
    /// Compares each chest's target with the points that can be earned for it, so that no chest
    /// asks for more than the missions give.
    /// </summary>
    private static IEnumerable<ContentProblem> Chests(GameDataSet data)
    {
        // Each group counts with its lowest score, so the sum holds whichever mission a group
        // gives: groups of 10 or 20 and of 15 or 30 points make 25, and a chest at 30 is reported.
        var ofADay = data.dailyMissionGroupDictionary.Values.Sum(group => group.Min(mission => mission.ActivityScore));
        // Adds the points of every step of every achievement; a row without a list adds 0. Steps
        // of 10 and 20 in one and 5 in another make 35, the highest target allowed.
        var ofAll = data.achievementMissionDataDictionary.Values.Sum(row => row.ActivityScores.valueList?.Sum() ?? 0);
        return
        [
            .. RowRules.Must(data.activityMissionDataDictionary.Keys.Order().SequenceEqual([1, 2, 3, 4]), "The day's chests must be 1 to 4"),
            .. RowRules.Must(data.achievementActivityMissionDataDictionary.Keys.Order().SequenceEqual([1, 2, 3, 4]), "The achievements' chests must be 1 to 4"),
            .. data.activityMissionDataDictionary.Values.Must(chest => chest.TargetValue <= ofADay, $"A day brings {ofADay} points"),
            .. data.achievementActivityMissionDataDictionary.Values.Must(chest => chest.TargetValue <= ofAll, $"All achievements bring {ofAll} points"),
        ];
    }
}
