/*
 * Paints by code the shade and snow that TitleScreen shows and the line behind the hint of
 * SplashScreen.
 */
using Tallowen.Engine.Art;

namespace Tallowen.Menus.Startup;

/// <summary>What lies over the title: snow, and a place for a line of text.</summary>
public static class TitlePictures
{
    public static readonly Painting[] All =
    [
        new("Ui_LowShade", 16, 160, static brush => brush.Box(0, 0, 16, 160, 0, "#1E105000", "#1E1050E0")),
        new("Ui_TapLine", 630, 78, static brush => brush.Fill("M0 39 L39 33 V45 Z M630 39 L591 33 V45 Z", "#FFD76A")),
        new("Ui_SnowFall", 960, 1080, PaintSnow),
    ];

    private static void PaintSnow(Brush brush)
    {
        // The fixed seed gives the same flakes at each run. Every tenth flake can grow to 13 and
        // is fainter, the others stay below 6.
        var random = new Random(2);
        for (var i = 0; i < 110; i++)
        {
            var size = 2 + (random.NextSingle() * (i % 10 == 0 ? 11 : 4));
            brush.Oval(random.Next(20, 940), random.Next(20, 1060), size, size, i % 10 == 0 ? "#FFFFFF60" : "#FFFFFFC0");
        }
    }
}
