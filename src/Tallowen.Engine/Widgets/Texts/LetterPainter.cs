using System.Text;
using SkiaSharp;
using Tallowen.Engine.Widgets.Rendering;

namespace Tallowen.Engine.Widgets.Texts;

/// <summary>Paints letters when they are first drawn: white, so that one picture serves all colours.</summary>
internal sealed class LetterPainter(PictureSheets sheets) : IDisposable
{
    // The outline is thicker below, as if the letters stood out.
    private const float Drop = 0.7f;

    private readonly Dictionary<LetterKey, LetterCell> painted = [];
    private readonly SKFont font = new(GameFont.Typeface) { Subpixel = true, Hinting = SKFontHinting.None, Edging = SKFontEdging.Antialias };
    private readonly SKPaint fill = new() { IsAntialias = true, Color = SKColors.White };
    private readonly SKPaint line = new() { IsAntialias = true, Color = SKColors.White, Style = SKPaintStyle.StrokeAndFill, StrokeJoin = SKStrokeJoin.Round };

    /// <param name="rune">The letter.</param>
    /// <param name="pixels">Font size on the screen.</param>
    /// <param name="outline">Its width as a share of the font size; 0 is the letter itself.</param>
    public LetterCell Find(Rune rune, float pixels, float outline)
    {
        var key = new LetterKey(rune.Value, Math.Clamp((int)MathF.Round(pixels * 4), 16, 1200), (int)MathF.Round(outline * 400));
        if (!painted.TryGetValue(key, out var cell)) painted[key] = cell = Paint(key);
        return cell;
    }

    public void Clear() => painted.Clear();

    public void Dispose()
    {
        font.Dispose();
        fill.Dispose();
        line.Dispose();
    }

    private LetterCell Paint(LetterKey key)
    {
        var size = key.QuarterPixels / 4f;
        var edge = key.Outline / 400f * size;
        font.Size = size;
        using var path = font.GetGlyphPath(font.GetGlyph(key.Rune));
        if (path is null || path.IsEmpty) return default;

        var bounds = path.Bounds;
        var drop = edge * Drop;
        int left = (int)MathF.Floor(bounds.Left - edge) - 1, top = (int)MathF.Floor(bounds.Top - edge) - 1;
        int right = (int)MathF.Ceiling(bounds.Right + edge) + 1, bottom = (int)MathF.Ceiling(bounds.Bottom + edge + drop) + 1;
        var cell = sheets.Paint(right - left, bottom - top, canvas =>
        {
            canvas.Translate(-left, -top);
            if (edge <= 0)
            {
                canvas.DrawPath(path, fill);
                return;
            }

            line.StrokeWidth = edge * 2;
            using var builder = new SKPathBuilder();
            line.GetFillPath(path, builder);
            using var thick = builder.Detach();
            for (var down = drop; down > 0; down -= MathF.Max(1, edge / 2))
            {
                canvas.Save();
                canvas.Translate(0, down);
                canvas.DrawPath(thick, fill);
                canvas.Restore();
            }

            canvas.DrawPath(thick, fill);
        });
        return new LetterCell(cell, new Vector2(left, -bottom) / Display.Scale, new Vector2(right - left, bottom - top) / Display.Scale);
    }
}
