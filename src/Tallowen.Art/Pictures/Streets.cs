using SkiaSharp;
using Tallowen.Engine.Art;

namespace Tallowen.Art.Pictures;

/// <summary>The street before the teahouse, out of focus, with the light of the stage in it: behind the figures of the main menu.</summary>
public static class Streets
{
    private const int Width = 1280, Height = 720;

    /// <summary>For a figure in the middle.</summary>
    public static readonly Painting Hub = Street("Street_Hub", 1, new(0, 2.1f, 6), new(0, 3.2f, 30), 640);

    /// <summary>For a figure on the left.</summary>
    public static readonly Painting Left = Street("Street_Left", 3, new(0, 2.1f, 4), new(1.5f, 3.2f, 30), 342);

    private static Painting Street(string name, int variant, Vector3 eye, Vector3 target, float x) => new(name, Width, Height, () =>
    {
        var street = Postcards.Draw(Places.IceWorld, variant, eye, target, [], Width);
        return PaintedTexture.Paint(Width, Height, brush => Paint(brush, street, x));
    })
    {
        IsKept = true,
    };

    private static void Paint(Brush brush, PaintedTexture street, float x)
    {
        using (var blur = new SKPaint { ImageFilter = SKImageFilter.CreateBlur(2.2f, 2.2f, SKShaderTileMode.Clamp) })
        {
            brush.Canvas.SaveLayer(blur);
            brush.Picture(street, Width / 2, Height / 2, Width + 20);
            brush.Canvas.Restore();
        }

        brush.Box(0, 0, Width, Height, 0, "#3A1E8A38", "#4A2AA870");
        using (var light = new SKPaint { BlendMode = SKBlendMode.Screen })
        {
            brush.Canvas.SaveLayer(light);
            brush.Glow(x, 340, 640, "#C860E890").Glow(x, 330, 400, "#FF9A5EA0").Rays(x, 330, 860, 14, "#FFD8A860");
            brush.Canvas.Restore();
        }

        // Darker where the buttons are, and first snow over all.
        brush.Box(0, 0, Width, 150, 0, "#1E1050D8", "#1E105000").Box(0, 470, Width, 250, 0, "#2A165000", "#2A1650E8")
            .Glow(60, 360, 300, "#1E105060").Glow(1250, 360, 320, "#1E105050");
        var random = new Random(8);
        for (var i = 0; i < 90; i++)
        {
            var isNear = i % 12 == 0;
            var size = 1.5f + (random.NextSingle() * (isNear ? 7 : 3));
            brush.Oval(random.Next(Width), random.Next(640), size, size, isNear ? "#FFFFFF50" : "#FFFFFFA0");
        }
    }
}
