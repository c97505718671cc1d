namespace Tallowen.Core;

/// <summary>Fills in texts that come from tables.</summary>
public static class Format
{
    private static readonly Log Log = new(typeof(Format));

    /// <summary>The text with its placeholders filled in, or as it stands when it is malformed.</summary>
    public static string Safe(string? text, params object?[] values)
    {
        if (text is null) return "";
        try
        {
            return string.Format(text, values);
        }
        catch (FormatException)
        {
            Log.Error($"Malformed text: {text}");
            return text;
        }
    }
}
