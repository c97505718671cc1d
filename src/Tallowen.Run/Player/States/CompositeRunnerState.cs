using Tallowen.Core.States;

namespace Tallowen.Run.Player.States;

/// <summary>A state of several phases; what it allows and what a swipe means is up to the phase.</summary>
internal abstract class CompositeRunnerState(PlayerController owner, HierarchicalStateMachine hsm) : CompositeState<PlayerController>(owner, hsm), IRunnerState
{
    public Allowed Allows => Phase.Allows;

    private IRunnerState Phase => (IRunnerState)currentState!;

    public void SwipeUp() => Phase.SwipeUp();

    public void SwipeDown() => Phase.SwipeDown();

    public void SwipeAside(LaneLocomotion.SwitchDirection side, bool isFree) => Phase.SwipeAside(side, isFree);

    public void Follow(Vector3 lane) => Phase.Follow(lane);
}
