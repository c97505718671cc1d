using SkiaSharp;

namespace Tallowen.Engine.Widgets.Rendering;

/// <summary>Pixels that wait for their place on a sheet.</summary>
/// <param name="Pixels">Four bytes each, colour multiplied by alpha; empty for what can't be seen.</param>
/// <param name="Corner">The lower left corner around the point it belongs to, in pixels with y up.</param>
internal sealed record CellPixels(int Width, int Height, byte[] Pixels, Vector2 Corner = default)
{
    public static readonly CellPixels Empty = new(0, 0, []);

    public static CellPixels Paint(int width, int height, Vector2 corner, Action<SKCanvas> draw)
    {
        using var bitmap = new SKBitmap(width, height, SKColorType.Rgba8888, SKAlphaType.Premul);
        bitmap.Erase(SKColors.Transparent);
        using (var canvas = new SKCanvas(bitmap)) draw(canvas);
        return new(width, height, bitmap.GetPixelSpan().ToArray(), corner);
    }
}
