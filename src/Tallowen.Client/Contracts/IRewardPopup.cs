namespace Tallowen.Client.Contracts;

/// <summary>Hands the player what he has just been given.</summary>
public interface IRewardPopup
{
    static IRewardPopup? Instance => Scene.Find<IRewardPopup>();

    void CollectRewardItems(IList<RewardItemModel> cells);

    /// <param name="rewards">Shown unless others are on show.</param>
    /// <param name="exit">Called once they are collected.</param>
    void CollectRewardItems(List<Reward> rewards, Action? exit);
}
