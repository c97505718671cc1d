namespace Tallowen.Run.Boss.Missiles;

/// <summary>Lets a spear quiver about the place where it has stuck.</summary>
public sealed class SpearShake : Component
{
    /// <summary>Hangs below.</summary>
    public required SceneObject model;

    /// <summary>Degrees to each side, at first.</summary>
    public float shakeFactor = 9;

    /// <summary>Seconds of all, and of one swing.</summary>
    public float duration = 0.6f;
    public float frequency = 0.09f;

    private Timer whole;
    private Timer swing;
    private float most;
    private bool isRunning;

    /// <param name="position">Of the tip in the road; the model stays where it is.</param>
    public void StartShake(Vector3 position)
    {
        var (place, turn) = (model.WorldPosition, model.WorldRotation);
        Owner.WorldPosition = position;
        (model.WorldPosition, model.WorldRotation) = (place, turn);
        (whole, swing, most, isRunning) = (new(duration), new(frequency), shakeFactor, true);
    }

    public void StopShake() => isRunning = false;

    protected override void OnReuse() => isRunning = false;

    protected override void OnUpdate(in FrameTime time)
    {
        if (!isRunning) return;
        whole.Update();
        swing.Update();
        Owner.Rotation = Maths.Rotation(0, 0, Maths.Lerp(most, -most, swing.NormalizedTime));
        if (swing.IsEnd)
        {
            // Each swing is weaker than the last one.
            swing.Reset();
            most = Maths.Lerp(shakeFactor, 0, whole.NormalizedTime);
        }

        if (!whole.IsEnd) return;
        isRunning = false;
        Owner.Rotation = Quaternion.Identity;
    }
}
