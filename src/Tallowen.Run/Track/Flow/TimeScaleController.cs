namespace Tallowen.Run.Track.Flow;

/// <summary>A moment of slow motion; its length is real time.</summary>
public sealed class TimeScaleController : Component
{
    /// <summary>The factor that all slow motions share.</summary>
    public const string TimeScale = "TimeScale";

    /// <summary>Pace of the game over the share of the time, 0 to 1.</summary>
    public Curve scaleCurve = Curve.Constant(0.3f);

    private float duration = 0.5f;
    private Timer timer = new(0.5f, ignoreScale: true);

    /// <summary>It has played to its end.</summary>
    public event Action? ScaleEnd;

    public bool IsEnabled { get; private set; }

    public float Duration
    {
        get => duration;
        set => timer.Duration = duration = value;
    }

    /// <summary>On begins it anew, also while it plays; off ends it at once.</summary>
    public void EnableTimeScale(bool flag)
    {
        IsEnabled = flag;
        if (flag) timer.Reset();
        else TimeController.GetInstance()?.SetTimeScale(TimeScale, 1);
    }

    /// <summary>On leaves one that plays alone.</summary>
    public void EnableTimeScaleIgnoreReEnter(bool flag)
    {
        if (!flag || !IsEnabled) EnableTimeScale(flag);
    }

    // Its owner may be taken off the road in the middle of it.
    protected override void OnDeactivate()
    {
        if (IsEnabled) EnableTimeScale(false);
    }

    protected override void OnUpdate(in FrameTime time)
    {
        if (!IsEnabled) return;
        timer.Update();
        TimeController.GetInstance()?.SetTimeScale(TimeScale, timer.IsEnd ? 1 : scaleCurve.At(timer.NormalizedTime));
        if (!timer.IsEnd) return;
        IsEnabled = false;
        ScaleEnd?.Invoke();
    }
}
