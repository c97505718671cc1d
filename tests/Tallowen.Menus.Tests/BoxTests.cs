namespace Tallowen.Menus.Tests;

public sealed class BoxTests
{
    [Fact]
    public void A_free_box_gives_its_things_one_by_one_and_counts_anew()
    {
        using var game = HeadlessGame.AtMenu(Saves.NewPlayer);
        game.Click("BoxButton");
        game.Seconds(0.5f);
        var boxes = Scene.Find<TimeGachaboxViewModel>()!;
        game.Click("FreeClaim");
        game.Seconds(0.5f);
        var things = 0;
        for (; ScreenManagerEx.Instance!.IsPanelOpened(ScreenStates.TimeGachaboxMessageBox) && things < 20; things++)
        {
            boxes.ClickOpenCommand.Execute();
            boxes.ClickOpenCommand.Execute();
            game.Seconds(1.3f);
        }

        Assert.InRange(things, 2, 10);
        Assert.True(boxes.FreeBox!.IsCountdown);
        game.AssertClean();
    }
}
