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

    /// <summary>Who came jumping lands.</summary>
    public override void Update() => Sink(owner.moveConfig.fallSpeed);

    public override void OnExit()
    {
        owner.disableLocomotion = false;
        Animator.Play(Poses.Run, Poses.Legs);
    }
}
