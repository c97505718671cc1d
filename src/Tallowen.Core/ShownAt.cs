namespace Tallowen.Core;

/// <summary>The levels as types, so that a <see cref="LogText{TLevel}"/> knows its own before it is made.</summary>
public static class ShownAt
{
    public interface ILevel
    {
        static abstract LogLevel Level { get; }
    }

    public readonly struct Trace : ILevel
    {
        public static LogLevel Level => LogLevel.Trace;
    }

    public readonly struct Debug : ILevel
    {
        public static LogLevel Level => LogLevel.Debug;
    }

    public readonly struct Info : ILevel
    {
        public static LogLevel Level => LogLevel.Info;
    }

    public readonly struct Warn : ILevel
    {
        public static LogLevel Level => LogLevel.Warn;
    }
}
