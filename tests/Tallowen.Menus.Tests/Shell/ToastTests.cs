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
}
