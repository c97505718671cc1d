using SkiaSharp;

namespace Tallowen.Engine.Drawing;

/// <summary>The one font of the game: the file that ships with it, else the first of the system with Chinese letters.</summary>
public static class GameFont
{
    private const string FileName = "SmileySans-Oblique.ttf";
    private static readonly Log Log = new(typeof(GameFont));
    private static readonly Lazy<SKTypeface> Face = new(Find);

    /// <summary>Safe for all threads.</summary>
    public static SKTypeface Typeface => Face.Value;

    private static SKTypeface Find()
    {
        string[] places = [Path.Combine(AppContext.BaseDirectory, FileName), Path.Combine("/usr/share/fonts/truetype/smiley-sans", FileName)];
        var found = places.Where(File.Exists).Select(static place => SKTypeface.FromFile(place)).FirstOrDefault()
            ?? SKFontManager.Default.MatchCharacter('灯') ?? SKTypeface.Default;
        using var font = new SKFont(found);
        if (!font.ContainsGlyph('灯')) Log.Error($"No font on this machine has Chinese letters: texts will be missing. {FileName} beside the program helps");
        return found;
    }
}
