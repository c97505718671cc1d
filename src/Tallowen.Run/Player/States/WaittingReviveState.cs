/*
 * Holds him at speed zero with nothing allowed; it has no timer, so only a change from elsewhere
 * ends it. Leaving gives back moveSpeedBackup.
 */
using Tallowen.Core.States;

namespace Tallowen.Run.Player.States;

/// <summary>Lies there until the player has decided.</summary>
internal sealed class WaittingReviveState(PlayerController owner, HierarchicalStateMachine hsm) : RunnerState(owner, hsm)
{
    public override Allowed Allows => Allowed.Nothing;

    public override void OnEnter()
    {
        owner.disableLocomotion = true;
        owner.MoveSpeed = 0;
    }

    public override void OnExit()
    {
        owner.MoveSpeed = owner.moveSpeedBackup;
        owner.disableLocomotion = false;
        owner.ResetAnimator(resetAttack: false);
    }
}
