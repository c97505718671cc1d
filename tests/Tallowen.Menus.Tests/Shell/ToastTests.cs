namespace Tallowen.Menus.Tests.Shell;

public sealed class ToastTests
{
    [Fact]
    public void Changes_of_strength_that_come_while_one_is_shown_are_merged()
    {
        using var game = HeadlessGame.AtMenu(Saves.Rich);
        var toast = Scene.Find<ToastViewModel>()!;
        var before = (int)BagManager.Instance.TotalFighting;
        Assert.True(before > 0);
        Assert.Equal("", toast.AttackText);

        toast.ShowFighting(before - 50);
        game.Frames(10);
        Assert.Equal(("<color=#E8655CFF>50</color>", false), (toast.AttackDeltaText, toast.IsUpArrow));
        toast.ShowFighting(before + 10);
        toast.ShowFighting(before + 100);
        game.Frames(10);
        Assert.Equal($"{before - 50}", game.See("Attack"));

        // The widget itself says when it has been seen.
        game.Seconds(2);
        Assert.Equal(("<color=#81FF70FF>150</color>", true), (toast.AttackDeltaText, toast.IsUpArrow));
    }

    [Fact]
    public void The_oldest_floating_text_makes_room()
    {
        using var game = new HeadlessScreen();
        var template = new Template("Test/Toast", static () => new Label("Item") { Components = [new Group(), new ToastItem()] }.Build());
        var toasts = game.Add(new ToastController { content = game.Canvas, itemPrefab = template, preloadNumber = 2 });
        foreach (var text in new[] { "1", "2", "3" }) toasts.Show(text);
        Assert.Equal(["2", "3"], game.Canvas.Children.Where(item => item.Active).Select(item => item.Get<TextGraphic>()!.Text));
        game.Seconds(1.2f);
        Assert.DoesNotContain(game.Canvas.Children, item => item.Active);
    }
}
