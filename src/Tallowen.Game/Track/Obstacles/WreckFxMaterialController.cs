namespace Tallowen.Game.Track.Obstacles;

/// <summary>Gives splinters the look of what has broken.</summary>
public sealed class WreckFxMaterialController : Component
{
    public required Renderer materialOwner;

    public void SetMaterial(Material material) => materialOwner.materials = [material];
}
