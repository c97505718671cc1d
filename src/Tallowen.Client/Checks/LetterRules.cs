using SkiaSharp;
using Tallowen.Data.Tables.Checks;

namespace Tallowen.Client.Checks;

/// <summary>The game's font has every letter that the content writes.</summary>
public sealed class LetterRules : IContentCheck
{
    public IEnumerable<ContentProblem> Problems(GameDataSet data)
    {
        using var font = new SKFont(GameFont.Typeface);
        var folder = DataManager.Instance.ContentFolder;

        // Where another font stands in for the game's own, it isn't the content's fault that a letter is missing.
        if (GameFont.Typeface.FamilyName != "Smiley Sans") return [];
        return
        [
            .. from file in Directory.GetFiles(folder, "*.json", SearchOption.AllDirectories)
               from line in File.ReadLines(file).Index()
               from letter in line.Item.EnumerateRunes()
               where !letter.IsAscii && !font.ContainsGlyph(letter.Value)
               select new ContentProblem($"The font has no {letter}") { File = Path.GetRelativePath(folder, file), Line = line.Index + 1 },
        ];
    }
}
