/*
 * Keeps locomotion off for reviveDuration while he gets up, then hands over to
 * RevivingPositionSnapState; leaving frees him again.
 */
using Tallowen.Core.States;

namespace Tallowen.Run.Player.States;

/// <summary>Stands up where he fell.</summary>
internal sealed class RevivingShowState(PlayerController owner, HierarchicalStateMachine hsm) : RunnerState(owner, hsm)
{
    public override void OnEnter()
    {
        owner.disableLocomotion = true;
        After(owner.reviveDuration, PlayerControllerStateName.RevivingPositionSnapState);
        GetUp();
    }

    public override void Update()
    {
        owner.MoveSpeed = 0;
    }

    public override void OnExit()
    {
        owner.disableLocomotion = false;
        if (!owner.needMagnetEffect) return;
        PlayerController.GiveMagnet();
        // Cleared once the magnet is given, so one request yields one magnet.
        owner.needMagnetEffect = false;
    }
}
