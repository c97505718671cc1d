using Tallowen.Core.States;

namespace Tallowen.Run.Player.States;

/// <summary>What each state of the runner says about itself: what it allows, what a swipe means in it and how he gets on.</summary>
internal interface IRunnerState : IState
{
    Allowed Allows { get; }

    /// <summary>A swipe that comes too early waits: a state that has no use for it doesn't accept it.</summary>
    void SwipeUp();

    void SwipeDown();

    /// <param name="side">As he sees it.</param>
    /// <param name="isFree">There is a lane on that side.</param>
    void SwipeAside(LaneLocomotion.SwitchDirection side, bool isFree);

    /// <summary>Takes him to where his lane is now.</summary>
    void Follow(Vector3 lane);
}
