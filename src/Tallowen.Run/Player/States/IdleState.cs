using Tallowen.Core.States;

namespace Tallowen.Run.Player.States;

/// <summary>Runs, and now and then has a whim.</summary>
internal sealed class IdleState(PlayerController owner, HierarchicalStateMachine hsm) : RunnerState(owner, hsm)
{
    private bool lastGround;
    private Timer motionTimer;

    public override Allowed Allows => Allowed.Usual | Allowed.Skill | Allowed.Shots;

    public override void SwipeUp()
    {
        if (!owner.LeapAtTarget(PlayerControllerStateName.PreAirAttackState) && owner.IsGrounded) owner.Accept(PlayerControllerStateName.JumpState);
    }

    public override void SwipeDown() => owner.Accept(PlayerControllerStateName.SlideState);

    public override void SwipeAside(LaneLocomotion.SwitchDirection side, bool isFree) => owner.StepAside(side, isFree);

    public override void OnEnter()
    {
        lastGround = true;
        owner.switchCount = 0;
        Animator.Play(Poses.Null, Poses.Air);
        ParticleSystemPlayHelper.PlayFx(owner.glideFx, owner.isGlideState);
        ParticleSystemPlayHelper.PlayFx(owner.runFx, !owner.isGlideState);
        if (owner.isGlideState)
        {
            CameraEffectManager.GetInstance()?.StartScreenEffect(CameraEffectManager.SpeedLine, true);
            Animator.Play(Poses.Glide, Poses.Legs);
        }
        else
        {
            ResetMotion();
        }

        owner.verticalSpeed = 0;
        owner.disableLocomotion = false;
    }

    public override void Update()
    {
        var isGrounded = owner.characterController.IsGrounded;
        if (!isGrounded && !lastGround) hsm.ChangeState(PlayerControllerStateName.FallState);
        owner.EaseOffset();
        if (!owner.giant.inGaint && !owner.isGlideState) UpdateMotion();
        lastGround = isGrounded;
    }

    public override void OnExit()
    {
        ParticleSystemPlayHelper.PlayFx(owner.glideFx, false);
        ParticleSystemPlayHelper.PlayFx(owner.runFx, false);
        if (owner.isGlideState) CameraEffectManager.GetInstance()?.StartScreenEffect(CameraEffectManager.SpeedLine, false);
    }

    private void UpdateMotion()
    {
        motionTimer.Update();
        if (!motionTimer.IsEnd || owner.IsBoostMoving) return;
        if (RandomAnimationConfig.GetRandomAnimationConfig(owner.moveConfig.emotionConfig) is { } whim) Animator.SetTrigger(whim.animationTriggerName);
        ResetMotion();
    }

    private void ResetMotion() => motionTimer = new Timer(Rng.Run.Between(owner.emotionTimeRange.X, owner.emotionTimeRange.Y));
}
