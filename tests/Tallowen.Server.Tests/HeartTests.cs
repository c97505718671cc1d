namespace Tallowen.Server.Tests;

public sealed class HeartTests : ServerTest
{
    [Fact]
    public void Hearts_come_back_one_by_one_until_there_is_no_room()
    {
        Assert.Equal(HeartResult.Success, Game.ResultOf(s => s.UseHeart(2)));
        Game.Advance(TimeSpan.FromMinutes(2));
        Assert.Equal(HeartResult.Success, Game.ResultOf(s => s.UseHeart(1)));

        var answers = Game.Advance(TimeSpan.FromMinutes(4));
        Assert.Equal(["PushPlayerData", "NotifyHeartRefillDone"], answers.Select(answer => answer.Name));
        Assert.Equal(58, Game.Player.Heart.Amount);

        Game.Advance(TimeSpan.FromHours(1));
        Assert.Equal(60, Game.Player.Heart.Amount);
    }
}
