/*
 * Checks that the controller reuses its toasts and hides them after their time.
 */
namespace Tallowen.Shelf.Tests.Menus;

public sealed class ToastTests
{
    [Fact]
    public void The_oldest_floating_text_makes_room()
    {
        using var game = new HeadlessScreen();
        var template = new Template("Test/Toast", static () => new Label("Item") { Components = [new Group(), new ToastItem()] }.Build());
        var toasts = game.Add(new ToastController { content = game.Canvas, itemPrefab = template, preloadNumber = 2 });
        // Two items are preloaded, so the third text takes over the one that shows "1". After 1.2
        // seconds none is left active.
        foreach (var text in new[] { "1", "2", "3" }) toasts.Show(text);
        Assert.Equal(["2", "3"], game.Canvas.Children.Where(item => item.Active).Select(item => item.Get<TextGraphic>()!.Text));
        game.Seconds(1.2f);
        Assert.DoesNotContain(game.Canvas.Children, item => item.Active);
    }
}
