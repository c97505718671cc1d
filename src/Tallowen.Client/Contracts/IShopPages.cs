namespace Tallowen.Client.Contracts;

/// <summary>Chooses what the shop shows when it opens.</summary>
public interface IShopPages
{
    static IShopPages? Instance => Scene.Find<IShopPages>();

    /// <summary>The page that sells strength.</summary>
    void ChooseHearts();

    void ChooseGold();

    void ChooseDiamonds();

    void ChoosePackages();
}
