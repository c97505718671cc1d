using Tallowen.Server;
using Tallowen.Server.Testing;

namespace Tallowen.Tools.Careers;

/// <summary>
/// Shows how fast a player gets on: he plays until his stamina is gone, wins the more often the better his weapon fits the level,
/// and spends what he earns on weapon, hero and pet, and every other day on something that he hasn't got yet.
/// </summary>
/// <param name="game">The rules that he plays by.</param>
/// <param name="seed">Another one has other luck.</param>
public sealed class AveragePlayer(ServerGame game, int seed)
{
    private const int SerialOpensAt = 7;
    private const int DiamondBox = 7;

    /// <summary>An offer of the shop: half of what he can hold.</summary>
    private const int PotOfTea = 202;

    /// <summary>Metres of the serial until another place begins.</summary>
    private const int PlaceLength = 1500;

    /// <summary>Who knows a road runs it better: that much of what a sharp player has over him, for each run before.</summary>
    private const float SkillOfRun = 0.15f;

    private const float MostSkill = 0.5f;
    private const float NearlyAsStrong = 0.85f;

    private readonly Dictionary<string, RoadOffer> roads = [];

    /// <summary>How often he has run each episode.</summary>
    private readonly Dictionary<int, int> runs = [];
    private readonly RandomStream luck = new(seed);
    private readonly DateTime firstDay = game.Now.Date;
    private readonly HashSet<string> known = [.. Belongings(game)];
    private long earned;
    private int bestDistance;
    private DateTime lastSerial;
    private DateTime lastWish;

    private static GameDataSet Tables => GameDataSet.Instance;

    private CharacterItem Hero => game.Inventory.GetCharacterItem(game.Player.SelectedCharacter)!;

    private WeaponItem Weapon => game.Inventory.GetWeaponItem(Hero.SelectedWeapon)!;

    /// <summary>Plays until the stamina doesn't suffice for another run; who is winning then buys a pot of tea, if he has the diamonds.</summary>
    public void Sit()
    {
        Ask(s => s.ClaimDailyReward());
        OpenBoxes();
        Ask(s => s.OpenGachabox(GachaboxType.NormalPet));
        while (Ask(s => s.PayTimeGachabox(DiamondBox))) Ask(s => s.ClaimTimeGachabox(DiamondBox));
        if (game.Inventory.PetItems.Keys.FirstOrDefault() is { } pet) Ask(s => s.SelectPet(pet, false));

        var losses = 0;
        while (Run(ref losses)) Spend();
        if (losses == 0 && Ask(static s => s.BuyShopItem(PotOfTea)))
            while (Run(ref losses)) Spend();
        Claim();
        OpenBoxes();
        Spend();
    }

    /// <summary>One line on the day so far, and one on what it brought for the first time.</summary>
    public string SumUp()
    {
        var levels = game.State.LevelStates.Values;
        var frontier = Tables.GetLevelData(Math.Min(game.State.UnlockedLevels, Tables.levelDataDictionary.Count))!;
        var text = $"day {(game.Now.Date - firstDay).Days + 1}: {levels.Count(level => level.BestStarLevel > 0)} episodes, {game.State.LevelStarAmount} stars, "
            + $"earned {earned} gold, left {game.Player.Gold} gold and {game.Player.Diamond} diamonds, attack {AttackOf(Weapon)} of {frontier.adviceAttack}, "
            + $"hero {Hero.Level}, pet {game.Inventory.GetPetItem(game.Player.SelectedPet)?.Level ?? 0}, serial {bestDistance} m";
        earned = 0;
        string[] news = [.. Belongings(game)
            .Concat(Enumerable.Range(1, 1 + (bestDistance / PlaceLength)).Select(static place => $"place {place} of the serial")).Where(known.Add)];
        return $"{text}\n       new: {(news.Length == 0 ? "nothing" : string.Join(", ", news))}";
    }

    /// <summary>All that a player is glad to have for the first time.</summary>
    private static IEnumerable<string> Belongings(ServerGame game) =>
    [
        .. game.State.LevelStates.Values.Where(static level => level.BestStarLevel > 0).Select(static level => $"episode {level.LevelID}"),
        .. game.Inventory.CharacterItems.Keys, .. game.Inventory.PetItems.Keys, .. game.Inventory.AccessoryItems.Keys,
        .. game.Inventory.WeaponItems.Values.SelectMany(static weapon => Enumerable.Range(1, weapon.StarLevel)
            .Select(stage => $"{weapon.ItemID} stage {stage}")),
    ];

    private static float AttackOf(WeaponItem weapon) =>
        Tables.GetWeaponItemUpgradeData(weapon.ItemID)!.Attack.GetValue(weapon.Level)
            + Tables.GetWeaponEvolveUpgradeData(weapon.ItemID)!.Attack.GetValue(weapon.StarLevel);

    private bool Ask(Action<IServerService> request)
    {
        var before = game.Player.Gold;
        var isDone = game.ResultOf(request) is Enum result && Convert.ToInt32(result) == 0;
        earned += Math.Max(0, game.Player.Gold - before);
        return isDone;
    }

    private bool Run(ref int losses)
    {
        // A gate that lacks a few stars opens for a few diamonds.
        Ask(s => s.UnlockLevelChapter(Tables.GetLevelData(game.State.UnlockedLevels)!.ChapterID + 1));
        var frontier = game.State.GetLevelState(game.State.UnlockedLevels);
        if (frontier is { BestStarLevel: LevelStarNumber.None, ChallengeCount: > 0 } && losses < 2) return RunStory(frontier, ref losses);
        if (game.State.UnlockedLevels >= SerialOpensAt && lastSerial != game.Now.Date && Ask(s => s.StartEndlessLevel())) return RunSerial();

        // Goes back to what he wins by now: for the stars that he left behind, else for the gold.
        var fitting = game.State.LevelStates.Values
            .Where(level => level is { BestStarLevel: not LevelStarNumber.None, ChallengeCount: > 0 }
                && Tables.GetLevelData(level.LevelID)!.adviceAttack * 1.2f <= AttackOf(Weapon))
            .ToList();
        var again = fitting.MinBy(level => (level.BestStarLevel, -level.LevelID)) is { BestStarLevel: not LevelStarNumber.Three } lacking
            ? lacking : fitting.LastOrDefault();
        return again is not null && RunStory(again, ref losses);
    }

    private bool RunStory(LevelState level, ref int losses)
    {
        if (!Ask(s => s.StartStoryLevel(level.LevelID))) return false;
        var row = Tables.GetLevelData(level.LevelID)!;
        runs.TryAdd(level.LevelID, 0);
        var (won, most) = MeasuredRuns.Of(row.SceneName, AttackOf(Weapon) / row.adviceAttack, MathF.Min(MostSkill, SkillOfRun * runs[level.LevelID]++));
        var stars = luck.Between(0, 1) < won ? Math.Min(3, (int)(most + luck.Between(0, 1))) : 0;
        var target = stars switch { 3 => row.TargetValueC, 2 => row.TargetValueB, _ => row.TargetValueA };
        var report = Report(RoadOf(row.SceneName), luck.Between(0.55f, 0.9f));
        report[row.TaskType] = target;
        Ask(s => s.EndStoryLevel(new() { isClearLevel = stars > 0, valueDictionary = report }));
        if (stars == 0) losses++;
        return true;
    }

    /// <summary>What a run counts when this share of the road is used well.</summary>
    private Dictionary<KPIType, int> Report(RoadOffer road, float share)
    {
        int Part(float all) => (int)(all * share);
        var coins = Part(road.Coins);
        var enemies = Part(road.Enemies);
        return new()
        {
            [KPIType.Coin] = ValueOf(coins),
            [KPIType.CollectCoin] = coins,
            [KPIType.Distance] = road.Length,
            [KPIType.Score] = road.Length * 2,
            [KPIType.TimeTicks] = road.Length / 12,
            [KPIType.KillEnemy] = enemies,
            [KPIType.KillNormalEnemy] = enemies,
            [KPIType.PerfectKillEnemy] = enemies / 3,
            [KPIType.BrokenCrate] = Part(road.Crates),
            [KPIType.JumpOverObstacle] = Part(road.Jumps),
            [KPIType.SideOverObstacle] = 2,
            [KPIType.PerfectCollection] = Part(road.Patterns / 2f),
            [KPIType.UseSkillTimes] = 2,
            [KPIType.UseShieldEffect] = 1,
            [KPIType.MagnetDuration] = 6,
            [KPIType.DogFood] = 1,
        };
    }

    /// <summary>Some coins are of silver or gold, and the pet has a nose for them.</summary>
    private int ValueOf(int coins)
    {
        var bonus = game.Inventory.GetPetItem(game.Player.SelectedPet) is { } pet
            ? Tables.GetPetItemUpgradeData(pet.ItemID)!.CoinScaleColumn.GetValue(pet.Level) : 0;
        return (int)(coins * 1.26f * (1 + bonus));
    }

    private bool RunSerial()
    {
        lastSerial = game.Now.Date;
        var distance = (int)(1500 + (Hero.Level * 220) + luck.Between(0, 900));
        bestDistance = Math.Max(bestDistance, distance);
        Ask(s => s.EndEndlessLevel(new()
        {
            treasureboxCount = distance / 1080,
            valueDictionary = new()
            {
                [KPIType.Distance] = distance,
                [KPIType.Score] = distance * 2,
                [KPIType.Coin] = ValueOf(distance / 5),
                [KPIType.CollectCoin] = distance / 5,
                [KPIType.KillEnemy] = distance / 60,
                [KPIType.KillNormalEnemy] = distance / 80,
                [KPIType.DogFood] = 3,
                [KPIType.EndlessGetDiamond] = 1,
            },
        }));
        return true;
    }

    private void OpenBoxes()
    {
        foreach (var slot in game.State.GachaboxSlotStates.Values.ToList())
        {
            if (slot.Slot == TimeGachaboxSlot.FreeSlot) Ask(s => s.GetFreeSlotGachaboxCountDown(slot.ItemID));
            else Ask(s => s.GetNormalSlotGachaboxCountDown(slot.ItemID));
            Ask(s => s.ClaimTimeGachabox(slot.ItemID));
            Ask(s => s.StartTimeGachaboxCountdown(slot.ItemID));
        }
    }

    private void Claim()
    {
        Ask(s => s.ClaimAllDailyMission());
        while (game.State.AchievementMissions.Values.Any(mission => mission.State == MissionState.Completed)) Ask(s => s.ClaimAllAchievementMission());
        foreach (var mission in game.State.ActivityMissions.Keys) Ask(s => s.ClaimActivityMission(mission));
        foreach (var mission in game.State.AchievementActivityMissions.Keys) Ask(s => s.ClaimAchievementActivityMission(mission));
        foreach (var mission in game.State.StarMissions.Keys) Ask(s => s.ClaimStarMission(mission));
        foreach (var treasure in Tables.levelChapterStarItemDataDictionary.Keys) Ask(s => s.ClaimLevelChapterStarTreasure(treasure));
        Ask(s => s.ClaimVipReward(game.Player.VipLevel));
    }

    private void Spend()
    {
        HoldBestWeapon();
        Wish();

        // The bag shows which weapon has the parts for its next stage.
        foreach (var weapon in Fitting())
        {
            var next = Tables.GetWeaponEvolveUpgradeData(weapon.ItemID)!.Attack;
            if (AttackOf(weapon) + next.GetValue(weapon.StarLevel + 1) - next.GetValue(weapon.StarLevel) > AttackOf(Weapon))
                Ask(s => s.UpgradeWeaponStarLevel(weapon.ItemID, false));
        }

        HoldBestWeapon();
        while (Ask(s => s.UpgradeItemLevel(ItemType.Weapon, Weapon.ItemID, false))) HoldBestWeapon();
        while (Hero.Level < Weapon.Level && Ask(s => s.UpgradeItemLevel(ItemType.Character, Hero.ItemID, false)))
        {
        }

        if (game.Inventory.GetPetItem(game.Player.SelectedPet) is not { } pet) return;
        foreach (var food in game.Inventory.FragmentItems.Values.Where(item => Tables.GetFragmentItemData(item.ItemID)?.Type == FragmentType.PetFood).ToList())
            Ask(s => s.UpgradePetLevel(pet.ItemID, new() { FoodDataList = [new() { ItemID = food.ItemID, Amount = food.Count }] }, false));
    }

    /// <summary>
    /// Heroes, pets and clothes tempt him every other day where they cost no more than the next step of his weapon.
    /// Once the story is told strength has lost its use, and he buys daily what he can.
    /// </summary>
    private void Wish()
    {
        var isToldToTheEnd = game.State.GetLevelState(Tables.levelDataDictionary.Count) is { BestStarLevel: > LevelStarNumber.None };
        if ((game.Now.Date - lastWish).Days < (isToldToTheEnd ? 1 : 2)) return;
        if (Tables.GetWeaponItemUpgradeData(Weapon.ItemID)!.CurrencyColumn.GetValue(Weapon.Level) is not { } step) return;
        (IItemData Item, Payment? Price)[] goods =
        [
            .. Tables.characterItemDataDictionary.Values.Select(static hero => (hero, hero.Payments[0])),
            .. Tables.petItemDataDictionary.Values.Select(static pet => (pet, pet.Payments[0])),
            .. Tables.accessoryDictionary.Values.Where(static item => item.OwnerItemID.Length == 0).Select(static item => (item, item.Payment)),
        ];
        string[] owned = [.. Belongings(game)];
        var most = isToldToTheEnd ? game.Player.Gold : Math.Min(step.Price, game.Player.Gold);
        var wish = goods.Where(good => good.Price is { Currency: CurrencyType.Gold } price && price.Price <= most && !owned.Contains(good.Item.ItemID))
            .OrderByDescending(static good => good.Price!.Price).FirstOrDefault().Item;
        if (wish is not null && Ask(s => s.BuyItem(wish.ItemType, wish.ItemID, 0))) lastWish = game.Now.Date;
    }

    /// <summary>One that is nearly as strong as his best and can become stronger is soon in his hand.</summary>
    private void HoldBestWeapon()
    {
        var fitting = Fitting();
        var most = fitting.Max(AttackOf);
        var best = fitting.Where(weapon => AttackOf(weapon) >= most * NearlyAsStrong)
            .MaxBy(static weapon => Tables.GetWeaponItemUpgradeData(weapon.ItemID)!.MaxAttack)!;
        if (best.ItemID != Hero.SelectedWeapon) Ask(s => s.SelectWeapon(best.ItemID));
    }

    private WeaponItem[] Fitting() =>
    [
        .. game.Inventory.WeaponItems.Values
            .Where(static weapon => Tables.GetWeaponItemData(weapon.ItemID)!.CharacterItem is CharacterEnum.None or CharacterEnum.MC_PAV),
    ];

    private RoadOffer RoadOf(string scene) => roads.TryGetValue(scene, out var known) ? known : roads[scene] = RoadOffer.Of(ChunkLibrary.Instance, scene);
}
