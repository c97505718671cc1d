namespace Tallowen.Server.Tests;

public sealed class HostTests : ServerTest
{
    [Fact]
    public void Requests_run_in_their_order_and_what_replies_ask_for_a_frame_later()
    {
        Game.Answered += answer =>
        {
            if (answer.Name == "ReplyUseHeart") Game.Requests.GetTutorialState();
        };
        Game.Requests.UseHeart(1);
        Game.Requests.Logout();

        Assert.Equal(["PushPlayerData", "ReplyUseHeart", "ReplyLogout"], Game.Frame().Select(answer => answer.Name));
        Assert.Equal(["ReplyGetTutorialState"], Game.Frame().Select(answer => answer.Name));
    }

    [Fact]
    public void A_request_that_fails_costs_no_other()
    {
        Game.Answered += answer =>
        {
            if (answer.Name == "ReplyUseHeart") throw new InvalidOperationException("A broken screen");
        };
        Game.Requests.UseHeart(1);
        Game.Requests.Logout();

        Assert.Contains(Game.Frame(), answer => answer.Name == "ReplyLogout");
        Expect("UseHeart failed");
    }

    [Fact]
    public void A_listener_that_fails_takes_no_goods_from_the_player()
    {
        Game.Player.Gold = 9000;
        Game.Answered += answer =>
        {
            if (answer.Name == "PushInventoryData") throw new InvalidOperationException("A broken screen");
        };

        Assert.Equal(InventoryResult.Success, Game.ResultOf(s => s.BuyItem(ItemType.Character, "MC_REN", 0)));
        Assert.NotNull(Game.Inventory.GetCharacterItem("MC_REN"));
        Expect("A broken screen");
    }

    [Fact]
    public void A_listener_that_fails_at_a_refill_holds_up_no_request()
    {
        Game.Ask(s => s.UseHeart(1));
        Game.Answered += answer =>
        {
            if (answer.Name == "NotifyHeartRefillDone") throw new InvalidOperationException("A broken screen");
        };
        Game.Now += TimeSpan.FromMinutes(6);

        Assert.Equal(TutorialResult.Success, Game.ResultOf(s => s.GetTutorialState()));
        Assert.Equal(60, Game.Player.Heart.Amount);
        Expect("A broken screen");
    }

    [Fact]
    public void Developers_call_a_request_by_its_name()
    {
        IServerAdmin admin = LocalServerService.Instance;
        admin.AdminRPC("UseHeart", new() { obj = "3" });
        admin.AdminRPC2("SelectCharacter", new() { obj = "MC_PAV" }, new() { obj = true });
        admin.AdminRPC("GiveAll", new());
        Assert.Equal(
            ["PushPlayerData", "ReplyUseHeart Success", "ReplySelectCharacter AlreadySelected SecondPosition"],
            Game.Frame().Select(answer => $"{answer}"));
    }

    [Fact]
    public void Idle_frames_take_no_memory()
    {
        RunningGame.Start();
        Clock.SetNow(() => Noon);
        var server = new LocalServer(new() { Client = AnswerRecorder.Create().Client });
        server.Init();
        LocalServerService.Instance.BeginGame();
        LocalServerService.Instance.UseHeart(1);
        server.Update();

        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 1000; i++) server.Update();
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
    }

    [Fact]
    public void A_game_goes_on_where_it_was_closed()
    {
        Win(1);
        Game.Ask(s => s.OpenGachabox(GachaboxType.NormalPet));
        Game.Ask(s => s.SelectPet("PET_Duck", false));
        var (gold, stars) = (Game.Player.Gold, Game.State.LevelStarAmount);
        Game.Restart();

        Assert.Equal((gold, stars, "PET_Duck"), (Game.Player.Gold, Game.State.LevelStarAmount, Game.Player.SelectedPet));
        Assert.Equal(LevelResult.NotStarted, Game.ResultOf(s => s.EndStoryLevel(new())));
    }
}
