namespace Tallowen.Core.States;

/// <summary>An actor whose state machine others may ask.</summary>
public interface IHsmUser
{
    HierarchicalStateMachine Hsm { get; }
}
