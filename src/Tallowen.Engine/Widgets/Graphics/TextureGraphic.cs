using Tallowen.Engine.Art;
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
        if (!covers)
        {
            mesh.AddTexture(texture, area, new(uvRect.X, 1 - uvRect.Max.Y), new(uvRect.Max.X, 1 - uvRect.Y));
            return;
        }

        var (start, end, height) = Covering.Of(new(texture.Width, texture.Height), area.Size, texture.Painting?.Focus);
        var rest = area with { Height = area.Height - height };
        mesh.AddTexture(texture, area with { Y = rest.Max.Y, Height = height }, start, end);
        if (rest.Height > 0) mesh.AddTexture(texture, rest, start with { Y = end.Y }, end with { Y = 1 });
    }
}
