namespace Tallowen.Core;

/// <summary>Time as the game sees it: it stands still within a frame.</summary>
public static class Clock
{
    /// <summary>A hair above 1/60, or a second added up in floats would end in frame 61.</summary>
    public const float FrameSeconds = 0.016667f;

    /// <summary>Frames in one second of real time.</summary>
    public const int FramesPerSecond = 60;

    private static ClockState State => RunningGame.Current.Clock;

    /// <summary>Seconds of this frame, slowed or stopped by the time factors.</summary>
    public static float Delta => State.Time.Delta;

    public static float RealDelta => FrameSeconds;

    public static double Time => State.Time.Time;

    public static double RealTime => State.Time.RealTime;

    public static long Frame => State.Time.Frame;

    /// <summary>Product of all time factors as this frame began.</summary>
    public static float Scale => State.Scale;

    /// <summary>The product as it is now: it counts from the next frame.</summary>
    public static float NextScale => State.NextScale;

    public static FrameTime Current => State.Time;

    /// <summary>The local date and time, for what outlives a run.</summary>
    public static DateTime Now => State.Now();

    /// <summary>Slows (below 1) or stops (0) the game for as long as this factor is set.</summary>
    public static void SetFactor(string name, float factor) => State.SetFactor(name, factor);

    public static void ClearFactor(string name) => State.ClearFactor(name);

    public static void ClearFactors() => State.ClearFactors();

    /// <summary>Lets tests, replays and tools decide what time it is.</summary>
    public static void SetNow(Func<DateTime> now) => State.Now = now;

    /// <summary>Begins the next frame; only the frame loop calls this.</summary>
    public static void Advance() => State.Advance();
}
