using Tallowen.Engine.Art;

namespace Tallowen.Art.Pictures;

/// <summary>
/// Behind the figures of the menus: the violet light of the stage, and in it the place that a screen stands for.
/// Places fill x 45 to 560 and y 80 to 520, for the paper of the screen covers the rest.
/// </summary>
public static partial class Backdrops
{
    private const int Width = 1280, Height = 720;

    // The middle of the figure that stands on the left.
    private const int Left = 342;

    /// <summary>For a figure in the middle, without a place.</summary>
    public static readonly Painting Plain = new("Ui_Backdrop", Width, Height, static brush => PaintStage(brush, Width / 2, null));

    /// <summary>For a figure on the left.</summary>
    public static readonly Painting PlainLeft = new("Ui_BackdropLeft", Width, Height, static brush => PaintStage(brush, Left, null));

    /// <summary>For opening boxes: golden rays at night.</summary>
    public static readonly Painting Night = new("Backdrop_Night", Width, Height, static brush =>
    {
        brush.Box(0, 0, Width, Height, 0, "#24164E", "#150B34").Glow(640, 250, 620, "#8A4FE0A0", 0.05f).Glow(640, 250, 330, "#FFD27AB0", 0.1f)
            .Rays(640, 250, 900, 14, "#FFE9A848");
        var random = new Random(9);
        for (var i = 0; i < 60; i++)
        {
            var size = 1.5f + random.Next(5);
            brush.Oval(random.Next(Width), random.Next(Height), size, size, "#FFE9A860");
        }
    });

    /// <summary>Violet light with rays from a place at half height, and drifting sparks.</summary>
    public static void PaintLight(Brush brush, float x)
    {
        brush.Box(0, 0, Width, Height, 0, "#4B3BB8").Glow(x, 330, 900, "#8F6BF0", 0.3f).Glow(x, 330, 620, "#FF9CB4", 0.1f)
            .Glow(x, 330, 330, "#FFE6A8").Rays(x, 330, 850, 14, "#FFFFFF80");
        var random = new Random(4);
        for (var i = 0; i < 46; i++)
        {
            float size = 3 + random.Next(i % 9 == 0 ? 40 : 9);
            brush.Oval(random.Next(Width), random.Next(Height), size, size, i % 2 == 0 ? "#FFFFFF18" : "#FFFFFF38");
        }
    }

    private static Painting Place(string name, Action<Brush> paint, float light = Left) =>
        new($"Backdrop_{name}", Width, Height, brush => PaintStage(brush, light, paint));

    private static void PaintStage(Brush brush, float light, Action<Brush>? place)
    {
        PaintLight(brush, light);
        place?.Invoke(brush);
        brush.Box(0, 520, Width, 200, 0, "#3A2A9A00", "#3A2A9ABE");
    }
}
