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
        if (index >= materials.Length || ReferenceEquals(materials, rest.Materials))
        {
            var own = new Material[Math.Max(index + 1, materials.Length)];
            materials.CopyTo(own, 0);
            for (var i = materials.Length; i < own.Length; i++) own[i] = new Material(Owner.Name);
            materials = own;
        }

        var known = index < rest.Materials?.Length ? rest.Materials[index] : null;
        if (ReferenceEquals(materials[index], known)) materials[index] = materials[index].Copy();
        return materials[index];
    }

    internal override void Remember() => rest = new(sorting, tint, flash, materials);

    internal override void Restore() => (sorting, tint, flash, materials) = (rest.Sorting, rest.Tint, rest.Flash, rest.Materials ?? []);

    private readonly record struct Rest(int Sorting, Color Tint, Color Flash, Material[]? Materials);
}
