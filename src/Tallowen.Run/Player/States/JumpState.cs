using Tallowen.Core.States;

namespace Tallowen.Run.Player.States;

/// <summary>Jumps as high and as far as the curve says.</summary>
internal sealed class JumpState(PlayerController owner, HierarchicalStateMachine hsm) : RunnerState(owner, hsm)
{
    private Timer timer;
    private bool fallFlag;
    private float lastHeight;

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

    public override void OnEnter()
    {
        var config = owner.jumpConfig;
        timer = new Timer(config.jumpTime);
        (config.jumpMovement, config.jumpStartHeight) = (0, owner.Owner.WorldPosition.Y);
        (fallFlag, lastHeight) = (false, 0);
        owner.footSensor.SetEnable(false);
        Animator.Play(Poses.Null, Poses.Side);
        Animator.Play(Poses.Jump, Poses.Air);
        Animator.ResetTrigger(Cues.StartFall);
        Animator.ResetTrigger(Cues.ExitFall);
        owner.applyJumpMovement = true;
        owner.Burst(owner.jumpFx, 0);
        owner.voice?.Play(RunnerVoice.Move.Jump);
    }

    public override void Update()
    {
        var config = owner.jumpConfig;
        timer.Update();
        owner.RiseTo(config.curve.At(timer.NormalizedTime) * config.height, ref lastHeight);
        if (timer.NormalizedExceed(config.upPercentage))
        {
            if (!fallFlag) BeginFall();
            if (owner.IsGrounded)
            {
                hsm.ChangeState(PlayerControllerStateName.IdleState);
                return;
            }
        }

        if (!timer.IsEnd) return;
        owner.verticalSpeed = config.curve.Keys[^1].In * config.height;
        owner.HandleJumpEnd();
    }

    public override void OnExit()
    {
        owner.footSensor.SetEnable(false);
        owner.ResetPendingMove();
        Animator.ResetTrigger(Cues.StartFall);
        Animator.SetTrigger(Cues.ExitFall);
        owner.applyJumpMovement = false;
        owner.ShowLanding();
    }

    private void BeginFall()
    {
        owner.FeelForGround();
        fallFlag = true;
        Animator.SetTrigger(Cues.StartFall);
    }
}
