namespace Tallowen.Core.States;

/// <summary>A state without sub-states; it is named after its class.</summary>
/// <typeparam name="T">The actor or screen it acts on.</typeparam>
public abstract class State<T> : IState
{
    protected readonly string name;
    protected readonly T owner;
    protected readonly HierarchicalStateMachine hsm;

    protected State(T owner, HierarchicalStateMachine hsm)
    {
        name = StateNames.Of(GetType());
        this.owner = owner;
        this.hsm = hsm;
    }

    protected State(T owner, HierarchicalStateMachine hsm, string name)
    {
        this.name = name;
        this.owner = owner;
        this.hsm = hsm;
    }

    public string Name => name;

    public string HierachicalName => name;

    public virtual void OnEnter()
    {
    }

    public virtual void OnExit()
    {
    }

    public void OnStateChange(string newState) => throw new NotImplementedException($"{name} has no sub-state {newState}");

    public virtual void Update()
    {
    }

    public virtual void PhysicsStep()
    {
    }

    public override string ToString() => name;
}
