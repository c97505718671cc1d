namespace Tallowen.Core;

/// <summary>Writes the lines of one class; a text is only made when its level is on.</summary>
public sealed class Log(string name)
{
    public Log(Type type)
        : this(type.Name)
    {
    }

    /// <summary>Hears each line that is shown: level, class, text.</summary>
    public static event Action<LogLevel, string, string>? Written;

    /// <summary>Lines below this are not made.</summary>
    public static LogLevel Level { get; set; } = LogLevel.Warn;

    public string Name => name;

    public static bool IsOn(LogLevel level) => level >= Level;

    public void Trace(ref LogText<ShownAt.Trace> text) => text.WriteTo(this);

    public void Debug(ref LogText<ShownAt.Debug> text) => text.WriteTo(this);

    public void Info(ref LogText<ShownAt.Info> text) => text.WriteTo(this);

    public void Warning(ref LogText<ShownAt.Warn> text) => text.WriteTo(this);

    public void Trace(string text) => Write(LogLevel.Trace, text);

    public void Debug(string text) => Write(LogLevel.Debug, text);

    public void Info(string text) => Write(LogLevel.Info, text);

    public void Warning(string text) => Write(LogLevel.Warn, text);

    public void Error(string text) => Write(LogLevel.Error, text);

    /// <param name="text">What went wrong.</param>
    /// <param name="exception">Why.</param>
    /// <param name="isKnown">It was told before and still goes on: one line will do.</param>
    public void Error(string text, Exception exception, bool isKnown = false) =>
        Write(LogLevel.Error, $"{text}: {(isKnown ? exception.Message : exception.ToString())}");

    public void Fatal(string text) => Write(LogLevel.Fatal, text);

    /// <param name="level">Decides whether the line is shown.</param>
    /// <param name="text">Nothing is written without one.</param>
    /// <param name="context">The object that the line is about, named beside the class.</param>
    public void Write(LogLevel level, string? text, object? context = null)
    {
        if (text is null || !IsOn(level)) return;
        Written?.Invoke(level, context is null ? name : $"{name} ({context})", text);
    }

    /// <summary>Fills the placeholders only when the line is shown; a malformed text is written as it stands.</summary>
    internal void Write(LogLevel level, string format, ReadOnlySpan<object?> args)
    {
        if (!IsOn(level)) return;
        var text = format;
        if (!args.IsEmpty) Format.TryFill(format, args, out text);
        Write(level, text);
    }
}
