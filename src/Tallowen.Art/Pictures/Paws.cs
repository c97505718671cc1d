using Tallowen.Engine.Art;

namespace Tallowen.Art.Pictures;

/// <summary>Prints of a paw: how many of a pet's footprints are collected.</summary>
public static class Paws
{
    public static readonly Painting[] All =
    [
        new("Ui_Paw", 96, 96, static brush => Paint(brush, 48, 52, 0.72f, "#FFFFFF")),
        new("Ui_PawOn", 96, 96, static brush =>
        {
            Paint(brush, 48, 52, 0.84f, "#FFFFFF");
            Paint(brush, 48, 52, 0.70f, "#C8743C");
        }),
        new("Ui_PawOff", 96, 96, static brush => Paint(brush, 48, 52, 0.72f, "#CFC0EC")),
    ];

    public static void Paint(Brush brush, float x, float y, float size, string colour) => brush.At(
        x, y, () => brush.Oval(0, 14, 26, 22, colour).Oval(-32, -10, 10, 14, colour).Oval(-12, -28, 11, 15, colour)
            .Oval(12, -28, 11, 15, colour).Oval(32, -10, 10, 14, colour), size, size);
}
