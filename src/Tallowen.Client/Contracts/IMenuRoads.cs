namespace Tallowen.Client.Contracts;

/// <summary>Takes the player from a mission or a material to the menu where it goes on.</summary>
public interface IMenuRoads
{
    static IMenuRoads? Instance => Scene.Find<IMenuRoads>();

    /// <summary>Opens the menu, or says why it is still closed.</summary>
    void GoTo(CollectWayItemData way);
}
