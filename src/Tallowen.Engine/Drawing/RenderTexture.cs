namespace Tallowen.Engine.Drawing;

/// <summary>A picture that a camera draws anew each frame, for model stages, portals and mirrors.</summary>
public sealed class RenderTexture(string name, int width, int height) : Texture(name, width, height)
{
}
