using Tallowen.Data.Saves;

namespace Tallowen.Menus.Tests.Guide;

public sealed class MenuGuideTests
{
    private static TutorialGuideManagerTRIVO Guide => Scene.Find<TutorialGuideManagerTRIVO>()!;

    [Fact]
    public void A_new_player_is_led_through_his_first_episode_by_what_the_hand_points_at()
    {
        using var game = HeadlessGame.Start(seed: 1, Saves.NewPlayer, Opening.Scene);
        PassTitle(game);
        game.Seconds(1);
        Assert.Equal(GuideStageType.ChallengeLevel1, Guide.CurrentStage);
        game.Click("Content");
        Follow(game, "ChallengeButton");

        // The game is closed here, and begins anew.
        BeginAnew(game);
        game.Seconds(1);
        game.Click("Content");
        Follow(game, "ChallengeButton", "Open", "StartLevel");
        Reach(game, "Story01");

        // He gives up; the ticket lies there again.
        RunExit.Restart();
        Reach(game, ScreenStack.MainMenu);
        game.Seconds(0.5f);
        Follow(game, "StartLevel");
        Reach(game, "Story01");

        // Left, right, jump and slide are taught on the first pieces.
        game.PlayRun(new LaneBot(), seconds: 40);
        var runner = PlayerController.Instance!;
        Assert.True(runner is { tutorialMode: false, Owner.WorldPosition.Z: > 250 });
        Assert.Equal(runner.attributeConfig.HPConfig, runner.attributeConfig.HP);
        TaskViewModel.Instance!.AddData(50_000, GameStateManager.Instance.SelectedLevelNode!.NestLevelData.TaskType);
        TaskViewModel.Instance!.EnterGoalZone();
        Reach(game, StatisticScene.SceneName);

        // Nothing looks as if it could be pressed that can't. Whoever closes the game here needn't win the episode again.
        game.Seconds(3);
        Assert.Equal(("Back", false), (Pointed()!.Name, game.IsVisible("NextEpisode")));
        BeginAnew(game);
        Follow(game, "CharacterButton", "Upgrade", "Back", "WeaponButton", "Upgrade", "Back", "ChallengeButton", "Open");
        Assert.Equal(GuideStageType.MaxCount, Guide.CurrentStage);
        game.AssertClean();
    }

    [Theory]
    [InlineData(Key.Enter)]
    [InlineData(Key.Space)]
    public void One_key_is_enough_to_get_from_the_title_into_the_first_episode(Key key)
    {
        using var game = HeadlessGame.Start(seed: 1, Saves.NewPlayer, Opening.Scene);
        for (var i = 0; i < 60 && Scene.Name != "Story01"; i++)
        {
            game.Press(key);
            game.Seconds(0.9f);
        }

        Assert.Equal("Story01", Scene.Name);
        game.AssertClean();
    }

    [Fact]
    public void What_was_lifted_goes_home_when_its_screen_closes_and_nobody_is_held_at_a_dead_button()
    {
        using var game = HeadlessGame.Start(seed: 1, Saves.NewPlayer, Opening.Scene);
        PassTitle(game);
        game.Seconds(1);
        game.Click("Content");
        game.Seconds(1);
        var button = Pointed()!;
        ScreenManagerEx.Instance!.PushState(ScreenStates.MissionPanel);
        game.Seconds(1);
        Assert.Equal(("Play", false), (button.Parent!.Name, Guide.IsTutorialViewEnabled));
        ScreenManagerEx.Instance.PopState();
        game.Seconds(1);
        Assert.Equal(button, Pointed());

        button.Get<ButtonControl>()!.Enabled = false;
        var middle = button.Rect!.Area.Center;
        game.Tap(middle.X, middle.Y);
        game.Seconds(2);
        Assert.Null(Pointed());
        Assert.False(Guide.IsTutorialViewEnabled);
    }

    [Fact]
    public void The_hand_comes_back_when_the_box_that_lay_over_its_own_is_closed()
    {
        using var game = HeadlessGame.Start(seed: 1, Saves.NewPlayer, Opening.Scene);
        PassTitle(game);
        game.Seconds(1);
        game.Click("Content");
        Follow(game, "ChallengeButton", "Open");
        game.Seconds(1);
        Assert.Equal("StartLevel", Pointed()?.Name);
        GeneralRewardPopViewModel.Instance!.ClaimNewCharacter(BagManager.Instance.CurrentCharacterItem!);
        game.Seconds(1);
        Assert.Null(Pointed());
        game.Click("Confirm");
        game.Seconds(1);
        Assert.Equal("StartLevel", Pointed()?.Name);
    }

    [Fact]
    public void Features_open_one_after_another_and_the_player_is_led_into_each_once()
    {
        using var game = HeadlessGame.Start(seed: 1, Saves.AfterEpisode(6), Opening.Scene);
        PassTitle(game);
        game.Frames(10);
        Assert.True(Guide.UnlockingSystem && Guide.CheckTutorialEnabled());
        Assert.Equal((true, null), (Scene.Named("PetLock") is not null, Scene.Named("PetButton")));
        game.Seconds(7);
        Assert.NotNull(Scene.Named("EndlessButton"));

        // What was won for nothing lives here now, and each way leads back to the menu.
        Follow(game, "PetButton", "Adopt");
        Assert.Contains(BagManager.Instance.PetItemList, static pet => pet.IsOwnItem);
        game.Seconds(2);
        Assert.Null(Pointed());
        MessageBoxManager.Instance!.CloseCurrentMessagebox(isCallback: true);
        game.Seconds(1);
        Assert.Equal("SortPets", Pointed()?.Name);

        // Whoever leaves here is led back to it.
        BeginAnew(game);
        Follow(game, "PetButton", "SortPets");
        game.Seconds(1);
        Assert.InRange(Pointed()!.Rect!.Size.X, 100, 200);
        Follow(game, "Pet", "Done");
        Assert.NotNull(BagManager.Instance.CurrentPetItem);
        Home(game);
        Follow(game, "WeaponButton", "Evolve");

        // Nobody is led to a run that leaves him no tea for the story.
        Pour(game, 44);
        Home(game);
        Assert.Null(Pointed());
        Pour(game, 45);
        game.Seconds(2);
        Follow(game, "EndlessButton");
        Assert.False(Guide.CheckTutorialEnabled());

        BeginAnew(game);
        Home(game);
        Assert.Equal((false, null), (Guide.IsTutorialViewEnabled, Pointed()));
        Assert.NotNull(Scene.Named("PetButton"));
        game.AssertClean();
    }

    [Fact]
    public void What_has_opened_in_the_teahouse_is_shown_before_the_next_episode()
    {
        using var game = HeadlessGame.Start(seed: 1, Saves.AfterEpisode(3), Opening.Scene);
        PassTitle(game);
        GameStateManager.Instance.SelectedLevelNode = GameStateManager.Instance.LevelNodeDic[3];
        GameDataManager.GetInstance().statisticData = new() { isSuccess = true, starLevel = 1 };
        game.LoadScene(StatisticScene.SceneName);
        game.Seconds(2);
        game.Click("NextEpisode");
        Reach(game, ScreenStack.MainMenu);
        game.Seconds(8);
        Assert.NotNull(Scene.Named("PetButton"));
    }

    [Fact]
    public void Who_found_the_serial_and_the_free_box_by_himself_is_not_led_there_again()
    {
        using var game = HeadlessGame.Start(seed: 1, Saves.Rich, Opening.Scene);
        PassTitle(game);
        DatabaseService.Instance.FindPlayer().TriggerTutorialState &=
            ~(uint)(ConditionTutorialStage.EndlessMode | ConditionTutorialStage.FirstPlayEndless | ConditionTutorialStage.OpenFreeTimeBox);
        BeginAnew(game);
        Assert.True(Guide.CheckTutorialEnabled());
        Guide.BeginFirstEndlessRun();
        ClientService.Instance.ServerService.ClaimTimeGachabox(Scene.Find<TimeGachaboxViewModel>()!.FreeBox!.NestState.ItemID);
        for (var i = 0; i < 2; i++)
        {
            game.Seconds(3);
            Assert.Equal((false, null), (Guide.CheckTutorialEnabled(), Pointed()));
            BeginAnew(game);
        }
    }

    private static void Pour(HeadlessGame game, int tea)
    {
        var cups = Data.Saves.DatabaseService.Instance.FindPlayer().Heart;
        (cups.Amount, cups.RefillStartTime) = (tea, Clock.Now);
        ClientService.Instance.ServerService.GetPlayerData();
        game.Frames(3);
    }

    private static void Home(HeadlessGame game)
    {
        game.Seconds(3);
        MessageBoxManager.Instance!.CloseCurrentMessagebox(isCallback: true);
        while (ScreenManagerEx.Instance!.GetPeekStateName() != ScreenStates.MainMenuPanel) ScreenManagerEx.Instance.PopState();
        game.Seconds(1);
    }

    private static SceneObject? Pointed()
    {
        var marks = new List<TutorialItemBinder>();
        Scene.FindAll(marks);
        return marks.Find(static mark => mark.EnableTutorial)?.Owner;
    }

    /// <summary>Waits until the hand points at something, makes sure it is this, and that nothing else can be pressed.</summary>
    private static void Follow(HeadlessGame game, params ReadOnlySpan<string> names)
    {
        foreach (var name in names)
        {
            for (var i = 0; i < 300 && Pointed() is null; i++) game.Frames(1);
            Assert.Equal(name, Pointed()?.Name);
            game.Tap(960, 1000);
            Assert.Equal(name, Pointed()?.Name);
            var middle = Pointed()!.Rect!.Area.Center;
            game.Tap(middle.X, middle.Y);
            game.Frames(20);
        }
    }

    private static void BeginAnew(HeadlessGame game)
    {
        // A game that has ended writes no more, and the next one knows nothing of its way through the menus.
        DatabaseService.Instance.Shutdown().Wait();
        GameDataManager.Instance?.StateMementtoSave.SetData(new());
        game.LoadScene(Opening.Scene);
        PassTitle(game);
    }

    private static void PassTitle(HeadlessGame game)
    {
        game.Seconds(1.2f);
        game.Click(StartupScene.SplashPanel);
        for (var i = 0; i < 1200 && Scene.Name == StartupScene.SceneName; i++) game.Frames(1);
        if (Scene.Name == StartCartoonScene.SceneName) game.Click("Skip");
        Reach(game, ScreenStack.MainMenu);
    }

    private static void Reach(HeadlessGame game, string scene)
    {
        for (var i = 0; i < 1200 && Scene.Name != scene; i++) game.Frames(1);
        Assert.Equal(scene, Scene.Name);
    }
}
