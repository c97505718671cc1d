/*
 * Follows things bought for the player's looks and pick-ups from the panel to the purse and back
 * to the models. The hat's test is one chain, in which each step needs the one before: it has to
 * be bought to be worn, and is taken off before it is sold. The stamp's test is a single purchase
 * compared with values noted beforehand.
 */
namespace Tallowen.Menus.Tests.Heroes;

public sealed class WardrobeTests
{
    private static BagManager Bag => BagManager.Instance;

    private static PlayerMessage Player => PlayerCharacter.Instance.PlayerMsg!;

    [Fact]
    public void A_hat_is_tried_on_bought_worn_taken_off_and_sold()
    {
        using var game = HeadlessGame.AtMenu(Saves.Rich);
        ScreenManagerEx.Instance!.PushState(ScreenStates.AvatarPanel);
        game.Seconds(1);
        var menu = Scene.Find<CustomizationViewModel>()!;
        var figure = CharacterCustomManager.GetInstance()!.characterBuilder;
        Assert.Same(Bag.FashionAccessoryItem, menu.SelectedItem);
        Assert.Equal(CustomizationViewModel.SelectCommandState.Equiped, menu.CommandState);

        menu.HeadAccessoryCommand.Execute();
        // Changing to the hats leaves nothing chosen, so there is no command to offer until one is
        // selected.
        Assert.Equal(CustomizationViewModel.SelectCommandState.None, menu.CommandState);
        // Hats to be won by gacha are passed over, because this one has to be had through
        // BuyCommand.
        var hat = menu.AccessoryItemList.First(static item => item is { IsLock: true, IsGachaBuy: false });
        hat.SelectCommand!.Execute();
        game.Frames(5);
        // Trying on changes the figure alone; the hat is still locked and unpaid here.
        Assert.Equal(hat.AssetName, figure.GetInstance(CharacterElementType.Hat)!.loadedModelName);

        var money = (Player.Gold, Player.Diamond);
        // Executed twice without a frame between, yet only one price may be paid and one hat
        // counted.
        menu.BuyCommand.Execute();
        menu.BuyCommand.Execute();
        game.Frames(5);
        Assert.Equal(hat.BuyCostPrice, money.Gold - Player.Gold + money.Diamond - Player.Diamond);
        Assert.Equal(1, hat.CurrentCount);
        GeneralRewardPopViewModel.Instance!.ConfirmCommand.Execute();
        game.Frames(30);

        game.Click("Equip");
        game.Seconds(0.3f);
        Assert.Equal(hat.ItemID, Bag.CurrentCharacterItem!.NestCharacterItemMsg.SelectedHead);
        Assert.Equal((hat.IconName, CustomizationViewModel.SelectCommandState.Discharge), (menu.HeadIconName, menu.CommandState));

        game.Click("TakeOff");
        game.Frames(5);
        Assert.Null(Bag.HeadAccessoryItem);
        // Taken off, the hat is still owned, so the menu offers to equip it again.
        Assert.Equal(CustomizationViewModel.SelectCommandState.Equip, menu.CommandState);

        var gold = Player.Gold;
        game.Click("OpenSell");
        game.Frames(30);
        // Raises the count to 1, so the sum shown is the price of a single hat.
        menu.AddSellCountCommand.Execute();
        Assert.Equal((1, hat.NestAccessoryData.SellPrice), (menu.SellCount, menu.SellPrice));
        game.Click("Sell");
        game.Frames(5);
        Assert.Equal(gold + hat.NestAccessoryData.SellPrice, Player.Gold);
        Assert.Equal(0, hat.CurrentCount);
        Assert.False(ScreenManagerEx.Instance.IsPanelOpened(ScreenStates.SellItemMessageBox));
        game.AssertClean();
    }

    [Fact]
    public void A_stamp_costs_seals_and_lets_things_last_longer()
    {
        using var game = HeadlessGame.AtMenu(Saves.Rich);
        ScreenManagerEx.Instance!.PushState(ScreenStates.ImprintPanel);
        game.Seconds(1);
        // Only an affordable stamp will do, as the purchase has to succeed. Its values are noted
        // before buying because the same model is changed by it.
        var thing = Bag.ShopPickUpItemList.First(static thing => thing.IsAffordable);
        var (level, seals, cost, value) = (thing.Level, thing.OwnFragmentCount, thing.UpGradeCost, thing.CurrentValue);
        thing.BuyCommand!.Execute();
        game.Frames(5);
        Assert.Equal((level + 1, seals - cost), (thing.Level, thing.OwnFragmentCount));
        Assert.True(thing.CurrentValue > value);
    }
}
