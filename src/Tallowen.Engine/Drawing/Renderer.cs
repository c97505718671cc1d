namespace Tallowen.Engine.Drawing;

/// <summary>Whatever is drawn in space; cameras see it when their mask has the layer of its object.</summary>
public abstract class Renderer : Component
{
    /// <summary>Later ones are drawn over earlier ones where depth doesn't decide.</summary>
    public int sorting;

    /// <summary>Multiplies the colours of this one thing.</summary>
    public Color tint = Color.White;

    /// <summary>Covers all of it; the alpha is the strength of the hit or freeze tint.</summary>
    public Color flash = Color.Clear;

    /// <summary>Shared with others; empty for a thing that looks as it was made.</summary>
    public Material[] materials = [];

    private Rest rest;

    /// <summary>What the window keeps about it between two pictures.</summary>
    internal object? Memory { get; set; }

    /// <summary>The box in the world that holds it.</summary>
    public abstract Bounds Bounds { get; }

    /// <summary>The material in this place as this thing's own copy, free to be changed.</summary>
    public Material OwnMaterial(int index = 0)
    {
        if (index < materials.Length && materials[index].Wearer == this) return materials[index];
        var worn = new Material[Math.Max(index + 1, materials.Length)];
        materials.CopyTo(worn, 0);
        for (var i = materials.Length; i < worn.Length; i++) worn[i] = new Material(Owner.Name);
        worn[index] = worn[index].Copy();
        worn[index].Wearer = this;
        materials = worn;
        return worn[index];
    }

    internal override void Remember()
    {
        rest = new(sorting, tint, flash, materials);
        // Each life changes copies of its own.
        foreach (var material in materials)
            if (material.Wearer == this) material.Wearer = null;
    }

    internal override void Restore() => (sorting, tint, flash, materials) = (rest.Sorting, rest.Tint, rest.Flash, rest.Materials ?? []);

    protected override void OnCreate() => NewRenderers.Instance.Add(this);

    private readonly record struct Rest(int Sorting, Color Tint, Color Flash, Material[]? Materials);
}
