namespace Tallowen.Menus.Tests.Screens;

public sealed class AllScreensTests
{
    public static TheoryData<string> Players => [nameof(Saves.NewPlayer), nameof(Saves.Rich)];

    [Theory]
    [MemberData(nameof(Players))]
    public void Every_screen_of_the_menu_opens_and_closes(string player)
    {
        using var game = HeadlessGame.AtMenu(player == nameof(Saves.Rich) ? Saves.Rich : Saves.NewPlayer);
        foreach (var screen in ScreenStack.ScreensOf(ScreenStack.MainMenu).Where(static screen => screen.Name != ScreenStates.MainMenuPanel))
        {
            try
            {
                screen.Try();
                game.Frames(20);
                Assert.True(ScreenManagerEx.Instance!.IsPanelOpened(screen.Name));
                Close(game, screen);
                game.Frames(20);
                Assert.False(ScreenManagerEx.Instance.GetPanel(screen.Name)!.Active);
            }
            catch (Exception exception)
            {
                throw new InvalidOperationException($"{screen.Name}: {exception.Message}", exception);
            }
        }

        game.LoadScene(nameof(StillScene));
        game.AssertClean();
        Assert.Empty(Leftovers.Find());
    }

    /// <summary>The way back is Escape, except where the game waits for somebody's answer.</summary>
    private static void Close(HeadlessGame game, StackScreen screen)
    {
        if (screen.Name is ScreenStates.MaskMessageBox or ScreenStates.NetworkMessageBox) MessageBoxManager.Instance!.Close(screen.Name, isCallback: true);
        else if (screen.Kind.HasFlag(ScreenKind.State) || screen.Kind.HasFlag(ScreenKind.Box)) game.Press(Key.Escape);
        else ScreenManagerEx.Instance!.ClosePanel(screen.Name);
    }
}
