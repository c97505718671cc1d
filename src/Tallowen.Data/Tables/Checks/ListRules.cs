namespace Tallowen.Data.Tables.Checks;

/// <summary>Lists that the game walks by number, and names that its rules use as text.</summary>
internal sealed class ListRules : IContentCheck
{
    public IEnumerable<ContentProblem> Problems(GameDataSet data) =>
    [
        .. LevelsFollowTheirChapters(data),
        .. RowRules.Must(IsCounted(data.dailyRewardDataDictionary.Keys, 7), "The sign-in days must be 1 to 7"),
        .. data.dailyRewardDataDictionary.Values.Must(day => day.Rewards.Count == 1, "A sign-in day shows only its first reward, so it must have exactly one"),
        .. TipsAreCounted(),
        .. data.timeGachaboxDictionary.Values.Must(CanBeDrawn, box => $"{box.Config.type} draws from an empty list"),
        .. data.gachaboxDictionary.Values.Must(box => box.TotalWeight > 0 && box.SpecialTotalWeight > 0, box => $"{box.Config.Type} draws from an empty list"),
        .. data.questionItemDictionary.Where(group => group.Value.TotalWeight <= 0).Select(group => new ContentProblem($"{group.Key} has no question to draw")),
        .. data.phraseItemDictionary.Where(hero => hero.Value.TotalWeight <= 0).Select(hero => new ContentProblem($"{hero.Key} has nothing to say")),
        .. RowRules.Must(data.currencyItemDataDictionary.ContainsKey("DiamondOne"), "The rules give diamonds as DiamondOne, which is missing"),
        .. RowRules.Must(data.fragmentItemDataDictionary.ContainsKey("PetFood_Small"), "The rules give pet food as PetFood_Small, which is missing"),
        .. RowRules.Must(data.powerUpItemDataDictionary.ContainsKey("PowerUp_0"), "A run begins with PowerUp_0, which is missing"),
        .. RowRules.Must(
            data.playerAvaterItemList.Exists(picture => picture.iconName == "Icon_juese_touxiang_1"),
            "New players look like Icon_juese_touxiang_1, which is missing"),
    ];

    /// <summary>What is unlocked is compared by number, so a gap would lock the rest of the game.</summary>
    private static IEnumerable<ContentProblem> LevelsFollowTheirChapters(GameDataSet data)
    {
        var chapters = data.levelChapterDataDictionary.Values;
        var inChapters = chapters.OrderBy(chapter => chapter.ChapterID).SelectMany(chapter => chapter.levelIDs).ToList();
        return
        [
            .. RowRules.Must(IsCounted(data.levelChapterDataDictionary.Keys, chapters.Count), "The chapters must be numbered 1, 2, 3 without gaps"),
            .. RowRules.Must(
                inChapters.SequenceEqual(Enumerable.Range(1, data.levelDataDictionary.Count)),
                "The chapters' levels must run 1, 2, 3 without gaps over all levels"),
            .. data.levelDataDictionary.Values.Must(
                level => data.GetLevelChapterData(level.ChapterID)?.levelIDs.Contains(level.LevelID) == true,
                level => $"Level {level.LevelID} isn't in the list of its chapter {level.ChapterID}"),
        ];
    }

    private static IEnumerable<ContentProblem> TipsAreCounted()
    {
        var tips = DataManager.Instance.Load<SceneLoadTipsItemContainer>("Client/SceneLoadTipsItemData")?.SceneLoadTipsItems ?? [];
        return RowRules.Must(tips.Count > 1 && IsCounted(tips.Keys, tips.Count), "The loading tips must be numbered 1, 2, 3 without gaps");
    }

    private static bool IsCounted(IEnumerable<int> keys, int count) => keys.Order().SequenceEqual(Enumerable.Range(1, count));

    private static bool CanBeDrawn(TimeGachabox box) =>
        (box.Config.normalRandom == 0 || box.TotalWeight > 0) && (box.Config.specialRandom == 0 || box.SpecialTotalWeight > 0);
}
