using Tallowen.Core;
using Tallowen.Data.Enumerations;
using Tallowen.Server.Testing;

namespace Tallowen.Server.Tests;

public sealed class HeartTests : IDisposable
{
    private readonly ServerGame game = new(new DateTime(2026, 1, 5, 12, 0, 0));

    public void Dispose() => game.Dispose();

    [Fact]
    public void Hearts_come_back_one_by_one_until_there_is_no_room()
    {
        Assert.Equal(HeartResult.Success, game.ResultOf(s => s.UseHeart(2)));
        game.Advance(TimeSpan.FromMinutes(2));
        Assert.Equal(HeartResult.Success, game.ResultOf(s => s.UseHeart(1)));

        var answers = game.Advance(TimeSpan.FromMinutes(4));
        Assert.Equal(["PushPlayerData", "NotifyHeartRefillDone"], answers.Select(answer => answer.Name));
        Assert.Equal(58, game.Player.Heart.Amount);

        game.Advance(TimeSpan.FromHours(1));
        Assert.Equal(60, game.Player.Heart.Amount);
    }
}
