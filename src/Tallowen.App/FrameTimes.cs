using System.Diagnostics;

namespace Tallowen.App;

/// <summary>Collects how long frames take, and tells the median, the 99th percentile, the worst and the dearest lines.</summary>
public sealed class FrameTimes
{
    // The first frames load the scene and are not play.
    private const int Warmup = 30;
    private const int Often = 120;

    private readonly List<float> milliseconds = new(36000);
    private int seen;
    private long memory;
    private TimeSpan processorsBefore;

    public FrameTimes() => Profiler.IsOn = true;

    public void Add(long ticks)
    {
        if (++seen == Warmup)
        {
            Profiler.Instance.Clear();
            processorsBefore = Environment.CpuUsage.TotalTime;
        }

        // Asked for at the end it would leave out what the window has given back by then.
        if (seen % Often == 0) memory = Environment.WorkingSet;
        if (seen > Warmup) milliseconds.Add(ticks * 1000f / Stopwatch.Frequency);
    }

    public string Report()
    {
        if (milliseconds.Count == 0) return "no frames to measure";
        milliseconds.Sort();
        var processors = (Environment.CpuUsage.TotalTime - processorsBefore).TotalMilliseconds / milliseconds.Count;
        var times = $"median {At(0.5f):0.00} ms, 99 % below {At(0.99f):0.00} ms, worst {milliseconds[^1]:0.00} ms";
        return $"""
            frames {milliseconds.Count}: {times}; all processors together {processors:0.0} ms
            memory {memory >> 20} MB, of which the game's own objects {GC.GetTotalMemory(false) >> 20} MB
            {Profiler.Instance.Report(10, milliseconds.Count)}
            """;
    }

    private float At(float share) => milliseconds[(int)(share * (milliseconds.Count - 1))];
}
