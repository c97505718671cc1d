using Tallowen.Core.States;

namespace Tallowen.Run.Player.States;

/// <summary>Something that the runner does; what it changes on him it puts back when it ends.</summary>
internal abstract class RunnerState(PlayerController owner, HierarchicalStateMachine hsm) : State<PlayerController>(owner, hsm), IRunnerState
{
    public virtual Allowed Allows => Allowed.Usual;

    /// <summary>Metres a second downwards, where no jump carries him.</summary>
    protected virtual float FallSpeed => MathUtility.Approximately(owner.verticalSpeed, 0, 0.001f) ? owner.moveConfig.fallSpeed : owner.verticalSpeed;

    protected CharacterAnimatorController Animator => owner.animator;

    public virtual void SwipeUp() => owner.LeapAtTarget(PlayerControllerStateName.PreAirAttackState);

    public virtual void SwipeDown()
    {
    }

    public virtual void SwipeAside(LaneLocomotion.SwitchDirection side, bool isFree)
    {
    }

    public virtual void Follow(Vector3 lane) => owner.Walk(lane, FallSpeed);

    /// <summary>Lets him stand or fall where he is, without a lane that moves him.</summary>
    protected void Sink(float speed) => owner.characterController.Move(new Vector3(0, speed * Clock.Delta, 0));

    /// <summary>Back on the track, he gets up unless he comes as a relay.</summary>
    protected void GetUp()
    {
        owner.locomotion.Owner.Active = true;
        owner.customization.PlayDizzyFx(false);
        Animator.SetFloat(Cues.Speed, 1);
        if (owner.reviveState != PlayerController.ReviveState.RelayRevive) Animator.Play(Poses.Resurrection, Poses.Hurt);
    }

    protected void ShowSlide()
    {
        Animator.SetTrigger(Cues.Slide);
        Animator.ResetTrigger(Cues.ExitSlide);
        ParticleSystemPlayHelper.PlayFx(owner.rollingConfig.slideFx, true);
        owner.voice?.Play(RunnerVoice.Move.Slide);
    }

    protected void EndSlide()
    {
        Animator.SetTrigger(Cues.ExitSlide);
        ParticleSystemPlayHelper.PlayFx(owner.rollingConfig.slideFx, false);
    }
}
