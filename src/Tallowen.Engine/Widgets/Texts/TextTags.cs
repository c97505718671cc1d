using System.Globalization;

namespace Tallowen.Engine.Widgets.Texts;

/// <summary>Reads the tags that texts may hold: colours and icons. All else is a text like any other.</summary>
internal static class TextTags
{
    private const string ColorTag = "<color=";
    private const string ColorEnd = "</color>";
    private const string IconTag = "<quad ";

    /// <summary>The length of a colour tag at the start of the text, or 0.</summary>
    public static int ReadColor(ReadOnlySpan<char> text, out Color color)
    {
        color = default;
        if (!text.StartsWith(ColorTag)) return 0;
        var end = text.IndexOf('>');
        return end > 0 && Color.TryParse(text[ColorTag.Length..end].Trim('"'), out color) ? end + 1 : 0;
    }

    public static int ReadColorEnd(ReadOnlySpan<char> text) => text.StartsWith(ColorEnd) ? ColorEnd.Length : 0;

    /// <summary>The length of an icon tag at the start of the text, or 0.</summary>
    public static int ReadIcon(ReadOnlySpan<char> text, out ReadOnlySpan<char> name, out float size, out Vector2 offset)
    {
        name = default;
        (size, offset) = (1, default);
        if (!text.StartsWith(IconTag)) return 0;
        var end = text.IndexOf('>');
        if (end < 0) return 0;
        var rest = text[IconTag.Length..end].TrimEnd('/').Trim();
        while (rest.Length > 0)
        {
            var space = rest.IndexOf(' ');
            var word = space < 0 ? rest : rest[..space];
            rest = space < 0 ? default : rest[(space + 1)..].TrimStart();
            var equals = word.IndexOf('=');
            if (equals < 0) return 0;
            var value = word[(equals + 1)..].Trim('"');
            switch (word[..equals])
            {
                case "name": name = value; break;
                case "size": size = Number(value, 1); break;
                case "offsetx": offset.X = Number(value, 0); break;
                case "offsety": offset.Y = Number(value, 0); break;
                default: return 0;
            }
        }

        return name.Length > 0 ? end + 1 : 0;
    }

    private static float Number(ReadOnlySpan<char> text, float otherwise) =>
        float.TryParse(text, NumberStyles.Float, null, out var value) && float.IsFinite(value) ? value : otherwise;
}
