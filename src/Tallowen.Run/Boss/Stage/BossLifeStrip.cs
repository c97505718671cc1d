namespace Tallowen.Run.Boss.Stage;

/// <summary>Lets the strip beside it run down to the life that a boss has left.</summary>
public sealed class BossLifeStrip : Binder
{
    public required SourcePath path;

    /// <summary>Seconds before it follows, and that it takes for half of the bar.</summary>
    public float delay;
    public float seconds = 0.15f;

    private BarControl bar = null!;
    private float waited;

    public float Value { get; set; } = 1;

    protected override void OnCreate() => bar = Owner.Get<BarControl>()!;

    protected override void OnBind() => Bind(path, this, nameof(Value));

    protected override void OnUpdate(in FrameTime time)
    {
        if (bar.Value == Value)
        {
            waited = 0;
            return;
        }

        waited += time.RealDelta;
        if (Value > bar.Value) bar.Value = Value;
        else if (waited >= delay) bar.Value = Maths.MoveTowards(bar.Value, Value, time.RealDelta * 0.5f / seconds);
    }
}
