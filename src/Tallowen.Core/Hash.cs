namespace Tallowen.Core;

/// <summary>Numbers for names that are the same in every process.</summary>
public static class Hash
{
    /// <summary>0 for an empty text.</summary>
    public static int Of(ReadOnlySpan<char> text)
    {
        if (text.IsEmpty) return 0;
        var hash = 2166136261u;
        foreach (var letter in text) hash = (hash ^ letter) * 16777619u;
        return (int)hash;
    }
}
