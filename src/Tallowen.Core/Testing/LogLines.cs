/*
 * Sets the shared log level and listens to Log.Written from construction until Dispose, which
 * undoes both.
 */
namespace Tallowen.Core.Testing;

/// <summary>Collects what is logged while it is open.</summary>
public sealed class LogLines : IDisposable
{
    /// <summary>
    /// An initializer runs before the constructor's body, so this still gets the old level.
    /// </summary>
    private readonly LogLevel level = Log.Level;

    public LogLines(LogLevel shown = LogLevel.Trace)
    {
        Log.Level = shown;
        Log.Written += Add;
    }

    public List<string> Lines { get; } = [];

    public void Dispose()
    {
        Log.Written -= Add;
        Log.Level = level;
    }

    private void Add(LogLevel level, string name, string text) => Lines.Add($"{level}|{name}|{text}");
}
