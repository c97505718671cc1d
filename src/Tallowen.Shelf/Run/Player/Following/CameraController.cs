namespace Tallowen.Run.Player.Following;

/// <summary>Another way to follow the runner: each axis has its own spring, and the camera stays within a band.</summary>
[Order(FrameOrder.FollowCamera)]
public sealed class CameraController : Component
{
    /// <summary>Share of the way that is made up in a second, for each axis.</summary>
    public Vector3 heightSpringiness = Vector3.One;
    public Vector3 offset;

    /// <summary>The lowest and the highest x.</summary>
    public Vector2 horizontalBlock = new(float.MinValue, float.MaxValue);

    private bool disableForwardSmooth;
    private bool isStop;

    public static CameraController? Instacne => Scene.Find<CameraController>();

    /// <summary>Keeps the distance ahead exactly.</summary>
    public void DiableForwardSmooth(bool flag) => disableForwardSmooth = flag;

    public void StopCameraFollow(bool stop) => isStop = stop;

    public void ResumeFollowImmediately()
    {
        if (PlayerController.Instance is { } player) Owner.WorldPosition = player.Owner.WorldPosition + offset;
    }

    protected override void OnLateUpdate(in FrameTime time)
    {
        if (isStop || PlayerController.Instance is not { IsDead: false } player) return;
        Vector3 from = Owner.WorldPosition, goal = player.Owner.WorldPosition + offset, share = heightSpringiness * time.Delta;
        Owner.WorldPosition = new Vector3(
            Math.Clamp(Maths.Lerp(from.X, goal.X, share.X), horizontalBlock.X, horizontalBlock.Y),
            Maths.Lerp(from.Y, goal.Y, share.Y),
            disableForwardSmooth ? goal.Z : Maths.Lerp(from.Z, goal.Z, share.Z));
        Owner.WorldRotation = player.Owner.WorldRotation;
    }
}
