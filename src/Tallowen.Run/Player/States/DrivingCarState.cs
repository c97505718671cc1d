using Tallowen.Core.States;

namespace Tallowen.Run.Player.States;

/// <summary>Drives through everything; he changes lanes, but can't jump or slide.</summary>
internal sealed class DrivingCarState(PlayerController owner, HierarchicalStateMachine hsm) : RunnerState(owner, hsm)
{
    public override void SwipeAside(LaneLocomotion.SwitchDirection side, bool isFree) => owner.saddle.Steer(side, isFree);

    public override void OnEnter()
    {
        Animator.Play(Poses.Drive, Poses.Arms);
        owner.KeepPace(owner.engineConfig.carMoveSpeed);
        owner.boostController?.StartBoost(BoostController.AttackType.Boost);
        owner.boostController?.EnableCanSmallBoost(true, BoostController.OwnerType.Car);
    }

    public override void OnExit()
    {
        owner.boostController?.EndBoost(BoostController.AttackType.Boost);
        owner.boostController?.EnableCanSmallBoost(false, BoostController.OwnerType.Car);
        owner.saddle.Leave();
        Animator.Play(Poses.Null, Poses.Arms);
        owner.FreePace();
    }
}
