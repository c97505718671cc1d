using Tallowen.Engine.Art;
using Texture = Tallowen.Engine.Drawing.Texture;

namespace Tallowen.Art.Scenery;

/// <summary>Where the audience throws a party the road lies in the dark of a stage, and lamps pick out one lane after the other.</summary>
public static class PartyLights
{
    private const int Metre = 8, Width = 24, Length = 60, Apart = 10;
    private const float Lamp = 3.4f;

    private static readonly Painting Picture = new("Light_Party", Width * Metre, Length * Metre, static brush =>
    {
        // It gets dark and light again over a few metres.
        const int dusk = 7 * Metre;
        brush.Box(0, 0, Width * Metre, dusk, 0, "#000000", "#909090").Box(0, dusk, Width * Metre, (Length * Metre) - (2 * dusk), 0, "#909090")
            .Box(0, (Length * Metre) - dusk, Width * Metre, dusk, 0, "#909090", "#000000");
        for (var i = 0; i < Length / Apart; i++)
        {
            float x = ((Width / 2) + (((i % 3) - 1) * Landscape.Lane)) * Metre, y = (i + 0.5f) * Apart * Metre;
            foreach (var (edge, shade) in new[] { (0, "#383838"), (0.3f, "#000000") }) brush.Oval(x, y, (Lamp - edge) * Metre, (Lamp - edge) * Metre, shade);
        }
    });

    /// <summary>The whole ground of a piece.</summary>
    public static readonly Texture OnRoad = new(Picture);
}
