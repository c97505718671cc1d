using Tallowen.Data.Saves;

namespace Tallowen.Menus.Tests.Startup;

public sealed class SaveCheckTaskTests
{
    [Theory]
    [InlineData("1.0.0", true)]
    [InlineData("1.0.1", false)]
    public void Saves_of_a_later_version_end_the_game(string version, bool goesOn)
    {
        using var game = new HeadlessScene();
        var boxes = game.Add(new MessageBoxes());
        var files = new SaveFolder(game.DataFolder);
        files.Version.Put(new Data.Documents.Version { saveVersion = version });
        files.Write();

        var task = game.Add(new VerifyGameDoc());
        task.StartTask();
        Assert.Equal(goesOn, task.IsDone);
        boxes.Shown?.resultCallback!(MessageBoxResult.Yes);
        Assert.Equal(!goesOn, Application.IsQuitting);
    }
}
