namespace Tallowen.Core;

/// <summary>Writes lines whose placeholders "{0}", "{1}" are filled only when the line is shown.</summary>
public interface ILogger
{
    void Trace(string format, params ReadOnlySpan<object?> args);

    void Info(string format, params ReadOnlySpan<object?> args);

    void Debug(string format, params ReadOnlySpan<object?> args);

    void Warn(string format, params ReadOnlySpan<object?> args);

    void Error(string format, params ReadOnlySpan<object?> args);

    void Fatal(string format, params ReadOnlySpan<object?> args);

    void Error(Exception exception);

    void Fatal(Exception exception);
}
