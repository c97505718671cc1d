/*
 * Checks how the startup bar adds up the progress of tasks that run one after another, each with a
 * share by its weight.
 */
namespace Tallowen.Shelf.Tests.Menus;

public sealed class StartupTests
{
    [Fact]
    public void The_bar_moves_through_the_share_of_each_task()
    {
        using var game = new HeadlessScene();
        // Idler has no task component. The controller logs this error and goes on, and the bar
        // still ends at 1.
        game.Expect("Invalid worker Idler");
        SceneObject Worker(string name, float seconds) => new(name) { Components = seconds > 0 ? [new DummyTask { stepNumber = 2, duration = seconds }] : [] };
        StartupController.TaskConfig[] chain =
        [
            new() { worker = Worker("A", 0.2f) },
            new() { worker = Worker("Idler", 0) },
            new() { worker = Worker("B", 1), weight = 2 },
        ];
        foreach (var config in chain) game.Add(config.worker);
        var start = game.Add(new StartupController { configs = chain });
        game.Frames(8);
        // A owns a quarter of the bar, and the first of its two steps fills half of that.
        Assert.Equal(0.125f, start.Progress);
        game.Frames(8);
        Assert.Equal(0.25f, start.Progress);
        game.Frames(30);
        Assert.Equal(0.5f, start.Progress);
        game.Frames(60);
        Assert.Equal((1, true), (start.Progress, start.IsDone));
    }
}
