namespace Tallowen.Core;

/// <summary>The log for what only developers want to know of rules, tables and connections: unlike <see cref="Log"/> it shows no warnings unless told to.</summary>
public sealed class ClassLogger(Type type) : ILogger
{
    private readonly string typeName = type.FullName ?? type.Name;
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

    public void Error(Exception exception) => Write(LogLevel.Error, exception);

    public void Fatal(Exception exception) => Write(LogLevel.Fatal, exception);

    private bool IsOn(LogLevel level) =>
        level >= LogLevel && (TypeFilter.Length == 0 || typeName.Contains(TypeFilter, StringComparison.Ordinal));

    private void Write(LogLevel level, string format, ReadOnlySpan<object?> args)
    {
        if (!IsOn(level)) return;
        var text = format;
        // Logging never fails: what is malformed is written as it stands.
        if (!args.IsEmpty) Format.TryFill(format, args, out text);
        log.Write(level, text);
    }

    private void Write(LogLevel level, Exception exception)
    {
        if (IsOn(level)) log.Write(level, exception.ToString());
    }
}
