using Tallowen.Core.States;

namespace Tallowen.Run.Player.States;

/// <summary>Falls at the pace he had, until there is ground.</summary>
internal sealed class FallState(PlayerController owner, HierarchicalStateMachine hsm) : RunnerState(owner, hsm)
{
    private const float Deepest = 15;

    private float start;
    private bool hasLanded;

    public override void SwipeDown() => owner.Accept(PlayerControllerStateName.SlideState);

    public override void SwipeAside(LaneLocomotion.SwitchDirection side, bool isFree)
    {
        if (!owner.LeapAside(side)) owner.StepAside(side, isFree);
    }

    public override void OnEnter()
    {
        start = owner.Owner.WorldPosition.Y;

        // A jump may end on the ground in the very frame in which he should begin to fall: that landing was shown.
        hasLanded = owner.characterController.IsGrounded;
        Animator.SetTrigger(Cues.StartFall);
        Animator.ResetTrigger(Cues.ExitFall);
        owner.ignoreUpdateMoveSpeed = true;
    }

    public override void Update()
    {
        owner.EaseOffset();

        // Past every volume that should have caught him.
        if (start - owner.Owner.WorldPosition.Y > Deepest) owner.Kill();
        else if (owner.characterController.IsGrounded) hsm.ChangeState(PlayerControllerStateName.IdleState);
    }

    public override void OnExit()
    {
        Animator.ResetTrigger(Cues.StartFall);
        Animator.SetTrigger(Cues.ExitFall);
        owner.ignoreUpdateMoveSpeed = false;
        if (!hasLanded) owner.ShowLanding();
    }
}
