using System.Diagnostics;

namespace Tallowen.Engine.Desktop;

/// <summary>Tells the log how long something new took to appear, and how much of it the window was deaf.</summary>
internal sealed class Standstill
{
    private static readonly Log Log = new(typeof(Standstill));

    private long begin;
    private long heard;
    private double longest;
    private double all;
    private string coming = "";

    /// <summary>A picture was shown: what is measured next begins here.</summary>
    public void Begin()
    {
        if (coming.Length > 0) Log.Debug($"{coming} came after {Since(begin):0} ms, in which the window was deaf for {all:0} ms, {longest:0} of them at once");
        (coming, longest, all) = ("", 0, 0);
        begin = heard = Stopwatch.GetTimestamp();
    }

    /// <summary>The next picture is the first of a scene or a screen.</summary>
    public void Expect(string name) => coming = name;

    /// <summary>The window has listened to the system. What is shorter than a frame nobody notices.</summary>
    public void End()
    {
        var passed = Since(heard);
        heard = Stopwatch.GetTimestamp();
        longest = Math.Max(longest, passed);
        if (passed * Clock.FramesPerSecond > 1000) all += passed;
    }

    private static double Since(long start) => Stopwatch.GetElapsedTime(start).TotalMilliseconds;
}
