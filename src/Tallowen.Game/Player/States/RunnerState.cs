using Tallowen.Core.States;
using Tallowen.Game.Player.Animation;

namespace Tallowen.Game.Player.States;

/// <summary>Something that the runner does; what it changes on him it puts back when it ends.</summary>
internal abstract class RunnerState(PlayerController owner, HierarchicalStateMachine hsm) : State<PlayerController>(owner, hsm)
{
    protected CharacterAnimatorController Animator => owner.animator;

    /// <summary>Lets him stand or fall where he is, without a lane that moves him.</summary>
    protected void Sink(float speed) => owner.characterController.Move(new Vector3(0, speed * Clock.Delta, 0));
}
