/*
 * Fills the dictionaries in which the game looks up its data. Init takes a DataManager, then runs
 * one loader per subject; a loader fetches its containers through Load, which throws when a table
 * is missing, and turns their lists into dictionaries through Index or IndexSome. The loaders
 * don't use one another's results and must stay that way, because ReadAhead runs each of them
 * alone on an empty set. Try takes the same path on a set of its own with one table exchanged. The
 * field dm has to be set before the first loader is called.
 */
namespace Tallowen.Data.Tables;

public sealed partial class GameDataSet
{
    // The first screen needs the other processors.
    private const int MostReaders = 3;

    /// <summary>
    /// Null until Init or ReadAhead sets it. Load reads tables through it, and Index reports
    /// duplicate keys to its reader.
    /// </summary>
    private DataManager dm = null!;

    /// <summary>Loads and indexes all tables; a table that is missing ends it with an exception.</summary>
    public void Init() => Init(DataManager.Instance);

    /// <summary>The same unless they are there: who begins without the menus finds none yet.</summary>
    public void InitOnce()
    {
        // The levels stand for the whole set: IndexSome throws on an empty level table, so once
        // LoadLevels has passed, the count is above zero.
        if (levelDataDictionary.Count == 0) Init();
    }

    /// <summary>Fails as <see cref="Init()"/> does when the game couldn't begin with this table in place of its own.</summary>
    public static void Try(string path, Type type, byte[] table)
    {
        // A manager of its own has its own cache, so the table under trial doesn't replace the one
        // in Instance. Folder and format are copied because the other tables come from the same
        // files and PreLoad parses with FileFormat.
        var tables = new DataManager { ContentFolder = DataManager.Instance.ContentFolder, FileFormat = DataManager.Instance.FileFormat };
        // Has to come before Init: Load then finds the path in the cache and doesn't read the
        // packaged file. The type must be the one the loader asks for, such as LevelContainer for
        // "Common/LevelData"; with another one Load returns null and the trial fails as if the
        // table were missing.
        tables.PreLoad(path, type, table);
        // The set is dropped afterwards; what counts is whether an exception comes out.
        new GameDataSet().Init(tables);
    }

    /// <summary>Reads all tables ahead, on workers: the first game that asks for them then has them at once.</summary>
    public static void ReadAhead()
    {
        // The longest first; each reads what it needs, and what two need only one of them reads.
        Action<GameDataSet>[] parts =
        [
            static tables => tables.LoadLevels(), static tables => tables.LoadMissions(), static tables => tables.LoadHeroes(),
            static tables => tables.LoadTexts(), static tables => tables.LoadShop(), static tables => tables.LoadPhrasesAndQuestions(),
            static tables => tables.LoadItems(),
        ];
        // Holds the calling thread until all parts have ended, so it belongs on a thread that may
        // wait.
        Parallel.ForEach(parts, new ParallelOptions { MaxDegreeOfParallelism = MostReaders }, static part =>
        {
            // Caught inside the part, so that one broken table doesn't keep the others from being
            // read. An exception of another kind leaves the loop wrapped in an AggregateException.
            try
            {
                // Each part fills a set and a manager of its own, because their dictionaries
                // aren't made for several writers at once. Both are dropped when the part ends.
                part(new() { dm = new DataManager() });
            }
            catch (Exception exception) when (exception is InvalidDataException or BrokenTableException)
            {
                // The game will find the same and can tell the player.
            }
        });
    }

    private void Init(DataManager tables)
    {
        // Set first, as the loaders below need it. When the set is loaded already, they build
        // their dictionaries anew, except where LoadSkills and LoadTexts find theirs filled.
        dm = tables;
        LoadItems();
        LoadHeroes();
        LoadShop();
        LoadMissions();
        LoadLevels();
        LoadTexts();
        LoadPhrasesAndQuestions();
    }

    /// <summary>
    /// Plain Index is enough here: a list without rows gives an empty dictionary and loading goes
    /// on, whereas a missing file ends it in Load.
    /// </summary>
    private void LoadItems()
    {
        currencyItemDataDictionary = Index(Load<CurrencyItemContainer>("Common/CurrencyItemData").CurrencyItems, row => row.ItemID);
        heartItemDataDictionary = Index(Load<HeartItemContainer>("Common/HeartItemData").HeartItems, row => row.ItemID);
        powerUpItemDataDictionary = Index(Load<PowerUpItemContainer>("Common/PowerUpItemData").PowerUpItems, row => row.ItemID);
        packageItemDataDictionary = Index(Load<PackageItemContainer>("Common/PackageItemData").PackageItems, row => row.ItemID);
        specialItemDataDictionary = Index(Load<SpecialItemContainer>("Common/SpecialItemData").SpecialItems, row => row.ItemID);
        reviveItemDataDictionary = Index(Load<ReviveItemContainer>("Common/ReviveItemData").StoryLevelReviveItems, row => row.ItemID);

        // Items and their upgrades share a file but have a dictionary each, so an upgrade can
        // carry the ID of its item without counting as a duplicate.
        var pickUps = Load<PickUpItemContainer>("Common/PickUpItemData");
        pickUpItemDataDictionary = Index(pickUps.PickUpItems, row => row.ItemID);
        pickUpItemUpgradeDataDictionary = Index(pickUps.PickUpUpgradeItems, row => row.ItemID);

        var fragments = Load<FragmentItemContainer>("Common/FragmentItemData");
        fragmentItemDataDictionary = Index(fragments.FragmentItems, row => row.ItemID);
        collectWayItemDictionary = Index(fragments.CollectWayItems, row => row.ItemID);
    }

    private void LoadHeroes()
    {
        var heroes = Load<CharacterItemContainer>("Common/CharacterItemData");
        characterItemDataDictionary = Index(heroes.CharacterItems, row => row.ItemID);
        // The same row objects under a second key. Character has to be unique too: a second row
        // for the same hero is refused here even when its ItemID is new.
        characterItemEnumDictionary = Index(heroes.CharacterItems, row => row.Character);
        characterItemUpgradeDataDictionary = Index(heroes.CharacterUpgradeItems, row => row.ItemID);

        var weapons = Load<WeaponItemContainer>("Common/WeaponItemData");
        WeaponItemDataDictionary = Index(weapons.WeaponItems, row => row.ItemID);
        WeaponItemUpgradeDataDictionary = Index(weapons.WeaponUpgradeItems, row => row.ItemID);
        WeaponItemStarUpgradeDataDictionary = Index(weapons.WeaponEvolveUpgradeItems, row => row.ItemID);

        var pets = Load<PetItemContainer>("Common/PetItemData");
        petItemDataDictionary = Index(pets.PetItems, row => row.ItemID);
        petItemUpgradeDataDictionary = Index(pets.PetUpgradeItems, row => row.ItemID);
        petItemStarUpgradeDataDictionary = Index(pets.PetStarUpgradeItems, row => row.ItemID);

        LoadAccessories();
        LoadSkills();
    }

    private void LoadAccessories()
    {
        var table = Load<AccessoryContainer>("Common/AccessoryData");
        fashionAccessoryDictionary = IndexSlot(table.FashionItems, AccessoryType.Fashion);
        headAccessoryDictionary = IndexSlot(table.HeadItems, AccessoryType.Head);
        backAccessoryDictionary = IndexSlot(table.BackItems, AccessoryType.Back);
        shoesAccessoryDictionary = IndexSlot(table.ShoesItems, AccessoryType.Shoes);
        // Checks across the slots what IndexSlot checks within one. For an ID that stands in both
        // HeadItems and ShoesItems the head row counts here, because the lists are joined in this
        // order.
        accessoryDictionary = Index([.. table.FashionItems, .. table.HeadItems, .. table.BackItems, .. table.ShoesItems], row => row.ItemID);
    }

    private Dictionary<string, AccessoryItemData> IndexSlot(List<AccessoryItemData> rows, AccessoryType slot)
    {
        // The slot follows from the list that holds the row and overwrites the Type it had. This
        // changes the row itself, so accessoryDictionary, which holds the same objects, shows it
        // as well.
        foreach (var row in rows) row.Type = slot;
        return Index(rows, row => row.ItemID);
    }

    private void LoadSkills()
    {
        // Taken over as the dictionary it already is, without Index. It stands above the check, so
        // it is fetched again on a repeated Init.
        attackDataDictionary = Load<AttackDataContainer>("Client/AttackData").AttackDataItems;
        // Skills that are there are kept: a second Init on the same set indexes neither them nor
        // their texts again.
        if (activeSkillItemDataDictionary.Count > 0) return;

        var skills = Load<SkillItemContainer>("Common/SkillItemData");
        activeSkillItemDataDictionary = Index(skills.ActiveSkillItems, row => row.ItemID);
        accessorySkillItemDataDictionary = Index(skills.PassivitySkillItems, row => row.ItemID);
        // Keyed by SkillID, unlike the two above, so GetPetSkillData has to be given that and not
        // an ItemID.
        petSkillItemDataDictionary = Index(skills.PetSkillItems, row => row.SkillID);

        var texts = Load<SkillInfoItemContainer>("Client/SkillInfoItemData");
        // Texts are keyed by the kind of skill and not by item, so there is room for one text per
        // SkillType.
        activeSkillInfoDataDictionary = Index(texts.ActiveSkillInfoItems, row => row.SkillType);
        abilitySkillInfoDataDictionary = Index(texts.AbilitySkillInfoItems, row => row.SkillType);
    }

    private void LoadShop()
    {
        shopItemDataDictionary = Load<ShopItemContainer>("Common/ShopItemData").ShopItems;

        var boxes = Load<TimeGachaboxContainer>("Common/TimeGachaboxData");
        // A box needs three things of the same type: normal list, special list and config. A type
        // without an entry here isn't found by GetTimeGachabox.
        timeGachaboxDictionary = new()
        {
            [TimeGachaboxType.FreeGachabox] = Box(TimeGachaboxType.FreeGachabox, boxes.FreeGachabox, boxes.SpecialFreeGachabox),
            [TimeGachaboxType.CollectGachabox] = Box(TimeGachaboxType.CollectGachabox, boxes.CollectGachabox, boxes.SpecialCollectGachabox),
            [TimeGachaboxType.PurchaseGachaboxA] = Box(TimeGachaboxType.PurchaseGachaboxA, boxes.PurchaseGachaboxA, boxes.SpecialPurchaseGachaboxA),
            [TimeGachaboxType.PurchaseGachaboxB] = Box(TimeGachaboxType.PurchaseGachaboxB, boxes.PurchaseGachaboxB, boxes.SpecialPurchaseGachaboxB),
        };

        var draws = Load<GachaboxContainer>("Common/GachaboxData");
        // The tutorial draw gets its one list twice, so its special prizes are the normal ones.
        // The configs are a list here and not a dictionary as above: Find takes the first of a
        // type, and a repeated one isn't reported.
        gachaboxDictionary = new()
        {
            [GachaboxType.NormalPet] = Draw(GachaboxType.NormalPet, draws.NormalPet, draws.SpecialNormalPet),
            [GachaboxType.AdvancePet] = Draw(GachaboxType.AdvancePet, draws.AdvancePet, draws.SpecialAdvancePet),
            [GachaboxType.TutorialPet] = Draw(GachaboxType.TutorialPet, draws.TutorialPet, draws.TutorialPet),
        };

        // The same clips get two keys. A Category can stand for one clip only; a second clip of it
        // is refused there even if its ItemID is unique.
        var clips = Load<AdvertisementContainer>("Common/AdvertisementData").AdvertisementItems;
        advertisementItemDictionary = Index(clips, row => row.ItemID);
        advertisementItemCategoryDictionary = Index(clips, row => row.Category);

        TimeGachabox Box(TimeGachaboxType type, List<TimeGachaboxEntry> normal, List<TimeGachaboxEntry> special) =>
            new(normal, special, boxes.TimeGachaboxConfig.GetValueOrDefault(type) ?? throw Missing($"TimeGachaboxConfig has no {type}"));

        Gachabox Draw(GachaboxType type, List<GachaboxEntry> normal, List<GachaboxEntry> special) =>
            new(normal, special, draws.Configs.Find(row => row.Type == type) ?? throw Missing($"GachaboxData has no config for {type}"));
    }

    private void LoadMissions()
    {
        kpiConfigDictionary = Index(Load<KPIContainer>("Common/KPIData").Configs, row => row.Type);

        var missions = Load<MissionContainer>("Common/MissionData");
        dailyMissionDataDictionary = IndexSome(missions.DailyMissions, row => row.MissionID);
        // Grouped from the list, since several missions can share a type. Within a type the order
        // of the table is kept, and a type without missions has no entry.
        dailyMissionGroupDictionary = missions.DailyMissions.GroupBy(row => row.MissionType).ToDictionary(group => group.Key, group => group.ToList());
        achievementMissionDataDictionary = IndexSome(missions.AchievementMissions, row => row.MissionID);
        achievementRewardDictionary = Index(missions.AchievementMissionRewards, row => row.ItemID);
        starMissionDataDictionary = Index(missions.StarMissions, row => row.MissionID);
        activityMissionDataDictionary = IndexSome(missions.ActivityMissions, row => row.MissionID);
        achievementActivityMissionDataDictionary = IndexSome(missions.AchievementActivityMissions, row => row.MissionID);
        tutorialMissionDic = IndexSome(Load<TutorialMissionContainer>("Common/TutorialMissionData").MissionItems, row => row.MissionID);
        vipDataDictionary = Index(Load<PaymentMissionContainer>("Common/PaymentMission").VipConfigs, row => row.VipLevel);

        var signIn = Load<DailyRewardContainer>("Common/DailyRewardData");
        dailyRewardDataDictionary = IndexSome(signIn.DailyRewards, row => row.Day);
        // The highest day number, not the number of rows: days 1, 2 and 7 give 7. Max would throw
        // on an empty collection, which IndexSome has ruled out.
        maxDailyRewardDays = dailyRewardDataDictionary.Keys.Max();
        // The sign-in prizes use the same kind of box as the pet draws, with no special list and a
        // config of defaults, whose MultipleCount and SpecialCount are 0.
        dailyRewardGachaBox = new(signIn.DailyRewardTypeB, [], new GachaboxConfig());
    }

    private void LoadLevels()
    {
        var levels = Load<LevelContainer>("Common/LevelData");
        levelConfigData = levels.LevelConfigData;
        levelChapterDataDictionary = IndexSome(levels.LevelChapters, row => row.ChapterID);
        // InitOnce looks at this dictionary to tell whether the set is loaded.
        levelDataDictionary = IndexSome(levels.Levels, row => row.LevelID);
        // Keyed by MissionID, which GetLevelChapterStarItemData takes under the name itemID.
        levelChapterStarItemDataDictionary = Index(levels.LevelChapterStarItems, row => row.MissionID);
        fpsSpawnConfigDictionary = Index(Load<FpsSpawnConfigContainer>("Client/FpsSpawnData").ConfigData, row => row.LevelID);

        var ladder = Load<LadderTournamentContainer>("Common/LadderTournament");
        ladderGroupDataDictionary = Index(ladder.Groups, row => row.Group);
        ladderMissionDataDictionary = Index(ladder.Missions, row => row.MissionID);
        ladderGroupRewardDictionary = Index(ladder.Rewards, row => row.RewardID);
    }

    private void LoadTexts()
    {
        // Texts that are there are kept. The dictionary checked is set after the last Load below,
        // so an attempt that ends at a missing table leaves it empty and the next one starts over.
        if (hintTextItemDataDictionary.Count > 0) return;

        var hints = Load<TutorialItemContainer>("Client/TutorialItemData");
        tutorialItemDictionary = hints.TutorialItems;
        levelTutorialDictionary = hints.LevelTutorialItems;
        playerAvaterItemList = Load<PlayerAvaterItemContainer>("Client/PlayerAvaterItemData").AvaterItems;
        playerNameItems = Load<PlayerNameItemContainer>("Client/PlayerNameItemData");

        var texts = Load<HintTextItemContainer>("Client/HintTextItemData");
        // These come from the table as dictionaries, so they are taken over without Index and its
        // check for duplicates.
        hintTextItemDataDictionary = texts.HintTextItems;
        inventoryResultHintItemDictionary = texts.InventoryResultHintItems;
        purchaseResultHintItemDictionary = texts.PurchaseResultHintItems;
        dailyRewardResultHintItemDictionary = texts.DailyRewardResultHintItems;
        gachaboxResultHintDictionary = texts.GachaboxResultHintItems;
        heartResultHintDictionary = texts.HeartResultHintItems;
        selectionResultHintDictionary = texts.SelectionResultHintItems;
        missionResultHintDictionary = texts.MissionResultHintItems;
        levelResultHintDictionary = texts.LevelResultHintItems;
        rankResultDictionary = texts.RankResultHintItems;
        accountResultDictionary = texts.AccountResultHintItems;
        friendResultDictionary = texts.FriendResultItems;
        PlatformTypeDictonary = texts.PlatformTypeItems;
    }

    private void LoadPhrasesAndQuestions()
    {
        var phrases = Load<PhraseContainer>("Common/CharacterPhraseItemData");
        // Has to be renewed before the calls below, since Phrases adds to it besides returning a
        // dictionary; done after them, it would lose the heroes.
        phraseItemDictionary = [];
        phraseDictionaryPAV = Phrases(CharacterEnum.MC_PAV, phrases.PAVPhraseItems);
        phraseDictionaryREN = Phrases(CharacterEnum.MC_REN, phrases.RENPhraseItems);
        phraseDictionaryOB = Phrases(CharacterEnum.MC_OB, phrases.OBPhraseItems);
        phraseDictionaryMIL = Phrases(CharacterEnum.MC_MIL, phrases.MILPhraseItems);
        phraseDictionaryTUD = Phrases(CharacterEnum.MC_TUD, phrases.TUDPhraseItems);

        var questions = Load<QuestionContainer>("Common/QuestionData");
        // The same order as for the phrases: Questions fills this one as it goes.
        questionItemDictionary = [];
        questionGroupA = Questions(QuestionGroup.GroupA, questions.QuestionItemA);
        questionGroupB = Questions(QuestionGroup.GroupB, questions.QuestionItemB);
        questionGroupC = Questions(QuestionGroup.GroupC, questions.QuestionItemC);
        questionGroupD = Questions(QuestionGroup.GroupD, questions.QuestionItemD);
        questionGroupE = Questions(QuestionGroup.GroupE, questions.QuestionItemE);
    }

    private Dictionary<string, CharacterPhraseItemData> Phrases(CharacterEnum hero, List<CharacterPhraseItemData> rows)
    {
        // The whole list goes into one object for GetPhraseItem; the same rows by ID go back to
        // the caller, for GetPhraseItemData.
        phraseItemDictionary[hero] = new(rows, hero);
        return Index(rows, row => row.ItemID);
    }

    private Dictionary<string, QuestionItemData> Questions(QuestionGroup group, List<QuestionItemData> rows)
    {
        // GetQuestionGachabox reads this entry, GetQuestionItemData the returned index.
        questionItemDictionary[group] = new(rows);
        return Index(rows, row => row.ItemID);
    }

    /// <summary>
    /// DataManager gives null for a missing file and for a path loaded as another type; both end in
    /// the same exception. A path therefore has to be asked for with one type throughout.
    /// </summary>
    private T Load<T>(string path)
        where T : class => dm.Load<T>(path) ?? throw Missing($"the table {path} is missing");

    /// <summary>For tables that the player's records follow: without a row they would lose all that he has reached.</summary>
    private Dictionary<TKey, TRow> IndexSome<TKey, TRow>(List<TRow> rows, Func<TRow, TKey> keyOf)
        where TKey : notnull
        where TRow : class => rows.Count > 0 ? Index(rows, keyOf) : throw Missing($"there is no {typeof(TRow).Name}");

    /// <summary>Of two rows with the same key the first one counts.</summary>
    private Dictionary<TKey, TRow> Index<TKey, TRow>(List<TRow> rows, Func<TRow, TKey> keyOf)
        where TKey : notnull
        where TRow : class
    {
        var index = new Dictionary<TKey, TRow>(rows.Count);
        foreach (var row in rows)
        {
            // Rows with the keys 5, 7 and 5 give two entries, and the third row goes to Refuse
            // with the reason.
            if (!index.TryAdd(keyOf(row), row)) dm.Reader.Refuse(row, $"another {typeof(TRow).Name} has the key {keyOf(row)}");
        }

        return index;
    }

    /// <summary>
    /// Only builds the exception, so that callers can put it behind "?? throw". ReadAhead catches
    /// this type, so a change of it concerns that filter too.
    /// </summary>
    private static InvalidDataException Missing(string what) => new($"The game can't start without its tables: {what}");
}
