namespace Tallowen.Core;

/// <summary>
/// A <see cref="Log"/> for what only developers want to know of rules, tables and connections: it shows no warnings unless told to.
/// </summary>
public sealed class ClassLogger(Type type) : ILogger
{
    private readonly Log log = new(type.FullName ?? type.Name);

    /// <summary>Lines of all class loggers below this are dropped.</summary>
    public static LogLevel LogLevel { get; set; } = LogLevel.Error;

    /// <summary>When set, only classes whose full name contains it write.</summary>
    public static string TypeFilter { get; set; } = "";

    public void Trace(string format, params ReadOnlySpan<object?> args) => Write(LogLevel.Trace, format, args);

    public void Info(string format, params ReadOnlySpan<object?> args) => Write(LogLevel.Info, format, args);

    public void Debug(string format, params ReadOnlySpan<object?> args) => Write(LogLevel.Debug, format, args);

    public void Warn(string format, params ReadOnlySpan<object?> args) => Write(LogLevel.Warn, format, args);

    public void Error(string format, params ReadOnlySpan<object?> args) => Write(LogLevel.Error, format, args);

    public void Fatal(string format, params ReadOnlySpan<object?> args) => Write(LogLevel.Fatal, format, args);

    public void Error(Exception exception) => Write(LogLevel.Error, exception.ToString(), []);

    public void Fatal(Exception exception) => Write(LogLevel.Fatal, exception.ToString(), []);

    private void Write(LogLevel level, string format, ReadOnlySpan<object?> args)
    {
        if (level >= LogLevel && log.Name.Contains(TypeFilter, StringComparison.Ordinal)) log.Write(level, format, args);
    }
}
