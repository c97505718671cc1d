using SkiaSharp;
using Tallowen.Engine.Widgets.Rendering;

namespace Tallowen.Engine.Widgets.Texts;

/// <summary>Paints single letters: white, so that one picture serves all colours.</summary>
internal static class LetterPainter
{
    // The outline is thicker below, as if the letters stood out.
    private const float Drop = 0.7f;

    /// <param name="rune">The letter.</param>
    /// <param name="pixels">Font size on the screen.</param>
    /// <param name="outline">Its width as a share of the font size; 0 is the letter itself.</param>
    public static LetterKey KeyOf(System.Text.Rune rune, float pixels, float outline) =>
        new(rune.Value, Math.Clamp((int)MathF.Round(pixels * 4), 16, 1200), (int)MathF.Round(outline * 400));

    /// <summary>On any thread.</summary>
    public static CellPixels Paint(LetterKey key)
    {
        var size = key.QuarterPixels / 4f;
        var edge = key.Outline / 400f * size;
        using var font = new SKFont(GameFont.Typeface, size) { Subpixel = true, Hinting = SKFontHinting.None, Edging = SKFontEdging.Antialias };
        using var path = font.GetGlyphPath(font.GetGlyph(key.Rune));
        if (path is null || path.IsEmpty) return CellPixels.Empty;

        var bounds = path.Bounds;
        var drop = edge * Drop;
        int left = (int)MathF.Floor(bounds.Left - edge) - 1, top = (int)MathF.Floor(bounds.Top - edge) - 1;
        int right = (int)MathF.Ceiling(bounds.Right + edge) + 1, bottom = (int)MathF.Ceiling(bounds.Bottom + edge + drop) + 1;
        return CellPixels.Paint(right - left, bottom - top, new Vector2(left, -bottom), canvas =>
        {
            canvas.Translate(-left, -top);
            if (edge > 0) PaintOutline(canvas, path, edge, drop);
            using var fill = new SKPaint { IsAntialias = true, Color = SKColors.White };
            if (edge <= 0) canvas.DrawPath(path, fill);
        });
    }

    private static void PaintOutline(SKCanvas canvas, SKPath path, float edge, float drop)
    {
        using var line = new SKPaint
        {
            IsAntialias = true, Color = SKColors.White, Style = SKPaintStyle.StrokeAndFill, StrokeJoin = SKStrokeJoin.Round, StrokeWidth = edge * 2,
        };
        using var builder = new SKPathBuilder();
        line.GetFillPath(path, builder);
        using var thick = builder.Detach();
        using var fill = new SKPaint { IsAntialias = true, Color = SKColors.White };
        for (var down = drop; down > 0; down -= MathF.Max(1, edge / 2))
        {
            canvas.Save();
            canvas.Translate(0, down);
            canvas.DrawPath(thick, fill);
            canvas.Restore();
        }

        canvas.DrawPath(thick, fill);
    }
}
