namespace Tallowen.Engine;

/// <summary>What a routine waits for before its next step.</summary>
public readonly struct Wait
{
    private Wait(WaitKind kind, float seconds = 0, IOperation? operation = null)
    {
        Kind = kind;
        Duration = seconds;
        Operation = operation;
    }

    /// <summary>The next frame.</summary>
    public static Wait Frame => default;

    public static Wait EndOfFrame => new(WaitKind.EndOfFrame);

    internal WaitKind Kind { get; }

    internal float Duration { get; }

    internal IOperation? Operation { get; }

    /// <summary>Game time; n/60 s lasts exactly n frames.</summary>
    public static Wait Seconds(float seconds) => new(WaitKind.Seconds, seconds);

    /// <summary>Also passes while the game is paused.</summary>
    public static Wait RealSeconds(float seconds) => new(WaitKind.RealSeconds, seconds);

    /// <summary>Another routine, a load, a request: whatever ends one day.</summary>
    public static Wait For(IOperation operation) => new(WaitKind.Operation, operation: operation);
}
