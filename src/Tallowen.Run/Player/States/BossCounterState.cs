using Tallowen.Core.States;

namespace Tallowen.Run.Player.States;

/// <summary>Holds back while he answers a boss or a rival; the last answer hits.</summary>
internal sealed class BossCounterState(PlayerController owner, HierarchicalStateMachine hsm) : RunnerState(owner, hsm)
{
    public override void OnEnter()
    {
        owner.ResetAnimator(resetAttack: false);
        owner.KeepPace(owner.moveConfig.counterMoveSpeed);
    }

    public override void OnExit()
    {
        owner.FreePace();
        if (!owner.IsDead) owner.counterController?.DamageTarget();
    }
}
