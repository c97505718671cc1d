using System.Text.RegularExpressions;

namespace Tallowen.Core;

/// <summary>Fills in texts that come from tables, and writes times.</summary>
public static partial class Format
{
    private static readonly Log Log = new(typeof(Format));

    /// <summary>The text with its placeholders filled in, or as it stands when it is malformed.</summary>
    public static string Safe(string? text, params object?[] values)
    {
        if (text is null) return "";
        if (!TryFill(text, values, out var filled)) Log.Error($"Malformed text: {text}");
        return filled;
    }

    /// <summary>Hours, minutes and seconds; the hours go on beyond a day.</summary>
    public static string Countdown(TimeSpan left) => $"{(int)left.TotalHours:D2}:{left.Minutes:D2}:{left.Seconds:D2}";

    /// <summary>The text with a comma in each long number: "68,000".</summary>
    public static string Grouped(string text) => LongNumber().Replace(text, static number => $"{long.Parse(number.Value):#,0}");

    /// <summary>A malformed text stays as it stands.</summary>
    internal static bool TryFill(string text, ReadOnlySpan<object?> values, out string filled)
    {
        try
        {
            filled = string.Format(text, values);
            return true;
        }
        catch (FormatException)
        {
            filled = text;
            return false;
        }
    }

    [GeneratedRegex(@"(?<![\w.#])\d{4,18}(?![\w.])")]
    private static partial Regex LongNumber();
}
