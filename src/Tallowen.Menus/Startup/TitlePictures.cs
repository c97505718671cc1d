using Tallowen.Engine.Art;

namespace Tallowen.Menus.Startup;

/// <summary>What the game opens with: the title, which is kept as a file since it takes seconds to paint, and snow over it.</summary>
public static class TitlePictures
{
    public static readonly Painting Title = new("Title", 1600, 900, static () => PaintedTexture.Load("title.jpg", 1600, 900) ?? PaintedTexture.Paint(16, 9, static brush => brush.Box(0, 0, 16, 9, 0, "#262254")));

    public static readonly Painting[] All =
    [
        new("Ui_LowShade", 16, 160, static brush => brush.Box(0, 0, 16, 160, 0, "#1E105000", "#1E1050E0")),
        new("Ui_TapLine", 630, 78, static brush => brush.Fill("M0 39 L39 33 V45 Z M630 39 L591 33 V45 Z", "#FFD76A")),
        new("Ui_SnowFall", 960, 1080, PaintSnow),
    ];

    private static void PaintSnow(Brush brush)
    {
        var random = new Random(2);
        for (var i = 0; i < 110; i++)
        {
            var size = 2 + (random.NextSingle() * (i % 10 == 0 ? 11 : 4));
            brush.Oval(random.Next(20, 940), random.Next(20, 1060), size, size, i % 10 == 0 ? "#FFFFFF60" : "#FFFFFFC0");
        }
    }
}
