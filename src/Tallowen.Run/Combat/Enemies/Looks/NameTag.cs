namespace Tallowen.Run.Combat.Enemies.Looks;

/// <summary>Tells for a moment who has joined the run.</summary>
public sealed class NameTag : Component
{
    public required SceneObject sign;
    public float seconds = 2;

    /// <summary>Metres before the runner at which it appears.</summary>
    public float from = 14;

    private float left;

    protected override void OnActivate()
    {
        left = seconds;
        sign.Active = false;
    }

    protected override void OnUpdate(in FrameTime time)
    {
        if (left <= 0 || PlayerController.Instance is not { } runner || Owner.WorldPosition.Z - runner.Owner.WorldPosition.Z > from) return;
        left -= time.Delta;
        sign.Active = left > 0;
        sign.Scale = new(Maths.Clamp01((seconds - left) * 8));
    }
}
