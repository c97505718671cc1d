namespace Tallowen.Core.States;

/// <summary>One phase of an actor; it is named after its class.</summary>
/// <typeparam name="T">The actor or screen it acts on.</typeparam>
public abstract class State<T> : IState
{
    protected readonly string name;
    protected readonly T owner;
    protected readonly HierarchicalStateMachine hsm;

    private Timer ending;
    private string? next;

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

    public virtual string HierachicalName => name;

    /// <summary>How much of the time that <see cref="After"/> gave has passed, 0 to 1.</summary>
    protected float Progress => ending.NormalizedTime;

    public virtual void OnEnter()
    {
    }

    public virtual void OnExit()
    {
    }

    public virtual void OnStateChange(string newState) => throw new NotImplementedException($"{name} has no sub-state {newState}");

    public virtual void Update()
    {
    }

    public virtual void PhysicsStep()
    {
    }

    public override string ToString() => name;

    void IState.OnEnter()
    {
        next = null;
        OnEnter();
    }

    void IState.Update()
    {
        if (next is not null)
        {
            ending.Update();
            if (ending.IsEnd) hsm.ChangeState(next);
        }

        // Last, so that what the state wishes itself in this frame comes before its end.
        Update();
    }

    /// <summary>Ends this state by itself, unless it is left before. Say it in <see cref="OnEnter"/>.</summary>
    /// <param name="seconds">Counted from now, also when it was said before.</param>
    /// <param name="next">The state that follows.</param>
    /// <param name="ignoreScale">Slow motion doesn't make it longer.</param>
    protected void After(float seconds, string next, bool ignoreScale = false) => (ending, this.next) = (new Timer(seconds, ignoreScale), next);
}
