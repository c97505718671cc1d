using Raylib_cs;

namespace Tallowen.Engine.Desktop.Graphics;

/// <summary>A texture with depth that can be drawn into.</summary>
internal sealed class Picture : IDisposable
{
    private readonly RenderTexture2D target;

    public Picture(int width, int height)
    {
        target = Raylib.LoadRenderTexture(width, height);
        Raylib.SetTextureFilter(target.Texture, TextureFilter.Bilinear);
        Raylib.SetTextureWrap(target.Texture, TextureWrap.Clamp);
    }

    public uint Texture => target.Texture.Id;

    public int Width => target.Texture.Width;

    public int Height => target.Texture.Height;

    public static void UseWindow()
    {
        Rlgl.DisableFramebuffer();
        Rlgl.Viewport(0, 0, Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
    }

    public void Use()
    {
        Rlgl.EnableFramebuffer(target.Id);
        Rlgl.Viewport(0, 0, Width, Height);
    }

    public void Dispose() => Raylib.UnloadRenderTexture(target);
}
