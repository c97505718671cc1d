namespace Tallowen.Engine.Drawing;

/// <summary>A flat picture in the world.</summary>
public sealed class SpriteRenderer : Renderer
{
    public Sprite? sprite;

    /// <summary>Width and height in metres.</summary>
    public Vector2 size = Vector2.One;

    /// <summary>Always turns towards the camera.</summary>
    public bool facesCamera;

    public override Bounds Bounds => new Bounds(new(-size.X / 2, -size.Y / 2, 0), new(size.X / 2, size.Y / 2, 0)).Transform(Owner.WorldMatrix);
}
