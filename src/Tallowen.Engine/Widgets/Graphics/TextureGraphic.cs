using Tallowen.Engine.Widgets.Rendering;

namespace Tallowen.Engine.Widgets.Graphics;

/// <summary>Shows a texture as it is: what a camera sees, a screen shot, a backdrop.</summary>
public sealed class TextureGraphic : Graphic
{
    /// <summary>Fills the rectangle without squeezing the picture: what reaches out is cut off.</summary>
    public bool covers;

    private Texture? texture;
    private Area uvRect = new(0, 0, 1, 1);

    public Texture? Texture
    {
        get => texture;
        set => Change(ref texture, value);
    }

    /// <summary>The part shown, in shares from the lower left; it may reach beyond 0 and 1 where the texture repeats.</summary>
    public Area UvRect
    {
        get => uvRect;
        set => Change(ref uvRect, value);
    }

    protected override void BuildMesh(GraphicMesh mesh)
    {
        if (texture is null) return;
        var area = Rect.Local;
        if (covers && texture.Painting?.Focus is { } focus && focus.HeightIn(area.Size, new(texture.Width, texture.Height)) is { } height)
        {
            var ground = area with { Height = area.Height - height };
            mesh.AddTexture(texture, area with { Y = ground.Max.Y, Height = height }, new(focus.Left, 0), new(1 - focus.Left, focus.Height));
            mesh.AddTexture(texture, ground, new(focus.Left, focus.Height), new(1 - focus.Left, 1));
            return;
        }

        var shown = covers ? Covering(area) : uvRect;
        mesh.AddTexture(texture, area, new Vector2(shown.X, 1 - shown.Max.Y), new Vector2(shown.Max.X, 1 - shown.Y));
    }

    private Area Covering(Area area)
    {
        var stretch = new Vector2(area.Width / texture!.Width, area.Height / texture.Height);
        var size = stretch / MathF.Max(stretch.X, stretch.Y);
        var start = (Vector2.One - size) / 2;

        // What must be seen begins at the upper edge.
        if (texture.Painting?.Focus is not null) start.Y *= 2;
        return Area.Between(start, start + size);
    }
}
