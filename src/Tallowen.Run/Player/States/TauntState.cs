using Tallowen.Core.States;

namespace Tallowen.Run.Player.States;

/// <summary>Stands still while a boss makes his entrance.</summary>
internal sealed class TauntState(PlayerController owner, HierarchicalStateMachine hsm) : RunnerState(owner, hsm)
{
    public override void OnEnter()
    {
        Animator.Play(Poses.Idle, Poses.Legs);
        owner.disableLocomotion = true;
    }

    public override void OnExit()
    {
        owner.disableLocomotion = false;
        Animator.Play(Poses.Run, Poses.Legs);
    }
}
