namespace Tallowen.Client.Screens;

/// <summary>
/// The plainer stack of menus: panels open and close at once, and nothing is kept of the way. It can hand all over to
/// <see cref="ScreenManagerEx"/>.
/// </summary>
[Order(FrameOrder.Screens)]
public sealed class ScreenManager : Component
{
    public string startState = "";
    public SceneObject[] panels = [];
    public ScreenState[] screenStates = [];
    public bool enableDebug;

    /// <summary>Menus are entered and left in the other stack.</summary>
    public bool useExVersion;

    private static readonly Log Log = new(typeof(ScreenManager));

    private readonly Dictionary<string, SceneObject> panelNameDictionary = [];
    private readonly Dictionary<string, ScreenState> stateDictionary = [];
    private readonly Dictionary<SceneObject, bool> panelStateDictionary = [];
    private readonly Stack<string> panelStateStack = new();
    private ScreenState? currentState;

    /// <summary>Whether a menu stays on the stack when another one is entered.</summary>
    public enum ScreenStateTag
    {
        BackSpace,
        OnlyForward,
    }

    public static ScreenManager? Instance => Scene.Find<ScreenManager>();

    /// <summary>Shows a state; the way back stays as it is.</summary>
    public void ChangeState(string name)
    {
        Debug($"ChangeState {name}");
        if (!stateDictionary.TryGetValue(name, out var next))
        {
            Log.Warning($"Invalid state name {name}");
            return;
        }

        currentState?.OnExitState();
        currentState = next;
        next.OnEnterState();
        var open = GetOpenList();
        foreach (var panel in open)
            if (!next.panels.Contains(panel)) ClosePanel(panel);
        foreach (var panel in next.panels)
        {
            if (open.Contains(panel)) panel.Index = int.MaxValue;
            else OpenPanel(panel);
        }
    }

    public void EnterMenu(string menuName)
    {
        if (useExVersion)
        {
            ScreenManagerEx.Instance?.PushState(menuName);
            return;
        }

        if (Push(menuName)) ChangeState(menuName);
    }

    /// <summary>Goes back one menu; the lowest one stays.</summary>
    public void ExitCurrentMenu()
    {
        if (useExVersion)
        {
            ScreenManagerEx.Instance?.PopState();
            return;
        }

        if (panelStateStack.Count <= 1) return;
        panelStateStack.Pop();
        ChangeState(panelStateStack.Peek());
    }

    public string GetCurrentMenuName() => panelStateStack.TryPeek(out var top) ? top : "";

    public bool Contains(string? menuName) => !string.IsNullOrEmpty(menuName) && panelStateStack.Contains(menuName);

    public void OpenPanel(SceneObject panel)
    {
        Debug($"Open panel: {panel.Name}");
        Mark(panel, open: true);
        panel.Active = true;
        panel.Index = int.MaxValue;
        if (panel.Get<Animator>() is not { Enabled: true, controller: not null } animator) return;
        animator.Step(0);
        animator.Set("Open", true);
    }

    public void ClosePanel(SceneObject panel)
    {
        Debug($"Close panel: {panel.Name}");
        Mark(panel, open: false);
        panel.Active = false;
    }

    public void OpenPanel(string panelName)
    {
        if (Find(panelName) is { } panel) OpenPanel(panel);
    }

    public void ClosePanel(string panelName)
    {
        if (Find(panelName) is { } panel) ClosePanel(panel);
    }

    public void TogglePanel(string panelName)
    {
        if (Find(panelName) is not { } panel) return;
        if (panel.Active) ClosePanel(panel);
        else OpenPanel(panel);
    }

    public bool IsPanelOpened(SceneObject panel) => panelStateDictionary[panel];

    public SceneObject? GetPanel(string name) => panelNameDictionary.GetValueOrDefault(name);

    /// <summary>The open panels from back to front.</summary>
    public List<SceneObject> GetOpenList() =>
        [.. panelStateDictionary.Where(static state => state.Value).Select(static state => state.Key).OrderBy(static panel => panel.Index)];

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

    /// <summary>Builds a whole way at once and shows its end; the list loses its last name.</summary>
    internal void EnterMenuList(List<string> menuNames)
    {
        var last = menuNames[^1];
        menuNames.RemoveAt(menuNames.Count - 1);
        if (menuNames.TrueForAll(Push)) EnterMenu(last);
    }

    protected override void OnCreate()
    {
        panelStateStack.Push(startState);
        foreach (var panel in panels)
        {
            panelNameDictionary.Add(panel.Name, panel);
            panelStateDictionary.Add(panel, false);
            panel.Active = false;
        }

        foreach (var state in screenStates) stateDictionary.Add(state.name, state);
        ChangeState(startState);
    }

    private bool Push(string menuName)
    {
        Debug($"ChangeState {menuName}");
        if (!stateDictionary.ContainsKey(menuName))
        {
            Log.Warning($"Invalid menu name {menuName}");
            return false;
        }

        if (GetCurrentMenuName() == menuName) return true;
        if (stateDictionary.TryGetValue(GetCurrentMenuName(), out var top) && top.tag == ScreenStateTag.OnlyForward) panelStateStack.Pop();
        panelStateStack.Push(menuName);
        return true;
    }

    private void Mark(SceneObject panel, bool open)
    {
        if (!panelStateDictionary.ContainsKey(panel)) throw new ArgumentException($"{panel.Name} is none of the panels");
        panelStateDictionary[panel] = open;
    }

    private SceneObject? Find(string panelName)
    {
        if (panelNameDictionary.TryGetValue(panelName, out var panel)) return panel;
        Log.Error($"Invalid panel name {panelName}");
        return null;
    }

    private ScreenState? FindState(string name)
    {
        if (stateDictionary.TryGetValue(name, out var state)) return state;
        Log.Error($"Unknown panel state {name}");
        return null;
    }

    private void Debug(string text)
    {
        if (enableDebug) Log.Info(text);
    }

    /// <summary>A menu and the panels that it shows.</summary>
    public sealed class ScreenState
    {
        public required string name;
        public ScreenStateTag tag;
        public List<SceneObject> panels = [];

        public event Action? EnterState;

        public event Action? ExitState;

        public void OnEnterState() => EnterState?.Invoke();

        public void OnExitState() => ExitState?.Invoke();
    }
}
