using Tallowen.Core.States;

namespace Tallowen.Run.Player.States;

/// <summary>Sticks to the picture for a moment.</summary>
internal sealed class KnockAirState(PlayerController owner, HierarchicalStateMachine hsm) : RunnerState(owner, hsm)
{
    private Timer timer;

    public override void OnEnter()
    {
        ItemEffectManager.Instance?.DeadRemove();
        owner.MoveSpeed = 0;
        timer = new Timer(owner.knockConfig.airHoldDuration);
        owner.disableLocomotion = owner.applyOverridePosition = true;
    }

    public override void Update()
    {
        timer.Update();
        if (timer.IsEnd) hsm.ChangeState(PlayerControllerStateName.KnockFallState);
    }

    public override void OnExit() => owner.applyOverridePosition = false;
}
