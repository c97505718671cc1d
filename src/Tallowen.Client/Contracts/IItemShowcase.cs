namespace Tallowen.Client.Contracts;

/// <summary>Puts a new thing on the podium behind the box that announces it.</summary>
public interface IItemShowcase
{
    static IItemShowcase? Instance => Scene.Find<IItemShowcase>();

    /// <returns>Whether there is a model to be seen; if not, its picture has to do.</returns>
    bool CreateModel(OwnableItemModel item);
}
