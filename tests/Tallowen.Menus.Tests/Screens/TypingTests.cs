namespace Tallowen.Menus.Tests.Screens;

public sealed class TypingTests
{
    [Fact]
    public void Keys_belong_to_the_field_that_somebody_types_into()
    {
        using var game = HeadlessGame.AtMenu(Saves.Rich);
        MessageBoxManager.Instance!.Open(ScreenStates.ExchangeCodeMessageBox, new());
        game.Seconds(0.5f);
        game.Click("Code");
        game.Type("TEA");
        game.Press(Key.Escape);
        game.Seconds(0.3f);
        Assert.True(ScreenManagerEx.Instance!.IsPanelOpened(ScreenStates.ExchangeCodeMessageBox));

        var asked = 0;
        ClientService.Instance.ReplyRedeemGiftEvent += (_, _) => asked++;
        game.Click("Code");
        game.Press(Key.Enter);
        game.Seconds(0.3f);
        Assert.Equal(1, asked);
        game.Press(Key.Escape);
        game.Seconds(0.3f);
        Assert.False(ScreenManagerEx.Instance.IsPanelOpened(ScreenStates.ExchangeCodeMessageBox));
    }
}
