namespace Tallowen.Menus.Tests;

/// <summary>What brings a player back each day.</summary>
public sealed class DayTests
{
    [Fact]
    public void The_tea_card_gets_one_stamp_a_day()
    {
        using var game = HeadlessGame.AtMenu(Saves.NewPlayer);
        var gold = PlayerCharacter.Instance.Gold;
        game.Click("SignButton");
        game.Seconds(0.5f);
        game.Click("Sign");
        Scene.Find<SignInViewModel>()!.SignCommand.Execute();
        game.Seconds(1.5f);
        Assert.Equal((1, gold + 600), (PlayerCharacter.Instance.PlayerMsg!.SignDays, PlayerCharacter.Instance.Gold));
        Assert.False(Scene.Find<SignInViewModel>()!.CanGetAward);

        // The game stays open overnight.
        Collect(game);
        var tomorrow = Clock.Now.AddDays(1);
        Clock.SetNow(() => tomorrow);
        game.Seconds(2);
        var missions = Scene.Find<MissionViewModel>()!.DailyMissionsItemList;
        Assert.Equal(GameStateManager.Instance.DailyMissionsItemModelList.Select(Id).Order(), missions.Select(Id).Order());
        Assert.Equal(GameStateManager.Instance.StateMsg.DailyMissions.Keys.Order(), missions.Select(Id).Order());
        game.Click("Sign");
        game.Seconds(1);
        Assert.Equal(2, PlayerCharacter.Instance.PlayerMsg!.SignDays);

        static int Id(DailyMissionsItemModel row) => row.NestMissionMsg.MissionID;
    }

    [Fact]
    public void A_game_left_open_overnight_has_a_day_to_stamp_also_after_the_seventh()
    {
        using var game = HeadlessGame.AtMenu(Saves.NewPlayer);
        var today = new DateTime(2027, 1, 1, 12, 0, 0);
        Clock.SetNow(() => today);
        for (var day = 1; day <= 8; day++, today = today.AddDays(1))
        {
            game.Seconds(1.2f);
            var card = Scene.Find<SignInViewModel>()!;
            Assert.Single(card.SignInItemList.Append(card.LastDayItem!), static cell => cell.IsCurrentSign);
            card.SignCommand.Execute();
            game.Seconds(0.7f);
            Scene.Find<CollectRewardViewModel>()!.ExitCommand.Execute();
        }
    }

    [Fact]
    public void A_new_players_first_day_goes_from_the_stamp_to_the_box()
    {
        using var game = HeadlessGame.AtMenu(Saves.NewPlayer);
        game.Click("SignButton");
        game.Seconds(0.5f);
        game.Click("Sign");
        game.Seconds(1);
        Collect(game);
        Assert.Equal(1, PlayerCharacter.Instance.PlayerMsg!.SignDays);

        ClientService.Instance.ServerService!.StartStoryLevel(1);
        game.LoadScene("Story01");
        game.PlayRun(new LaneBot(), seconds: 30);
        TaskViewModel.Instance!.AddData(50_000, GameStateManager.Instance.SelectedLevelNode!.NestLevelData.TaskType);
        TaskViewModel.Instance.EnterGoalZone();
        for (var i = 0; i < 600 && Scene.Name != StatisticScene.SceneName; i++) game.Frames(1);
        Assert.Equal(StatisticScene.SceneName, Scene.Name);
        game.Seconds(4);
        game.Click("NextEpisode");
        for (var i = 0; i < 600 && Scene.Name != ScreenStack.MainMenu; i++) game.Frames(1);
        Assert.Equal(2, GameStateManager.Instance.StateMsg.UnlockedLevels);

        ScreenManagerEx.Instance!.PopState();
        game.Seconds(1);

        // The pop-up shows what was promised, the card what the next step brings.
        var famous = GameStateManager.Instance.AchievementMissionItemDic.Values.First(static row => row.IsDone);
        var promised = (famous.RewardIconName, famous.RewardCount);
        game.Click("AchievementButton");
        game.Seconds(0.5f);
        game.Click("Claim");
        game.Seconds(1);
        var given = Assert.Single(Scene.Find<CollectRewardViewModel>()!.RewardItemList);
        Assert.Equal(promised, (given.IconName, given.Count));
        Assert.Equal(1, famous.NestMissionMsg.Level);
        var next = GameDataSet.Instance.GetAchievementRewardData(famous.NestArrestMissionData.RewardIDList[1])!.RewardData;
        Assert.Equal(next.Amount, famous.RewardCount);
        Collect(game);
        ScreenManagerEx.Instance.PopState();
        game.Seconds(0.5f);

        game.Click("BoxButton");
        game.Seconds(0.5f);
        game.Click("FreeClaim");
        game.Seconds(0.5f);
        for (var i = 0; i < 20 && ScreenManagerEx.Instance.IsPanelOpened(ScreenStates.TimeGachaboxMessageBox); i++)
        {
            game.Click("Continue");
            game.Seconds(1.3f);
        }

        Assert.True(Scene.Find<TimeGachaboxViewModel>()!.FreeBox!.IsCountdown);
        game.AssertClean();
    }

    private static void Collect(HeadlessGame game)
    {
        game.Click("Collect");
        game.Seconds(2);
        Assert.False(ScreenManagerEx.Instance!.IsPanelOpened(ScreenStates.CollectRewardMessageBox));
    }

    [Fact]
    public void Sound_settings_survive_a_new_scene()
    {
        using var game = HeadlessGame.AtMenu(Saves.NewPlayer);
        game.Click("Settings");
        game.Seconds(0.5f);
        game.Click("LessMusic");
        game.Click("Switch");
        game.Frames(2);
        game.LoadScene(ScreenStack.MainMenu);
        game.Frames(2);
        Assert.Equal(0.9f, Scene.Find<SettingMenu>()!.MusicVolume, 0.01f);
        Assert.False(Scene.Find<GameSettingViewModel>()!.SoundSwitch);
        Assert.False(Scene.Find<SettingMenu>()!.MusicVolumeIncrease.CanExecute());
    }


    [Fact]
    public void From_the_second_week_on_the_last_day_promises_a_draw()
    {
        using var game = HeadlessGame.AtMenu(Saves.Rich);
        var player = Data.Saves.DatabaseService.Instance.FindPlayer();
        player.SignDays = 6;
        ClientService.Instance.ServerService!.GetPlayerData();
        game.Frames(2);
        game.Click("SignButton");
        game.Seconds(0.5f);

        // He has the pet already.
        Assert.Equal("横财的脚印", Scene.Find<SignInViewModel>()!.LastDayItem!.AwardName);
        player.SignStage = DailyRewardType.DailyReward_B;
        ClientService.Instance.ServerService.GetPlayerData();
        game.Frames(2);
        Assert.Equal("茶罐摸奖", Scene.Find<SignInViewModel>()!.LastDayItem!.AwardName);
    }
}
