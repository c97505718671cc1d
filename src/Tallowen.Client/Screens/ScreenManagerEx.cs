namespace Tallowen.Client.Screens;

/// <summary>Leads through the menus: a stack of named states, each showing its panels, and the way back.</summary>
[Order(FrameOrder.Screens)]
public sealed partial class ScreenManagerEx : Component, IResultSource
{
    /// <summary>Entered when the scene begins; empty for none.</summary>
    public string startState = "";
    public SceneObject[] panels = [];
    public ScreenState[] screenStates = [];

    /// <summary>Seconds that a panel may take to close before it is simply switched off.</summary>
    public float maxWaitTime = 10;
    public int panelOrderStep = 10;
    public bool enableDebug;

    private static readonly Log Log = new(typeof(ScreenManagerEx));

    private readonly Dictionary<string, SceneObject> panelNameDictionary = [];
    private readonly Dictionary<string, ScreenState> stateDictionary = [];
    private readonly Dictionary<SceneObject, PanelItem> panelItemDictionary = [];
    private readonly List<PanelItem> openList = [];
    private readonly ListStack<string> stateStack = new();
    private ScreenState? currentState;
    private int switches;

    public static ScreenManagerEx? Instance => Scene.Find<ScreenManagerEx>();

    /// <summary>Where the player has come to, and what he has.</summary>
    public IEnumerable<(string Name, object Value)> Results =>
        stateStack.Count == 0 ? [] : [("screen", GetPeekStateName()), .. GameStateManager.Instance.Results];

    public int StateStackCount => stateStack.Count;

    /// <summary>The callbacks of a switch are running: what they open now would be closed again by it.</summary>
    internal bool IsSwitching { get; private set; }

    /// <summary>Replaces the state on top.</summary>
    public void ChangeState(string name)
    {
        var old = stateStack.Pop();
        stateStack.Push(name);
        Debug($"ChangeState: {old} => {name}");
        DoChangeState(name);
    }

    /// <summary>Opens a state over the current one. One that lies further down moves to the top.</summary>
    public void PushState(string name)
    {
        Debug($"PushState: {currentState?.name} => {name}");
        if (stateStack.Peek() is not { } top)
        {
            stateStack.Push(name);
        }
        else if (name != top)
        {
            if (stateDictionary.TryGetValue(top, out var state) && state.tag == ScreenStateTag.Temporary) stateStack.Pop();
            stateStack.Remove(name);
            stateStack.Push(name);
        }

        DoChangeState(name);
    }

    /// <summary>Goes back one state; the lowest one stays.</summary>
    public void PopState()
    {
        if (stateStack.Count <= 1)
        {
            Log.Warning($"Invalid operation. current state stack count {stateStack.Count}");
            return;
        }

        var old = stateStack.Pop();
        var name = stateStack.Peek()!;
        Debug($"PopState: {old} => {name}");
        DoChangeState(name);
    }

    public string GetPeekStateName() => stateStack.Peek() ?? "";

    public void RestoreMementoState(string name)
    {
        if (stateDictionary.TryGetValue(name, out var state)) state.OnMementoState();
        else Log.Warning($"Invalid state name {name}");
    }

    /// <summary>The way here, to come back to from another scene.</summary>
    public StateMemento GetStateMemento() => new() { stateList = [.. stateStack.ToList()] };

    public void SetStateStackMemento(StateMemento memento)
    {
        stateStack.Clear();
        foreach (var name in memento.stateList) stateStack.Push(name);
        if (stateStack.Peek() is { } top) ChangeState(top);
    }

    /// <summary>Opens a panel beside those of the state; the next switch closes it, unless its state shows it.</summary>
    public void OpenPanel(string name) => Switch(name, open: true);

    public void ClosePanel(string name) => Switch(name, open: false);

    public void TogglePanel(string name) => Switch(name, open: GetPanel(name) is not { Active: true });

    public bool IsPanelOpened(string name)
    {
        if (panelNameDictionary.TryGetValue(name, out var panel)) return IsPanelOpened(panel);
        Log.Error($"Invalid panel name {name}");
        return false;
    }

    public SceneObject? GetPanel(string name) => panelNameDictionary.GetValueOrDefault(name);

    public PanelItem? GetPanelItem(SceneObject panel) => panelItemDictionary.GetValueOrDefault(panel);

    /// <summary>Draws the open panels in the order in which they hang.</summary>
    public void ApplySortingOrder()
    {
        RefreshOpenList();
        var count = 0;
        foreach (var item in openList)
            if (item.SortingGroup is { } group) group.ApplySortingOrder(panelOrderStep * count++);
    }

    public void RegisterStateEvent(string name, Action? enter, Action? exit)
    {
        if (FindState(name) is not { } state) return;
        state.EnterState += enter;
        state.ExitState += exit;
    }

    public void UnregisterStateEvent(string name, Action? enter, Action? exit)
    {
        if (FindState(name) is not { } state) return;
        state.EnterState -= enter;
        state.ExitState -= exit;
    }

    public void RegisterMementoStateEvent(string name, Action? restore)
    {
        if (FindState(name) is { } state) state.MementoState += restore;
    }

    public void UnregisterMementoStateEvent(string name, Action? restore)
    {
        if (FindState(name) is { } state) state.MementoState -= restore;
    }

    /// <summary>Takes panels and states of the plainer stack, for a scene that changes over to this one.</summary>
    public void CopyDataFromScreenManager(ScreenManager from)
    {
        startState = from.startState;
        panels = [.. from.panels];
        screenStates = [.. from.screenStates.Select(static state => new ScreenState { name = state.name, panels = [.. state.panels] })];
    }

    /// <summary>Lets a model hear when its screen opens and closes.</summary>
    internal void Tell(ScreenModel model, StackScreen screen)
    {
        if (screen.Kind.HasFlag(ScreenKind.State))
        {
            RegisterStateEvent(screen.Name, model.Enter, model.Exit);
            RegisterMementoStateEvent(screen.Name, model.Restore);
        }

        if (GetPanel(screen.Name) is not { } panel || GetPanelItem(panel) is not { } item || screen.Kind == ScreenKind.State) return;
        if (screen.Kind.HasFlag(ScreenKind.Box)) MessageBoxManager.Instance?.RegisterStateEvent(screen.Name, model.Enter, null);
        else item.Opened += model.Enter;
        item.Closed += model.Exit;
    }

    /// <summary>The start state is entered before anybody can hear of it.</summary>
    internal void TellStart() => currentState?.OnEnterState();

    protected override void OnCreate()
    {
        foreach (var panel in panels)
        {
            panelNameDictionary.Add(panel.Name, panel);
            panelItemDictionary.Add(panel, new PanelItem(panel));
            panel.Active = false;
        }

        foreach (var state in screenStates) stateDictionary.Add(state.name, state);
        if (startState.Length == 0) return;

        // The screen to which he comes back is the first that he sees; its way is put back when all can hear of it.
        ChangeState(ScreenManagerInitState.SavedWay(this)?.stateList[^1] ?? startState);

        // A scene begins with its screen in full view, so that the window can prepare all of it.
        foreach (var item in openList) item.Panel.Get<Animator>()?.Play("Opened");
    }

    private void DoChangeState(string name)
    {
        if (!stateDictionary.TryGetValue(name, out var next))
        {
            Log.Warning($"Invalid state name {name}");
            return;
        }

        var number = ++switches;
        var wasSwitching = IsSwitching;
        IsSwitching = true;
        try
        {
            currentState?.OnExitState();
            if (number == switches)
            {
                currentState = next;
                next.OnEnterState();
            }
        }
        finally
        {
            IsSwitching = wasSwitching;
        }

        // A callback has gone on to another state: its panels are the right ones.
        if (number != switches) return;
        RefreshOpenList();
        var before = openList.ToArray();
        foreach (var panel in next.panels)
            if (!panelItemDictionary[panel].opened) EnablePanel(panel, enable: true);
        foreach (var item in before)
            if (!next.panels.Contains(item.Panel)) EnablePanel(item.Panel, enable: false);
        foreach (var panel in next.panels) panel.Index = int.MaxValue;
        ApplySortingOrder();
    }

    private void Switch(string name, bool open)
    {
        if (!panelNameDictionary.TryGetValue(name, out var panel))
        {
            Log.Error($"Invalid panel name {name}");
            return;
        }

        EnablePanel(panel, open);
        ApplySortingOrder();
    }

    private void EnablePanel(SceneObject panel, bool enable)
    {
        Debug($"{(enable ? "Open" : "Close")} panel: {panel.Name}");
        panelItemDictionary[panel].Mark(enable);

        // Whoever heard of it has changed it back: that is the newer wish.
        if (panelItemDictionary[panel].opened != enable) return;
        if (panel.Get<Group>() is { } group) group.TakesPointer = enable;
        var animator = panel.Get<Animator>() is { Enabled: true, controller: not null } found ? found : null;
        if (enable)
        {
            panel.Active = true;
            panel.Index = int.MaxValue;
            animator?.Step(0);
            animator?.Set("Open", true);
        }
        else if (animator is not null && panel.ActiveInScene)
        {
            animator.Set("Open", false);
            StartRoutine(DisablePanel(panel, animator));
        }
        else
        {
            panel.Active = false;
        }
    }

    /// <summary>Switches the panel off once it has been seen to close.</summary>
    private IEnumerator<Wait> DisablePanel(SceneObject panel, Animator animator)
    {
        var left = maxWaitTime;
        while (true)
        {
            left -= Clock.Delta;
            if (IsPanelOpened(panel))
            {
                Debug($"Cancel disable panel {panel.Name}, panel opened.");
                yield break;
            }

            if (left <= 0 || (!animator.IsFading(0) && animator.TagOf(0) == "Closed")) break;
            yield return Wait.EndOfFrame;
        }

        Debug($"DisablePanel {panel.Name}");
        panel.Active = false;
    }

    private bool IsPanelOpened(SceneObject panel)
    {
        if (panelItemDictionary.TryGetValue(panel, out var item)) return item.opened;
        Log.Error($"Invalid panel item {panel}");
        return false;
    }

    private ScreenState? FindState(string name)
    {
        if (stateDictionary.TryGetValue(name, out var state)) return state;
        Log.Error($"Unknown panel state {name}");
        return null;
    }

    private void RefreshOpenList()
    {
        openList.Clear();
        foreach (var item in panelItemDictionary.Values)
            if (item.opened) openList.Add(item);
        openList.Sort(static (a, b) => a.SiblingIndex.CompareTo(b.SiblingIndex));
    }

    private void Debug(string text)
    {
        if (enableDebug) Log.Info(text);
    }
}
