using Tallowen.Core.States;

namespace Tallowen.Run.Player.States;

/// <summary>Sticks to the picture for a moment.</summary>
internal sealed class KnockAirState(PlayerController owner, HierarchicalStateMachine hsm) : DyingState(owner, hsm)
{
    public override void OnEnter()
    {
        ItemEffectManager.Instance?.DeadRemove();
        owner.MoveSpeed = 0;
        After(owner.knockConfig.airHoldDuration, PlayerControllerStateName.KnockFallState);
        owner.disableLocomotion = owner.applyOverridePosition = true;
    }

    public override void OnExit() => owner.applyOverridePosition = false;
}
