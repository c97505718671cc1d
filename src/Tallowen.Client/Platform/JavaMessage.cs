namespace Tallowen.Client.Platform;

/// <summary>An answer of the partner's code.</summary>
public sealed class JavaMessage
{
    public string? method;

    /// <summary>A text that may hold JSON itself.</summary>
    public string? args;
}
