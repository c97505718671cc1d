namespace Tallowen.Client.Contracts;

/// <summary>Hands the player what he has just been given.</summary>
public interface IRewardPopup
{
    static IRewardPopup? Instance => Scene.Find<IRewardPopup>();

    /// <param name="cells">Shown unless others are on show.</param>
    /// <param name="isBought">He has paid for them.</param>
    void CollectRewardItems(IList<RewardItemModel> cells, bool isBought = false);

    /// <param name="rewards">Shown unless others are on show.</param>
    /// <param name="exit">Called once they are collected.</param>
    /// <param name="isBought">He has paid for them.</param>
    void CollectRewardItems(List<Reward> rewards, Action? exit, bool isBought = false);
}
