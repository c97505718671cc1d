namespace Tallowen.Engine.Hosting;

/// <summary>A text on its way; routines can wait for it.</summary>
public sealed class WebRequest : IOperation
{
    public bool IsDone { get; private set; }

    /// <summary>The answer, or null when it failed.</summary>
    public string? Text { get; private set; }

    /// <summary>Why it failed, or null.</summary>
    public string? Error { get; private set; }

    /// <summary>Nobody has answered in time.</summary>
    public bool IsTimedOut { get; private set; }

    internal void End(string? text, string? error, bool isTimedOut = false) => (IsDone, Text, Error, IsTimedOut) = (true, text, error, isTimedOut);
}
