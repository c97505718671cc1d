using Tallowen.Client.Online;
using Tallowen.Data.Saves;

namespace Tallowen.Menus.Tests.Runs;

public sealed class ResultTests
{
    [Fact]
    public void A_won_episode_is_paid_before_its_stars_have_fallen_and_lights_the_next_one_once()
    {
        using var game = HeadlessGame.AtMenu(Saves.NewPlayer);
        ScreenManagerEx.Instance!.PushState(ScreenStates.GameStoryPanel);
        game.Seconds(0.5f);
        game.Click("ContinueChallenge");
        game.Seconds(0.5f);
        game.Click("StartLevel");
        Reach(game, "Story01");
        game.Seconds(1);
        TaskViewModel.Instance!.AddData(50_000, GameStateManager.Instance.SelectedLevelNode!.NestLevelData.TaskType);
        TaskViewModel.Instance.EnterGoalZone();
        Reach(game, StatisticScene.SceneName);
        game.Frames(4);

        // Whoever quits now has everything.
        var result = Scene.Find<StatisticViewModel>()!;
        Assert.True(result is { StarNumber: < 3, FixedRewardItemList.Count: > 0 });
        var rules = DatabaseService.Instance.FindState();
        Assert.Equal((LevelStarNumber.Three, 2), (rules.LevelStates[1].BestStarLevel, rules.UnlockedLevels));

        result.ClickAgainButton.Execute();
        Reach(game, ScreenStack.MainMenu);
        game.Frames(5);
        Assert.Equal((ScreenStates.StoryModeBeginMessageBox, "第1集"), (MessageBoxManager.Instance!.TopBox, Scene.Find<LevelBeginViewModel>()!.LevelName));
        var next = GameStateManager.Instance.LevelNodeDic[2];
        Assert.True(next is { IsLock: false, PlayUnlockFx: true });
        Assert.Equal(12, Nodes());
        game.Seconds(2);
        ScreenManagerEx.Instance!.PopState();
        ScreenManagerEx.Instance.PushState(ScreenStates.GameStoryPanel);
        Assert.False(next.PlayUnlockFx);
        game.AssertClean();
    }

    [Fact]
    public void An_old_episode_that_is_run_again_keeps_its_own_task_and_volume()
    {
        const int episode = 5;
        using var game = HeadlessGame.AtMenu(Saves.Rich);
        ScreenManagerEx.Instance!.PushState(ScreenStates.GameStoryPanel);
        game.Seconds(0.5f);
        GameStateManager.Instance.LevelNodeDic[episode].ClickLevelNode!.Execute();
        for (var run = 1; run <= 2; run++)
        {
            game.Seconds(0.5f);
            game.Click("StartLevel");
            Reach(game, "Story05");
            game.Seconds(1);
            Assert.Equal(GameDataSet.Instance.GetLevelData(episode)!.TargetValueA, TaskViewModel.Instance!.NextTarget);
            TaskViewModel.Instance.EnterGoalZone();
            Reach(game, StatisticScene.SceneName);
            game.Frames(4);
            Scene.Find<StatisticViewModel>()!.ClickAgainButton.Execute();
            Reach(game, ScreenStack.MainMenu);
            game.Frames(4);
            Assert.Equal(1, Scene.Find<LevelNodeViewModel>()!.SelectedChapterID);

            // One click too many, meant for the button of the last scene.
            var tea = PlayerCharacter.Instance.Stamina;
            game.Click("StartLevel");
            game.Frames(3);
            Assert.Equal(tea, PlayerCharacter.Instance.Stamina);
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Only_who_has_lost_a_server_is_asked_whether_to_connect_again(bool hasServer)
    {
        using var game = HeadlessGame.AtMenu(Saves.Rich);
        ConnectionController.Instance!.DisableNetwork = !hasServer;
        ClientService.Instance.ServerService.StartEndlessLevel();
        game.Frames(2);
        var data = GameDataManager.GetInstance();
        data.statisticData = new() { levelModel = GameLevelModeType.EndlessMode, score = PlayerCharacter.Instance.BestScore + 1, treasureBoxCount = 1 };
        data.taskModelDataDic = [];
        game.LoadScene(EndlessStatisticScene.SceneName);
        game.Frames(5);
        var (boxes, screens) = (MessageBoxManager.Instance!, ScreenManagerEx.Instance!);
        if (hasServer)
        {
            Assert.Equal(ScreenStates.GameExitMessageBox, boxes.TopBox);
            game.Click("Yes");
            game.Seconds(1);
            Assert.Equal(ScreenStates.NetworkMessageBox, boxes.TopBox);
            game.Seconds(10);
            game.Click("No");
            game.Frames(2);
        }

        Assert.Equal((EndlessStatisticScreen.PanelName, ""), (screens.GetPeekStateName(), boxes.TopBox));
        Assert.True(GameMainMenuModelManager.GetInstance()!.GetItemModel(EndlessStatisticScene.EndlessGachaboxBox)!.ActiveInScene);
        game.Seconds(2);
        Assert.True(Scene.Find<EndlessStatisticViewModel>()!.IsBestScore);
        game.AssertClean();
    }

    [Fact]
    public void Who_has_lost_gets_no_stars_however_quick_he_was()
    {
        using var game = HeadlessGame.AtMenu(Saves.Rich);
        GameDataManager.GetInstance().statisticData = new() { starLevel = 3 };
        game.LoadScene(StatisticScene.SceneName);
        game.Seconds(3);
        Assert.Equal(0, Scene.Find<StatisticViewModel>()!.StarNumber);
    }

    private static int Nodes()
    {
        var found = new List<DataContext>();
        Scene.Named("Road")?.GetAllBelow(found, activeOnly: true);
        return found.Count;
    }

    private static void Reach(HeadlessGame game, string scene)
    {
        for (var left = 1200; Scene.Name != scene; left--)
        {
            Assert.True(left > 0, $"{scene} doesn't begin");
            game.Frames(1);
        }
    }
}
