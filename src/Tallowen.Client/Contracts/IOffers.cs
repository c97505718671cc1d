namespace Tallowen.Client.Contracts;

/// <summary>Shows package offers.</summary>
public interface IOffers
{
    static IOffers? Instance => Scene.Find<IOffers>();

    /// <summary>Nothing when no offer belongs to the category.</summary>
    void PopItemWithNoramlState(PackageCategoryFlag category);
}
