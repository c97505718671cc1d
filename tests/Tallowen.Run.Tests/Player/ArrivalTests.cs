/*
 * Lets a runner reach the goal of a story level with or without a star, and checks his closing
 * move and the first words of the farewell. DoVictory starts the arrival, ShowState marks its end,
 * and the text is read after showTime.
 */
namespace Tallowen.Run.Tests.Player;

public sealed class ArrivalTests
{
    [Theory]
    [InlineData(false, "OutOfBreath", "跑到了，可惜还差")]
    [InlineData(true, "Victory", "到站啦")]
    public void Who_reaches_the_goal_without_a_star_is_out_of_breath_and_reads_what_is_missing(bool hasStar, string move, string farewell)
    {
        using var game = new HeadlessScene(seed: 1);
        Scene.Load("Story02");
        game.Seconds(12);
        var (runner, tasks) = (PlayerController.Instance!, TaskViewModel.Instance!);
        // Adding the whole next target is enough for the star.
        if (hasStar) tasks.AddData(tasks.NextTarget, tasks.FirstTaskModel!.DataType);
        var goal = new ParticleEffect();
        Scene.Add(new SceneObject("Goal") { Position = runner.Owner.WorldPosition, Components = [goal] });
        runner.DoVictory(goal);
        // Allows at most 900 frames, so an arrival that never ends fails here and doesn't hang.
        for (var left = 900; runner.Hsm.CurrentStateName != PlayerControllerStateName.ShowState; left--)
        {
            Assert.True(left > 0);
            game.Frames(1);
        }

        game.Frames(30);
        Assert.Equal(move, Scene.Find<CharacterAnimatorController>()!.subAnimators[0].StateOf(0));
        game.Seconds(runner.showTime);
        Assert.StartsWith(farewell, Scene.Find<RunHudModel>()!.Farewell, StringComparison.Ordinal);
    }
}
