using System.Globalization;

namespace Tallowen.Engine;

/// <summary>A colour from 0 to 1 each, not multiplied by its alpha.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    public static readonly Color White = new(1, 1, 1);
    public static readonly Color Black = new(0, 0, 0);
    public static readonly Color Clear = new(1, 1, 1, 0);

    private static readonly Dictionary<string, string> Names = new(StringComparer.OrdinalIgnoreCase)
    {
        ["black"] = "000000", ["blue"] = "0000FF", ["brown"] = "A52A2A", ["cyan"] = "00FFFF", ["green"] = "008000", ["grey"] = "808080", ["lime"] = "00FF00",
        ["magenta"] = "FF00FF", ["orange"] = "FFA500", ["purple"] = "800080", ["red"] = "FF0000", ["white"] = "FFFFFF", ["yellow"] = "FFFF00",
    };

    private static readonly Dictionary<string, string>.AlternateLookup<ReadOnlySpan<char>> ByName = Names.GetAlternateLookup<ReadOnlySpan<char>>();

    /// <summary>#RGB, #RRGGBB or #RRGGBBAA; what is malformed is white.</summary>
    public static Color Hex(string text) => TryParse(text, out var color) ? color : White;

    /// <summary>Reads "#32FF00FF" as well as "red".</summary>
    public static bool TryParse(ReadOnlySpan<char> text, out Color color)
    {
        color = White;
        if (ByName.TryGetValue(text, out var named)) text = named;
        else if (text.StartsWith("#")) text = text[1..];
        else return false;

        if (text.Length is not (3 or 6 or 8) || !uint.TryParse(text, NumberStyles.AllowHexSpecifier, null, out var value)) return false;
        color = text.Length switch
        {
            3 => new Color((value >> 8) / 15f, ((value >> 4) & 15) / 15f, (value & 15) / 15f),
            6 => FromBytes(value >> 16, value >> 8, value, 255),
            _ => FromBytes(value >> 24, value >> 16, value >> 8, value),
        };
        return true;
    }

    public static Color Lerp(Color a, Color b, float share)
    {
        share = Maths.Clamp01(share);
        return new Color(a.R + ((b.R - a.R) * share), a.G + ((b.G - a.G) * share), a.B + ((b.B - a.B) * share), a.A + ((b.A - a.A) * share));
    }

    public static Color operator *(Color a, Color b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);

    /// <summary>Red in the lowest byte, alpha in the highest, colour multiplied by alpha: as pictures are stored.</summary>
    public uint ToPixel()
    {
        var alpha = Maths.Clamp01(A);
        return Byte(R * alpha) | (Byte(G * alpha) << 8) | (Byte(B * alpha) << 16) | (Byte(alpha) << 24);

        static uint Byte(float value) => (uint)((Maths.Clamp01(value) * 255) + 0.5f);
    }

    private static Color FromBytes(uint r, uint g, uint b, uint a) => new((r & 255) / 255f, (g & 255) / 255f, (b & 255) / 255f, (a & 255) / 255f);
}
