using Tallowen.Menus.Tests.Screens;

namespace Tallowen.Menus.Tests.Social;

public sealed class LadderTests
{
    [Theory]
    [InlineData(0, "999+", "999+.Ren")]
    [InlineData(1, "Icon_jiangbei_3", "1.Ren")]
    [InlineData(3, "Icon_jiangbei_1", "3.Ren")]
    [InlineData(4, "4", "4.Ren")]
    [InlineData(1000, "1000", "1000.Ren")]
    public void The_first_three_have_a_cup(long rank, string shown, string withName)
    {
        var row = new LeaderboardItemModel(new() { rank = rank, userID = "7", userName = "Ren" });
        Assert.Equal((shown, withName), (row.Rank, row.RankAndUserName));
        Assert.Equal(rank is >= 1 and <= 3, row.UseRankCrown);
    }

    [Theory]
    [InlineData(LadderTournamentGroup.Gold1, true)]
    [InlineData(LadderTournamentGroup.Ace, false)]
    public void Each_step_but_the_top_gives_the_next_run_its_task(LadderTournamentGroup group, bool hasTask)
    {
        using var game = HeadlessGame.AtMenu(Saves.Rich);
        PlayerCharacter.Instance.PlayerMsg!.CurrentLadderGroup = group;
        game.LoadScene(nameof(StillScene));
        game.LoadScene(ScreenStack.MainMenu);
        var ladder = Scene.Find<LadderViewModel>()!;
        Assert.Equal(hasTask, ladder.HasNextLadder);
        Assert.Equal(hasTask, GameDataManager.GetInstance().ladderGroupTaskModel?.MaxProgress > 0);
        Assert.NotEmpty(ladder.LadderRewardList);
    }

    [Fact]
    public void A_climb_is_celebrated_until_its_rewards_are_taken()
    {
        using var game = HeadlessGame.AtMenu(Saves.Rich);
        ClientService.Instance.RaiseReplyGetLadderGroupUpStateEvent(LadderTournamentGroup.Silver5, LadderTournamentGroup.Silver3);
        game.Seconds(0.5f);
        Assert.True(ScreenManagerEx.Instance!.IsPanelOpened(ScreenStates.LadderUpMessageBox));
        Assert.NotEmpty(Scene.Find<LadderGroupUpViewModel>()!.RewardItemList);

        var reply = new RewardReplyMessage();
        reply.Rewards.Add(new() { ItemType = ItemType.Currency, ItemID = "GoldOne", Amount = 7 });
        ClientService.Instance.RaiseReplyClaimLadderGroupUpRewardEvent(LadderGroupUpResult.Success, reply);
        game.Frames(5);
        Assert.False(ScreenManagerEx.Instance.IsPanelOpened(ScreenStates.LadderUpMessageBox));
        Assert.True(ScreenManagerEx.Instance.IsPanelOpened(ScreenStates.CollectRewardMessageBox));
        game.AssertClean();
    }
}
