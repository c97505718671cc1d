namespace Tallowen.Client.Contracts;

/// <summary>Shows package offers.</summary>
public interface IOffers
{
    static IOffers? Instance => Scene.Find<IOffers>();

    /// <summary>Nothing when no offer belongs to the category.</summary>
    void PopItemWithNoramlState(PackageCategoryFlag category);

    /// <summary>The same, telling when the offer opens, and when it has closed whether it was bought.</summary>
    void PopItemWithNoramlState(PackageCategoryFlag category, Action enter, Action<bool> exit)
    {
    }
}
