namespace Tallowen.Menus.Tests.Startup;

public sealed class OnlineLoginTests : IDisposable
{
    private readonly LoginGame game = new();
    private readonly StandInServer server;

    public OnlineLoginTests()
    {
        RunningGame.Set(new OnlineSettings { NetworkID = StandInServer.NetworkID, PublicKey = StandInServer.Key });
        server = game.Add(new StandInServer());
        game.UseServer("127.0.0.1", server.Port);
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_new_player_gets_an_account_and_his_mails()
    {
        Login(seconds: 1);
        Assert.True(game.Login.IsDone);
        Assert.True(game.IsOnline);
        Assert.Equal(
            [
                ServerNetworkServiceMsgType.GetServerVersion, ServerNetworkServiceMsgType.Login,
                ServerNetworkServiceMsgType.CreateAccount, ServerNetworkServiceMsgType.Login,
            ],
            server.Requests[..4]);
        Assert.NotNull(server.Platform);
        Assert.Equal("Ren", PlayerCharacter.Instance.PlayerName);
        Assert.Equal(["Later", "Hello"], GameStateManager.Instance.SystemMailItemList.Select(mail => mail.Title));
    }

    [Fact]
    public void Of_many_letters_the_newest_are_kept()
    {
        Login(seconds: 1);
        var letters = new MailboxMessage();
        for (var i = 0; i < 400; i++)
        {
            var day = i * 7 % 400;
            letters.Inbox.Add(i + 100, new MailMessage
            {
                Type = i % 2 == 0 ? MailType.System : MailType.User, Title = $"{day}", SendDate = new DateTime(2031, 1, 1).AddDays(day),
            });
        }

        server.Send(ClientNetworkServiceMsgType.PushMailboxData, letters.Serialize);
        game.Seconds(1);

        var mirror = GameStateManager.Instance;
        var titles = mirror.SystemMailItemList.Concat(mirror.UserMailItemList).Select(static mail => int.Parse(mail.Title)).ToList();
        Assert.Equal(Enumerable.Range(370, 30), titles.Order());
        Assert.Equal(mirror.SystemMailItemList.Select(static mail => int.Parse(mail.Title)).OrderDescending(), titles[..mirror.SystemMailItemList.Count]);
    }

    [Theory]
    [InlineData(MessageBoxResult.Yes)]
    [InlineData(MessageBoxResult.No)]
    public void Another_version_lets_the_player_choose(MessageBoxResult answer)
    {
        server.version = 2;
        Login(seconds: 1);
        Assert.False(game.Login.IsDone);
        game.Boxes.Shown!.resultCallback!(answer);
        Assert.Equal(answer == MessageBoxResult.Yes, game.Login.CurrentState == GameLogin.State.EnterGame);
        Assert.Equal(answer == MessageBoxResult.No, Application.IsQuitting);
    }

    [Fact]
    public void A_notice_that_nobody_answers_goes_by_itself()
    {
        server.version = 2;
        Login(seconds: 11);
        Assert.True(game.Login.IsDone);
        Assert.Null(game.Boxes.Shown);
    }

    [Fact]
    public void A_silent_service_is_given_ten_seconds()
    {
        server.isSilent = true;
        Login(seconds: 9);
        Assert.False(game.Login.IsDone);
        game.Seconds(2);
        Assert.True(game.Login.IsDone);
        Assert.False(game.IsOnline);
    }

    [Theory]
    [InlineData("127.0.0.1", 9, 6)]
    [InlineData("game.example.com", 4000, 1)]
    [InlineData("127.0.0.1", 70000, 1)]
    [InlineData(null, 0, 1)]
    public void Without_a_service_the_player_begins_offline(string? address, int port, float seconds)
    {
        game.UseServer(address!, port);
        Login(seconds);
        Assert.True(game.Login.IsDone);
        Assert.False(game.IsOnline);
    }

    [Fact]
    public void A_service_of_another_name_turns_the_player_away_at_once()
    {
        RunningGame.Set(new OnlineSettings { NetworkID = "other", PublicKey = StandInServer.Key });
        Login(seconds: 1);
        Assert.True(game.Login.IsDone);
    }

    [Fact]
    public void A_drop_during_the_login_ends_it_offline()
    {
        server.isSilent = true;
        Login(seconds: 1);
        server.DropAll();
        game.Seconds(1);
        Assert.True(game.Login.IsDone);
        Assert.False(game.IsOnline);
    }

    [Fact]
    public void A_lost_connection_comes_back_with_the_session()
    {
        Login(seconds: 1);
        var lost = 0;
        SessionController.Instance!.LoggedOut += () => lost++;
        server.DropAll();
        game.Seconds(1);
        Assert.Equal(1, lost);
        Assert.True(game.IsOnline);
        Assert.Equal(NetworkState.Connected, ConnectionController.Instance!.CurrentState);
    }

    [Fact]
    public void A_service_that_is_gone_is_asked_three_times()
    {
        Login(seconds: 1);
        var failed = 0;
        ConnectionController.Instance!.ReconnectionFailed += () => failed++;
        server.Owner.Destroy();
        game.Seconds(25);
        Assert.Equal(1, failed);
        Assert.False(game.IsOnline);
    }

    [Fact]
    public void A_minimised_game_lets_go_and_comes_back()
    {
        Login(seconds: 1);
        Application.Paused = true;
        game.Frames(2);
        Assert.False(game.IsOnline);
        Application.Paused = false;
        game.Seconds(1);
        Assert.True(game.IsOnline);
    }

    [Fact]
    public void Bad_packets_cost_nothing_but_themselves()
    {
        Login(seconds: 1);
        var chance = new Random(1);
        var bytes = new byte[300];
        for (var i = 0; i < 500; i++)
        {
            chance.NextBytes(bytes);
            var frame = bytes.AsSpan(0, chance.Next(1, bytes.Length));
            frame[^1] &= 3;
            server.SendFrame(frame);
        }

        server.Send((ClientNetworkServiceMsgType)1);
        game.Expect("ReplyGetLadderRank failed");
        server.Send(ClientNetworkServiceMsgType.ReplyGetLadderRank, message => message.Write(true));
        game.Expect("An online document can't be followed");
        server.Send(ClientNetworkServiceMsgType.PushMailboxData, message => message.Write(ulong.MaxValue));

        long rank = 0;
        ClientNetworkService.Instance.ReplyGetLadderRankEvent += value => rank = value;
        server.Send(ClientNetworkServiceMsgType.ReplyGetLadderRank, message => message.Write(7L));
        game.Seconds(1);
        Assert.Equal(7, rank);
        game.Ask(rules => rules.UseHeart(1));
        Assert.True(game.IsOnline);
    }

    private void Login(float seconds)
    {
        game.Login.StartTask();
        game.Seconds(seconds);
    }
}
