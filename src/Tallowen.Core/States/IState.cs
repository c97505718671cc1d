namespace Tallowen.Core.States;

/// <summary>One phase of an actor's behaviour, as its state machine sees it.</summary>
public interface IState
{
    /// <summary>The state's own name, by which requests and tests address it.</summary>
    string Name { get; }

    /// <summary>The name with the active sub-states, "JumpState::JumpingState".</summary>
    string HierachicalName { get; }

    void OnEnter();

    void OnExit();

    /// <summary>Switches a composite state to the sub-state of that name.</summary>
    void OnStateChange(string newState);

    void Update();

    void PhysicsStep();
}
