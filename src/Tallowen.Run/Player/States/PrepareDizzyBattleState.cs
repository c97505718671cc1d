using Tallowen.Core.States;

namespace Tallowen.Run.Player.States;

/// <summary>Runs up to a boss who reels.</summary>
internal sealed class PrepareDizzyBattleState(PlayerController owner, HierarchicalStateMachine hsm) : RunnerState(owner, hsm)
{
    public override Allowed Allows => Allowed.Falls | Allowed.Wishes;

    public override void OnEnter()
    {
        owner.AutoSnapToCenter();
        owner.ResetAnimator(resetAttack: false);
        owner.KeepPace(owner.moveConfig.boostMoveSpeed);
    }

    public override void OnExit() => owner.FreePace();
}
