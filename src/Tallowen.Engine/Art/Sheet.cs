using SkiaSharp;

namespace Tallowen.Engine.Art;

/// <summary>
/// One texture for everything painted on a family of models: faces, stripes, signs, windows. Paint lies over the
/// clay colour, so an unpainted spot shows the clay. Paint all cells first; <see cref="Texture"/> closes the sheet.
/// </summary>
/// <param name="width">In pixels.</param>
/// <param name="height">Only what is needed: it is memory all the same; 0 is as high as wide.</param>
public sealed class Sheet(int width = 2048, int height = 0)
{
    private const int Border = 6;
    private readonly Lock gate = new();
    private readonly Vector2 size = new(width, height == 0 ? width : height);
    private SKBitmap? bitmap = Empty(width, height == 0 ? width : height);
    private PaintedTexture? texture;
    private int x = 16, y = 16, row;

    public PaintedTexture Texture
    {
        get
        {
            lock (gate)
            {
                if (texture != null) return texture;
                texture = PaintedTexture.Of(bitmap!);
                bitmap!.Dispose();
                bitmap = null;
                return texture;
            }
        }
    }

    public Cell Paint(int wide, int high, Action<Brush> draw)
    {
        lock (gate)
        {
            if (bitmap == null) throw new InvalidOperationException("The sheet is already in use");
            if (x + wide + Border > size.X) (x, y, row) = (16, y + row + Border, 0);
            if (y + high > size.Y) throw new InvalidOperationException("The sheet is full");
            using (var canvas = new SKCanvas(bitmap))
            {
                canvas.Translate(x, y);
                canvas.ClipRect(new SKRect(0, 0, wide, high));
                draw(new Brush(canvas));
            }

            var cell = new Cell(new Vector2(x, y) / size, new Vector2(wide, high) / size);
            x += wide + Border;
            row = Math.Max(row, high);
            return cell;
        }
    }

    private static SKBitmap Empty(int width, int height)
    {
        var bitmap = new SKBitmap(width, height, SKColorType.Rgba8888, SKAlphaType.Premul);
        bitmap.Erase(SKColors.Transparent);
        return bitmap;
    }
}
