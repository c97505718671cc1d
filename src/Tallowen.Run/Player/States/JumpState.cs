using Tallowen.Core.States;

namespace Tallowen.Run.Player.States;

/// <summary>Jumps as high and as far as the curve says.</summary>
internal sealed class JumpState(PlayerController owner, HierarchicalStateMachine hsm) : RunnerState(owner, hsm)
{
    public override Allowed Allows => Allowed.Usual | Allowed.Skill;

    public override void SwipeUp()
    {
        if (!owner.LeapAtTarget(PlayerControllerStateName.PreAirAttackState) && owner.enableAirJump && !owner.characterController.IsGrounded)
            owner.Accept(PlayerControllerStateName.AirJumpState);
    }

    public override void SwipeDown()
    {
        owner.Accept(PlayerControllerStateName.SlideState);
        owner.previousIsJumping = true;
    }

    public override void SwipeAside(LaneLocomotion.SwitchDirection side, bool isFree)
    {
        if (!owner.LeapAside(side)) owner.StrayInAir(side, isFree);
    }

    public override void OnEnter() => owner.jump.Begin();

    public override void Update()
    {
        owner.jump.Update();
        if (owner.jump.HasLanded)
        {
            hsm.ChangeState(PlayerControllerStateName.IdleState);
            return;
        }

        if (!owner.jump.IsOver) return;
        owner.verticalSpeed = owner.jumpConfig.curve.Keys[^1].In * owner.jumpConfig.height;
        owner.HandleJumpEnd();
    }

    public override void OnExit()
    {
        owner.ResetPendingMove();
        owner.jump.End();
    }
}
