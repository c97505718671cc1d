/*
 * Closes a share of the remaining gap each frame, so the steps shrink as the target comes near.
 */
namespace Tallowen.Run.Player.Following;

/// <summary>Eases a camera towards a thing without turning it.</summary>
[Order(FrameOrder.FollowCamera)]
public sealed class ArtCameraController : Component
{
    public SceneObject? target;
    public float horizontalMoveSpeed = 1;
    public float verticalMoveSpeed = 1;

    protected override void OnLateUpdate(in FrameTime time)
    {
        if (target is not { IsDestroyed: false }) return;
        Vector3 from = Owner.WorldPosition, goal = target.WorldPosition;
        // Height has its own share: at speed 2, a frame of 0.1 s closes 2 of 10 metres.
        Owner.WorldPosition = Maths.Lerp(from, goal, time.Delta * horizontalMoveSpeed) with { Y = Maths.Lerp(from.Y, goal.Y, time.Delta * verticalMoveSpeed) };
    }
}
