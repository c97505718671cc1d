using SkiaSharp;

namespace Tallowen.Engine.Art;

/// <summary>Finished pixels, four bytes each (red, green, blue, alpha), colour multiplied by alpha, top row first.</summary>
public sealed class PaintedTexture(int width, int height, byte[] pixels)
{
    public int Width => width;

    public int Height => height;

    public byte[] Pixels => pixels;

    /// <summary>Ground and water go on endlessly; all else ends at its edge.</summary>
    public bool Repeats { get; init; }

    public static PaintedTexture Of(SKBitmap bitmap, bool repeats = false) =>
        new(bitmap.Width, bitmap.Height, bitmap.GetPixelSpan().ToArray()) { Repeats = repeats };

    /// <summary>Paints a picture of its own.</summary>
    public static PaintedTexture Paint(int width, int height, Action<Brush> draw, bool repeats = false)
    {
        using var bitmap = new SKBitmap(width, height, SKColorType.Rgba8888, SKAlphaType.Premul);
        bitmap.Erase(SKColors.Transparent);
        using (var canvas = new SKCanvas(bitmap)) draw(new Brush(canvas));
        return Of(bitmap, repeats);
    }
}
