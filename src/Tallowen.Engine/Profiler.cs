/*
 * Adds up time and allocated bytes under a name. Measure hands out a Span that notes both counters
 * when made and passes the differences to Add when disposed; Report sorts the totals and divides
 * them by the frames. Nested spans count in full for the outer name too.
 */
using System.Diagnostics;
using System.Text;

namespace Tallowen.Engine;

/// <summary>Tells where the time and the memory of a frame go; costs next to nothing while it is off.</summary>
public sealed class Profiler
{
    private readonly Dictionary<string, Line> lines = [];
    private bool isOn;

    public static Profiler Instance => RunningGame.Get<Profiler>();

    public static bool IsOn
    {
        get => Instance.isOn;
        set => Instance.isOn = value;
    }

    /// <summary>
    /// While off, the default span has a null name, so its disposal records nothing.
    /// </summary>
    public static Span Measure(string name) => IsOn ? new Span(name) : default;

    /// <summary>The dearest lines: milliseconds and bytes a frame.</summary>
    public string Report(int count, long frames)
    {
        // Totals are divided by at least 1, so zero frames don't fail; 3000 bytes over 60 frames
        // show as 50 B.
        var text = new StringBuilder();
        foreach (var (name, line) in lines.OrderByDescending(static pair => pair.Value.Ticks).Take(count))
            text.AppendLine($"{name,-32} {line.Ticks * 1000.0 / Stopwatch.Frequency / Math.Max(1, frames),8:0.000} ms {line.Bytes / Math.Max(1, frames),8} B");
        return text.ToString();
    }

    public void Clear() => lines.Clear();

    private void Add(string name, long ticks, long bytes)
    {
        // An unknown name leaves a line of zeros to add to.
        lines.TryGetValue(name, out var line);
        lines[name] = new Line(line.Ticks + ticks, line.Bytes + bytes);
    }

    private readonly record struct Line(long Ticks, long Bytes);

    /// <summary>The time between its making and its disposal.</summary>
    public readonly struct Span : IDisposable
    {
        private readonly string? name;
        private readonly long start;
        private readonly long bytes;

        internal Span(string name)
        {
            this.name = name;
            bytes = GC.GetAllocatedBytesForCurrentThread();
            // Read last here and first in Dispose, so the memory query isn't timed.
            start = Stopwatch.GetTimestamp();
        }

        public void Dispose()
        {
            if (name is null) return;
            Instance.Add(name, Stopwatch.GetTimestamp() - start, GC.GetAllocatedBytesForCurrentThread() - bytes);
        }
    }
}
