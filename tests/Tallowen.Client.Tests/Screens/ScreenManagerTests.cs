namespace Tallowen.Client.Tests.Screens;

public sealed class ScreenManagerTests
{
    [Fact]
    public void Menus_are_entered_more_than_once_and_boxes_close_at_once()
    {
        using var game = new HeadlessScene();
        SceneObject Panel(string name) => new(name) { Components = [new DataContext()] };
        SceneObject hall = Panel("Hall"), shop = Panel("Shop"), ask = Panel("Ask");
        var menus = new ScreenManager
        {
            startState = "Hall", panels = [hall, shop, ask],
            screenStates =
            [
                new() { name = "Hall", panels = [hall] },
                new() { name = "Shop", panels = [shop] },
                new() { name = "Gate", tag = ScreenManager.ScreenStateTag.OnlyForward },
            ],
        };
        game.Add(new SceneObject("Menus")
        {
            Components = [menus, new MessageBoxManager { useEx = false, messageBoxList = [ask] }], Children = [hall, shop, ask],
        });
        game.Frames(1);
        foreach (var menu in new[] { "Shop", "Gate", "Hall", "Shop", "Nowhere" }) menus.EnterMenu(menu);
        Assert.Equal([shop], menus.GetOpenList());
        menus.ExitCurrentMenu();
        menus.ExitCurrentMenu();
        Assert.Equal(("Shop", true), (menus.GetCurrentMenuName(), shop.Active));

        MessageBoxManager.Instance!.Open("Ask", new());
        Assert.True(ask.Active);
        MessageBoxManager.Instance.Close("Ask", isCallback: false);
        Assert.False(ask.Active);
    }
}
