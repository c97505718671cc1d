using System.Runtime.CompilerServices;

namespace Tallowen.Core;

/// <summary>Text of a trace line, made only when such lines are shown.</summary>
[InterpolatedStringHandler]
public ref struct TraceText(int literalLength, int formattedCount, out bool isOn)
{
    private DefaultInterpolatedStringHandler handler = Log.IsOn(LogLevel.Trace) ? new(literalLength, formattedCount) : default;

    internal string? Text => isOnNow ? handler.ToStringAndClear() : null;

    private readonly bool isOnNow = isOn = Log.IsOn(LogLevel.Trace);

    public void AppendLiteral(string value) => handler.AppendLiteral(value);

    public void AppendFormatted<T>(T value, string? format = null) => handler.AppendFormatted(value, format);
}

/// <summary>Text of a debug line, made only when such lines are shown.</summary>
[InterpolatedStringHandler]
public ref struct DebugText(int literalLength, int formattedCount, out bool isOn)
{
    private DefaultInterpolatedStringHandler handler = Log.IsOn(LogLevel.Debug) ? new(literalLength, formattedCount) : default;

    internal string? Text => isOnNow ? handler.ToStringAndClear() : null;

    private readonly bool isOnNow = isOn = Log.IsOn(LogLevel.Debug);

    public void AppendLiteral(string value) => handler.AppendLiteral(value);

    public void AppendFormatted<T>(T value, string? format = null) => handler.AppendFormatted(value, format);
}

/// <summary>Text of an info line, made only when such lines are shown.</summary>
[InterpolatedStringHandler]
public ref struct InfoText(int literalLength, int formattedCount, out bool isOn)
{
    private DefaultInterpolatedStringHandler handler = Log.IsOn(LogLevel.Info) ? new(literalLength, formattedCount) : default;

    internal string? Text => isOnNow ? handler.ToStringAndClear() : null;

    private readonly bool isOnNow = isOn = Log.IsOn(LogLevel.Info);

    public void AppendLiteral(string value) => handler.AppendLiteral(value);

    public void AppendFormatted<T>(T value, string? format = null) => handler.AppendFormatted(value, format);
}
