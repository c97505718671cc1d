namespace Tallowen.Client.Contracts;

/// <summary>Puts a new thing on the podium behind the box that announces it.</summary>
public interface IItemShowcase
{
    static IItemShowcase? Instance => Scene.Find<IItemShowcase>();

    void CreateModel(OwnableItemModel item);
}
