namespace Tallowen.Run.Track.Obstacles;

/// <summary>Gives splinters the look of what has broken.</summary>
public sealed class WreckFxMaterialController : Component
{
    public required Renderer materialOwner;

    /// <summary>Lets something break at a place; without a material the splinters look as they were made.</summary>
    public static void CreateFx(Template template, Vector3 position, Quaternion rotation, Material? material)
    {
        var splinters = ParticlePool.Instance?.CreateFx(template, position, rotation);
        if (material is not null) splinters?.Get<WreckFxMaterialController>()?.SetMaterial(material);
    }

    public void SetMaterial(Material material) => materialOwner.materials = [material];
}
