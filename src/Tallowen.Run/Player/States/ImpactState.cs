using Tallowen.Core.States;

namespace Tallowen.Run.Player.States;

/// <summary>Slams down and slides on.</summary>
internal sealed class ImpactState(PlayerController owner, HierarchicalStateMachine hsm) : RunnerState(owner, hsm)
{
    protected override float FallSpeed => owner.moveConfig.impactSpeed;

    public override void OnEnter()
    {
        owner.FeelForGround();
        Animator.ResetTrigger(Cues.JumpEnd);
        Animator.SetTrigger(Cues.JumpDown);
    }

    public override void Update()
    {
        if (owner.IsGrounded) hsm.ChangeState(PlayerControllerStateName.SlideState);
    }

    public override void OnExit()
    {
        owner.footSensor.SetEnable(false);
        Animator.SetTrigger(Cues.JumpEnd);
    }
}
