namespace Tallowen.Menus.Tests.Screens;

public sealed class PriceTests
{
    [Fact]
    public void No_button_takes_money_without_showing_it()
    {
        using var game = HeadlessGame.AtMenu(Saves.Rich);
        var buttons = new List<ButtonControl>();
        var offers = 0;
        foreach (var name in ScreenStack.ScreensOf(ScreenStack.MainMenu).Select(static screen => screen.Name).ToArray())
        {
            for (var index = 0; Open(name, index) is { } button; index++)
            {
                var (path, isOffer) = (button.Owner.Path, Prices.IsOn(button.Owner));
                var (gold, diamonds) = (PlayerCharacter.Instance.Gold, PlayerCharacter.Instance.Diamond);
                if (isOffer) offers++;
                button.Click();
                game.Frames(3);
                Assert.True(isOffer || (PlayerCharacter.Instance.Gold >= gold && PlayerCharacter.Instance.Diamond >= diamonds), path);
            }
        }

        Assert.InRange(offers, 15, 40);

        ButtonControl? Open(string name, int index)
        {
            game.LoadScene(ScreenStack.MainMenu);
            game.Frames(2);
            ScreenStack.ScreensOf(ScreenStack.MainMenu).First(screen => screen.Name == name).Try();
            game.Frames(10);
            buttons.Clear();
            ScreenManagerEx.Instance!.GetPanel(name)!.GetAllBelow(buttons, activeOnly: true);
            return buttons.ElementAtOrDefault(index);
        }
    }

    [Fact]
    public void Keys_answer_a_question_about_money_only_after_a_rest()
    {
        using var game = HeadlessGame.AtMenu(Saves.Rich);
        var box = Data.Saves.DatabaseService.Instance.FindState().GachaboxSlotStates.Values.First(static slot => slot.Slot == TimeGachaboxSlot.FreeSlot);
        (box.IsOccupy, box.State, box.StartTime) = (true, GachaboxOpenState.Countdown, Clock.Now);
        ClientService.Instance.ServerService.GetStateData();
        game.Frames(2);
        game.Click("BoxButton");
        game.Seconds(0.5f);
        game.Click("FreeHurry");
        game.Seconds(0.5f);
        var before = PlayerCharacter.Instance.Diamond;
        game.Press(Key.Enter);
        game.Press(Key.Tab);
        game.Press(Key.Tab);
        game.Press(Key.Enter);
        game.Seconds(0.5f);
        Assert.Equal((before, ScreenStates.GeneralTextMessagebox), (PlayerCharacter.Instance.Diamond, MessageBoxManager.Instance!.TopBox));
        game.Press(Key.Enter);
        game.Seconds(0.5f);
        Assert.True(PlayerCharacter.Instance.Diamond < before);
    }

    [Theory]
    [InlineData(false, 0.15f, false)]
    [InlineData(false, 0.3f, true)]
    [InlineData(true, 0.15f, true)]
    public void A_hammered_key_pays_no_tea_but_impatient_keys_and_clicks_do(bool isClick, float pause, bool isPaid)
    {
        using var game = HeadlessGame.AtMenu(Saves.Rich);
        var tea = PlayerCharacter.Instance.Stamina;
        for (var i = 0; i < 20 && PlayerCharacter.Instance.Stamina == tea; i++)
        {
            if (i == 5) MessageBoxManager.Instance!.Open(ScreenStates.StoryModeBeginMessageBox, new());
            if (!isClick) game.Press(Key.Space);
            else if (HeadlessScene.PlaceToTap("StartLevel") is { } place) game.Tap(place.X, place.Y);
            game.Seconds(pause);
        }

        Assert.Equal(isPaid, PlayerCharacter.Instance.Stamina < tea);
    }

    [Fact]
    public void Who_has_paid_with_a_key_may_do_so_again_at_once()
    {
        using var game = HeadlessGame.AtMenu(Saves.Rich);
        ScreenManagerEx.Instance!.PushState(ScreenStates.RolePanel);
        game.Seconds(1);
        var hero = BagManager.Instance.CurrentCharacterItem!;
        var level = hero.Level;
        game.Press(Key.Down);
        for (var i = 0; i < 3; i++)
        {
            game.Press(Key.Enter);
            game.Seconds(0.35f);
        }

        Assert.Equal(level + 3, hero.Level);
    }

    [Theory]
    [InlineData(ScreenStates.TimerDropsPanel, "GoldBuy", 1)]
    [InlineData(ScreenStates.LuckDrawPanel, "NormalTen", 1)]
    [InlineData(ScreenStates.LuckDrawPanel, "AdvanceFree", 0)]
    public void Who_taps_on_and_on_at_one_place_pays_for_nothing_that_appears_there_later(string screen, string button, int payments)
    {
        using var game = HeadlessGame.AtMenu(Saves.Rich);
        ScreenManagerEx.Instance!.PushState(screen);
        game.Seconds(1);
        var place = HeadlessScene.PlaceToTap(button)!.Value;
        var paid = 0;
        for (var i = 0; i < 60; i++)
        {
            var (gold, diamonds) = (PlayerCharacter.Instance.Gold, PlayerCharacter.Instance.Diamond);
            game.Tap(place.X, place.Y);
            game.Frames(9);
            if (PlayerCharacter.Instance.Gold < gold || PlayerCharacter.Instance.Diamond < diamonds) paid++;
        }

        Assert.Equal(payments, paid);
    }
}
