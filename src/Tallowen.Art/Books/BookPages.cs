using SkiaSharp;
using Tallowen.Engine.Art;

namespace Tallowen.Art.Books;

/// <summary>Paints the two open pages flat: land with brushed edges, the road, and the shadows of what stands there.</summary>
internal sealed class BookPages(BookLook look, int volume, BookHours hours)
{
    private const float PixelsPerStep = 150;
    private const int Width = (int)(StoryRoad.Half * 2 * PixelsPerStep), Height = (int)(StoryRoad.Deep * PixelsPerStep);

    private readonly Random random = new(volume);

    public PaintedTexture Paint(List<BookThing> things) => PaintedTexture.Paint(Width, Height, brush =>
    {
        brush.Box(0, 0, Width, Height, 0, BookLook.Paper);
        PaintLand(brush, isLeft: true);
        PaintLand(brush, isLeft: false);
        PaintRoad(brush);
        PaintShadows(brush, things);
    });

    private static SKPoint At(float x, float z) => new((x + StoryRoad.Half) * PixelsPerStep, (StoryRoad.Deep - z) * PixelsPerStep);

    /// <summary>Leaves some paper free around the land, but none at the fold.</summary>
    private void PaintLand(Brush brush, bool isLeft)
    {
        const float Margin = 66, Top = 60, Bottom = Height - 70;
        float left = isLeft ? Margin : Width / 2f, right = isLeft ? Width / 2f : Width - Margin;
        var edge = Outline(left, right, Top, Bottom, isLeft);
        brush.Line(edge, look.Dark + "60", 26).Fill(edge, look.Light, look.Ground).Inside(edge, () =>
        {
            for (var i = 0; i < 90; i++)
                brush.Oval(
                    Between(left, right), Between(Top, Bottom), 40 + random.Next(150),
                    16 + random.Next(60), (i % 3 == 0 ? look.Dark : look.Light) + "58");
            foreach (var (stop, air) in hours.All)
            {
                // As wide as two episodes lie apart.
                const float Reach = 3.1f * PixelsPerStep;
                var (at, land) = (At(stop.X, stop.Y), air.InSeason(Shape.Rgb(look.Ground)) * air.Surroundings);
                brush.Glow(at.X, at.Y, Reach, Shape.Hex(land) + "F0", 0.6f);
            }

            for (var i = 0; i < 260; i++) PaintMark(brush, Between(left, right), Between(Top, Bottom));
        });
    }

    /// <summary>Snow, grass or ripples in the sand.</summary>
    private void PaintMark(Brush brush, float x, float y)
    {
        if (volume == 1) brush.Oval(x, y, 5, 4, "#FFFFFF");
        else if (volume == 2) brush.Line($"M{x} {y} l-6 -16 M{x} {y} l4 -18 M{x} {y} l13 -13", look.Dark + "B0", 5);
        else brush.Line($"M{x} {y} q18 -9 38 0", look.Dark + "90", 5);
    }

    private string Outline(float left, float right, float top, float bottom, bool isLeft)
    {
        var path = $"M{left} {top}";
        for (var i = 1; i <= 24; i++) path += $" L{left + ((right - left) * i / 24)} {top + Shiver()}";
        for (var i = 1; i <= 20; i++) path += $" L{right + (isLeft ? 0 : Shiver())} {top + ((bottom - top) * i / 20)}";
        for (var i = 1; i <= 24; i++) path += $" L{right - ((right - left) * i / 24)} {bottom + Shiver()}";
        for (var i = 1; i < 20; i++) path += $" L{left + (isLeft ? Shiver() : 0)} {bottom - ((bottom - top) * i / 20)}";
        return path + " Z";
    }

    private int Shiver() => random.Next(-16, 16);

    private float Between(float from, float to) => from + (random.NextSingle() * (to - from));

    private void PaintRoad(Brush brush)
    {
        var way = string.Join(
            ' ',
            Enumerable.Range(0, 261).Select(i => Point(i / 260f)).Select((point, i) => $"{(i == 0 ? 'M' : 'L')}{point.X:f1} {point.Y:f1}"));
        brush.At(0, 12, () => brush.Line(way, look.Shadow + "70", 218)).Line(way, look.Edge, 212).Line(way, look.Road, 180);
        for (var i = 0; i < 74; i++)
        {
            SKPoint from = Point(i / 74f), to = Point((i + 0.42f) / 74f);
            brush.Line($"M{from.X} {from.Y} L{to.X} {to.Y}", look.Dashes, 15);
        }

        static SKPoint Point(float share)
        {
            var place = StoryRoad.At(share);
            return At(place.X, place.Y);
        }
    }

    /// <summary>Every triangle is dropped on the paper along the sun's rays.</summary>
    private void PaintShadows(Brush brush, List<BookThing> things)
    {
        using var soft = new SKPaint { ImageFilter = SKImageFilter.CreateBlur(5, 5), Color = SKColors.White.WithAlpha(120) };
        using var ink = new SKPaint { Color = SKColor.Parse(look.Shadow), IsAntialias = false };
        brush.Canvas.SaveLayer(soft);
        foreach (var thing in things)
        {
            SKPoint[] corners = [.. thing.Corners().Select(Drop)];
            SKPoint[] triangles = [.. thing.Model.Mesh.Indices.Select(index => corners[index])];
            using var mesh = SKVertices.CreateCopy(SKVertexMode.Triangles, triangles, null, null);
            brush.Canvas.DrawVertices(mesh, SKBlendMode.Dst, ink);
        }

        brush.Canvas.Restore();
    }

    private SKPoint Drop(Vector3 corner)
    {
        var sun = look.Sun.ToSun;
        var above = MathF.Max(0, corner.Y - StoryRoad.OnPage(corner.X, corner.Z).Y);
        return At(corner.X - (sun.X * above / sun.Y), corner.Z - (sun.Z * above / sun.Y));
    }
}
