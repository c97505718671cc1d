namespace Tallowen.Run.Player.Following;

/// <summary>Draws a thing to the runner once it is close before the camera.</summary>
public sealed class AutoMove : Component
{
    /// <summary>Metres before the camera.</summary>
    public float moveDistance = 5;
    public float duration = 3;

    private Ref<PlayerController> target;
    private float timer;
    private bool startMove;

    protected override void OnActivate()
    {
        target = PlayerController.Instance;
        timer = 0;
        startMove = true;
    }

    protected override void OnUpdate(in FrameTime time)
    {
        if (!startMove || target.Value is not { } runner || Camera.Main is not { } camera || camera.ToViewport(Owner.WorldPosition).Z >= moveDistance) return;
        timer += time.Delta;
        startMove = timer <= duration;
        Owner.WorldPosition = Maths.Lerp(Owner.WorldPosition, runner.Owner.WorldPosition, timer / duration);
    }
}
