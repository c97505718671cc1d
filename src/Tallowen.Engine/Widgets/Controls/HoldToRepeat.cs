namespace Tallowen.Engine.Widgets.Controls;

/// <summary>Clicks its button again and again while it is held down: plus and minus beside a number.</summary>
public sealed class HoldToRepeat : Component
{
    /// <summary>Seconds before the first repeat, and from one to the next.</summary>
    public float firstDelay = 0.4f;
    public float span = 0.08f;

    private double nextAt;

    protected override void OnUpdate(in FrameTime time)
    {
        if (Owner.Get<ButtonControl>() is not { IsPressed: true } button)
        {
            nextAt = time.RealTime + firstDelay;
            return;
        }

        if (time.RealTime < nextAt) return;
        nextAt = time.RealTime + span;
        button.Click();
    }
}
