/*
 * Paints shapes, text and pictures on a Skia canvas; the painting methods return the brush so that
 * calls can be chained, later ones covering earlier ones. Shapes and text share a single paint,
 * which Ink or Shade sets up right before drawing, so its settings hold only until the next of
 * these calls. At and Inside change the canvas just for the action they are given.
 */
using SkiaSharp;

namespace Tallowen.Engine.Art;

/// <summary>
/// Flat painting with few words. Colours are #RRGGBB or #RRGGBBAA; a second colour makes a vertical blend.
/// Free forms are written as path data ("M x y Q ... Z").
/// </summary>
public sealed class Brush(SKCanvas canvas)
{
    private readonly SKPaint paint = new() { IsAntialias = true, StrokeCap = SKStrokeCap.Round, StrokeJoin = SKStrokeJoin.Round };

    public SKCanvas Canvas => canvas;

    /// <summary>
    /// Skia reads eight digits with the alpha first, so the last two are split off here: #FF000080
    /// becomes red with an alpha of 128.
    /// </summary>
    public static SKColor Hex(string text) =>
        text.Length == 9 ? SKColor.Parse(text[..7]).WithAlpha(Convert.ToByte(text[7..], 16)) : SKColor.Parse(text);

    /// <summary>
    /// Without positions the colours are spread evenly; above top and below bottom the outermost
    /// ones go on.
    /// </summary>
    public static SKShader Blend(float top, float bottom, params string[] colours) =>
        SKShader.CreateLinearGradient(new(0, top), new(0, bottom), [.. colours.Select(Hex)], null, SKShaderTileMode.Clamp);

    public Brush Fill(string path, string top, string? low = null)
    {
        using var p = SKPath.ParseSvgPathData(path);
        // The blend spans the path's bounds, which include the control points of curves and so may
        // reach beyond the visible form.
        canvas.DrawPath(p, Ink(top, low, p.Bounds));
        return this;
    }

    public Brush Line(string path, string colour, float width)
    {
        using var p = SKPath.ParseSvgPathData(path);
        // The width has to be above 0, since Ink takes 0 as filling. The area is only read for a
        // blend.
        canvas.DrawPath(p, Ink(colour, null, default, width));
        return this;
    }

    public Brush Oval(float x, float y, float rx, float ry, string top, string? low = null)
    {
        canvas.DrawOval(x, y, rx, ry, Ink(top, low, new(x - rx, y - ry, x + rx, y + ry)));
        return this;
    }

    public Brush Box(float x, float y, float width, float height, float round, string top, string? low = null)
    {
        canvas.DrawRoundRect(x, y, width, height, round, round, Ink(top, low, new(x, y, x + width, y + height)));
        return this;
    }

    /// <summary>Soft round light or shadow; hard = part of the radius that stays full.</summary>
    public Brush Glow(float x, float y, float radius, string colour, float hard = 0)
    {
        var c = Hex(colour);
        // With a radius of 10 and hard at 0.5 the colour is full up to 5 and gone at 10. The last
        // stop keeps the hue, so the edge doesn't darken.
        Shade(SKShader.CreateRadialGradient(new(x, y), radius, [c, c, c.WithAlpha(0)], [0, hard, 1], SKShaderTileMode.Clamp));
        canvas.DrawCircle(x, y, radius, paint);
        return this;
    }

    /// <summary>Sunburst behind heroes and items.</summary>
    public Brush Rays(float x, float y, float radius, int count, string colour)
    {
        Shade(SKShader.CreateRadialGradient(new(x, y), radius, [Hex(colour), Hex(colour).WithAlpha(0)], null, SKShaderTileMode.Clamp));
        // Each ray is a wedge from the centre, a little narrower than the gap after it: 12 rays
        // start every 30 degrees and are about 13.7 wide.
        for (var i = 0; i < count; i++) canvas.DrawArc(new(x - radius, y - radius, x + radius, y + radius), i * 360f / count, 164f / count, true, paint);
        return this;
    }

    /// <summary>Letters around x, standing on y.</summary>
    public Brush Text(string text, float x, float y, float size, string colour, float outline = 0, string edge = "#000000", string? low = null)
    {
        using var font = new SKFont(GameFont.Typeface, size);
        // A stroke lies half inside the letters, and the filling covers that half; twice the width
        // leaves the wanted outline outside.
        if (outline > 0) canvas.DrawText(text, x, y, SKTextAlign.Center, font, Ink(edge, null, default, outline * 2));
        // The blend follows the size, not the actual letters: at size 100 on y 200 it runs from
        // 115 to 210.
        canvas.DrawText(text, x, y, SKTextAlign.Center, font, Ink(colour, low, new(0, y - (size * 0.85f), 1, y + (size * 0.1f))));
        return this;
    }

    /// <summary>Another finished picture around (x, y), this wide.</summary>
    public Brush Picture(PaintedTexture picture, float x, float y, float width)
    {
        var info = new SKImageInfo(picture.Width, picture.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        using var image = SKImage.FromPixelCopy(info, picture.Pixels);
        // Keeps the proportions: 200 by 100 pixels at a width of 50 become 25 high.
        var height = width * picture.Height / picture.Width;
        canvas.DrawImage(
            image, SKRect.Create(x - (width / 2), y - (height / 2), width, height),
            new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        return this;
    }

    /// <summary>Paints in shifted, scaled and turned coordinates.</summary>
    public Brush At(float x, float y, Action draw, float scaleX = 1, float scaleY = 1, float turn = 0)
    {
        canvas.Save();
        // The last call acts on the points first: they are scaled, then turned, then shifted, so
        // (x, y) is the origin for the action.
        canvas.Translate(x, y);
        canvas.RotateDegrees(turn);
        canvas.Scale(scaleX, scaleY);
        draw();
        canvas.Restore();
        return this;
    }

    public Brush Inside(string path, Action draw)
    {
        using var p = SKPath.ParseSvgPathData(path);
        canvas.Save();
        // Narrows the clip that is already set, so nested calls paint only where their paths
        // overlap.
        canvas.ClipPath(p, antialias: true);
        draw();
        canvas.Restore();
        return this;
    }

    /// <summary>
    /// Sets style, width, shader and colour each time, so nothing is left over from the shape
    /// before.
    /// </summary>
    private SKPaint Ink(string top, string? low, SKRect area, float line = 0)
    {
        paint.Style = line > 0 ? SKPaintStyle.Stroke : SKPaintStyle.Fill;
        paint.StrokeWidth = line;
        paint.Shader = low == null ? null : Blend(area.Top, area.Bottom, top, low);
        paint.Color = low == null ? Hex(top) : SKColors.Black;
        return paint;
    }

    private void Shade(SKShader shader)
    {
        paint.Style = SKPaintStyle.Fill;
        // The paint's alpha also weakens a shader, so it has to be opaque here; the hue comes from
        // the shader.
        paint.Color = SKColors.Black;
        paint.Shader = shader;
    }
}
