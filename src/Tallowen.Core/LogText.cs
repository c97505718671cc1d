using System.Runtime.CompilerServices;

namespace Tallowen.Core;

/// <summary>Text of a log line, made only when lines of its level are shown.</summary>
[InterpolatedStringHandler]
public ref struct LogText<TLevel>(int literalLength, int formattedCount, out bool isOn)
    where TLevel : ShownAt.ILevel
{
    private readonly bool isShown = isOn = Log.IsOn(TLevel.Level);
    private DefaultInterpolatedStringHandler handler = Log.IsOn(TLevel.Level) ? new(literalLength, formattedCount) : default;

    public void AppendLiteral(string value) => handler.AppendLiteral(value);

    public void AppendFormatted<T>(T value, string? format = null) => handler.AppendFormatted(value, format);

    internal void WriteTo(Log log)
    {
        if (isShown) log.Write(TLevel.Level, handler.ToStringAndClear());
    }
}
