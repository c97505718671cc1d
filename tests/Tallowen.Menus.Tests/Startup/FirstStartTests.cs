namespace Tallowen.Menus.Tests.Startup;

public sealed class FirstStartTests
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_tap_on_the_title_leads_to_the_menu(bool hasPlayed)
    {
        using var game = HeadlessGame.Start(seed: 1, hasPlayed ? Saves.Rich : Saves.NewPlayer, Opening.Scene);
        game.Tap(900, 500);
        game.Frames(30);
        Assert.False(game.IsVisible("Bar"));
        game.Seconds(0.3f);
        game.Click(StartupScene.SplashPanel);
        Assert.True(game.IsVisible("Bar"));
        if (!hasPlayed)
        {
            // The story before the story, told once.
            Reach(game, StartCartoonScene.SceneName);
            for (var tap = 0; tap < 3; tap++) game.Click("Story");
        }

        Reach(game, ScreenStack.MainMenu);
        game.Frames(2);

        // Who isn't led by the hand any more is greeted by the guests' box, once. A click that was meant for the street spends nothing there.
        var greeting = hasPlayed ? ScreenStates.VIPPanel : ScreenStates.MainMenuPanel;
        Assert.Equal(greeting, ScreenManagerEx.Instance!.GetPeekStateName());
        if (hasPlayed) game.Click("Back");
        game.Seconds(2);
        Assert.Equal(greeting, ScreenManagerEx.Instance!.GetPeekStateName());
        if (hasPlayed)
        {
            game.Press(Key.Escape);
            game.Seconds(2);
            game.Click("ChallengeButton");
            Assert.Equal(ScreenStates.GameStoryPanel, ScreenManagerEx.Instance!.GetPeekStateName());
        }

        game.AssertClean();
    }

    [Fact]
    public void Keys_lead_from_the_title_to_the_menu_and_keep_the_guide()
    {
        using var game = HeadlessGame.Start(seed: 1, Saves.NewPlayer, Opening.Scene);
        game.Seconds(1.5f);
        game.Press(Key.Enter);
        Reach(game, StartCartoonScene.SceneName);
        game.Seconds(0.6f);

        // What looks most like a button in the first picture only leads on, too.
        var fan = Scene.Named("Picture1")!.Rect!.Area.Center;
        game.Tap(fan.X, fan.Y + 90);
        Assert.Equal(2, Scene.Find<StartCartoonViewModel>()!.Shown);
        for (var i = 0; i < 30 && Scene.Name == StartCartoonScene.SceneName; i++) game.Press(Key.Space);
        Reach(game, ScreenStack.MainMenu);
        game.Seconds(1);
        Assert.False(IMenuGuide.Instance!.DisableForceTutorial);
    }

    [Fact]
    public void Escape_on_the_title_asks_whether_to_leave()
    {
        using var game = HeadlessGame.Start(seed: 1, Saves.NewPlayer, Opening.Scene);
        game.Seconds(1);
        game.Press(Key.Escape);
        game.Seconds(0.3f);
        Assert.Equal("散场？", game.See("Header"));
        game.Click("No");
        game.Seconds(0.3f);
        Assert.False(Application.IsQuitting);
        game.Press(Key.Escape);
        game.Seconds(0.3f);
        game.Click("Yes");
        Assert.True(Application.IsQuitting);
    }

    [Fact]
    public void Whose_progress_is_lost_hears_of_it_before_he_begins_anew()
    {
        using var game = HeadlessGame.Start(
            seed: 1,
            folder =>
            {
                Saves.Rich(folder);
                File.WriteAllBytes(Path.Combine(folder, "Player.json"), new byte[500]);
            },
            Opening.Scene);
        game.Expect("Player.json");
        game.Seconds(1);
        game.Click(StartupScene.SplashPanel);
        game.Seconds(5);
        Assert.Equal(("存档坏了", StartupScene.SceneName), (game.See("Header"), Scene.Name));
        game.Click("Yes");
        Reach(game, StartCartoonScene.SceneName);
    }

    [Fact]
    public void What_a_run_brings_is_kept()
    {
        using var game = HeadlessGame.AtMenu(Saves.NewPlayer);
        game.Click("ChallengeButton");
        game.Seconds(0.5f);
        game.Click("ContinueChallenge");
        game.Seconds(0.5f);
        Scene.Find<LevelBeginViewModel>()!.StartStoryLevelCommand.Execute();
        Reach(game, "Story01");
        game.PlayRun(new LaneBot(), seconds: 10);
        TaskViewModel.Instance!.AddData(50_000, GameStateManager.Instance.SelectedLevelNode!.NestLevelData.TaskType);
        TaskViewModel.Instance!.EnterGoalZone();
        Reach(game, StatisticScene.SceneName);
        game.Frames(30);
        Assert.Equal(2, GameStateManager.Instance.StateMsg.UnlockedLevels);
        game.Seconds(2);
        game.Click("NextEpisode");
        Reach(game, ScreenStack.MainMenu);
        game.Frames(5);

        // The map celebrates the new episode once.
        Assert.Equal(ScreenStates.GameStoryPanel, ScreenManagerEx.Instance!.GetPeekStateName());
        Assert.True(GameStateManager.Instance.LevelNodeDic[2].PlayUnlockFx);
        game.Seconds(2);

        // First the new episode's ticket, then the map.
        game.Press(Key.Escape);
        game.Seconds(1);
        game.Press(Key.Escape);
        game.Seconds(1);
        game.Click("ChallengeButton");
        game.Frames(3);
        Assert.False(GameStateManager.Instance.LevelNodeDic[2].PlayUnlockFx);
    }

    private static void Reach(HeadlessGame game, string scene)
    {
        for (var i = 0; i < 900 && Scene.Name != scene; i++) game.Frames(1);
        Assert.Equal(scene, Scene.Name);
    }
}
