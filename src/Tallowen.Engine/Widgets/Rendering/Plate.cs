using SkiaSharp;
using Tallowen.Engine.Art;

namespace Tallowen.Engine.Widgets.Rendering;

/// <summary>One painted plate; equal ones share their picture.</summary>
internal readonly record struct Plate(Skin Skin, float Height, float Radius, bool IsPressed)
{
    /// <summary>Of the bright line around a button, and of its dark side.</summary>
    public const float RimWidth = 14, RimEdge = 4.5f;

    // Room for the shadow around the plate.
    private const float Margin = 12;

    // The part between the corners that is stretched.
    private const float Middle = 12;

    private const float HighEnoughToStretch = 60;

    /// <summary>The thicker lower edge that goes away when the plate is pressed.</summary>
    public static float LipOf(Skin skin, float height) => skin.IsFlat ? 0 : skin.IsGlossy ? MathF.Max(6, height * 0.09f) : 4.5f;

    /// <summary>Lays the bright line around a button with such corners; 0 are round ends.</summary>
    public static void DrawRim(GraphicMesh mesh, Area button, float radius)
    {
        var area = button.Grow(RimWidth - 1);
        var most = MathF.Min(area.Width, area.Height) / 2;
        new Plate(Skin.Rim, area.Height, radius > 0 ? MathF.Min(radius + RimWidth - 1, most) : most, IsPressed: false).Draw(mesh, area, Color.White);
    }

    public void Draw(GraphicMesh mesh, Area area, Color color)
    {
        // Paper has no shine that would show the stretching: one low plate serves all heights.
        var cap = Radius + Margin + 4;
        var isStretched = !Skin.IsGlossy && Height > (2 * cap) + HighEnoughToStretch;
        var painted = isStretched ? this with { Height = (2 * cap) + HighEnoughToStretch } : this;
        if (!mesh.TryFind(painted, out var cell)) return;
        var size = painted.Size;
        var outer = area.Grow(Margin);

        Span<float> columns = [outer.X, outer.X + cap, MathF.Max(outer.X + cap, outer.Max.X - cap), outer.Max.X];
        Span<float> shareColumns = [0, cap / size.X, 1 - (cap / size.X), 1];
        Span<float> rows = isStretched ? [outer.Max.Y, outer.Max.Y - cap, outer.Y + cap, outer.Y] : [outer.Max.Y, outer.Y];
        Span<float> shareRows = isStretched ? [0, cap / size.Y, 1 - (cap / size.Y), 1] : [0, 1];
        for (var row = 0; row + 1 < rows.Length; row++)
            for (var column = 0; column < 3; column++)
                mesh.Add(
                    cell,
                    Area.Between(new Vector2(columns[column], rows[row + 1]), new Vector2(columns[column + 1], rows[row])),
                    Area.Between(new Vector2(shareColumns[column], shareRows[row]), new Vector2(shareColumns[column + 1], shareRows[row + 1])),
                    color,
                    color);
    }

    public Vector2 Size => new((2 * (Radius + Margin + 4)) + Middle, Height + (2 * Margin));

    /// <summary>For a screen of this scale, on any thread.</summary>
    public CellPixels Paint(float scale)
    {
        int width = (int)MathF.Ceiling(Size.X * scale), height = (int)MathF.Ceiling(Size.Y * scale);
        var plate = this;
        return CellPixels.Paint(width, height, default, canvas =>
        {
            canvas.Scale(width / plate.Size.X, height / plate.Size.Y);
            plate.Paint(canvas);
        });
    }

    /// <summary>In canvas units, the shadow included.</summary>
    private void Paint(SKCanvas canvas)
    {
        var brush = new Brush(canvas);
        float width = Size.X - (2 * Margin), x = Margin, y = Margin;
        if (Skin.IsFlat)
        {
            brush.Box(x, y, width, Height, Radius, Skin.Top, Skin.Low);
            return;
        }

        if (Skin.IsHollow)
        {
            PaintLine(canvas, width);
            return;
        }

        using var shadow = new SKPaint { ImageFilter = SKImageFilter.CreateDropShadowOnly(0, 5, 3.5f, 3.5f, new SKColor(30, 10, 60, 110)) };
        canvas.DrawRoundRect(x, y, width, Height, Radius, Radius, shadow);

        var edge = Height > 60 ? 5.25f : 3.75f;
        var lip = LipOf(Skin, Height);
        var round = MathF.Max(0, Radius - edge);
        brush.Box(x, y, width, Height, Radius, Skin.Edge).Box(x + edge, y + edge, width - (2 * edge), Height - (2 * edge), round, Skin.Lip);

        float faceX = x + edge, faceY = y + edge + (IsPressed ? lip - 1.5f : 0), faceWidth = width - (2 * edge), faceHeight = Height - (2 * edge) - lip;
        if (!Skin.IsGlossy)
        {
            brush.Box(faceX, faceY, faceWidth, faceHeight, round, Skin.Top, Skin.Low);
            return;
        }

        // The bright rim above, the face, and the pale shine over its upper third.
        brush.Box(faceX, faceY, faceWidth, faceHeight, round, "#FFFFFF", Skin.Low)
            .Box(faceX + 3, faceY + 3, faceWidth - 6, faceHeight - 4.5f, round - 3, Skin.Top, Skin.Low)
            .Box(
                faceX + (round * 0.34f), faceY + (faceHeight * 0.09f), faceWidth - (round * 0.68f),
                faceHeight * 0.31f, MathF.Min(faceHeight * 0.155f, round * 0.7f), "#FFFFFF90", "#FFFFFF18");
    }

    private void PaintLine(SKCanvas canvas, float width)
    {
        using var paint = new SKPaint { IsAntialias = true, IsStroke = true, StrokeWidth = RimEdge + 1, Color = Brush.Hex(Skin.Edge) };
        Draw((RimEdge + 1) / 2, this);
        (paint.StrokeWidth, paint.Shader) = (RimWidth - RimEdge, Brush.Blend(Margin, Margin + Height, Skin.Top, Skin.Low));
        Draw((RimEdge + RimWidth) / 2, this);

        void Draw(float inset, in Plate rim)
        {
            var round = rim.Radius - inset;
            canvas.DrawRoundRect(Margin + inset, Margin + inset, width - (2 * inset), rim.Height - (2 * inset), round, round, paint);
        }
    }
}
