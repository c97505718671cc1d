/*
 * Adds up the entries of both kinds of reward list in one running total and leaves the exit
 * callback uncalled.
 */
namespace Tallowen.Menus.Tests.Startup;

/// <summary>Counts what is handed over.</summary>
internal sealed class RewardPopup : Component, IRewardPopup
{
    public int Cells { get; private set; }

    public void CollectRewardItems(IList<RewardItemModel> cells, bool isBought) => Cells += cells.Count;

    public void CollectRewardItems(List<Reward> rewards, Action? exit, bool isBought) => Cells += rewards.Count;
}
