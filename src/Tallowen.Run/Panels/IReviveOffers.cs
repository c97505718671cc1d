namespace Tallowen.Run.Panels;

/// <summary>Offers the player to go on after a death, and ends the run if he doesn't.</summary>
public interface IReviveOffers
{
    static IReviveOffers? Instance => Scene.Find<IReviveOffers>();

    /// <summary>The offer is open; the level stands still meanwhile.</summary>
    bool OverPropPanelEnable { get; set; }

    /// <summary>Uses what was bought for this moment.</summary>
    void AddGameOverProps();
}
