/*
 * Checks that the models mirror the stored game. A test writes to the stored player, inventory or
 * state, or asks the rules for an action, and then reads Bag, Progress, PlayerCharacter or the
 * stat sheet. After a direct write, a request such as GetPlayerData or GetInventoryData has to
 * follow, since its answer is what brings the change to the models. The last two tests read
 * through the models' properties and measure what an idle menu allocates.
 */
using Tallowen.Menus.Tests.Startup;
namespace Tallowen.Menus.Tests.Items;

public sealed class MirrorTests : IDisposable
{
    private readonly LoginGame game = LoginGame.Begun();

    private static BagManager Bag => BagManager.Instance;

    private static GameStateManager Progress => GameStateManager.Instance;

    /// <summary>
    /// This is the stored document and not the player's model: what is written here is what the
    /// rules work with at the next request.
    /// </summary>
    private static Data.Documents.Player Player => Data.Saves.DatabaseService.Instance.FindPlayer();

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_new_player_finds_his_hero_dressed_and_armed()
    {
        var hero = Bag.CurrentCharacterItem!;
        Assert.Equal("MC_PAV", hero.ItemID);
        Assert.True(hero is { IsEquiped: true, IsOwnItem: true, Level: 1 });
        Assert.Equal(hero.NestCharacterItemData.DefaultWeaponID, Bag.CurrentWeaponItem!.ItemID);
        Assert.Equal([hero], Bag.OwnedCharacterItemList);
        Assert.Equal(ScreenStack.MainMenu, game.Loading.sceneName);
        Assert.Equal(1, Progress.CurrentUnlockedLevelNode!.NodeId);
        Assert.True(Progress.LevelNodeDic[2].IsLock);
        Assert.Equal("Head_PAV", Bag.CreateCurrentConfig().dictionary[CharacterElementType.Head].modelName);
    }

    [Fact]
    public void What_is_worn_makes_the_stat_sheet()
    {
        var sheet = GameDataManager.GetInstance().dataSource;
        var hero = Bag.CurrentCharacterItem!;
        var weapon = Bag.CurrentWeaponItem!;
        Assert.Equal(hero.HP, sheet.Hp);
        Assert.Equal(weapon.Attack + weapon.EvolveAttack, sheet.AttackPoint);

        // Enough to pay for the weapon's upgrade and for all the hero's levels below.
        Player.Gold = 1_000_000;
        game.Ask(rules => rules.UpgradeItemLevel(ItemType.Weapon, weapon.ItemID, finalUpgrade: false));
        Assert.Equal(2, weapon.Level);
        Assert.Equal(weapon.Attack + weapon.EvolveAttack, sheet.AttackPoint);

        var told = new List<string?>();
        hero.PropertyChanged += (_, property) => told.Add(property);
        // Begins at 2 because the new hero has level 1; each round buys one level, so the counter
        // is the level expected after it.
        for (var level = 2; level <= hero.MaxLevel; level++)
        {
            told.Clear();
            game.Ask(rules => rules.UpgradeItemLevel(ItemType.Character, hero.ItemID, finalUpgrade: false));
            Assert.Equal(
                (level, (float)hero.HP, hero.ActiveSkill.ExtraValue),
                (hero.Level, sheet.Hp, sheet.GetFloatParameter(ModifyDataType.SkillAttackScale)));
            // The first three announcements have to come in this order. Later ones aren't looked
            // at, and the list is emptied each round so that old ones don't count.
            Assert.Equal(["Level", "IsLevelMax", "HP"], told.Take(3));
        }

        // The total is brought up to date first. Without an accessory its share counts as 0.
        Bag.UpdateFighting();
        Assert.Equal(
            hero.FightingCapacity + weapon.FightingCapacity + weapon.EvolveFightingCapacity + (Bag.FashionAccessoryItem?.FightingCapacity ?? 0),
            Bag.TotalFighting);
    }

    [Fact]
    public void A_sold_weapon_leaves_the_hero_and_the_list()
    {
        Player.Gold = Player.Diamond = 10_000_000;
        // It must not be owned, must have a price and must not be exclusive, so that the current
        // hero can buy it and carry it.
        var bought = Bag.WeaponItemList.First(model => !model.IsOwnItem && !model.IsExclusive && model.BuyWeaponCost > 0);
        game.Ask(rules => rules.BuyItem(ItemType.Weapon, bought.ItemID, 0));
        game.Ask(rules => rules.SelectWeapon(bought.ItemID));
        Assert.True(bought.IsEquiped);
        Assert.Contains(bought, Bag.OwnWeaponItemList);

        // Sold while it is worn, so the sale has to take it out of the hero's hand as well as off
        // the list.
        game.Ask(rules => rules.SellItem(ItemType.Weapon, bought.ItemID, 1));
        Assert.False(bought.IsOwnItem || bought.IsEquiped);
        Assert.DoesNotContain(bought, Bag.OwnWeaponItemList);
        Assert.NotEqual(bought, Bag.CurrentWeaponItem);
    }

    [Fact]
    public void Pets_that_change_places_both_keep_working()
    {
        var (first, second) = (Bag.PetItemList[0], Bag.PetItemList[1]);
        var inventory = Data.Saves.DatabaseService.Instance.FindInventory();
        // The store gets both pets and the bag learns of them first; only then does the player's
        // message name them as chosen.
        foreach (var pet in new[] { first, second }) inventory.PetItems.Add(pet.ItemID, new PetItem { ItemID = pet.ItemID, Level = 1, StarLevel = 1 });
        game.Ask(rules => rules.GetInventoryData());
        Player.SelectedPet = first.ItemID;
        Player.SecondSelectedPet = second.ItemID;
        game.Ask(rules => rules.GetPlayerData());
        var score = GameDataManager.GetInstance().dataSource.ScoreScale;
        Assert.Equal(1 + first.ScoreScale + second.ScoreScale, score, 0.001f);

        // Both places change in one answer. If the pet leaving a place were put down after it had
        // taken the other, it would end unequipped or its score would be missing, which the last
        // two checks would show.
        Player.SelectedPet = second.ItemID;
        Player.SecondSelectedPet = first.ItemID;
        game.Ask(rules => rules.GetPlayerData());
        Assert.Equal(second, Bag.CurrentPetItem);
        Assert.True(first.IsEquiped && second.IsEquiped);
        Assert.Equal(score, GameDataManager.GetInstance().dataSource.ScoreScale, 0.001f);
    }

    [Fact]
    public void Power_ups_are_in_the_bag_as_long_as_there_are_any()
    {
        Player.Gold = Player.Diamond = 10_000_000;
        var model = Bag.PowerUpItemList[0];
        var before = model.Count;
        model.BuyCommand!.Execute();
        game.Frames(1);
        Assert.Equal(before + 1, model.Count);
        Assert.Contains(model, Bag.BagItemCollectList);
        // Uses up the whole stock, the one just bought included, so the count falls to 0 and the
        // model has to leave the bag's list.
        Bag.UsePowerUpItem(model, before + 1);
        game.Frames(1);
        Assert.DoesNotContain(model, Bag.BagItemCollectList);
    }

    [Fact]
    public void A_mission_is_claimed_once_and_sorted_behind_the_others()
    {
        // Has to be there before the claim, as it counts the reward cells that are shown.
        var popup = game.Add(new RewardPopup());
        var mission = Progress.DailyMissionsItemModelList[0];
        var record = Data.Saves.DatabaseService.Instance.FindState().DailyMissions[mission.NestMissionMsg.MissionID];
        record.State = MissionState.Completed;
        game.Ask(rules => rules.GetStateData());
        // Sorts a copy, in which a completed mission comes first. After the claim the list itself
        // is read, so it must have been sorted anew.
        Assert.Equal(0, Progress.DailyMissionsItemModelList.Order().ToList().IndexOf(mission));

        // Claimed twice in the same frame; the popup may still show just one set of awards.
        mission.GetAwardCommand!.Execute();
        mission.GetAwardCommand.Execute();
        game.Frames(1);
        Assert.True(mission.IsGetAward);
        Assert.Equal(mission.AwardList.Count, popup.Cells);
        Assert.Equal(mission, Progress.DailyMissionsItemModelList[^1]);
    }

    [Fact]
    public void Hearts_and_names_are_shown_as_the_player_knows_them()
    {
        var told = new List<string?>();
        var player = PlayerCharacter.Instance;
        player.PropertyChanged += (_, name) => told.Add(name);
        game.Ask(rules => rules.UseHeart(1));
        Assert.Contains(nameof(player.StaminaString), told);
        Assert.True(player.StartRecoverStamina);

        // A name equal to the id marks a guest, who is shown as "游客" followed by that id.
        Player.UserID = Player.Username = "77";
        game.Ask(rules => rules.GetPlayerData());
        Assert.Equal("游客77", player.PlayerName);
        Assert.Equal("Icon_juese_touxiang_1", player.PlayerIcon);
    }

    [Fact]
    public void Every_model_can_be_read_whatever_it_shows()
    {
        object[] models =
        [
            Bag, PlayerCharacter.Instance, .. Bag.CharacterItemList, .. Bag.WeaponItemList,
            .. Bag.PetItemList, .. Bag.AccessoryItemDic.Values, .. Bag.FragmentItemDic.Values,
            .. Bag.ShopPickUpItemList, .. Bag.PowerUpItemList, .. Bag.PackageItemList,
            .. Progress.LevelNodeList, .. Progress.PageNodeList, .. Progress.DailyMissionsItemModelList,
            .. Progress.AchievementMissionItemDic.Values, .. Progress.ActivityMissionItemModelDic.Values,
            .. Progress.VipItemModelList, .. Progress.AdItemModelDic.Values,
        ];
        // Reads each public instance property by reflection, leaving out indexers, which need
        // arguments. The values aren't compared: a getter that throws is what fails the test.
        foreach (var model in models)
            foreach (var property in model.GetType().GetProperties()
                .Where(property => property.GetMethod is { IsStatic: false } && property.GetIndexParameters().Length == 0))
                property.GetValue(model);
        game.Frames(1);
    }

    [Fact]
    public void An_idle_frame_of_the_menus_costs_no_memory()
    {
        // Two seconds run first, so that what is allocated once at the start isn't counted. The
        // second measured after them has to allocate nothing at all.
        game.Seconds(2);
        Assert.Equal(0, Allocations.During(() => game.Seconds(1)));
    }
}
