namespace Tallowen.Server.Tests;

public sealed class ClockTests : ServerTest
{
    private const int FreeBox = 1;
    private const int FoundBox = 2;

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_wait_begun_under_a_wrong_clock_ends_like_any_other(bool restarts)
    {
        Game.Now = Noon.AddDays(30);
        Game.Ask(s => s.OpenGachabox(GachaboxType.NormalPet));
        Game.Ask(s => s.ClaimTimeGachabox(FreeBox));
        Game.Ask(s => s.StartTimeGachaboxCountdown(FreeBox));
        Game.Ask(s => s.StartEndlessLevel());
        Game.Ask(s => s.EndEndlessLevel(new() { treasureboxCount = 1 }));
        Game.Ask(s => s.StartTimeGachaboxCountdown(FoundBox));
        var hearts = Game.Player.Heart.Amount;

        Game.Now = Noon;
        if (restarts) Game.Restart();
        else Game.Frame();
        Game.Now += TimeSpan.FromMinutes(6);
        Game.Frame();
        Assert.Equal(hearts + 1, Game.Player.Heart.Amount);

        Game.Now = Noon.AddDays(1);
        var draw = (FreeGachaboxCountdownMessage)Game.Ask(s => s.GetFreeGachaboxCountdown(GachaboxType.NormalPet)).Last(answer => answer.IsReply).Arguments[1]!;
        Assert.False(draw.HasCountdown);
        Assert.Equal([false, TimeSpan.Zero], Game.Ask(s => s.GetFreeSlotGachaboxCountDown(FreeBox)).Last(answer => answer.IsReply).Arguments);
        Assert.Equal([false, TimeSpan.Zero], Game.Ask(s => s.GetNormalSlotGachaboxCountDown(FoundBox)).Last(answer => answer.IsReply).Arguments);
    }

    /// <summary>Signed at noon; then the clock says these hours from there, one after the other.</summary>
    [Theory]
    [InlineData(false, new[] { -13, 0, -13, 11, 13 }, new[] { false, false, false, false, true })] // A journey there and back.
    [InlineData(true, new[] { -13, 0, -13, 11, 13 }, new[] { false, false, false, false, true })]
    [InlineData(false, new[] { -24 * 30, (-24 * 30) + 11, (-24 * 30) + 13 }, new[] { false, false, true })] // Set right after a month.
    [InlineData(true, new[] { -24 * 30, (-24 * 30) + 11, (-24 * 30) + 13 }, new[] { false, false, true })]
    public void A_day_that_comes_again_pays_nothing_more_and_the_next_one_does(bool restarts, int[] hours, bool[] pays)
    {
        Assert.Equal(DailyRewardResult.Success, Game.ResultOf(s => s.ClaimDailyReward()));
        var missions = Game.State.DailyMissions.Values.ToArray();
        foreach (var (hour, isPaid) in hours.Zip(pays))
        {
            missions[0].CurrentValue = 77;
            Game.Now = Noon.AddHours(hour);
            if (restarts) Game.Restart();
            else Game.Frame();
            Assert.Equal(isPaid ? DailyRewardResult.Success : DailyRewardResult.AlreadyClaimed, Game.ResultOf(s => s.ClaimDailyReward()));
            Assert.NotEqual(isPaid, Game.State.DailyMissions.Values.Any(mission => mission.CurrentValue == 77));
            missions = [.. Game.State.DailyMissions.Values];
        }
    }
}
