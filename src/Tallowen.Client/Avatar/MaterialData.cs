namespace Tallowen.Client.Avatar;

/// <summary>Says which material of a part can be exchanged.</summary>
public sealed class MaterialData : Component
{
    public int materialIndex;

    private static readonly Log Log = new(typeof(MaterialData));

    public void Apply(Material mat)
    {
        if (FindRenderer() is not { } renderer) return;
        Material[] worn = [.. renderer.materials];
        if (worn.Length <= materialIndex)
        {
            var had = worn.Length;
            Array.Resize(ref worn, materialIndex + 1);
            Array.Fill(worn, Material.Plain, had, worn.Length - had);
        }

        worn[materialIndex] = mat;
        renderer.materials = worn;
    }

    /// <summary>What it wears now; a part without materials of its own wears the plain one.</summary>
    public Material? GetMaterial() =>
        FindRenderer() is not { } renderer ? null : materialIndex < renderer.materials.Length ? renderer.materials[materialIndex] : Material.Plain;

    private Renderer? FindRenderer()
    {
        var renderer = Owner.Get<Renderer>();
        if (renderer is null) Log.Error("Renderer is null");
        return renderer;
    }
}
