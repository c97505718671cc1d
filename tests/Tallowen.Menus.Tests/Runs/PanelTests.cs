namespace Tallowen.Menus.Tests.Runs;

public sealed class PanelTests
{
    [Fact]
    public void Two_clicks_on_going_on_are_paid_once()
    {
        using var game = Run();
        var (offer, level) = (GamePropManager.Instance!, LevelStateMachine.GetInstance()!);
        offer.OverPropPanelEnable = true;
        game.Seconds(0.5f);
        Assert.True(level.IsPaused && ScreenManagerEx.Instance!.IsPanelOpened(nameof(OverPropPanel)));
        var (before, price) = (offer.Diamond, int.Parse(offer.ReviveCost.TrimStart('x'), System.Globalization.CultureInfo.InvariantCulture));
        offer.ReviveCommand.Execute();
        offer.ReviveCommand.Execute();
        game.Seconds(1);
        Assert.Equal((before - price, false, false), (offer.Diamond, offer.OverPropPanelEnable, level.IsPaused));
    }

    [Fact]
    public void Nobody_answers_the_offer_and_the_run_is_over()
    {
        using var game = Run();
        GamePropManager.Instance!.OverPropPanelEnable = true;

        // In a minimised window nobody sees it.
        Application.Paused = true;
        game.Seconds(6);
        Application.Paused = false;
        game.Seconds(4.5f);
        Assert.Equal("Story01", Scene.Name);
        game.Seconds(2);
        Assert.Equal("Statistic", Scene.Name);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_riddle_lets_the_run_go_on_whatever_is_answered(bool isRight)
    {
        using var game = Run();
        var (board, exits) = (PutQuestionViewModel.Instance!, 0);
        board.EnterQuestionBoard(() => exits++);
        game.Seconds(0.5f);
        var answer = board.AnswerItems.First(answer => answer.ItemAnswer == board.RightAnswer == isRight);
        answer.SelectedCommand.Execute();
        answer.SelectedCommand.Execute();
        game.Seconds(1.2f);
        Assert.Equal((isRight, isRight ? 0 : 1), (board.AnswerSuccess, exits));
        if (!isRight) return;
        foreach (var card in board.RewardItemList) card.ClickCommand.Execute();
        game.Seconds(3);
        Assert.Equal((true, 0), (board.SelectFinish, board.FlipRemainCount));
        Assert.Single(board.RewardItemList, static card => card.RewardItemState == QuestionRewardModel.RewardState.FreeSelected);
        board.ExitCommand.Execute();
        board.ExitCommand.Execute();
        Assert.Equal(1, exits);
    }

    [Fact]
    public void A_help_is_used_once_even_when_it_is_clicked_twice()
    {
        using var game = Run();
        var help = Scene.Find<InGamePowerUpShop>()!.ItemList.First(static item => item.OwnCount > 1);
        var before = help.OwnCount;
        Assert.True(Scene.Find<InGamePowerUpShop>()!.ShowsNames);
        help.SelectCommand.Execute();
        help.SelectCommand.Execute();
        game.Seconds(0.5f);
        Assert.Equal(before - 1, help.OwnCount);
        game.Seconds(6);
        Assert.False(Scene.Find<InGamePowerUpShop>()!.ShowsNames);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whoever_buys_a_package_in_a_run_runs_on(bool leavesByKey)
    {
        using var game = Run();
        Scene.Find<InGamePowerUpShop>()!.ItemList.First(static help => help.OwnCount == 0).SelectCommand.Execute();
        game.Seconds(1);
        game.Click("BuyPackage");
        game.Seconds(1);
        if (leavesByKey) game.Press(Key.Escape);
        else game.Click("Collect");
        game.Seconds(4);
        Assert.Equal((LevelStateMachine.Normal, ""), (LevelStateMachine.GetInstance()!.CurrentStateName, MessageBoxManager.Instance!.TopBox));
    }

    [Fact]
    public void Seals_lengthen_what_the_player_brings_along()
    {
        using var game = Run();
        var (magnet, seal) = (BagManager.Instance.PowerUpItemDic["PowerUp_4"], BagManager.Instance.ShopPickUpItemDic["PU_MAGNET"]);
        seal.CurrentValue = 3;
        GamePropManager.Instance!.UseProp(magnet);
        Assert.Equal(magnet.NestPowerUpItemData.value + 3, ItemEffectManager.Instance!.GetDisplayEffect(0)!.CurrentTimer, 0.1f);
    }

    [Fact]
    public void Rivals_are_overtaken_one_after_the_other()
    {
        using var game = Run(nameof(ForestScene));
        var (rivals, run) = (Scene.Find<InGameFriendsViewModel>()!, GameData.Instance!);
        ClientNetworkService.Instance.RaiseReplyGetLadderLeaderboardEvent(RankResult.Success, new() { entryList = [new() { userID = "7", userName = "讲道理的鹅" }, new() { userID = "8", userName = "8" }] });
        game.Frames(2);
        Assert.Equal(("讲道理的鹅", true), (rivals.Name, rivals.EnableView));
        run.Score = 1200;
        game.Seconds(1.2f);
        Assert.Equal("游客8", rivals.Name);
        Assert.InRange(rivals.Score, 1500, 1800);
        run.Score = 3500;
        game.Seconds(2.5f);
        Assert.False(rivals.EnableView || rivals.EnableScoreView);
    }

    private static HeadlessGame Run(string scene = "Story01")
    {
        var game = HeadlessGame.AtMenu(Saves.Rich);
        game.LoadScene(scene);
        while (PlayerController.Instance!.Distance < 1) game.Frames(1);
        return game;
    }
}
