namespace Tallowen.Run.Boss.Missiles;

/// <summary>Lets a spear quiver where it has stuck. It sits at the tip; the model hangs below.</summary>
public sealed class SpearShake : Component
{
    /// <summary>Degrees to each side, at first.</summary>
    public float shakeFactor = 9;

    /// <summary>Seconds of all, and of one swing.</summary>
    public float duration = 0.6f;
    public float frequency = 0.09f;

    private Timer whole;
    private Timer swing;
    private bool isRunning;

    public void StartShake() => (whole, swing, isRunning) = (new(duration), new(frequency), true);

    public void StopShake() => isRunning = false;

    protected override void OnReuse() => isRunning = false;

    protected override void OnUpdate(in FrameTime time)
    {
        if (!isRunning) return;
        whole.Update();
        swing.Update();
        var most = Maths.Lerp(shakeFactor, 0, whole.NormalizedTime);
        Owner.Rotation = Maths.Rotation(0, 0, Maths.Lerp(most, -most, swing.NormalizedTime));
        if (swing.IsEnd) swing.Reset();
        if (!whole.IsEnd) return;
        isRunning = false;
        Owner.Rotation = Quaternion.Identity;
    }
}
