/*
 * Draws barriers on a road as text, one letter each, and checks which button brings the runner
 * past them and what a wrong one costs.
 */
using static Tallowen.Run.Player.Controls.GameInput;

namespace Tallowen.Run.Tests.Player;

public sealed class ObstacleTests
{
    [Theory]
    [InlineData('H', VirtualButton.Down, 0)]
    [InlineData('L', VirtualButton.Up, 0)]
    [InlineData('x', VirtualButton.Up, 0)]
    [InlineData('W', VirtualButton.Left, 0)]
    [InlineData('H', VirtualButton.Up, 1)]
    [InlineData('L', VirtualButton.Down, 1)]
    public void Each_barrier_wants_its_own_move(char barrier, VirtualButton move, float cost)
    {
        using var run = HeadlessRun.On($"middle  ..........{barrier}.........");
        run.At(metres: 16).Press(move);
        run.Until(metres: 36);
        Assert.Equal(run.FullHp - cost, run.Hp);
    }

    [Fact]
    public void The_last_heart_ends_the_run()
    {
        // No button is pressed, so he runs into one W after another until his hit points are gone.
        using var run = HeadlessRun.On("middle  .....W.....W.....W.....W.");
        run.UntilState(PlayerControllerStateName.CrashState);
        Assert.Equal(0, run.Hp);
    }
}
