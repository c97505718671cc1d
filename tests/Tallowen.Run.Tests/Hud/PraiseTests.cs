/*
 * Sets a speed hint and a perfect collection in the same frame, and checks that only the hint
 * shows and that the praise stays hidden when the hint is cleared.
 */
namespace Tallowen.Run.Tests.Hud;

public sealed class PraiseTests
{
    [Fact]
    public void Praise_gives_way_to_what_the_road_announces_and_is_not_said_later()
    {
        using var game = new HeadlessScene();
        Scene.Load(nameof(ForestScene));
        game.Seconds(4);
        var run = GameData.Instance!;
        run.CurrentHintState = GameData.HintState.SpeedHint;
        ScoreAddController.Instance!.PlayPerfectCollection(85);
        game.Frames(1);
        Assert.Equal((true, false), (game.IsVisible("Faster"), game.IsVisible("Perfect")));
        run.CurrentHintState = GameData.HintState.None;
        game.Frames(1);
        // Zero alpha shows that the praise was dropped, not put off.
        Assert.Equal((false, 0), (game.IsVisible("Faster"), Scene.Named("Perfect")!.Get<Group>()!.Alpha));
    }
}
