/*
 * Covers the reward popup, from granting a list to the callback that lets the granting code
 * continue. CollectRewardItems opens the box, and the callback runs once the player has left it by
 * button, key or command. A request made while the box is open is dropped with its callback, but
 * one made from inside the callback or after closing must open the box again.
 */
namespace Tallowen.Menus.Tests;

public sealed class RewardTests
{
    [Theory]
    [InlineData("Collect")]
    [InlineData("Escape")]
    [InlineData(null)]
    public void Rewards_are_shown_once_and_then_whoever_granted_them_goes_on(string? button)
    {
        using var game = HeadlessGame.AtMenu(Saves.NewPlayer);
        var (first, second) = (0, 0);
        List<Reward> rewards =
        [
            new() { ItemType = ItemType.Currency, ItemID = "DiamondOne", Amount = 5 },
            new() { ItemType = ItemType.Fragment, ItemID = "PetFood_Small", Amount = 3 },
        ];
        IRewardPopup.Instance!.CollectRewardItems(rewards, () => first++);
        // The box of the first call is still open, so this call must neither add its two rewards
        // to the list, which stays at 2, nor ever run its callback.
        IRewardPopup.Instance.CollectRewardItems(rewards, () => second++);
        game.Seconds(1);
        Assert.Equal(2, Scene.Find<CollectRewardViewModel>()!.RewardItemList.Count);

        if (button == "Escape") game.Press(Key.Escape);
        else if (button is not null) game.Click(button);
        else Scene.Find<CollectRewardViewModel>()!.ExitCommand.Execute();
        game.Seconds(3);
        Assert.Equal((1, 0), (first, second));
        Assert.False(ScreenManagerEx.Instance!.IsPanelOpened(ScreenStates.CollectRewardMessageBox));

        // The next ones are shown again.
        IRewardPopup.Instance.CollectRewardItems(rewards, () => second++);
        game.Seconds(1);
        Assert.True(ScreenManagerEx.Instance.IsPanelOpened(ScreenStates.CollectRewardMessageBox));
        game.AssertClean();
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_is_given_for_taking_rewards_can_be_taken_too(bool leavesByKey)
    {
        using var game = HeadlessGame.AtMenu(Saves.NewPlayer);
        List<Reward> rewards = [new() { ItemType = ItemType.Currency, ItemID = "DiamondOne", Amount = 5 }];
        var taken = 0;
        IRewardPopup.Instance!.CollectRewardItems(rewards, () =>
        {
            // The second grant is made inside the first callback, so the popup must already count
            // as free when it calls back; otherwise the grant would be dropped and taken would
            // stop at 1.
            taken++;
            IRewardPopup.Instance.CollectRewardItems(rewards, () => taken++);
        });
        for (var tray = 1; tray <= 2; tray++)
        {
            game.Seconds(1);
            if (leavesByKey) game.Press(Key.Escape);
            else game.Click("Collect");
            game.Seconds(3);
            Assert.Equal(tray, taken);
        }

        Assert.False(ScreenManagerEx.Instance!.IsPanelOpened(ScreenStates.CollectRewardMessageBox));
        game.AssertClean();
    }
}
