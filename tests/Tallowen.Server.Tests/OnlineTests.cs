namespace Tallowen.Server.Tests;

public sealed class OnlineTests : IDisposable
{
    private readonly OnlineService requests;
    private readonly OnlineService online;
    private readonly OnlineService session;
    private readonly ServerGame game;

    public OnlineTests()
    {
        (var requestSide, requests) = OnlineService.Create<IServerNetworkService>();
        (var eventSide, online) = OnlineService.Create<IClientNetworkService>();
        (var sessionSide, session) = OnlineService.Create<IOnlineSession>();
        game = new(new(2026, 1, 5, 12, 0, 0), linksFor: client => new()
        {
            Client = client,
            OnlineRequests = requestSide,
            OnlineEvents = eventSide,
            Session = sessionSide,
        });
        session.LoginCount++;
        Welcome();
        game.Frame();
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_login_asks_for_the_online_documents_and_follows_them()
    {
        Assert.Equal(["GetGameStateData", "GetAccountData", "GetMailboxData", "GetSocialData"], requests.Asked);
        Push("PushAccountDataEvent", new AccountMessage { Username = "Pan", UserID = "7", Icon = "Icon" });
        Push("PushGameStateDataEvent", new GameStateMessage { LadderGroup = LadderTournamentGroup.Silver5, LadderScore = 12 });
        Assert.Equal(("Pan", LadderTournamentGroup.Silver5), (game.Player.Username, game.Player.CurrentLadderGroup));

        session.Raise("LoggedOut");
        Assert.Equal(NetworkMode.Offline, LocalServerService.Instance.Mode);
        Assert.Equal(GiftResult.NeedOnline, game.ResultOf(s => s.RedeemGift("code")));
    }

    [Fact]
    public void A_welcome_that_nobody_asked_for_changes_nothing()
    {
        requests.Asked.Clear();
        Welcome();
        session.Raise("LoggedOut");
        Welcome();
        Assert.Empty(game.Frame());
        Assert.Empty(requests.Asked);

        session.LoginCount++;
        Welcome();
        Assert.Contains(game.Frame(), answer => answer.Name == "NotifyBeginGame");
        Assert.Contains("GetAccountData", requests.Asked);
    }

    [Fact]
    public void News_of_an_unknown_friend_has_all_friends_sent_again()
    {
        var service = new SocialMessage { Friends = { { 1, new() { UserName = "Pan" } } } };
        service.Serialize(new BitBuffer());
        service.Friends[1].PlayerLevel = 2;
        requests.Asked.Clear();
        Push("PushSocialDataEvent", service);
        Assert.Contains("GetSocialData", requests.Asked);
    }

    [Fact]
    public void Gifts_are_taken_only_when_they_were_asked_for()
    {
        var gold = game.Player.Gold;
        var gift = new RewardReplyMessage { Rewards = [new(ItemType.Currency, "GoldOne", 500)] };
        online.Raise("ReplyRedeemGiftEvent", GiftResult.Success, gift);
        Assert.Equal(gold, game.Player.Gold);

        game.Ask(s => s.RedeemGift("code"));
        online.Raise("ReplyRedeemGiftEvent", GiftResult.Success, gift);
        online.Raise("ReplyRedeemGiftEvent", GiftResult.Success, gift);
        Assert.Equal(gold + 500, game.Player.Gold);
        Assert.Equal(["PushPlayerData", "PushInventoryData", "PushStateData", "ReplyRedeemGift"], game.Frame().Select(answer => answer.Name));
    }

    [Fact]
    public void A_weapon_that_is_given_twice_comes_as_its_parts()
    {
        var (weapon, parts) = ("WP_Broom", GameDataSet.Instance.GetWeaponParts("WP_Broom")!);
        Assert.Equal(weapon, Give(2).ItemID);
        Assert.Equal(parts.Amount, game.Inventory.GetFragmentItem(parts.ItemID)!.Count);
        var shown = Give(2);
        Assert.Equal((parts.ItemID, 2 * parts.Amount), (shown.ItemID, shown.Amount));
        Assert.Equal(3 * parts.Amount, game.Inventory.GetFragmentItem(parts.ItemID)!.Count);

        Reward Give(int amount)
        {
            game.Ask(s => s.RedeemGift("code"));
            online.Raise("ReplyRedeemGiftEvent", GiftResult.Success, new RewardReplyMessage { Rewards = [new(ItemType.Weapon, weapon, amount)] });
            return Assert.Single(((RewardReplyMessage)game.Frame()[^1].Arguments[1]!).Rewards);
        }
    }

    [Theory]
    [InlineData(ItemType.Currency, "DiamondOne", 2_000_000_000)]
    [InlineData(ItemType.Currency, "DiamondOne", -5)]
    [InlineData(ItemType.Weapon, "WP_Nothing", 1)]
    [InlineData(ItemType.Pet, null, 1)]
    public void A_gift_with_one_false_entry_gives_nothing_and_is_answered(ItemType type, string? itemID, int amount)
    {
        var before = game.Documents;
        game.Ask(s => s.RedeemGift("code"));
        online.Raise("ReplyRedeemGiftEvent", GiftResult.Success, new RewardReplyMessage
        {
            Rewards = [new(ItemType.Currency, "GoldOne", 500), new(type, itemID!, amount)],
        });
        Assert.Equal(GiftResult.InvalidCode, Assert.Single(game.Frame()).Result);
        Assert.Equal(before, game.Documents);
    }

    [Fact]
    public void Rising_on_the_ladder_pays_for_each_step_that_was_left()
    {
        Assert.Equal(LevelResult.Success, game.ResultOf(s => s.StartEndlessLevel()));
        Push("PushGameStateDataEvent", new GameStateMessage { LadderGroup = LadderTournamentGroup.Bronze2 });
        Assert.Equal(LadderTournamentGroup.Bronze5, game.ResultOf(s => s.GetLadderGroupUpState()));

        var rewards = Enumerable.Range(0, 3).SelectMany(group => RewardsOf((LadderTournamentGroup)group));
        var expected = rewards.Where(reward => reward.ItemID == "GoldOne").Sum(reward => reward.Amount);
        var gold = game.Player.Gold;
        Assert.Equal(LadderGroupUpResult.Success, game.ResultOf(s => s.ClaimLadderGroupUpReward()));
        Assert.Equal(gold + expected, game.Player.Gold);
        Assert.Null(game.ResultOf(s => s.ClaimLadderGroupUpReward()));
    }

    private void Welcome()
    {
        session.Raise("LoggedIn");
        online.Raise("ReplyLoginEvent", LoginResult.Success);
    }

    private void Push(string eventName, IMessage message)
    {
        var buffer = new BitBuffer();
        message.Serialize(buffer);
        online.Raise(eventName, buffer);
    }

    private static List<Reward> RewardsOf(LadderTournamentGroup group) =>
        GameDataSet.Instance.GetLadderMissionData(GameDataSet.Instance.GetLadderGroupData(group)!.MissionID)!.Rewards;
}
