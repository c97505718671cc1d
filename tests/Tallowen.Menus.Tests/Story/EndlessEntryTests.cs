/*
 * Checks the page that leads into the endless run: buying a help, giving it back, the message for
 * lack of tea, and the start itself. The tests open the page from the menu by clicks, or call the
 * item's command directly, and compare count, selection and gold before and after. Short waits
 * follow each step because the page works over several frames.
 */
using Tallowen.Data.Saves;

namespace Tallowen.Menus.Tests.Story;

public sealed class EndlessEntryTests
{
    [Fact]
    public void A_double_click_buys_a_help_and_shows_it_packed()
    {
        using var game = HeadlessGame.AtMenu(Saves.Rich);
        game.Click("EndlessButton");
        game.Seconds(0.5f);
        // An item with none in stock is picked, so that it has to be paid for before it can be
        // packed.
        var item = Scene.Find<EndlessModelViewModel>()!.ConsumePropList.First(static item => item.Count == 0);
        var gold = PlayerCharacter.Instance.Gold;
        game.Click("Price", "Price");
        game.Frames(2);
        Assert.Equal((1, true, gold - item.NestedShopItemData.IntPrice), (item.Count, item.IsSelected, PlayerCharacter.Instance.Gold));
        Assert.True(game.IsVisible("Leave"));
        game.Seconds(0.4f);
        game.Click("Leave");
        game.Frames(3);
        // Leaving the item undoes the purchase: the count is back at 0 and the whole price is
        // returned.
        Assert.Equal((0, gold), (item.Count, PlayerCharacter.Instance.Gold));
    }

    /// <summary>
    /// Both cases fit a wait of 2 hours 42 minutes. From 20:00:30 it ends at 22:42:30, told as
    /// 22:43; from 23:00:00 it ends at 01:42 after midnight, so the text has to say tomorrow.
    /// </summary>
    [Theory]
    [InlineData("20:00:30", "等到22:43，就够跑一回。")]
    [InlineData("23:00:00", "等到明天01:42，就够跑一回。")]
    public void Who_lacks_tea_for_the_serial_is_told_when_there_is_enough(string now, string wait)
    {
        using var game = HeadlessGame.AtMenu(Saves.Rich);
        var time = Clock.Now.Date + TimeSpan.Parse(now, System.Globalization.CultureInfo.InvariantCulture);
        // The clock stands still at this time, so the seconds that the test lets pass can't move
        // the minute in the message.
        Clock.SetNow(() => time);
        game.Frames(2);
        var heart = DatabaseService.Instance.FindPlayer().Heart;
        (heart.Amount, heart.RefillStartTime) = (3, time);
        // The heart was changed directly in the database, so the player data is asked for again
        // before the page is opened.
        ClientService.Instance.ServerService.GetPlayerData();
        game.Click("EndlessButton");
        game.Seconds(1.5f);
        game.Click("StartEndless");
        game.Seconds(0.5f);
        Assert.EndsWith($"\n{wait}", game.See("Message"));
    }

    [Fact]
    public void What_was_bought_for_the_serial_is_taken_along_and_used_once()
    {
        using var game = HeadlessGame.AtMenu(Saves.Rich);
        game.Click("EndlessButton");
        game.Seconds(0.5f);
        var page = Scene.Find<EndlessModelViewModel>()!;
        var item = page.ConsumePropList.First(static item => item.Count == 0);
        var gold = PlayerCharacter.Instance.Gold;
        // The command runs twice within one frame and once more after the purchase has settled.
        // The gold may fall by one price only, and the item must stay selected.
        item.InGameBuyCommand!.Execute();
        item.InGameBuyCommand.Execute();
        game.Frames(3);
        item.InGameBuyCommand.Execute();
        game.Frames(3);
        Assert.Equal((true, 1, gold - item.NestedShopItemData.IntPrice), (item.IsSelected, item.Count, PlayerCharacter.Instance.Gold));

        DatabaseService.Instance.FindPlayer().LevelTutorialState = 0;
        game.Click("StartEndless");
        game.Frames(3);
        // The start moves the item from the stock into what is taken along, so it is in the list
        // while its own count is 0.
        Assert.Equal([item], BagManager.Instance.ConsumePropList);
        Assert.Equal(0, item.Count);
        game.Seconds(4);
        Assert.Equal("ForestScene", Scene.Name);

        // What the next episode is about is told there.
        game.PlayRun(new LaneBot(), seconds: 6);
        Assert.Equal("", InputGuiderHint.Instance!.HintDesc);
    }
}
