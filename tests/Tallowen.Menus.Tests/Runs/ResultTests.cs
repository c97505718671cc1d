/*
 * Follows a run from its end to the result and back to the menu. Some tests play the episode and
 * finish it through EnterGoalZone; others fill GameDataManager and load the result scene directly,
 * so they must set the data before loading. Reach waits for a scene by name, and the few frames
 * after it let its screens open. Saved state and shown state are checked apart, because the result
 * is stored before its animation is over.
 */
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
        // 50,000 is added under the task type of the episode itself, so that it counts for this
        // task, and it is enough for all three stars.
        TaskViewModel.Instance!.AddData(50_000, GameStateManager.Instance.SelectedLevelNode!.NestLevelData.TaskType);
        TaskViewModel.Instance.EnterGoalZone();
        Reach(game, StatisticScene.SceneName);
        game.Frames(4);

        // Whoever quits now has everything.
        var result = Scene.Find<StatisticViewModel>()!;
        // Four frames in, fewer than 3 stars are shown, while the save already holds three and two
        // unlocked levels. Storing only after the animation would lose the result of a player who
        // quits here.
        Assert.True(result is { StarNumber: < 3, FixedRewardItemList.Count: > 0 });
        var rules = DatabaseService.Instance.FindState();
        Assert.Equal((LevelStarNumber.Three, 2), (rules.LevelStates[1].BestStarLevel, rules.UnlockedLevels));

        result.ClickAgainButton.Execute();
        Reach(game, ScreenStack.MainMenu);
        game.Frames(5);
        Assert.Equal((ScreenStates.StoryModeBeginMessageBox, "第1集"), (MessageBoxManager.Instance!.TopBox, Scene.Find<LevelBeginViewModel>()!.LevelName));
        var next = GameStateManager.Instance.LevelNodeDic[2];
        Assert.True(next is { IsLock: false, PlayUnlockFx: true });
        // The road must hold twelve active nodes after the return, so a second set of them would
        // show up here.
        Assert.Equal(12, Nodes());
        game.Seconds(2);
        ScreenManagerEx.Instance!.PopState();
        ScreenManagerEx.Instance.PushState(ScreenStates.GameStoryPanel);
        // The unlock effect belongs to the first visit. After the panel has been closed and opened
        // again, the flag must be off, or the node would light up each time.
        Assert.False(next.PlayUnlockFx);
        game.AssertClean();
    }

    /// <summary>
    /// The rich save is further on than this episode, so a result that fell back to the newest one
    /// would show another target or chapter. The second round starts from the ticket that
    /// ClickAgainButton opened, which proves that the choice survives a whole run.
    /// </summary>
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
            // The ticket has been open for just a few frames, so this click must not start a run
            // or cost stamina. Half a second later the same button works at the top of the loop.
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
        // One point above the best score is the smallest new record, which IsBestScore has to
        // report at the end.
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
            // Yes begins to connect, and ten seconds give the attempt time to fail. Afterwards No
            // must still be there, so the player can go on to his result without a server.
            game.Seconds(10);
            game.Click("No");
            game.Frames(2);
        }

        // Both cases end the same way, with the result on top and no box over it. Without a server
        // no question may have come up at all, since nothing was clicked away there.
        Assert.Equal((EndlessStatisticScreen.PanelName, ""), (screens.GetPeekStateName(), boxes.TopBox));
        Assert.True(GameMainMenuModelManager.GetInstance()!.GetItemModel(EndlessStatisticScene.EndlessGachaboxBox)!.ActiveInScene);
        game.Seconds(2);
        Assert.True(Scene.Find<EndlessStatisticViewModel>()!.IsBestScore);
        game.AssertClean();
    }

    [Theory]
    [InlineData(2, "")]
    [InlineData(1, "放上1个，架子满了")]
    [InlineData(0, "架子满了，没处放")]
    public void Who_finds_more_boxes_than_the_shelf_holds_is_told(int places, string note)
    {
        using var game = HeadlessGame.AtMenu(Saves.Rich);
        var shelf = Data.Saves.DatabaseService.Instance.FindState().GachaboxSlotStates.Values;
        foreach (var (index, slot) in shelf.Where(static slot => slot.Slot is >= TimeGachaboxSlot.NormalASlot and <= TimeGachaboxSlot.NormalDSlot).Index())
            slot.IsOccupy = index >= places;
        ClientService.Instance.ServerService.StartEndlessLevel();
        game.Frames(3);
        var data = GameDataManager.GetInstance();
        data.statisticData = new() { levelModel = GameLevelModeType.EndlessMode, score = 50, treasureBoxCount = 2 };
        data.taskModelDataDic = [];
        game.LoadScene(EndlessStatisticScene.SceneName);
        game.Seconds(3);
        // The count stays at the 2 boxes found, however many fit; only the note tells the
        // difference. It's empty when both have found a place.
        Assert.Equal((2, note), (Scene.Find<EndlessStatisticViewModel>()!.TreasureBoxCount, game.See("FullShelf")));
        Assert.True(shelf.All(static slot => slot.IsOccupy));
    }

    [Fact]
    public void Who_has_lost_gets_no_stars_however_quick_he_was()
    {
        using var game = HeadlessGame.AtMenu(Saves.Rich);
        // isSuccess is left unset while starLevel is 3, so the stars of the run mustn't be shown
        // without a success.
        GameDataManager.GetInstance().statisticData = new() { starLevel = 3 };
        game.LoadScene(StatisticScene.SceneName);
        game.Seconds(3);
        Assert.Equal(0, Scene.Find<StatisticViewModel>()!.StarNumber);
    }

    [Fact]
    public void Next_episode_opens_its_ticket_and_after_the_last_one_the_story_is_over()
    {
        using var game = HeadlessGame.AtMenu(Saves.Rich);
        var state = GameStateManager.Instance;
        state.SelectedLevelNode = state.LevelNodeDic[5];
        GameDataManager.GetInstance().statisticData = new() { isSuccess = true, starLevel = 1 };
        game.LoadScene(StatisticScene.SceneName);
        game.Seconds(2);
        game.Click("NextEpisode");
        Reach(game, ScreenStack.MainMenu);
        game.Frames(5);
        Assert.Equal((ScreenStates.StoryModeBeginMessageBox, "第6集"), (MessageBoxManager.Instance!.TopBox, Scene.Find<LevelBeginViewModel>()!.LevelName));

        // The last episode has nothing after it, so the closing words take the place of the
        // button, and Serial leads to the endless mode. This half sets no result of its own.
        state.SelectedLevelNode = state.LevelNodeList[^1];
        game.LoadScene(StatisticScene.SceneName);
        game.Seconds(2);
        Assert.True(game.IsVisible("LastWords"));
        Assert.False(game.IsVisible("NextEpisode"));
        game.Click("Serial");
        Reach(game, ScreenStack.MainMenu);
        game.Frames(5);
        Assert.Equal(ScreenStates.EndlessPanel, ScreenManagerEx.Instance!.GetPeekStateName());
    }

    /// <summary>
    /// Episode 12 is followed by one in volume 2, which opens only with enough stars. NextEpisode
    /// must then lead to the box of the seal instead of a ticket.
    /// </summary>
    [Fact]
    public void Where_the_next_volume_is_sealed_its_seal_says_what_it_takes()
    {
        using var game = HeadlessGame.AtMenu(Saves.AfterEpisode(11));
        ScreenManagerEx.Instance!.PushState(ScreenStates.GameStoryPanel);
        game.Seconds(0.5f);
        game.Click("ContinueChallenge");
        game.Seconds(0.5f);
        game.Click("StartLevel");
        Reach(game, "Story12");
        game.Seconds(1);
        TaskViewModel.Instance!.UpdateData(10, KPIType.TimeTicks);
        TaskViewModel.Instance.EnterGoalZone();
        Reach(game, StatisticScene.SceneName);
        game.Seconds(6);
        // The first win of episode 12 brings a box with the new weapon, which has to be confirmed
        // before the button below can be clicked.
        game.Click("Confirm");
        game.Seconds(1);
        game.Click("NextEpisode");
        Reach(game, ScreenStack.MainMenu);
        game.Frames(5);
        // The number of stars needed is read from the chapter data and may change there. The 25
        // depends on the save and on the stars of this run, so a change to either has to be
        // followed here.
        var needed = GameDataSet.Instance.GetLevelChapterData(2)!.UnlockStarNumber;
        Assert.Equal((UnlockLevelBox.BoxName, $"25/{needed}"), (MessageBoxManager.Instance!.TopBox, Scene.Find<UnlockLevelViewModel>()!.StarText));
        game.AssertClean();
    }

    [Fact]
    public void Stars_that_a_find_has_made_easier_count_after_the_run_too()
    {
        const int episode = 18;
        using var game = HeadlessGame.AtMenu(Saves.AfterEpisode(episode - 1));
        ScreenManagerEx.Instance!.PushState(ScreenStates.GameStoryPanel);
        game.Seconds(0.5f);
        game.Click("ContinueChallenge");
        game.Seconds(0.5f);
        game.Click("StartLevel");
        Reach(game, "Story18");
        game.Seconds(1);
        var tasks = TaskViewModel.Instance!;
        // Two short of the third target gives 2 stars. The effect then eases the task enough to
        // make it 3 without further progress, and the save must keep that, not judge by the old
        // target again.
        tasks.UpdateData(tasks.ThirdTaskModel!.MaxProgress - 2, tasks.ThirdTaskModel.DataType);
        Assert.Equal(2, tasks.Stars);
        ItemEffectManager.Instance!.AddEffect(nameof(EffectType.DecreaseMinionDifficultyEffect), EffectDisplayType.Collected, force: false);
        Assert.Equal((3, 3), (tasks.Stars, tasks.ShownStars));
        tasks.EnterGoalZone();
        Reach(game, StatisticScene.SceneName);
        game.Frames(4);
        Assert.Equal(LevelStarNumber.Three, DatabaseService.Instance.FindState().LevelStates[episode].BestStarLevel);
    }

    [Fact]
    public void A_new_weapon_makes_its_entrance_on_the_result()
    {
        using var game = HeadlessGame.AtMenu(Saves.NewPlayer);
        var state = GameStateManager.Instance;
        state.SelectedLevelNode = state.LevelNodeDic[12];
        GameDataManager.GetInstance().statisticData = new() { isSuccess = true, starLevel = 1 };
        game.LoadScene(StatisticScene.SceneName);
        game.Frames(2);
        List<Reward> rewards = [new(ItemType.Currency, "GoldOne", 9), .. state.SelectedLevelNode.NestLevelData.FirstClearRewards];
        // The answer is raised by hand once the scene is running, so that the result is there to
        // receive it. The gold is put first on purpose: the check below expects a first-clear
        // reward, marked 首次, at the head of the shown list.
        ClientService.Instance.RaiseReplyEndStoryLevelEvent(LevelResult.Success, new() { FixedRewards = rewards });
        game.Seconds(4);
        Assert.Equal((ScreenStates.CollectionMessageBox, "Icon_WP_Spout"), (MessageBoxManager.Instance!.TopBox, GeneralRewardPopViewModel.Instance!.IconName));
        Assert.Equal("首次", Scene.Find<StatisticViewModel>()!.ShownRewards[0].NameFormat);
        game.Click("Confirm");
        game.Seconds(1);
        Assert.Equal("", MessageBoxManager.Instance.TopBox);
        game.AssertClean();
    }

    /// <summary>
    /// The reason is handed in ready-made through ending, so the test checks that the screen shows
    /// it, not how it is worded. The bar takes the progress of 0.3, except against a boss, where it
    /// takes the 0.26 from ending; the 74% in that text is the rest.
    /// </summary>
    [Theory]
    [InlineData(2, RunEndCause.Goal, 10, "跑到了，可惜还差2个箱子", 0.3f)]
    [InlineData(2, RunEndCause.Obstacle, 13, "离末页只剩109米", 0.3f)]
    [InlineData(12, RunEndCause.Goal, 99, "打赢了，就是慢了4秒", 0.3f)]
    [InlineData(12, RunEndCause.Boss, 9, "甲不离还剩74%体力", 0.26f)]
    public void A_lost_run_says_how_close_it_was_and_leads_to_what_helps(int episode, RunEndCause cause, int value, string reason, float bar)
    {
        using var game = HeadlessGame.AtMenu(Saves.Rich);
        var state = GameStateManager.Instance;
        state.SelectedLevelNode = state.LevelNodeDic[episode];
        var data = GameDataManager.GetInstance();
        data.statisticData = new()
        {
            progress = 0.3f, taskValueCount = value == 10 ? state.SelectedLevelNode.NestLevelData.TargetValueA - 2 : value, coinCount = 86,
        };
        data.ending = new(cause, reason, 0.26f);
        game.LoadScene(StatisticScene.SceneName);
        game.Seconds(2);
        var result = Scene.Find<StatisticViewModel>()!;
        Assert.Equal((reason, bar), (result.Reason, result.LostProgress));
        // Whoever reached the goal is told that a star is missing, and whoever fell or lost to the
        // boss that the story wasn't finished.
        Assert.Equal(cause == RunEndCause.Goal ? "还差一颗星" : "没讲完", Scene.Named("ScreenHead")!.Find("Title")!.Get<TextGraphic>()!.Text);
        Assert.Contains("86", result.LostTips, StringComparison.Ordinal);

        // Only who fell with enough of what was asked for sees that in green.
        Assert.Equal(value == 13, result.MarkedTarget.Contains("#178A3C", StringComparison.Ordinal));
        game.Click("Helps");
        Reach(game, ScreenStack.MainMenu);
        game.Frames(5);
        // The panel is taken from the advice of the result itself, so this checks that the button
        // keeps its promise, whatever the advice is for the case.
        Assert.Equal(result.Advice.Panel, ScreenManagerEx.Instance!.GetPeekStateName());
    }

    /// <summary>
    /// Counts the active nodes below Road. Without a Road it gives 0, so a missing panel fails the
    /// comparison instead of throwing.
    /// </summary>
    private static int Nodes()
    {
        var found = new List<DataContext>();
        Scene.Named("Road")?.GetAllBelow(found, activeOnly: true);
        return found.Count;
    }

    /// <summary>
    /// Moves on frame by frame until the scene has the given name, and returns at once if it
    /// already has. After 1200 frames it fails with the name of the scene, so a change that never
    /// comes can't hang the tests. The name alone doesn't mean that the screens are open, so
    /// callers wait a little longer.
    /// </summary>
    private static void Reach(HeadlessGame game, string scene)
    {
        for (var left = 1200; Scene.Name != scene; left--)
        {
            Assert.True(left > 0, $"{scene} doesn't begin");
            game.Frames(1);
        }
    }
}
