using SkiaSharp;

namespace Tallowen.Engine.Art;

/// <summary>
/// One texture for everything painted on a family of models: faces, stripes, signs, windows. Paint lies over the
/// clay colour, so an unpainted spot shows the clay. Paint all cells first; <see cref="Texture"/> closes the sheet.
/// </summary>
public sealed class Sheet(int side = 2048)
{
    private const int Border = 6;
    private readonly Lock gate = new();
    private SKBitmap? bitmap = Empty(side);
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

    public Cell Paint(int width, int height, Action<Brush> draw)
    {
        lock (gate)
        {
            if (bitmap == null) throw new InvalidOperationException("The sheet is already in use");
            if (x + width + Border > side) (x, y, row) = (16, y + row + Border, 0);
            if (y + height > side) throw new InvalidOperationException("The sheet is full");
            using (var canvas = new SKCanvas(bitmap))
            {
                canvas.Translate(x, y);
                canvas.ClipRect(new SKRect(0, 0, width, height));
                draw(new Brush(canvas));
            }

            var cell = new Cell(new Vector2(x, y) / side, new Vector2(width, height) / side);
            x += width + Border;
            row = Math.Max(row, height);
            return cell;
        }
    }

    private static SKBitmap Empty(int side)
    {
        var bitmap = new SKBitmap(side, side, SKColorType.Rgba8888, SKAlphaType.Premul);
        bitmap.Erase(SKColors.Transparent);
        return bitmap;
    }
}
