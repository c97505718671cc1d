using Tallowen.Core.States;

namespace Tallowen.Run.Player.States;

/// <summary>Holds back while he answers a boss or a rival; the counter itself hits him at the end.</summary>
internal sealed class BossCounterState(PlayerController owner, HierarchicalStateMachine hsm) : RunnerState(owner, hsm)
{
    public override void OnEnter()
    {
        owner.ResetAnimator(resetAttack: false);
        owner.KeepPace(owner.moveConfig.counterMoveSpeed);
    }

    public override void OnExit() => owner.FreePace();
}
