namespace Tallowen.Engine.Widgets.Rendering;

/// <summary>A picture's place on a texture, in shares from the upper left.</summary>
public readonly record struct SheetCell(Texture Texture, Vector2 Min, Vector2 Size)
{
    public Vector2 At(Vector2 share) => Min + (Size * share);
}
