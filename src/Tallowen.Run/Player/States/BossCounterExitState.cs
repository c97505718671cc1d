using Tallowen.Core.States;

namespace Tallowen.Run.Player.States;

/// <summary>Gathers pace again after he has answered a boss.</summary>
internal sealed class BossCounterExitState(PlayerController owner, HierarchicalStateMachine hsm) : RunnerState(owner, hsm)
{
    public override void OnEnter()
    {
        After(owner.counterController?.delayExitBossCounterDuration ?? 0, PlayerControllerStateName.IdleState, ignoreScale: true);
        owner.KeepPace(owner.moveConfig.counterMoveSpeed);
    }

    public override void Update()
    {
        owner.MoveSpeed = Maths.Lerp(owner.moveConfig.counterMoveSpeed, owner.moveSpeedBackup, Progress);
    }

    public override void OnExit()
    {
        owner.FreePace();
        owner.ClearInput();
    }
}
