using Tallowen.Core.States;

namespace Tallowen.Run.Player.States;

/// <summary>The level is won: nothing can take that away any more.</summary>
internal abstract class WonState(PlayerController owner, HierarchicalStateMachine hsm) : RunnerState(owner, hsm)
{
    public override Allowed Allows => Allowed.Nothing;
}
