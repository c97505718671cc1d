namespace Tallowen.Run.Hud;

/// <summary>Lets the number of the label beside it run up or down to its new value.</summary>
public sealed class RollingNumber : Component
{
    public string format = "{0:#,0}";

    /// <summary>Real seconds of the way to a new value.</summary>
    public float duration = 0.35f;

    private TextGraphic? label;
    private long from;
    private long shown;
    private long target;
    private float timer;

    public void Show(long value)
    {
        if (value == target) return;
        (from, target, timer) = (shown, value, 0);
    }

    protected override void OnCreate()
    {
        label = Owner.Get<TextGraphic>();
        label?.Write(shown, format);
    }

    protected override void OnUpdate(in FrameTime time)
    {
        if (shown == target) return;
        timer += time.RealDelta;
        var share = Maths.Clamp01(timer / duration);
        shown = share >= 1 ? target : from + (long)((target - from) * (double)(1 - ((1 - share) * (1 - share))));
        label?.Write(shown, format);
    }
}
