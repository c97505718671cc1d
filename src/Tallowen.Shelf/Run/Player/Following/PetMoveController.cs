/*
 * Switches a pet between two ways of moving. In Normal the mover carries it with its own forward
 * speed and the runner's sideways steps; once it is too far behind or below, Snap draws it back to
 * its place beside him for snapDuration.
 */
namespace Tallowen.Run.Player.Following;

/// <summary>Lets a pet run beside the runner on its own legs, and brings it back when it has stayed behind.</summary>
public sealed class PetMoveController : Component
{
    /// <summary>Metres behind or below him at which it gives up running.</summary>
    public float maxDistance = 3;
    public float snapDuration = 0.5f;
    public required CapsuleMover characterController;

    private Timer snapTimer;
    private MoveState moveState;
    private Vector3 localPosition;
    private Vector3 lastPlayerPosition;
    private float moveSpeed;

    public enum MoveState
    {
        Normal,
        Snap,
    }

    protected override void OnStart()
    {
        // Read before the parent is dropped, while it is still relative to that parent.
        localPosition = Owner.Position;
        if (PlayerController.Instance is not { } player) return;

        // What hangs on the runner would be moved twice.
        Owner.SetParent(null, keepWorldPose: true);
        Owner.WorldPosition = player.Owner.ToWorld(localPosition);
        lastPlayerPosition = player.Owner.WorldPosition;
        moveSpeed = player.moveConfig.moveSpeed;
    }

    protected override void OnUpdate(in FrameTime time)
    {
        if (PlayerController.Instance is not { } player) return;
        if (moveState == MoveState.Normal) Run(player, time.Delta);
        else Snap(player);
    }

    private void Run(PlayerController player, float delta)
    {
        var place = player.Owner.WorldPosition;
        // Sideways it copies the runner's step since the last frame, so lastPlayerPosition must be
        // kept current.
        characterController.Move(new Vector3(place.X - lastPlayerPosition.X, player.moveConfig.fallSpeed * delta, player.Owner.Forward.Z * moveSpeed * delta));
        lastPlayerPosition = place;
        var behind = place - Owner.WorldPosition;
        // Being ahead, above or off to the side doesn't count: with a limit of 3, a runner at z 20
        // and a pet at 16.5 start a snap.
        if (behind.Z > maxDistance || behind.Y > maxDistance) Change(MoveState.Snap);
    }

    private void Snap(PlayerController player)
    {
        snapTimer.Update();
        Owner.WorldPosition = Vector3.Lerp(Owner.WorldPosition, player.Owner.ToWorld(localPosition), snapTimer.NormalizedTime);
        // Without this the first step after the snap would add all his sideways way once more.
        lastPlayerPosition = player.Owner.WorldPosition;
        if (snapTimer.IsEnd) Change(MoveState.Normal);
    }

    private void Change(MoveState state)
    {
        moveState = state;
        // During a snap the place is written directly, so the mover is off.
        characterController.Enabled = state == MoveState.Normal;
        snapTimer = new Timer(snapDuration);
    }
}
