/*
 * Plays the same episode twice for sixty seconds from seed 7 and a new player's save, and compares
 * the traces entry by entry, so a run that depends on anything but seed and input fails.
 */
namespace Tallowen.Menus.Tests;

public sealed class PlayThroughTests
{
    [Fact]
    public void The_same_seed_gives_the_same_run()
    {
        var first = PlayEpisode();
        Assert.Equal(60, first.Count);
        Assert.Equal(first, PlayEpisode());
    }

    private static IReadOnlyList<string> PlayEpisode()
    {
        using var game = HeadlessGame.Start(seed: 7, Saves.NewPlayer);
        game.LoadScene("Story01");
        game.PlayRun(new LaneBot(), seconds: 60);
        game.AssertClean();
        return game.Trace;
    }
}
