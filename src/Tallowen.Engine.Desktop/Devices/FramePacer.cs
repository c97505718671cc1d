using System.Diagnostics;

namespace Tallowen.Engine.Desktop.Devices;

/// <summary>Tells how many frames of play are due: real time decides, but after a stall the game doesn't hurry to catch up.</summary>
internal sealed class FramePacer(float speed)
{
    private const int Most = 5;
    private const double Frame = 1.0 / Clock.FramesPerSecond;

    // A screen's own rhythm is never exactly ours. What is this close is due now, and paid back later, or pictures would jump.
    private const double Close = 0.0025;

    private long before = Stopwatch.GetTimestamp();
    private double owed = Frame;

    /// <summary>Seconds until the next frame is due, 0 when it is.</summary>
    public double Wait
    {
        get
        {
            Count();
            return Math.Max(0, Frame - owed - Close) / speed;
        }
    }

    public int TakeDue()
    {
        Count();
        var due = Math.Max(0, (int)((owed + Close) / Frame));
        var most = (int)(Most * Math.Max(1, speed));
        owed = due > most ? 0 : owed - (due * Frame);
        return Math.Min(due, most);
    }

    /// <summary>Forgets the time that has passed: nothing is due for it.</summary>
    public void Restart() => (before, owed) = (Stopwatch.GetTimestamp(), Frame);

    private void Count()
    {
        var now = Stopwatch.GetTimestamp();
        owed += (now - before) / (double)Stopwatch.Frequency * speed;
        before = now;
    }
}
