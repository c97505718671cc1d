namespace Tallowen.Menus.Startup;

/// <summary>Shows the first pictures one after another and waits for the player's tap, which begins the start itself.</summary>
public sealed class SplashSceneController : ScreenModel
{
    /// <summary>A partner's picture that this game doesn't show; its time still counts.</summary>
    private const string HiddenPanel = "FarrowPanel";

    private static readonly Log Log = new(typeof(SplashSceneController));

    /// <summary>Switched on by the tap.</summary>
    public required SceneObject startUp;
    public SceneObject? character;
    public Action[] actions = [];
    public bool enableDebug = true;

    private readonly List<Action> pendingActionList = [];
    private Action? current;
    private Timer timer;

    public SplashSceneController() => ContinueCommand = new RelayCommand(Continue);

    /// <summary>What a step does.</summary>
    public enum Function
    {
        ChangeMenu,
    }

    public ICommand ContinueCommand { get; }

    /// <summary>The pictures have been shown: a tap goes on.</summary>
    public bool IsEnd { get; private set => SetProperty(ref field, value); }

    public bool Done { get; private set => SetProperty(ref field, value); }

    protected override void OnBegin()
    {
        var total = 0f;
        foreach (var action in actions.Where(static action => action.platformFilter is PlatformType.None or PlatformType.Test))
        {
            action.Time = total;
            total += action.duration;
            if (action.stringValue != HiddenPanel) pendingActionList.Add(action);
        }

        Advance();
    }

    protected override void OnUpdate(in FrameTime time)
    {
        timer.Update();
        while (current is not null && timer.Exceed(current.Time + current.duration)) Advance();
    }

    private void Advance()
    {
        if (current is not null) pendingActionList.Remove(current);
        current = pendingActionList.Count > 0 ? pendingActionList[0] : null;
        if (current is not null)
        {
            Execute(current);
            return;
        }

        if (enableDebug) Log.Info($"OnEnd, elapsed={timer.Elapsed}");
        IsEnd = true;
    }

    private void Execute(Action action)
    {
        if (action.function == Function.ChangeMenu) ScreenManagerEx.Instance?.PushState(action.stringValue);
        else Log.Error($"Unhandled function {action.function}");
        if (enableDebug) Log.Info($"Execute action={action.function}, value={action.stringValue}, elapsed={timer.Elapsed}");
    }

    private void Continue()
    {
        if (!IsEnd) return;
        Done = true;
        ScreenManagerEx.Instance?.PushState(StartupScene.InfoPanel);
        startUp.Active = true;
        if (character is not null) character.Active = true;
    }

    /// <summary>One of the first pictures.</summary>
    public sealed class Action
    {
        /// <summary>Seconds.</summary>
        public float duration;
        public PlatformType platformFilter;
        public Function function;

        /// <summary>The screen state to show.</summary>
        public string stringValue = "";

        /// <summary>Seconds from the beginning.</summary>
        public float Time { get; internal set; }
    }
}
