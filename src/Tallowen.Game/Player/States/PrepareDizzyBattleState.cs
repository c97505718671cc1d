/*
 * Brings the runner to the centre and holds him at boost speed until the state ends, then gives
 * back the speed kept in moveSpeedBackup.
 */
using Tallowen.Core.States;

namespace Tallowen.Game.Player.States;

/// <summary>Runs up to a boss who reels.</summary>
internal sealed class PrepareDizzyBattleState(PlayerController owner, HierarchicalStateMachine hsm) : RunnerState(owner, hsm)
{
    public override void OnEnter()
    {
        owner.AutoSnapToCenter();
        owner.ResetAnimator(resetAttack: false);
        owner.MoveSpeed = owner.moveConfig.boostMoveSpeed;
        owner.ignoreUpdateMoveSpeed = true;
    }

    public override void OnExit()
    {
        owner.MoveSpeed = owner.moveSpeedBackup;
        // Left set, it would keep later speed updates out.
        owner.ignoreUpdateMoveSpeed = false;
    }
}
