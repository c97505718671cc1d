namespace Tallowen.Menus.Tests.Social;

public sealed class PartnerTests
{
    private static IEnumerable<string> Calls =>
        ((PartnerStandIn)QuenServiceProvider.Instance.Link).Calls.Select(static call => $"{call.Method} {string.Join(' ', call.Args)}".Trim());

    [Fact]
    public void Reports_reach_the_partner_in_their_order()
    {
        using var game = new HeadlessScene();
        var reports = AnalyticsManager.Instance;
        reports.MissionFailed("3", "Quit");
        reports.CurrencyRecord("Gold", 5, 10, isAdd: true);
        reports.SetCurrencyReward("LevelReward", 5, "LevelSuccess", 100);
        reports.SendEvent(null);
        game.Expect("Invalid event type");
        reports.SendEvent(5);
        Assert.Equal(["MissionFailed 3 Quit", "SetCurrencyReward LevelReward 5 LevelSuccess 100"], Calls);
        Assert.Same(reports, AnalyticsManager.Instance);
    }

    [Fact]
    public void An_episode_is_reported_without_anything_that_could_log_the_player_in()
    {
        using var game = HeadlessGame.AtMenu(Saves.NewPlayer);
        ClientService.Instance.ServerService!.StartStoryLevel(1);
        game.Frames(3);
        Assert.Contains("MissionStart 1", Calls);
        Assert.Contains(Calls, static call => call.StartsWith("UserLogin ", StringComparison.Ordinal));
        Assert.DoesNotContain(Calls, static call => call.Contains(Application.InstallationId, StringComparison.Ordinal));
    }

    [Theory]
    [InlineData("""{"resultcode":"000"}""", true)]
    [InlineData("""{"resultcode":"103"}""", false)]
    [InlineData("{}", false)]
    [InlineData("nonsense", false)]
    public void A_phone_network_says_by_its_code_whether_it_knows_the_player(string answer, bool isKnown)
    {
        using var game = new HeadlessScene();
        var network = Scene.Add(new SceneObject("Network") { Components = [new PlimServiceProvider()] }).Get<PlimServiceProvider>()!;
        bool? heard = null;
        network.OauthComplete += known => heard = known;
        network.OnOauthResult(answer);
        Assert.Equal(isKnown, heard);
    }

    [Fact]
    public void The_partner_may_leave_it_to_the_game_to_ask()
    {
        using var game = HeadlessGame.AtMenu(Saves.Rich);
        var partner = QuenServiceProvider.Instance;
        string?[] unreadable =
        [
            null, "", "nonsense", """{"method":"Unknown"}""", """{"method":"OnGameExit","args":"5"}""",
            """{"method":"OnInitialized","args":"{\"result\":4294967296}"}""",
        ];
        foreach (var answer in unreadable) partner.NotifyCallback(answer);
        Assert.False(partner.IsReady);
        partner.NotifyCallback("""{"method":"OnInitialized","args":"{\"result\":0}"}""");
        Assert.True(partner.IsReady);
        partner.NotifyCallback("""{"method":"OnGameExit","args":"false"}""");
        game.Frames(2);
        Assert.True(ScreenManagerEx.Instance!.IsPanelOpened(ScreenStates.GameExitMessageBox));
        partner.NotifyCallback("""{"method":"OnGameExit","args":"true"}""");
        Assert.True(Application.IsQuitting);
    }
}
