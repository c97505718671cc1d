/*
 * Keeps the named time factors and the time of the current frame. Factors may change at any
 * moment, but only Advance takes over their product, so Scale and Time hold still until it is
 * called again.
 */
namespace Tallowen.Core;

/// <summary>The clock of one running game.</summary>
internal sealed class ClockState
{
    private readonly List<(string Name, float Factor)> factors = [];
    private double time;

#pragma warning disable RS0030 // The one place that asks the machine for the time.
    public Func<DateTime> Now { get; set; } = static () => DateTime.Now;
#pragma warning restore RS0030

    /// <summary>Of this frame.</summary>
    public float Scale { get; private set; } = 1;

    public float NextScale
    {
        get
        {
            // Without factors the product is 1; 0.5 and 0.5 give 0.25, and a single 0 stops scaled
            // time.
            var scale = 1f;
            foreach (var (_, factor) in factors) scale *= factor;
            return scale;
        }
    }

    public FrameTime Time { get; private set; } = new(0, Clock.FrameSeconds, 0, 0, 0);

    public void SetFactor(string name, float factor)
    {
        // A name has one factor at most: setting it again replaces the value and doesn't multiply.
        var index = IndexOf(name);
        if (index < 0) factors.Add((name, factor));
        else factors[index] = (name, factor);
    }

    public void ClearFactor(string name)
    {
        var index = IndexOf(name);
        if (index >= 0) factors.RemoveAt(index);
    }

    public void ClearFactors() => factors.Clear();

    public void Advance()
    {
        Scale = NextScale;
        var frame = Time.Frame + 1;
        var delta = Clock.FrameSeconds * Scale;
        // Scaled time has to be summed, as the scale may differ per frame; real time follows from
        // the frame number, so frame 90 is at 1.5.
        time += Scale / Clock.FramesPerSecond;
        Time = new FrameTime(delta, Clock.FrameSeconds, time, frame / (double)Clock.FramesPerSecond, frame);
    }

    private int IndexOf(string name)
    {
        for (var i = 0; i < factors.Count; i++)
            if (factors[i].Name == name) return i;
        return -1;
    }
}
