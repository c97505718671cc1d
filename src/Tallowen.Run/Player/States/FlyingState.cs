using Tallowen.Core.States;

namespace Tallowen.Run.Player.States;

/// <summary>Flies high above the lanes.</summary>
internal sealed class FlyingState(PlayerController owner, HierarchicalStateMachine hsm) : RunnerState(owner, hsm)
{
    public override void SwipeAside(LaneLocomotion.SwitchDirection side, bool isFree) => owner.saddle.Steer(side, isFree);

    public override void Follow(Vector3 lane) => owner.saddle.FlyAbove(lane);

    public override void OnEnter()
    {
        owner.MoveSpeed = owner.engineConfig.flyEngineMoveSpeed;
        owner.ignoreUpdateMoveSpeed = owner.ignoreUpdateAnimationSpeed = true;
    }

    public override void OnExit()
    {
        owner.ignoreUpdateMoveSpeed = owner.ignoreUpdateAnimationSpeed = false;
        owner.saddle.EndFlight();
        owner.saddle.Leave();
        owner.customization.SetBodyUpright();
        owner.MoveSpeed = owner.moveSpeedBackup;
        owner.SetMoveAnimationSpeed(0);
        owner.ResetAnimator(resetAttack: false);
    }
}
