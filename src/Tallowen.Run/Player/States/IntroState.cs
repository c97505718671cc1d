using Tallowen.Core.States;

namespace Tallowen.Run.Player.States;

/// <summary>Waits for the end of the intro.</summary>
internal sealed class IntroState(PlayerController owner, HierarchicalStateMachine hsm) : RunnerState(owner, hsm)
{
    public override void OnEnter() => owner.disableLocomotion = true;

    public override void OnExit() => owner.disableLocomotion = false;
}
