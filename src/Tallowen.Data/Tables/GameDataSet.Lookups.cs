/*
 * Finds rows in the dictionaries that Init fills, by ID, number or enum value; the getters by key
 * return the stored object itself, not a copy. They go through Find or FindOrTell, which differ in
 * how they log a miss, while HasItem, GetLadderGroupData, GetPhraseItemData and
 * GetQuestionItemData answer a miss silently. Result texts go through TextOf, which falls back on
 * the name of the value. GetWeaponParts and GetSubstitute combine several rows to work out what a
 * duplicate is worth. Nothing here changes a dictionary, so Init has to run first.
 */
namespace Tallowen.Data.Tables;

// A key without a row is told to the log and gives null: the caller decides what that means.
public sealed partial class GameDataSet
{
    /// <summary>Whether there is such a thing to give.</summary>
    public bool HasItem(ItemType type, string? itemID) => itemID is not null && type switch
    {
        ItemType.Currency => currencyItemDataDictionary.ContainsKey(itemID),
        ItemType.Heart => heartItemDataDictionary.ContainsKey(itemID),
        ItemType.Character => characterItemDataDictionary.ContainsKey(itemID),
        ItemType.PowerUpItem => powerUpItemDataDictionary.ContainsKey(itemID),
        ItemType.PickUpItem => pickUpItemDataDictionary.ContainsKey(itemID),
        ItemType.Weapon => WeaponItemDataDictionary.ContainsKey(itemID),
        ItemType.Pet => petItemDataDictionary.ContainsKey(itemID),
        ItemType.Fragment => fragmentItemDataDictionary.ContainsKey(itemID),
        ItemType.Package => packageItemDataDictionary.ContainsKey(itemID),
        ItemType.FeatureUnlock => featureUnlockItemDataDictionary.ContainsKey(itemID),
        ItemType.SpecialItem => specialItemDataDictionary.ContainsKey(itemID),
        ItemType.Accessory => accessoryDictionary.ContainsKey(itemID),
        _ => false,
    };

    /// <summary>
    /// A null itemID is allowed here and in the getters like it: it counts as a miss, is logged and
    /// gives null.
    /// </summary>
    public CurrencyItemData? GetCurrencyItemData(string? itemID) => Find(currencyItemDataDictionary, itemID, "Invalid itemID {0}");

    /// <summary>
    /// Goes straight to the ID; the overload that takes a PackageCategoryFlag searches the same
    /// rows one by one.
    /// </summary>
    public PackageItemData? GetPackageItemData(string? itemID) => Find(packageItemDataDictionary, itemID, "Invalid itemID {0}");

    public FeatureUnlockItemData? GetFeatureUnlockItemData(string? itemID) => Find(featureUnlockItemDataDictionary, itemID, "Invalid itemID {0}");

    /// <summary>
    /// GetWeaponParts asks this for each cost of a weapon to tell weapon parts from other
    /// materials. A cost whose ItemID is no fragment leaves a warning here and isn't counted.
    /// </summary>
    public FragmentItemData? GetFragmentItemData(string? itemID) => Find(fragmentItemDataDictionary, itemID, "Invalid itemID {0}");

    public PowerUpItemData? GetPowerUpItemData(string? itemID) => Find(powerUpItemDataDictionary, itemID, "Invalid itemID {0}");

    public PickUpItemData? GetPickUpItemData(string? itemID) => Find(pickUpItemDataDictionary, itemID, "Invalid itemID {0}");

    /// <summary>
    /// The ID is looked up among the upgrade rows, apart from the items: an item without upgrades
    /// is found by GetPickUpItemData and gives null here.
    /// </summary>
    public PickUpItemUpgradeData? GetPickUpItemUpgradeData(string? itemID) => Find(pickUpItemUpgradeDataDictionary, itemID, "Invalid itemID {0}");

    public CharacterItemData? GetCharacterItemData(string? itemID) => Find(characterItemDataDictionary, itemID, "Invalid itemID {0}");

    public CharacterItemUpgradeData? GetCharacterItemUpgradeData(string? itemID) => Find(characterItemUpgradeDataDictionary, itemID, "Invalid itemID {0}");

    public WeaponItemData? GetWeaponItemData(string? itemID) => Find(WeaponItemDataDictionary, itemID, "Invalid itemID {0}");

    public WeaponItemUpgradeData? GetWeaponItemUpgradeData(string? itemID) => Find(WeaponItemUpgradeDataDictionary, itemID, "Invalid itemID {0}");

    /// <summary>
    /// GetWeaponParts adds up the costs in the stages of this row: 10, 20 and 30 of the same weapon
    /// part make one reward of 60. If the stages name different weapon parts, the sum of the one
    /// met first is returned. A weapon without a row has no stages to add up.
    /// </summary>
    public WeaponEvolveUpgradeData? GetWeaponEvolveUpgradeData(string? itemID) => Find(WeaponItemStarUpgradeDataDictionary, itemID, "Invalid itemID {0}");

    /// <summary>All the parts that take the weapon to its last stage: what a second copy of it is worth.</summary>
    public Reward? GetWeaponParts(string? itemID) =>
        (from cost in GetWeaponEvolveUpgradeData(itemID)?.CostFramentColumn.SelectMany(stage => stage.Costs) ?? []
         where GetFragmentItemData(cost.ItemID)?.Type == FragmentType.Weapon
         group cost.Price by cost.ItemID into parts
         select new Reward(ItemType.Fragment, parts.Key, parts.Sum())).FirstOrDefault();

    /// <summary>What comes in place of a weapon or pet that the player has already; null for what he can have twice.</summary>
    public Reward? GetSubstitute(ItemType type, string? itemID) => type switch
    {
        ItemType.Weapon => GetWeaponParts(itemID),
        ItemType.Pet when GetPetItemData(itemID) is { } pet => new(ItemType.Fragment, pet.ConvertFragmentID, pet.ConvertFragmentAmount),
        _ => null,
    };

    /// <summary>
    /// GetSubstitute takes ConvertFragmentID and ConvertFragmentAmount from this row. For an
    /// unknown pet its pattern doesn't match, so the answer is null, after a warning from here.
    /// </summary>
    public PetItemData? GetPetItemData(string? itemID) => Find(petItemDataDictionary, itemID, "Invalid itemID {0}");

    public PetItemUpgradeData? GetPetItemUpgradeData(string? itemID) => Find(petItemUpgradeDataDictionary, itemID, "Invalid itemID {0}");

    public PetItemStarUpgradeData? GetPetItemStarUpgradeData(string? itemID) => Find(petItemStarUpgradeDataDictionary, itemID, "Invalid itemID {0}");

    public SpecialItemData? GetSpecialItemData(string? itemID) => Find(specialItemDataDictionary, itemID, "Invalid itemID {0}");

    public AdvertisementItem? GetAdvertisementItemData(string? itemID) => Find(advertisementItemDictionary, itemID, "Invalid itemID {0}");

    public AccessoryItemData? GetAccessoryData(string? itemID) => Find(accessoryDictionary, itemID, "Invalid itemID {0}");

    /// <summary>
    /// A miss is written at Error, the highest level that a getter here passes to FindOrTell.
    /// </summary>
    public CollectWayItemData? GetCollectWayItemData(string? itemID) => FindOrTell(collectWayItemDictionary, itemID, "Invalid itemID {0}", LogLevel.Error);

    public ShopItemData? GetShopItemData(int id) => Find(shopItemDataDictionary, id, "Invalid ShopItem ID {0}");

    public HeartItemData? GetHeartItemData(string? itemID) => Find(heartItemDataDictionary, itemID, "Invalid HeartItem ID {0}");

    /// <summary>
    /// Reads a second index over the same rows, so the hero found by enum is the same object as the
    /// one found by ID.
    /// </summary>
    public CharacterItemData? GetCharacterItemData(CharacterEnum type) => Find(characterItemEnumDictionary, type, "Invalid CharacterEnum {0}");

    public Gachabox? GetGachabox(GachaboxType type) => Find(gachaboxDictionary, type, "Invalid GachaboxType {0}");

    public StorylineMissionData? GetStorylineMissionData(int missionID) => Find(storylineMissionDataDictionary, missionID, "Invalid mission ID {0}");

    public DailyMissionData? GetDailyMissionData(int missionID) => Find(dailyMissionDataDictionary, missionID, "Invalid mission ID {0}");

    public AchievementMissionData? GetAchievementMissionData(int missionID) => Find(achievementMissionDataDictionary, missionID, "Invalid mission ID {0}");

    /// <summary>
    /// Keyed by the text ItemID of the reward, although the message speaks of a mission ID.
    /// </summary>
    public AchievementRewardData? GetAchievementRewardData(string? itemID) => Find(achievementRewardDictionary, itemID, "Invalid mission ID {0}");

    public StarMissionData? GetStarMissionData(int missionID) => Find(starMissionDataDictionary, missionID, "Invalid mission ID {0}");

    public ActivityMissionData? GetActivityMissionData(int missionID) => Find(activityMissionDataDictionary, missionID, "Invalid mission ID {0}");

    public AchievementActivityMissionData? GetAchievementActivityMissionData(int missionID) =>
        Find(achievementActivityMissionDataDictionary, missionID, "Invalid mission ID {0}");

    public VipData? GetVipData(int level) => Find(vipDataDictionary, level, "Invalid level ID {0}");

    public KPIConfig? GetKPIConfig(KPIType type) => Find(kpiConfigDictionary, type, "Invalid kpi type {0}");

    /// <summary>
    /// The same lookup as GetKPIConfig; only the wording of the message differs.
    /// </summary>
    public KPIConfig? GetKPIConfigData(KPIType type) => Find(kpiConfigDictionary, type, "Invalid type: {0}");

    /// <summary>
    /// The key is the ChapterID of the row, so the argument has to be a chapter number and not the
    /// number of a level.
    /// </summary>
    public LevelChapterData? GetLevelChapterData(int levelID) => Find(levelChapterDataDictionary, levelID, "Invalid level ID {0}");

    public LevelData? GetLevelData(int levelID) => Find(levelDataDictionary, levelID, "Invalid level ID {0}");

    /// <summary>
    /// Gives the same row as GetLevelData; the difference is that a miss goes through FindOrTell at
    /// Warn.
    /// </summary>
    public LevelData? GetLeveData(int levelID) => FindOrTell(levelDataDictionary, levelID, "Invalid levelID {0}", LogLevel.Warn);

    /// <summary>
    /// The argument is compared with the MissionID of the rows, by which LoadLevels indexes them.
    /// </summary>
    public LevelChapterStarItemData? GetLevelChapterStarItemData(int itemID) => Find(levelChapterStarItemDataDictionary, itemID, "Invalid level ID {0}");

    public DailyRewardData? GetDailyRewardData(int day) => Find(dailyRewardDataDictionary, day, "Invalid day {0}");

    /// <summary>
    /// Reads the same index as GetDailyRewardData, so itemID is a Day here; only the logging of a
    /// miss differs.
    /// </summary>
    public DailyRewardData? GetDailyRewardItemData(int itemID) => FindOrTell(dailyRewardDataDictionary, itemID, "Invalid type {0}", LogLevel.Warn);

    public FeatureUnlockMissionData? GetFeatureUnlockMissionData(int missionID) => Find(featureUnlockMissionDataDictionary, missionID, "Invalid missionID {0}");

    public ReviveItemData? GetReviveItemData(int itemID) => Find(reviveItemDataDictionary, itemID, "Invalid itemID {0}");

    public TutorialMissionData? GetTutorialData(int missionID) => Find(tutorialMissionDic, missionID, "Invalid missionID {0}");

    public TimeGachabox? GetTimeGachabox(TimeGachaboxType type) => Find(timeGachaboxDictionary, type, "Invalid Time Gachabox Type {0}");

    public ActiveSkillItemData? GetActiveSkillItemData(string? itemID) =>
        FindOrTell(activeSkillItemDataDictionary, itemID, "Invalid itemID {0}", LogLevel.Warn);

    public PassivitySkillItemData? GetAccessorySkillItemData(string? itemID) =>
        FindOrTell(accessorySkillItemDataDictionary, itemID, "Invalid itemID {0}", LogLevel.Warn);

    public ActiveSkillInfoItemData? GetActiveSkillInfoItemData(SkillType type) =>
        FindOrTell(activeSkillInfoDataDictionary, type, "Invalid SkillType {0}", LogLevel.Warn);

    public AbilitySkillInfoItemData? GetAbilitySkillInfoItemData(ModifyDataType type) =>
        FindOrTell(abilitySkillInfoDataDictionary, type, "Invalid ModifyDataType {0}", LogLevel.Warn);

    /// <summary>
    /// Category is a key of its own with one clip each, so this gives the first clip of the
    /// category in the table.
    /// </summary>
    public AdvertisementItem? GetAdvertisementItemData(AdCategory category) => Find(advertisementItemCategoryDictionary, category, "Invalid AdCategory {0}");

    /// <summary>
    /// Gives the object built from all phrases of a hero; for a single phrase use
    /// GetPhraseItemData.
    /// </summary>
    public CharacterPhraseItem? GetPhraseItem(CharacterEnum type) => Find(phraseItemDictionary, type, "Invalid characterEnum {0}");

    /// <summary>
    /// Gives the box built from all questions of a group; for a single question use
    /// GetQuestionItemData.
    /// </summary>
    public QuestionGachabox? GetQuestionGachabox(QuestionGroup group) => Find(questionItemDictionary, group, "Invalid QuestionGroup {0}");

    /// <summary>
    /// Keyed by LevelID. A level without a bow episode gives null and a warning, so ask only where
    /// an episode is expected.
    /// </summary>
    public FpsSpawnConfigData? GetSpawnConfigData(int levelID) => Find(fpsSpawnConfigDictionary, levelID, "Invalid levelID {0}");

    public AttackData? GetAttackData(string? attackDataID) => FindOrTell(attackDataDictionary, attackDataID, "Invalid attack data ID {0}", LogLevel.Info);

    /// <summary>
    /// Expects the SkillID of the row, not an ItemID; a miss is written at Info.
    /// </summary>
    public PetSkillData? GetPetSkillData(string? SkillID) => FindOrTell(petSkillItemDataDictionary, SkillID, "Invalid pet skill ID {0}", LogLevel.Info);

    public LadderRewardData? GetLadderRewardData(string? itemID) => FindOrTell(ladderGroupRewardDictionary, itemID, "Invalid item id {0}", LogLevel.Info);

    public LadderMissionData? GetLadderMissionData(string? itemID) => FindOrTell(ladderMissionDataDictionary, itemID, "Invalid item id {0}", LogLevel.Info);

    /// <summary>
    /// Looks directly into the dictionary, so a group without a row gives null and leaves no trace
    /// in the log.
    /// </summary>
    public LadderGroupData? GetLadderGroupData(LadderTournamentGroup group) => ladderGroupDataDictionary.GetValueOrDefault(group);

    /// <summary>
    /// A miss is logged by GetTimeGachabox. A box that is found was built with a config, since
    /// LoadShop throws without one.
    /// </summary>
    public TimeGachaboxConfig? GetTimeGachaboxConfig(TimeGachaboxType type) => GetTimeGachabox(type)?.Config;

    /// <summary>The first package of this category.</summary>
    public PackageItemData? GetPackageItemData(PackageCategoryFlag category)
    {
        // There is no index by category, so the packages are gone through until one fits. The
        // whole value is compared and not single bits: a package with the value 3 isn't found by
        // asking for 1.
        foreach (var package in packageItemDataDictionary.Values)
        {
            if (package.ItemCategory == category) return package;
        }

        // Reached only when no package fits, including when there are no packages.
        Logger.Warn("Invalid PackageCategoryFlag {0}", category);
        return null;
    }

    /// <summary>
    /// Two steps, the dictionary of the hero and then the phrase in it. An unknown hero or phrase
    /// gives null without a log entry; itemID must not be null, because the dictionary throws on a
    /// null key.
    /// </summary>
    public CharacterPhraseItemData? GetPhraseItemData(CharacterEnum type, string itemID) => PhrasesOf(type)?.GetValueOrDefault(itemID);

    /// <summary>
    /// Works as GetPhraseItemData does, with the group in place of the hero, and has the same
    /// demand on itemID.
    /// </summary>
    public QuestionItemData? GetQuestionItemData(QuestionGroup group, string itemID) => QuestionsOf(group)?.GetValueOrDefault(itemID);

    /// <summary>The text of a key; empty when there is none.</summary>
    public static string GetHintText(string? itemID) =>
        Find(Instance.hintTextItemDataDictionary, itemID, "HintText {0} is not exist.")?.ItemText ?? "";

    /// <summary>
    /// The result enums have a dictionary of texts each, filled by LoadTexts. Since TextOf puts in
    /// the name of the value, the caller gets something to show even for a result that the table
    /// leaves out, and nothing is logged.
    /// </summary>
    public string GetInventoryResultHintText(InventoryResult result) => TextOf(inventoryResultHintItemDictionary, result);

    public string GetPurchaseResultHintText(PurchaseResult result) => TextOf(purchaseResultHintItemDictionary, result);

    public string GetDailyRewardResultHintText(DailyRewardResult result) => TextOf(dailyRewardResultHintItemDictionary, result);

    public string GetGachaboxResultHintText(GachaboxResult result) => TextOf(gachaboxResultHintDictionary, result);

    public string GetHeartResultHintText(HeartResult result) => TextOf(heartResultHintDictionary, result);

    public string GetSelectionResultHintText(SelectionResult result) => TextOf(selectionResultHintDictionary, result);

    public string GetMissionResultHintText(MissionResult result) => TextOf(missionResultHintDictionary, result);

    public string GetLevelResultHintText(LevelResult result) => TextOf(levelResultHintDictionary, result);

    public string GetRankResultHintText(RankResult result) => TextOf(rankResultDictionary, result);

    public string GetAccountResultHintItems(AccountResult result) => TextOf(accountResultDictionary, result);

    public string GetFriendResultHintItems(FriendResult result) => TextOf(friendResultDictionary, result);

    /// <summary>
    /// Not an outcome but a platform, yet it falls back in the same way: a type without a text
    /// shows its enum name.
    /// </summary>
    public string GetPlatformTypeItems(PlatformType type) => TextOf(PlatformTypeDictonary, type);

    /// <summary>An outcome without a text shows its name.</summary>
    private static string TextOf<TResult>(Dictionary<TResult, HintTextItemData> texts, TResult result)
        where TResult : struct, Enum => texts.TryGetValue(result, out var text) ? text.ItemText : result.ToString();

    /// <summary>
    /// Has to match the heroes in LoadPhrasesAndQuestions: one added there needs a field and a case
    /// here, or GetPhraseItemData finds none of its phrases while GetPhraseItem does.
    /// </summary>
    private Dictionary<string, CharacterPhraseItemData>? PhrasesOf(CharacterEnum type) => type switch
    {
        CharacterEnum.MC_PAV => phraseDictionaryPAV,
        CharacterEnum.MC_REN => phraseDictionaryREN,
        CharacterEnum.MC_OB => phraseDictionaryOB,
        CharacterEnum.MC_MIL => phraseDictionaryMIL,
        CharacterEnum.MC_TUD => phraseDictionaryTUD,
        _ => null,
    };

    /// <summary>
    /// Has to match the groups in LoadPhrasesAndQuestions in the same way; a group without a case
    /// gives null.
    /// </summary>
    private Dictionary<string, QuestionItemData>? QuestionsOf(QuestionGroup group) => group switch
    {
        QuestionGroup.GroupA => questionGroupA,
        QuestionGroup.GroupB => questionGroupB,
        QuestionGroup.GroupC => questionGroupC,
        QuestionGroup.GroupD => questionGroupD,
        QuestionGroup.GroupE => questionGroupE,
        _ => null,
    };

    /// <summary>
    /// The message is a pattern in which {0} stands for the key. For number and enum keys TKey? is
    /// the plain type, so they can't be null, and 0 is looked up like any other key.
    /// </summary>
    private static TRow? Find<TKey, TRow>(Dictionary<TKey, TRow> index, TKey? key, string missing)
        where TKey : notnull
        where TRow : class
    {
        // The null check has to come first, as TryGetValue throws on a null key. With it, null
        // ends in the same warning as an unknown key.
        if (key is not null && index.TryGetValue(key, out var row)) return row;
        Logger.Warn(missing, key);
        return null;
    }

    /// <summary>For keys whose absence should be seen without asking for it.</summary>
    private static TRow? FindOrTell<TKey, TRow>(Dictionary<TKey, TRow> index, TKey? key, string missing, LogLevel level)
        where TKey : notnull
        where TRow : class
    {
        // Finds a row just as Find does; the two part only when there is none.
        if (key is not null && index.TryGetValue(key, out var row)) return row;
        // The level is asked first, so that no message is put together for a level that is
        // switched off.
        if (Log.IsOn(level)) Log.Write(level, Format.Safe(missing, key));
        return null;
    }
}
