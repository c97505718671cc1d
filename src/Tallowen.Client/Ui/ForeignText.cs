namespace Tallowen.Client.Ui;

/// <summary>Letters and notices come from outside: they may be coloured, but bring no pictures into the game.</summary>
public static class ForeignText
{
    /// <summary>The tag of a picture becomes a text like any other.</summary>
    public static string KeepColours(string? text) => (text ?? "").Replace("<quad ", "＜quad ", StringComparison.Ordinal);
}
