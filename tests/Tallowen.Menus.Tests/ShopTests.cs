namespace Tallowen.Menus.Tests;

public sealed class ShopTests
{
    [Fact]
    public void Every_price_on_the_shelves_is_the_price_charged()
    {
        using var game = HeadlessGame.AtMenu(Saves.Rich);
        game.Click("ShopButton");
        game.Seconds(0.4f);
        var shop = Scene.Find<ShopViewModel>()!;
        var player = PlayerCharacter.Instance;
        foreach (GameShopItemModel item in shop.ShopCoinItemList.Cast<GameShopItemModel>().Concat(shop.ShopDiamondsItemList).Concat(shop.ShopHeartItemList))
        {
            var row = item.NestedShopItemData;
            var before = row.Currency == CurrencyType.Diamond ? player.Diamond : player.Gold;
            item.BuyCommand!.Execute();
            game.Frames(3);
            var paid = before - (row.Currency == CurrencyType.Diamond ? player.Diamond : player.Gold);
            Assert.EndsWith($">{paid}", item.PaymentFormat.Replace(" ", ""), StringComparison.Ordinal);
            Scene.Find<CollectRewardViewModel>()!.ExitCommand.Execute();
            game.Frames(3);
        }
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
}
