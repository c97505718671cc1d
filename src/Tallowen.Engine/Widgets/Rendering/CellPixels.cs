using SkiaSharp;

namespace Tallowen.Engine.Widgets.Rendering;

/// <summary>Pixels that wait for their place on a sheet.</summary>
/// <param name="Pixels">Four bytes each, colour multiplied by alpha; empty for what can't be seen.</param>
/// <param name="Corner">The lower left corner around the point it belongs to, in pixels with y up.</param>
internal sealed record CellPixels(int Width, int Height, byte[] Pixels, Vector2 Corner = default)
{
    public static readonly CellPixels Empty = new(0, 0, []);

    /// <summary>The same in plain white, without soft shadows and lights.</summary>
    public CellPixels Shape()
    {
        const int Soft = 120, Full = 180;
        var white = new byte[Pixels.Length];
        for (var i = 0; i < white.Length; i++) white[i] = (byte)(Math.Clamp(Pixels[i | 3] - Soft, 0, Full - Soft) * 255 / (Full - Soft));
        return this with { Pixels = white };
    }

    public static CellPixels Paint(int width, int height, Vector2 corner, Action<SKCanvas> draw)
    {
        using var bitmap = new SKBitmap(width, height, SKColorType.Rgba8888, SKAlphaType.Premul);
        bitmap.Erase(SKColors.Transparent);
        using (var canvas = new SKCanvas(bitmap)) draw(canvas);
        return new(width, height, bitmap.GetPixelSpan().ToArray(), corner);
    }
}
