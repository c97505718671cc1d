using Tallowen.Core.States;

namespace Tallowen.Game.Player.States;

/// <summary>Holds back while he answers a boss or a rival; the last answer hits.</summary>
internal sealed class BossCounterState(PlayerController owner, HierarchicalStateMachine hsm) : RunnerState(owner, hsm)
{
    public override void OnEnter()
    {
        owner.ResetAnimator(resetAttack: false);
        owner.MoveSpeed = owner.moveConfig.counterMoveSpeed;
        owner.ignoreUpdateMoveSpeed = true;
    }

    public override void OnExit()
    {
        owner.MoveSpeed = owner.moveSpeedBackup;
        owner.ignoreUpdateMoveSpeed = false;
        if (!owner.IsDead) owner.counterController?.DamageTarget();
    }
}
