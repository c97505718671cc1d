using System.Text.RegularExpressions;

namespace Tallowen.Client.Ui;

/// <summary>Letters and notices come from outside: they may be coloured, but bring no pictures into the game.</summary>
public static partial class ForeignText
{
    public static string KeepColours(string? text) => Pictures().Replace(text ?? "", "");

    [GeneratedRegex("<quad [^>]*>")]
    private static partial Regex Pictures();
}
