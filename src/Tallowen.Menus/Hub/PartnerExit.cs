namespace Tallowen.Menus.Hub;

/// <summary>Lets the menus hear how the distribution partner wants to leave the game.</summary>
public sealed class PartnerExit : IMenuPart
{
    public int Order => -20;

    public IEnumerable<SceneObject> Build() => [new(nameof(ServiceProviderManager)) { Components = [new ServiceProviderManager()] }];
}
