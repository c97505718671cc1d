namespace Tallowen.Core.States;

/// <summary>A state made of named sub-states; entering it always starts at the default one.</summary>
/// <remarks>An override of a hook calls the base first, or the sub-states stand still.</remarks>
/// <typeparam name="T">The actor it acts on.</typeparam>
public abstract class CompositeState<T> : State<T>
{
    private static readonly Log Log = new("CompositeState");

    protected Dictionary<string, IState> nameDictionary = [];
    protected string defaultState = "";
    protected IState? currentState;

    // Names are compared every frame, so each pair is joined only once.
    private readonly Dictionary<string, string> joinedNames = [];

    protected CompositeState(T owner, HierarchicalStateMachine hsm)
        : base(owner, hsm)
    {
    }

    protected CompositeState(T owner, HierarchicalStateMachine hsm, string name)
        : base(owner, hsm, name)
    {
    }

    public override string HierachicalName => currentState is null ? name : Join(currentState.HierachicalName);

    public IState? CurrentState => currentState;

    public IState? GetStateByName(string stateName) => nameDictionary.GetValueOrDefault(stateName);

    public override void OnEnter()
    {
        currentState = Find(defaultState);
        if (hsm.enableDebug) Log.Write(LogLevel.Info, $"CompositeState::OnEnter {currentState}", hsm.owner);
        currentState?.OnEnter();
    }

    public override void OnExit()
    {
        currentState?.OnExit();
        if (hsm.enableDebug) Log.Write(LogLevel.Info, $"CompositeState::OnExit {currentState}", hsm.owner);
        currentState = null;
    }

    public override void OnStateChange(string newState)
    {
        currentState?.OnExit();
        var next = Find(newState);
        if (hsm.enableDebug) Log.Write(LogLevel.Info, $"Change sub state from {currentState} to {next}", hsm.owner);
        currentState = next;
        currentState?.OnEnter();
    }

    public override void Update() => currentState?.Update();

    public override void PhysicsStep() => currentState?.PhysicsStep();

    public override string ToString() => HierachicalName;

    /// <summary>Called by the concrete state's constructor; enters nothing yet.</summary>
    protected void Init(IEnumerable<IState> states, string defaultState)
    {
        nameDictionary = StateNames.Index(states);
        foreach (var inner in nameDictionary.Keys) Join(inner);
        this.defaultState = defaultState;
    }

    private IState? Find(string stateName) => StateNames.Find(nameDictionary, stateName, Log);

    private string Join(string inner)
    {
        if (!joinedNames.TryGetValue(inner, out var joined))
            joinedNames.Add(inner, joined = name + StateNames.Separator + inner);
        return joined;
    }
}
