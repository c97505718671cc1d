using Tallowen.Engine.Art;
using Texture = Tallowen.Engine.Drawing.Texture;

namespace Tallowen.Art.Scenery;

/// <summary>At night the road is darker between the lamps, but never so dark that a shadow is lost on it.</summary>
public static class LampLight
{
    private const int Metre = 8, Width = 24, Length = 60, Apart = 12;

    /// <summary>The whole ground of a piece.</summary>
    public static readonly Texture OnRoad = new(new Painting("Light_Lamps", Width * Metre, Length * Metre, static brush =>
    {
        brush.Box(0, 0, Width * Metre, Length * Metre, 0, "#707070");
        for (var i = 0; i < Length / Apart; i++)
            foreach (var (side, start) in new[] { (-1, 4), (1, 9) })
                for (var ring = 0; ring < 6; ring++)
                {
                    // Lamps stand from the start of a piece, and pictures begin at its end.
                    var grey = 0x60 - (ring * 0x13);
                    brush.Oval(
                        ((Width / 2) + (side * 4)) * Metre, (Length - start - (i * Apart)) * Metre,
                        (5.4f - (ring * 0.7f)) * Metre, (5.4f - (ring * 0.7f)) * Metre, $"#{grey:X2}{grey:X2}{grey:X2}");
                }
    }));
}
