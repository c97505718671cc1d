/*
 * Tries the developer's tools: switching them on and off in the menus, the number of lines the
 * overlays keep, and the colour of the frame rate.
 */
namespace Tallowen.Developer.Tests;

public sealed class ToolTests
{
    [Fact]
    public void Every_tool_can_be_placed_in_the_menus_and_taken_away()
    {
        using var game = HeadlessGame.AtMenu(Saves.Rich);
        foreach (var tool in Catalogue.StaticValues<DeveloperTool>())
        {
            tool.Switch();
            game.Frames(3);
            // A tool whose Place finds nothing here may stay away. One without a Place, or with a
            // place found, must be there.
            if (tool.Place is null || tool.Place() is not null) Assert.True(tool.IsThere, tool.Name);
            // Switch goes both ways, so calling it for a tool that stayed away could bring it in.
            if (tool.IsThere) tool.Switch();
            game.Frames(3);
            Assert.False(tool.IsThere, tool.Name);
        }
    }

    [Fact]
    public void Overlays_keep_the_newest_lines()
    {
        using var scene = new HeadlessScene();
        var events = scene.Add(new Debuger());
        var gestures = scene.Add(new TouchInputDebug());
        var log = scene.Add(new TextLogger());
        scene.Frames(1);
        for (var i = 1; i <= 20; i++)
        {
            events.Add($"{i}");
            gestures.Add($"{i}");
        }

        new Log("Kitchen").Warning("Too hot");
        scene.Frames(1);
        // Of 20 lines Debuger keeps the last 15, from 6 to 20, and TouchInputDebug the last 9,
        // from 12 to 20.
        Assert.Equal((15, "20"), (events.Events.Count(), events.Events.Last()));
        Assert.Equal("12, 13, 14, 15, 16, 17, 18, 19, 20", gestures.Instructions);
        Assert.Contains("<color=yellow>Too hot</color>", log.target!.Text);
    }

    [Theory]
    [InlineData(9.5f, "red")]
    [InlineData(25, "yellow")]
    [InlineData(30, "green")]
    public void The_frame_rate_has_a_colour(float rate, string color) => Assert.Equal($"<color={color}>FPS: {rate:F2}</color>", BatchTest.Describe(rate));
}
