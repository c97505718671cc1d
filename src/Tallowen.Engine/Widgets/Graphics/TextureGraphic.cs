using Tallowen.Engine.Widgets.Rendering;

namespace Tallowen.Engine.Widgets.Graphics;

/// <summary>Shows a texture as it is: what a camera sees, a screen shot, a backdrop.</summary>
public sealed class TextureGraphic : Graphic
{
    private Texture? texture;
    private Area uvRect = new(0, 0, 1, 1);

    public Texture? Texture
    {
        get => texture;
        set
        {
            if (texture == value) return;
            texture = value;
            Redraw();
        }
    }

    /// <summary>The part shown, in shares from the lower left; it may reach beyond 0 and 1 where the texture repeats.</summary>
    public Area UvRect
    {
        get => uvRect;
        set
        {
            if (uvRect == value) return;
            uvRect = value;
            Redraw();
        }
    }

    protected override void BuildMesh(GraphicMesh mesh)
    {
        if (texture is not null) mesh.AddTexture(texture, Rect.Local, new Vector2(uvRect.X, 1 - uvRect.Max.Y), new Vector2(uvRect.Max.X, 1 - uvRect.Y));
    }
}
