/*
 * Keeps the game's rows in memory, so that an id, a number or an enum value leads to its row in
 * one lookup. The dictionaries and lists start empty and have to be filled before they are asked:
 * until then an indexer throws KeyNotFoundException and TryGetValue returns false. Rows name one
 * another by id, not by object, so following a reference takes a second lookup here, such as from
 * a level's ChapterID to its chapter. Other code reaches the set of the running game through
 * Instance.
 */
namespace Tallowen.Data.Tables;

/// <summary>All tables of the game, indexed by what their rows are asked for. Rows are shared: nobody changes them.</summary>
public sealed partial class GameDataSet
{
    /// <summary>
    /// Item ids are unique only among items of one kind, so the kind has to choose the dictionary
    /// before the id is looked up. String keys compare character by character, with case: "Gold"
    /// doesn't find "gold".
    /// </summary>
    public Dictionary<string, CurrencyItemData> currencyItemDataDictionary = [];
    /// <summary>
    /// A row's Extra is the id of another row in here. Test it for null before following it,
    /// because a dictionary throws on a null key.
    /// </summary>
    public Dictionary<string, HeartItemData> heartItemDataDictionary = [];
    public Dictionary<string, PowerUpItemData> powerUpItemDataDictionary = [];
    public Dictionary<string, PickUpItemData> pickUpItemDataDictionary = [];
    public Dictionary<string, PickUpItemUpgradeData> pickUpItemUpgradeDataDictionary = [];
    public Dictionary<string, FragmentItemData> fragmentItemDataDictionary = [];
    public Dictionary<string, CollectWayItemData> collectWayItemDictionary = [];
    public Dictionary<string, PackageItemData> packageItemDataDictionary = [];
    public Dictionary<string, FeatureUnlockItemData> featureUnlockItemDataDictionary = [];
    public Dictionary<string, SpecialItemData> specialItemDataDictionary = [];
    public Dictionary<int, ReviveItemData> reviveItemDataDictionary = [];
    public Dictionary<int, ShopItemData> shopItemDataDictionary = [];

    public Dictionary<string, CharacterItemData> characterItemDataDictionary = [];
    /// <summary>
    /// Holds the same row type as the dictionary by id above. Nothing links the two, so a character
    /// added to one is not found through the other.
    /// </summary>
    public Dictionary<CharacterEnum, CharacterItemData> characterItemEnumDictionary = [];
    public Dictionary<string, CharacterItemUpgradeData> characterItemUpgradeDataDictionary = [];
    public Dictionary<string, WeaponItemData> WeaponItemDataDictionary = [];
    public Dictionary<string, WeaponItemUpgradeData> WeaponItemUpgradeDataDictionary = [];
    public Dictionary<string, WeaponEvolveUpgradeData> WeaponItemStarUpgradeDataDictionary = [];
    public Dictionary<string, PetItemData> petItemDataDictionary = [];
    public Dictionary<string, PetItemUpgradeData> petItemUpgradeDataDictionary = [];
    public Dictionary<string, PetItemStarUpgradeData> petItemStarUpgradeDataDictionary = [];
    /// <summary>
    /// This and the next four share key and row type, so the compiler can't tell when one is used
    /// in place of another.
    /// </summary>
    public Dictionary<string, AccessoryItemData> accessoryDictionary = [];
    public Dictionary<string, AccessoryItemData> fashionAccessoryDictionary = [];
    public Dictionary<string, AccessoryItemData> headAccessoryDictionary = [];
    public Dictionary<string, AccessoryItemData> backAccessoryDictionary = [];
    public Dictionary<string, AccessoryItemData> shoesAccessoryDictionary = [];
    public Dictionary<string, ActiveSkillItemData> activeSkillItemDataDictionary = [];
    public Dictionary<string, PassivitySkillItemData> accessorySkillItemDataDictionary = [];
    public Dictionary<string, PetSkillData> petSkillItemDataDictionary = [];
    public Dictionary<SkillType, ActiveSkillInfoItemData> activeSkillInfoDataDictionary = [];
    public Dictionary<ModifyDataType, AbilitySkillInfoItemData> abilitySkillInfoDataDictionary = [];
    public Dictionary<string, AttackData> attackDataDictionary = [];

    public Dictionary<GachaboxType, Gachabox> gachaboxDictionary = [];
    public Dictionary<TimeGachaboxType, TimeGachabox> timeGachaboxDictionary = [];
    public Dictionary<string, AdvertisementItem> advertisementItemDictionary = [];
    /// <summary>
    /// Has room for one advertisement per category: a second one makes Add throw, and the indexer
    /// replaces the first.
    /// </summary>
    public Dictionary<AdCategory, AdvertisementItem> advertisementItemCategoryDictionary = [];

    /// <summary>
    /// Levels and ladder missions name their statistic by KPIType, and a config can name a second
    /// one in RelatedType, which is looked up here again.
    /// </summary>
    public Dictionary<KPIType, KPIConfig> kpiConfigDictionary = [];
    public Dictionary<int, StorylineMissionData> storylineMissionDataDictionary = [];
    public Dictionary<int, DailyMissionData> dailyMissionDataDictionary = [];
    /// <summary>
    /// The value is a list because several daily missions can share a type; a type without missions
    /// may have no entry at all.
    /// </summary>
    public Dictionary<DailyMissionType, List<DailyMissionData>> dailyMissionGroupDictionary = [];
    public Dictionary<int, AchievementMissionData> achievementMissionDataDictionary = [];
    public Dictionary<string, AchievementRewardData> achievementRewardDictionary = [];
    public Dictionary<int, StarMissionData> starMissionDataDictionary = [];
    public Dictionary<int, ActivityMissionData> activityMissionDataDictionary = [];
    public Dictionary<int, AchievementActivityMissionData> achievementActivityMissionDataDictionary = [];
    public Dictionary<int, TutorialMissionData> tutorialMissionDic = [];
    public Dictionary<int, FeatureUnlockMissionData> featureUnlockMissionDataDictionary = [];
    public Dictionary<int, DailyRewardData> dailyRewardDataDictionary = [];
    public Dictionary<int, VipData> vipDataDictionary = [];

    /// <summary>
    /// Chapters list their levels by id and levels name their chapter, so moving a level means
    /// changing both rows.
    /// </summary>
    public Dictionary<int, LevelChapterData> levelChapterDataDictionary = [];
    public Dictionary<int, LevelData> levelDataDictionary = [];
    /// <summary>
    /// Its rows carry a MissionID and a ChapterID, both int like the key, so a mix-up compiles and
    /// finds a wrong row or none.
    /// </summary>
    public Dictionary<int, LevelChapterStarItemData> levelChapterStarItemDataDictionary = [];
    public Dictionary<int, FpsSpawnConfigData> fpsSpawnConfigDictionary = [];
    public Dictionary<LadderTournamentGroup, LadderGroupData> ladderGroupDataDictionary = [];
    public Dictionary<string, LadderMissionData> ladderMissionDataDictionary = [];
    /// <summary>
    /// A group's RankRewardColumn turns a rank into a reward id, and that id leads to the rewards
    /// here.
    /// </summary>
    public Dictionary<string, LadderRewardData> ladderGroupRewardDictionary = [];

    public Dictionary<QuestionGroup, QuestionGachabox> questionItemDictionary = [];
    /// <summary>
    /// Each question group from here on has a field of its own, so a further group needs a new
    /// field as well as data.
    /// </summary>
    public Dictionary<string, QuestionItemData> questionGroupA = [];
    public Dictionary<string, QuestionItemData> questionGroupB = [];
    public Dictionary<string, QuestionItemData> questionGroupC = [];
    public Dictionary<string, QuestionItemData> questionGroupD = [];
    public Dictionary<string, QuestionItemData> questionGroupE = [];
    public Dictionary<CharacterEnum, CharacterPhraseItem> phraseItemDictionary = [];
    public Dictionary<string, CharacterPhraseItemData> phraseDictionaryPAV = [];
    public Dictionary<string, CharacterPhraseItemData> phraseDictionaryREN = [];
    public Dictionary<string, CharacterPhraseItemData> phraseDictionaryOB = [];
    public Dictionary<string, CharacterPhraseItemData> phraseDictionaryMIL = [];
    public Dictionary<string, CharacterPhraseItemData> phraseDictionaryTUD = [];

    public Dictionary<TutorialTrigger, TutorialItemData> tutorialItemDictionary = [];
    public Dictionary<string, LevelTutorialData> levelTutorialDictionary = [];
    /// <summary>
    /// A text row doesn't know its own key, so the key can't be read back from a row that was
    /// found.
    /// </summary>
    public Dictionary<string, HintTextItemData> hintTextItemDataDictionary = [];
    public Dictionary<InventoryResult, HintTextItemData> inventoryResultHintItemDictionary = [];
    public Dictionary<PurchaseResult, HintTextItemData> purchaseResultHintItemDictionary = [];
    public Dictionary<DailyRewardResult, HintTextItemData> dailyRewardResultHintItemDictionary = [];
    public Dictionary<GachaboxResult, HintTextItemData> gachaboxResultHintDictionary = [];
    public Dictionary<HeartResult, HintTextItemData> heartResultHintDictionary = [];
    public Dictionary<SelectionResult, HintTextItemData> selectionResultHintDictionary = [];
    public Dictionary<MissionResult, HintTextItemData> missionResultHintDictionary = [];
    public Dictionary<LevelResult, HintTextItemData> levelResultHintDictionary = [];
    public Dictionary<RankResult, HintTextItemData> rankResultDictionary = [];
    public Dictionary<AccountResult, HintTextItemData> accountResultDictionary = [];
    public Dictionary<FriendResult, HintTextItemData> friendResultDictionary = [];
    public Dictionary<PlatformType, HintTextItemData> PlatformTypeDictonary = [];

    /// <summary>
    /// A row holds just a price, so its position alone tells which purchase it belongs to; sorting
    /// or removing rows changes prices.
    /// </summary>
    public List<LevelConfig> levelConfigData = [];
    /// <summary>
    /// Null until it is assigned, unlike the collections around it.
    /// </summary>
    public Gachabox? dailyRewardGachaBox;
    /// <summary>
    /// Stays 0 until it is set, and an integer division or remainder by 0 throws.
    /// </summary>
    public int maxDailyRewardDays;
    public PlayerNameItemContainer playerNameItems = new();
    public List<PlayerAvaterItemData> playerAvaterItemList = [];

    private static readonly ClassLogger Logger = new(typeof(GameDataSet));
    private static readonly Log Log = new(typeof(GameDataSet));

    /// <summary>
    /// Asks RunningGame at each access and stores nothing, so a caller that keeps the result may
    /// hold the set of an earlier game.
    /// </summary>
    public static GameDataSet Instance => RunningGame.Get<GameDataSet>();
}
