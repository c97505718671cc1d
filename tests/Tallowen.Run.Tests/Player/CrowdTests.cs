/*
 * Gives a light runner on a straight road one of four wishes through debugInput and checks that
 * the matching state follows within 0.1 seconds. A second later he has to be back in Idle at
 * ground height, so each move must end by itself.
 */
using static Tallowen.Run.Player.Controls.GameInput;

namespace Tallowen.Run.Tests.Player;

public sealed class CrowdTests
{
    [Theory]
    [InlineData(VirtualButton.Left, Runner.StepLeft)]
    [InlineData(VirtualButton.Right, Runner.StepRight)]
    [InlineData(VirtualButton.Up, Runner.Jumping)]
    [InlineData(VirtualButton.Down, Runner.Rolling)]
    public void A_light_runner_does_what_he_is_told_and_runs_on(VirtualButton wish, string state)
    {
        using var scene = new HeadlessScene();
        var road = scene.Add(StraightRoad.Build(200));
        var runner = scene.Add(CrowdRunners.Build(StraightRoad.MiddleOf(road), 5, 10)).Get<Runner>()!;
        scene.Seconds(0.5f);
        runner.debugInput = wish;
        scene.Seconds(0.1f);
        Assert.Equal(state, runner.CurrentStateName);
        scene.Seconds(1);
        Assert.Equal((Runner.Idle, 0), (runner.CurrentStateName, MathF.Round(runner.Owner.WorldPosition.Y, 3)));
    }
}
