using System.Globalization;

namespace Tallowen.Menus.Tests;

public sealed class ShopTests
{
    [Fact]
    public void Every_price_shown_is_the_price_charged_at_every_sale_and_balance()
    {
        using var game = HeadlessGame.AtMenu(Saves.Rich);
        var shop = Scene.Find<ShopViewModel>()!;
        var player = Data.Saves.DatabaseService.Instance.FindPlayer();
        var shelves = shop.ShopCoinItemList.Cast<GameShopItemModel>().Concat(shop.ShopDiamondsItemList)
            .Concat(shop.ShopHeartItemList).Concat(BagManager.Instance.PowerUpItemList)
            .Concat(BagManager.Instance.PackageItemList).ToArray();
        Assert.Equal(GameDataSet.Instance.shopItemDataDictionary.Keys.Order(), shelves.Select(static item => item.ShopItemID).Order());

        foreach (var factor in (ReadOnlySpan<float>)[1, 0.9f, 0.75f, 0.333f])
        {
            foreach (var item in shelves)
            {
                // One coin too few, exactly enough, and plenty.
                foreach (var spare in (ReadOnlySpan<int>)[-1, 0, 100_000])
                {
                    (player.PaymentState.CoinSaleDiscount, player.PaymentState.HeartSaleDiscount, player.PaymentState.PackageFlag) = (
                        factor, factor, PackageCategoryFlag.None);
                    Push(game);
                    var shown = int.Parse(item.PaymentFormat.Split('>')[1], CultureInfo.InvariantCulture);
                    (player.Gold, player.Diamond) = item.NestedShopItemData.Currency == CurrencyType.Gold ? (shown + spare, 0) : (0, shown + spare);
                    Push(game);
                    var paid = 0L;
                    ClientService.Instance.ReplyBuyShopItemEvent += Count;
                    item.BuyCommand!.Execute();
                    item.BuyCommand.Execute();
                    game.Frames(3);
                    ClientService.Instance.ReplyBuyShopItemEvent -= Count;
                    Assert.Equal((item.ShopItemID, factor, spare, spare < 0 ? 0 : shown), (item.ShopItemID, factor, spare, paid));

                    void Count(InventoryResult result, int id, string error)
                    {
                        // What was bought may be money itself, but never the kind that it costs.
                        var left = item.NestedShopItemData.Currency == CurrencyType.Gold ? player.Gold : player.Diamond;
                        paid += shown + spare - left;
                    }
                }
            }
        }
    }

    [Fact]
    public void A_player_buys_on_every_page_and_what_can_be_had_once_leaves_the_shelf()
    {
        using var game = HeadlessGame.AtMenu(Saves.Rich);
        game.Click("ShopButton");
        game.Seconds(0.4f);
        var shop = Scene.Find<ShopViewModel>()!;
        foreach (var (tab, button) in (ReadOnlySpan<(string, string)>)
        [
            ("GoldTab", "Buy"), ("DiamondTab", "Buy"), ("DiamondTab", "BuyFeatured"), ("TeaTab", "Buy"), ("PackageTab", "BuyFeatured"),
        ])
        {
            var before = (PlayerCharacter.Instance.Gold, PlayerCharacter.Instance.Diamond);
            var featured = shop.Featured;
            game.Click(tab);
            game.Seconds(0.4f);
            if (tab == "PackageTab") featured = shop.Featured;
            game.Click(button);
            game.Seconds(0.5f);
            Assert.NotEqual(before, (PlayerCharacter.Instance.Gold, PlayerCharacter.Instance.Diamond));
            Assert.True(ScreenManagerEx.Instance!.IsPanelOpened(ScreenStates.CollectRewardMessageBox), tab);
            if (tab == "PackageTab") Assert.NotSame(featured, shop.Featured);
            Scene.Find<CollectRewardViewModel>()!.ExitCommand.Execute();
            game.Seconds(1.5f);
        }

        // Nobody performs here: tickets would promise what never comes.
        Assert.False(game.IsVisible("Tickets"));
        game.AssertClean();
    }

    [Fact]
    public void Who_lacks_gold_is_offered_what_covers_it_and_a_second_click_pays_nothing()
    {
        using var game = HeadlessGame.AtMenu(Saves.Rich);
        ClientService.Instance.RaiseNotifyPaymentErrorEvent(CurrencyType.Gold, 4200);
        game.Seconds(0.3f);
        var gold = PlayerCharacter.Instance.Gold;
        game.Click("Buy");
        Scene.Find<QuickPaymentViewModel>()!.BuyCommand.Execute();
        game.Seconds(0.5f);
        Assert.Equal(gold + 5500, PlayerCharacter.Instance.Gold);
        Assert.False(ScreenManagerEx.Instance!.IsPanelOpened(ScreenStates.CurrencyMessagebox));
    }

    [Fact]
    public void An_empty_purse_pays_nothing_and_keeps_the_offer()
    {
        using var game = HeadlessGame.AtMenu(Saves.Rich);
        var player = Data.Saves.DatabaseService.Instance.FindPlayer();
        (player.Gold, player.Diamond) = (0, 0);
        Push(game);
        game.Click("ShopButton");
        game.Seconds(0.4f);

        // Gold costs diamonds: who bought those for gold first would only lose.
        game.Click("Buy");
        game.Seconds(0.4f);
        Assert.Equal(("钻石不够", false), (Scene.Find<ToastViewModel>()!.GeneralText, ScreenManagerEx.Instance!.IsPanelOpened(ScreenStates.CurrencyMessagebox)));

        Scene.Find<ShopViewModel>()!.HeartPageCommand.Execute();
        game.Seconds(0.4f);
        game.Click("Buy");
        game.Seconds(0.4f);
        Assert.True(ScreenManagerEx.Instance.IsPanelOpened(ScreenStates.CurrencyMessagebox));
        var payment = Scene.Find<QuickPaymentViewModel>()!;
        payment.BuyCommand.Execute();
        game.Seconds(0.4f);
        Assert.Equal((0, 0, true), (player.Gold, player.Diamond, ScreenManagerEx.Instance.IsPanelOpened(ScreenStates.CurrencyMessagebox)));

        // Left with Escape, it offers something again the next time.
        game.Press(Key.Escape);
        game.Seconds(0.4f);
        Assert.False(ScreenManagerEx.Instance.IsPanelOpened(ScreenStates.CurrencyMessagebox));
        game.Click("Buy");
        game.Seconds(0.4f);
        Assert.True(payment.BuyCommand.CanExecute());
        game.AssertClean();
    }

    [Fact]
    public void The_packages_that_are_left_take_turns_on_the_main_menu()
    {
        using var game = HeadlessGame.AtMenu(Saves.Rich);
        var player = Data.Saves.DatabaseService.Instance.FindPlayer();
        var button = Scene.Find<AutoDisplayPackage>()!;
        game.Click("OtherPackages");
        Assert.Equal(PackageCategoryFlag.NewPlayerBundle, Scene.Find<PopManager>()!.Current!.PackageCategory);
        MessageBoxManager.Instance!.CloseCurrentMessagebox(isCallback: true);
        game.Seconds(0.3f);

        // Bought while it is shown: the next one that isn't owned takes its place.
        player.PaymentState.PackageFlag |= PackageCategoryFlag.NewPlayerBundle | PackageCategoryFlag.CoinLuckyBundle;
        Push(game);
        game.Click("OtherPackages");
        Assert.False(Scene.Find<PopManager>()!.Current!.IsOwnPackage);
        MessageBoxManager.Instance.CloseCurrentMessagebox(isCallback: true);

        foreach (var unit in button.packageItemConfig) player.PaymentState.PackageFlag |= unit.Category;
        Push(game);
        game.Seconds(0.3f);
        Assert.False(button.Owner.Active);
        game.AssertClean();
    }

    [Fact]
    public void A_new_guest_level_shows_all_that_it_brings_and_its_sale_at_once()
    {
        using var game = HeadlessGame.AtMenu(Saves.NewPlayer);
        Data.Saves.DatabaseService.Instance.FindPlayer().Gold = 1_000_000;
        Push(game);
        ScreenManagerEx.Instance!.PushState(ScreenStates.ShopPanel);
        game.Seconds(0.5f);
        var rewards = Scene.Find<CollectRewardViewModel>()!;
        for (var level = 1; level <= 2; level++)
        {
            while (PlayerCharacter.Instance.VipLevel < level)
            {
                rewards.ExitCommand.Execute();
                game.Seconds(0.3f);
                Scene.Find<ShopViewModel>()!.ShopDiamondsItemList.First(static item => item.NestedShopItemData.IntPrice == 9000).BuyCommand!.Execute();
                game.Seconds(0.5f);
            }

            var row = GameDataSet.Instance.GetVipData(level)!;
            Assert.Contains(row.VipTitle, rewards.Title);
            var brought = GameDataSet.Instance.GetPackageItemData(row.ForeverPackageID)!.Data;
            Assert.Equal(["Dia_M", .. brought.Select(static reward => reward.ItemID)], rewards.RewardItemList.Select(static cell => cell.ItemID));
        }

        // What the levels before would have paid waits no longer.
        var badges = Scene.Find<RedPointManager>()!;
        Assert.True(badges.VipIcon);
        ClientService.Instance.ServerService.ClaimVipReward(PlayerCharacter.Instance.VipLevel);
        game.Frames(3);
        Assert.False(badges.VipIcon);

        rewards.ExitCommand.Execute();
        game.Seconds(0.3f);
        game.Click("TeaTab");
        game.Seconds(0.3f);
        Assert.Equal("8折", game.See("Tag"));
        game.AssertClean();
    }

    [Theory]
    [InlineData(4, "道具箱提货单")]
    [InlineData(1, "道具箱提货单")]
    [InlineData(0, "架子满了")]
    public void The_box_of_the_first_guest_level_says_when_there_is_no_place_for_it(int places, string name)
    {
        using var game = HeadlessGame.AtMenu(Saves.NewPlayer);
        Data.Saves.DatabaseService.Instance.FindPlayer().Gold = 1_000_000;
        var slots = Data.Saves.DatabaseService.Instance.FindState().GachaboxSlotStates.Values.Where(static slot => !slot.IsOccupy).ToArray();
        foreach (var slot in slots.Skip(places)) slot.IsOccupy = true;
        ClientService.Instance.ServerService.GetStateData();
        Push(game);
        ScreenManagerEx.Instance!.PushState(ScreenStates.ShopPanel);
        game.Seconds(0.5f);
        var rewards = Scene.Find<CollectRewardViewModel>()!;
        while (PlayerCharacter.Instance.VipLevel < 1)
        {
            rewards.ExitCommand.Execute();
            game.Seconds(0.3f);
            Scene.Find<ShopViewModel>()!.ShopDiamondsItemList.First(static item => item.NestedShopItemData.IntPrice == 9000).BuyCommand!.Execute();
            game.Seconds(0.5f);
        }

        Assert.Equal(name, rewards.RewardItemList.Single(static cell => cell.ItemID == "SP_Box").Name);
    }

    [Fact]
    public void Tea_that_he_has_paid_for_is_no_gift()
    {
        using var game = HeadlessGame.AtMenu(Saves.Rich);
        var rewards = Scene.Find<CollectRewardViewModel>()!;
        game.Click("ShopButton");
        game.Seconds(0.4f);
        game.Click("TeaTab");
        game.Seconds(0.4f);
        game.Click("Buy");
        game.Seconds(0.5f);
        Assert.Equal(("您拿好！", "茶"), (rewards.Title, rewards.RewardItemList[0].Name));
        game.Click("Collect");
        game.Seconds(3);
        IRewardPopup.Instance!.CollectRewardItems([new Reward(ItemType.Currency, "DiamondOne", 5)], exit: null);
        game.Seconds(0.5f);
        Assert.Equal("掌柜有赏！", rewards.Title);
    }

    private static void Push(HeadlessGame game)
    {
        ClientService.Instance.ServerService.GetPlayerData();
        game.Frames(2);
    }
}
