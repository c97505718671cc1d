using Raylib_cs;

namespace Tallowen.Engine.Desktop.Graphics;

/// <summary>
/// Makes textures whose memory is taken at once. The window library asks for one size after another, and drivers then make room twice:
/// for a large picture without a graphics card that takes longer than a frame lasts.
/// </summary>
internal static unsafe class TextureMemory
{
    private const uint Flat = 0x0DE1;

    private static readonly delegate* unmanaged<uint, int, uint, int, int, void> Reserve =
        (delegate* unmanaged<uint, int, uint, int, int, void>)Driver.Function("glad_glTexStorage2D");

    private static readonly delegate* unmanaged<uint, int, int, int, int, int, uint, uint, void*, void> Fill =
        (delegate* unmanaged<uint, int, int, int, int, int, uint, uint, void*, void>)Driver.Function("glad_glTexSubImage2D");

    /// <param name="pixels">All sizes, the largest first; null leaves the texture as it is.</param>
    /// <param name="width">Of the largest.</param>
    /// <param name="height">Of the largest.</param>
    /// <param name="format">Of each pixel.</param>
    /// <param name="sizes">How many there are, each half the last.</param>
    public static uint Make(byte* pixels, int width, int height, PixelFormat format, int sizes)
    {
        // Old drivers can't do it.
        if (Reserve is null || Fill is null) return Rlgl.LoadTexture(pixels, width, height, format, sizes);
        uint inner, outer, type;
        Rlgl.GetGlTextureFormats(format, &inner, &outer, &type);

        // One pixel, for how its colours are read.
        var id = Rlgl.LoadTexture(null, 1, 1, format, 1);
        Rlgl.EnableTexture(id);
        Reserve(Flat, sizes, inner, width, height);
        for (var size = 0; size < sizes && pixels is not null; size++)
        {
            Fill(Flat, size, 0, 0, width, height, outer, type, pixels);
            pixels += Raylib.GetPixelDataSize(width, height, format);
            (width, height) = (Math.Max(1, width / 2), Math.Max(1, height / 2));
        }

        Rlgl.DisableTexture();
        return id;
    }
}
