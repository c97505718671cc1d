namespace Tallowen.Menus.Tests;

/// <summary>Weapons are bought, levelled, taken to their next stage and held; what lies in the bag is sold.</summary>
public sealed class GearTests
{
    private static BagManager Bag => BagManager.Instance;

    private static long Gold => PlayerCharacter.Instance.Gold;

    private static long Money => Gold + PlayerCharacter.Instance.Diamond;

    [Fact]
    public void A_weapon_is_bought_levelled_evolved_and_put_away_again()
    {
        using var game = HeadlessGame.AtMenu(Saves.Rich);
        var inventory = Data.Saves.DatabaseService.Instance.FindInventory();
        inventory.RemoveEquipmentItem("WP_Broom");
        inventory.GetWeaponItem(Bag.CurrentWeaponItem!.ItemID)!.IsNew = true;
        ClientService.Instance.ServerService.GetInventoryData();
        game.Frames(3);
        game.Click("WeaponButton");
        game.Seconds(0.5f);
        var menu = Scene.Find<WeaponViewModel>()!;
        var first = Bag.CurrentWeaponItem!;
        Assert.Same(first, menu.SelectItem);
        Assert.False(first.IsNew);
        Assert.Equal(
            menu.WeaponItemList.Count(weapon => weapon.IsOwnItem),
            menu.WeaponItemList.Where(weapon => weapon.IsOwnItem).Max(weapon => weapon.Index) + 1);

        // Only looked at: nothing is put into his hand yet.
        var wanted = menu.WeaponItemList.First(static weapon => weapon.IsLock);
        wanted.SelectCommand!.Execute();
        game.Frames(3);
        Assert.Equal((RoleViewModel.SelectCommandState.Buy, first), (menu.CommandState, Bag.CurrentWeaponItem));

        // No level is promised, but told what it can do once bought, and in the end.
        Assert.Equal(("威力到满级", false), (menu.AttackCaption, game.IsVisible("Progress")));
        var promised = (menu.AttackNow, menu.AttackSpeedNow, menu.FightingNow);

        var (money, price) = (Money, wanted.BuyWeaponCost);
        menu.BuyCommand.Execute();
        menu.BuyCommand.Execute();
        game.Frames(5);
        Assert.Equal(money - price, Money);
        Assert.Same(wanted, Bag.CurrentWeaponItem);
        Assert.Equal(promised, (menu.Attack, menu.AttackSpeed, menu.FightingCapacity));
        Assert.False(wanted.IsNew);
        Assert.Equal("新兵器登台", Scene.Find<GeneralRewardPopViewModel>()!.Title);
        MessageBoxManager.Instance!.CloseCurrentMessagebox(isCallback: true);
        game.Seconds(0.5f);

        (money, price) = (Money, wanted.UpgradeCostPrice);
        var (level, attack) = (wanted.Level, menu.NextAttack);
        game.Click("Upgrade");
        game.Frames(3);
        Assert.Equal((money - price, level + 1, attack), (Money, wanted.Level, menu.Attack));

        // One for whose next stage all materials are there.
        var evolving = menu.WeaponItemList.First(static weapon => weapon.IsOwnItem
            && weapon.EvolveCostFragments!.Costs.All(static cost => Bag.GetFragmentItemCount(cost.ItemID) >= cost.Price));
        evolving.SelectCommand!.Execute();
        game.Frames(3);
        game.Click("Evolve");
        game.Seconds(0.5f);
        var evolve = Scene.Find<WeaponEvolveViewModel>()!;
        var piece = evolve.FragmentsContainer[0];
        var left = piece.Count - piece.NeedCount;
        (money, price, attack) = (Money, evolve.EvolveCost, evolve.NextWholeAttack);
        game.Click("EvolveWeapon");
        game.Frames(3);
        Assert.Equal((money - price, 2, left, attack), (Money, evolving.StarLevel, Bag.GetFragmentItemCount(piece.ItemID), evolve.WholeAttack));

        // The pieces fly, the new one is seen, and then presented.
        Assert.False(ScreenManagerEx.Instance!.IsPanelOpened(ScreenStates.CollectionMessageBox));
        game.Seconds(1);
        Assert.Equal(evolve.FragmentsContainer.Sum(static next => Math.Max(0, next.NeedCount - next.Count)), evolve.MissingPieces);
        game.Seconds(1.2f);
        Assert.True(ScreenManagerEx.Instance.IsPanelOpened(ScreenStates.CollectionMessageBox));
        MessageBoxManager.Instance.CloseCurrentMessagebox(isCallback: true);
        game.Seconds(0.5f);
        ScreenManagerEx.Instance.PopState();
        game.Seconds(0.5f);

        // Two quick choices: the last one counts.
        wanted.SelectCommand.Execute();
        first.SelectCommand!.Execute();
        game.Frames(5);
        Assert.Equal((first, first.ItemID), (Bag.CurrentWeaponItem, Bag.CurrentCharacterItem!.NestCharacterItemMsg.SelectedWeapon));
        game.AssertClean();
    }

    [Fact]
    public void Who_has_not_won_a_weapon_yet_reads_which_episode_brings_it()
    {
        using var game = HeadlessGame.AtMenu(Saves.Rich);
        Data.Saves.DatabaseService.Instance.FindInventory().RemoveEquipmentItem("WP_Spout");
        ClientService.Instance.ServerService.GetInventoryData();
        game.Frames(3);
        game.Click("WeaponButton");
        game.Seconds(0.5f);
        var menu = Scene.Find<WeaponViewModel>()!;
        menu.WeaponItemList.First(static weapon => weapon.ItemID == "WP_Spout").SelectCommand!.Execute();
        Assert.Equal("", menu.PrizeText);
        GameStateManager.Instance.LevelNodeDic[12].NestLevelStateMsg.BestStarLevel = LevelStarNumber.None;
        Assert.Equal("第12集送", menu.PrizeText);
    }

    [Fact]
    public void The_rack_has_a_badge_while_the_weapon_in_his_hand_can_reach_its_next_stage()
    {
        using var game = HeadlessGame.AtMenu(Saves.Rich);
        var badges = RedPointManager.Instance!;
        var costs = Bag.CurrentWeaponItem!.EvolveCostFragments!.Costs;
        foreach (var cost in costs)
            Data.Saves.DatabaseService.Instance.FindInventory().AddFragment(GameDataSet.Instance.GetFragmentItemData(cost.ItemID)!, cost.Price);
        ClientService.Instance.ServerService.GetInventoryData();
        game.Frames(5);
        Assert.True(badges.WeaponIcon);
        ClientService.Instance.ServerService.SellItem(ItemType.Fragment, costs[0].ItemID, Bag.GetFragmentItemCount(costs[0].ItemID));
        game.Frames(5);
        Assert.False(badges.WeaponIcon);
    }

    [Fact]
    public void Missing_materials_cost_nothing_and_show_where_they_are_found()
    {
        using var game = HeadlessGame.AtMenu(Saves.NewPlayer);
        ScreenManagerEx.Instance!.PushState(ScreenStates.WeaponEvolvePanel);
        game.Seconds(0.5f);
        var evolve = Scene.Find<WeaponEvolveViewModel>()!;
        Assert.NotEqual(0, evolve.MissingPieces);
        var gold = Gold;
        game.Click("EvolveWeapon");
        game.Seconds(0.5f);
        Assert.Equal((gold, 1), (Gold, evolve.StarLevelIndex));
        Assert.Equal(ScreenStates.CollectFragmentMessageBox, MessageBoxManager.Instance!.CurrentOpenMSG);
        var ways = Scene.Find<CollectFragmentViewModel>()!.ItemCollectList;
        Assert.NotEmpty(ways);
        Assert.Equal(ways.OrderByDescending(static way => way.EnableGotoButton), ways);

        game.Click("Go");
        game.Seconds(0.5f);
        Assert.NotEqual(ScreenStates.WeaponEvolvePanel, ScreenManagerEx.Instance.GetPeekStateName());
        game.AssertClean();
    }

    [Fact]
    public void What_is_sold_leaves_the_bag_for_what_was_shown()
    {
        using var game = HeadlessGame.AtMenu(Saves.Rich);
        game.Click("BagButton");
        game.Seconds(0.5f);
        game.Click("FragmentTab");
        var bag = Scene.Find<GameBagViewModel>()!;
        var entry = bag.SelectedItem!;
        var (gold, count) = (Gold, entry.Count);
        game.Click("Sell");
        game.Frames(2);
        bag.AddSellBagItemCountCommnad.Execute();
        Assert.Equal((2, 2 * entry.SellPrices), (bag.SellBagItemCount, bag.SellBagItemPrices));
        game.Click("ConfirmSell");
        bag.ConfirmSellItemCommand.Execute();
        game.Frames(5);
        Assert.Equal((gold + (2 * entry.SellPrices), count - 2, false, 0), (Gold, entry.Count, bag.EnableSellContent, bag.SellBagItemCount));

        // Escape first closes the sale, not the bag.
        game.Click("Sell");
        game.Press(Key.Escape);
        game.Frames(2);
        Assert.Equal((false, ScreenStates.BagPanel), (bag.EnableSellContent, ScreenManagerEx.Instance!.GetPeekStateName()));

        // All the rest: it leaves the case, and the next one is looked at.
        bag.SellOneCommand.Execute();
        for (var i = 0; i < count + 5; i++) bag.AddSellBagItemCountCommnad.Execute();
        Assert.Equal(entry.Count, bag.SellBagItemCount);
        bag.ConfirmSellItemCommand.Execute();
        game.Frames(5);
        Assert.Contains(bag.SelectedItem, Bag.FragmentItemList);
        Assert.DoesNotContain(entry, Bag.BagItemCollectList);
        Assert.Equal(gold + (count * GameDataSet.Instance.GetFragmentItemData(((IItem)entry).ItemID)!.SellPrice), Gold);

        // After the last help for the road its case says that it is empty.
        game.Click("PropTab");
        for (var kinds = Bag.PowerUpAlreadHaveItemList.Count; kinds > 0; kinds--)
        {
            Assert.False(bag.IsEmptyForPropTabContent);
            while (bag.AddSellBagItemCountCommnad.CanExecute()) bag.AddSellBagItemCountCommnad.Execute();
            bag.ConfirmSellItemCommand.Execute();
            game.Frames(5);
        }

        Assert.True(bag.IsEmptyForPropTabContent);
        game.AssertClean();
    }

    [Fact]
    public void Name_and_face_go_back_when_nobody_can_enter_them()
    {
        using var game = HeadlessGame.AtMenu(Saves.Rich);
        MessageBoxManager.Instance!.Open(ScreenStates.PlayerInfoMessageBox, new());
        game.Seconds(0.5f);
        var card = Scene.Find<PlayerChangeAvaterViewModel>()!;
        Assert.False(card.LeftSelectedCommand.CanExecute());
        card.RightSelectedCommand.Execute();
        card.NewName = "茶壶";
        Assert.Equal(card.ItemModelList[1].IconName, card.ChosenIcon);
        game.Click("Confirm");
        game.Frames(3);
        Assert.Equal(("灯花", PlayerCharacter.Instance.PlayerName), (card.NewName, card.NewName));
        game.Click("Close");
        game.Frames(3);
        Assert.Equal(PlayerCharacter.Instance.PlayerIcon, card.ChosenIcon);
        game.AssertClean();
    }
}
