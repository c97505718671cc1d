namespace Tallowen.Menus.Tests.Screens;

public sealed class RandomTapTests
{
    /// <summary>Taps on the same screen after which somebody would give up.</summary>
    private const int Patience = 900;

    [Theory]
    [InlineData(0)]
    [InlineData(9)]
    public void Whatever_is_tapped_there_is_a_way_on(int episodes)
    {
        using var game = HeadlessGame.Start(seed: 1, episodes == 0 ? Saves.NewPlayer : Saves.AfterEpisode(episodes), Opening.Scene);
        var chance = new RandomStream(episodes);
        var (seen, taps) = ("", 0);
        for (var i = 0; i < 4000; i++)
        {
            if (PlayerController.Instance is not null) game.LoadScene(ScreenStack.MainMenu);
            if (chance.Chance(0.06f)) game.Press(Key.Escape);
            else game.Tap(chance.Between(0, Display.CanvasSize.X), chance.Between(0, Display.CanvasSize.Y));
            game.Frames(chance.Next(1, 12));
            var now = $"{Scene.Name} {ScreenManagerEx.Instance?.GetPeekStateName()} {MessageBoxManager.Instance?.CurrentOpenMSG}";
            (seen, taps) = (now, now == seen ? taps + 1 : 0);
            Assert.True(taps < Patience, $"Nothing leads on from {now}");
        }

        game.LoadScene(ScreenStack.MainMenu);
        game.AssertClean();
    }
}
