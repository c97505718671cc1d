using Tallowen.Core.States;

namespace Tallowen.Run.Player.States;

/// <summary>Gathers pace again after he has answered a boss.</summary>
internal sealed class BossCounterExitState(PlayerController owner, HierarchicalStateMachine hsm) : RunnerState(owner, hsm)
{
    private Timer timer;

    public override void OnEnter()
    {
        timer = new Timer(owner.counterController?.delayExitBossCounterDuration ?? 0, ignoreScale: true);
        owner.KeepPace(owner.moveConfig.counterMoveSpeed);
    }

    public override void Update()
    {
        timer.Update();
        owner.MoveSpeed = Maths.Lerp(owner.moveConfig.counterMoveSpeed, owner.moveSpeedBackup, timer.NormalizedTime);
        if (timer.IsEnd) hsm.ChangeState(PlayerControllerStateName.IdleState);
    }

    public override void OnExit()
    {
        owner.FreePace();
        owner.ClearInput();
    }
}
