/*
 * Holds the runner at the speed of the car while the boost runs, and undoes both on the way out.
 */
using Tallowen.Core.States;
using Tallowen.Game.Run;

namespace Tallowen.Game.Player.States;

/// <summary>Drives through everything; he changes lanes, but can't jump or slide.</summary>
internal sealed class DrivingCarState(PlayerController owner, HierarchicalStateMachine hsm) : RunnerState(owner, hsm)
{
    public override void OnEnter()
    {
        owner.MoveSpeed = owner.engineConfig.carMoveSpeed;
        // Keeps the car's speed from being replaced by ordinary updates until OnExit clears it.
        owner.ignoreUpdateMoveSpeed = true;
        owner.boostController?.StartBoost(BoostController.AttackType.Boost);
    }

    public override void OnExit()
    {
        owner.boostController?.EndBoost(BoostController.AttackType.Boost);
        if (owner.currentEngineAnimator is { } car) car.Owner.Active = false;
        // Hidden first, then let go, as the reference is the way to the car.
        owner.currentEngineAnimator = null;
        owner.MoveSpeed = owner.moveSpeedBackup;
        owner.ignoreUpdateMoveSpeed = false;
    }
}
