namespace Tallowen.Core.States;

/// <summary>Leads an actor through its named phases; requested changes apply at the start of the next update.</summary>
/// <param name="enableDebug">Writes each change to the log.</param>
/// <param name="owner">Named in the log lines.</param>
public sealed class HierarchicalStateMachine(bool enableDebug = false, object? owner = null)
{
    private static readonly Log Log = new(typeof(HierarchicalStateMachine));

    public bool enableDebug = enableDebug;
    public object? owner = owner;

    private readonly Dictionary<string, string[]> splitNames = [];
    private Dictionary<string, IState> nameDictionary = [];
    private IState? currentState;
    private IState? previousState;
    private string? pendingStateChange;
    private bool currentOverwriteFlag = true;

    /// <summary>Hears the names of the previous and the current state after each change.</summary>
    public event Action<string, string>? StateChanged;

    public IState? CurrentState => currentState;

    public IState? PreviousState => previousState;

    /// <summary>With the active sub-state, "JumpState::JumpingState"; empty while there is no state.</summary>
    public string CurrentStateName => currentState?.HierachicalName ?? "";

    public string PreviousStateName => previousState?.HierachicalName ?? "";

    /// <summary>Takes the states and enters the default one at once.</summary>
    public void Init(IEnumerable<IState> states, string defaultState)
    {
        nameDictionary = StateNames.Index(states);

        // Known now, or the first changes in the middle of a run would take memory.
        foreach (var name in nameDictionary.Keys) splitNames[name] = [name];
        DoChangeState(defaultState);
    }

    /// <summary>Called once a frame by the owner.</summary>
    public void Update()
    {
        if (pendingStateChange is { } request)
        {
            try
            {
                DoChangeState(request);
            }
            finally
            {
                // Also after an error in a state, or the same request would fail again every frame.
                pendingStateChange = null;
            }
        }

        currentOverwriteFlag = true;
        currentState?.Update();
    }

    /// <summary>Requests a change for the next update.</summary>
    /// <param name="stateName">A state, or a state and its sub-state joined by "::".</param>
    /// <param name="overwriteFlag">False keeps later requests from taking the place of this one.</param>
    public void ChangeState(string stateName, bool overwriteFlag = true)
    {
        if (!currentOverwriteFlag && pendingStateChange is not null)
        {
            if (enableDebug) Log.Write(LogLevel.Warn, $"Reject state changing from {pendingStateChange} to {stateName}", owner);
            return;
        }

        if (enableDebug && pendingStateChange is not null)
            Log.Write(LogLevel.Warn, $"ChangeState will replace state {pendingStateChange} with {stateName}", owner);
        pendingStateChange = stateName;
        currentOverwriteFlag = overwriteFlag;
    }

    /// <summary>Changes at once and forgets what was requested.</summary>
    public void ForceChangeState(string stateName)
    {
        try
        {
            DoChangeState(stateName);
        }
        finally
        {
            CleanPendingState();
        }
    }

    public void CleanPendingState()
    {
        pendingStateChange = null;
        currentOverwriteFlag = true;
    }

    public IState? GetStateByName(string stateName) => nameDictionary.GetValueOrDefault(stateName);

    /// <summary>Whether the outer state has one of these names; its sub-states don't count.</summary>
    public bool In(params ReadOnlySpan<string> stateNames)
    {
        if (currentState is null) return false;
        var current = currentState.Name;
        foreach (var name in stateNames)
            if (name == current) return true;
        return false;
    }

    private void DoChangeState(string stateName)
    {
        previousState = currentState;
        var names = Split(stateName);
        switch (names.Length)
        {
            case 1:
                Enter(stateName);
                break;
            case 2:
                EnterInner(names[0], names[1]);
                break;
            default:
                Log.Write(LogLevel.Error, $"Invalid state name: {stateName}", owner);
                break;
        }

        StateChanged?.Invoke(PreviousStateName, CurrentStateName);
    }

    private void Enter(string stateName)
    {
        currentState?.OnExit();
        var next = Find(stateName);
        if (enableDebug) Log.Write(LogLevel.Info, $"Change state from {currentState} to {next}", owner);
        currentState = next;
        currentState?.OnEnter();
    }

    private void EnterInner(string outerName, string innerName)
    {
        if (Find(outerName) is not { } outer) return;
        if (outer != currentState)
        {
            if (currentState is not null) Log.Warning($"Transfer to internal state{currentState.Name}");
            Enter(outerName);
        }

        outer.OnStateChange(innerName);
    }

    private IState? Find(string stateName) => StateNames.Find(nameDictionary, stateName, Log);

    private string[] Split(string stateName)
    {
        if (!splitNames.TryGetValue(stateName, out var names))
            splitNames.Add(stateName, names = stateName.Split(StateNames.Separator, StringSplitOptions.RemoveEmptyEntries));
        return names;
    }
}
