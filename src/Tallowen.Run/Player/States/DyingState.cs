using Tallowen.Core.States;

namespace Tallowen.Run.Player.States;

/// <summary>His death runs its course.</summary>
internal abstract class DyingState(PlayerController owner, HierarchicalStateMachine hsm) : RunnerState(owner, hsm)
{
    public override Allowed Allows => Allowed.Nothing;
}
