namespace Tallowen.Core;

/// <summary>How much a line of the log matters.</summary>
public enum LogLevel
{
    Trace,
    Debug,
    Info,
    Warn,
    Error,
    Fatal,
    None,
}
