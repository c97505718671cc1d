namespace Tallowen.Client.Boxes;

/// <summary>Opens and closes the message boxes of the scene by their names, at once or one after another.</summary>
[Order(FrameOrder.Screens)]
public sealed class MessageBoxManager : Component, IMessageBoxes
{
    /// <summary>Boxes that wait for their turn go on waiting; others can still be opened.</summary>
    public bool pasue;

    /// <summary>Panels open in <see cref="ScreenManagerEx"/>, by their names; otherwise in the plainer <see cref="ScreenManager"/>.</summary>
    public bool useEx = true;
    public SceneObject[] messageBoxList = [];

    private static readonly Log Log = new(typeof(MessageBoxManager));

    private readonly List<MessageBoxPendingItem> messageBoxPendingList = [];
    private readonly List<(string Name, MessageBoxArgs Args)> nextFrame = [];
    private readonly Dictionary<string, MessageBoxItem> nameDictionary = [];
    private MessageBoxPendingItem? curPendingMsgBoxItem;
    private bool isClosing;

    public static MessageBoxManager? Instance => Scene.Find<MessageBoxManager>(Log, "Can not find MessageBoxManager instance");

    /// <summary>The box that was opened last; empty once it was closed by its name.</summary>
    public string CurrentOpenMSG { get; private set; } = "";

    /// <summary>The box that lies over all others, whoever opened it last; empty when none can be seen.</summary>
    public string TopBox
    {
        get
        {
            if (!useEx) return CurrentOpenMSG;
            var (top, index) = ("", -1);
            foreach (var (name, item) in nameDictionary)
                if (item.Panel.Index > index && ScreenManagerEx.Instance?.GetPanelItem(item.Panel) is { opened: true }) (top, index) = (name, item.Panel.Index);
            return top;
        }
    }

    /// <summary>A box can be seen; another screen may have taken the last one with it.</summary>
    public bool IsShowing => TopBox.Length > 0;

    /// <summary>Shows a box. Asked for while the menus change, it opens when they have.</summary>
    public void Open(string messageBoxName, MessageBoxArgs args)
    {
        if (!nameDictionary.TryGetValue(messageBoxName, out var item))
        {
            Log.Error($"Invalid message box name {messageBoxName}");
            return;
        }

        // The same box again, asked for while it closes: its model has to end first.
        if (useEx && ScreenManagerEx.Instance is { } screens && (screens.IsSwitching || screens.GetPanelItem(item.Panel) is { IsClosing: true }))
        {
            nextFrame.Add((messageBoxName, args));
            return;
        }

        item.resultCallback = args.resultCallback;
        Show(item.ViewModel, args);
        CurrentOpenMSG = messageBoxName;
        item.OnOpenState();
        if (useEx) ScreenManagerEx.Instance?.OpenPanel(messageBoxName);
        else ScreenManager.Instance?.OpenPanel(item.Panel);
    }

    public void Close(string messageBoxName, bool isCallback)
    {
        if (!nameDictionary.TryGetValue(messageBoxName, out var item))
        {
            Log.Error($"Invalid message box name {messageBoxName}");
            return;
        }

        nextFrame.RemoveAll(next => next.Name == messageBoxName);
        if (isCallback) item.TakeCallback()?.Invoke(MessageBoxResult.Cancel);
        item.OnCloseState();
        CurrentOpenMSG = "";
        ClosePanel(item);
    }

    /// <summary>Opens the box when all that wait with a lower number have been closed.</summary>
    public void PendingOpen(string? messageBoxName, MessageBoxArgs args, int priority)
    {
        if (!string.IsNullOrEmpty(messageBoxName)) messageBoxPendingList.Add(new(messageBoxName, args, priority));
    }

    /// <summary>Closes a box that had waited for its turn, and lets the next one come.</summary>
    public void ClosePending(string messageBoxName, bool isCallback)
    {
        Close(messageBoxName, isCallback);
        if (curPendingMsgBoxItem?.MessageBoxName == messageBoxName) EndPending();
    }

    public void CloseCurrentMessagebox(bool isCallback)
    {
        if (CurrentOpenMSG.Length == 0) return;
        if (curPendingMsgBoxItem is { } pending) ClosePending(pending.MessageBoxName, isCallback);
        else Close(CurrentOpenMSG, isCallback);
    }

    /// <summary>The box of this name, or null when the scene has none.</summary>
    public MessageBoxItem? GetMessageBoxItem(string name) => nameDictionary.GetValueOrDefault(name);

    public void RegisterStateEvent(string name, Action? open, Action? close)
    {
        if (FindState(name) is not { } item) return;
        item.OpenState += open;
        item.CloseState += close;
    }

    public void UnregisterStateEvent(string name, Action? open, Action? close)
    {
        if (FindState(name) is not { } item) return;
        item.OpenState -= open;
        item.CloseState -= close;
    }

    protected override void OnCreate()
    {
        foreach (var panel in messageBoxList)
        {
            panel.Active = false;
            nameDictionary.Add(panel.Name, new MessageBoxItem(panel));
        }
    }

    protected override void OnStart()
    {
        foreach (var item in nameDictionary.Values)
        {
            if (item.Panel.Get<IDataContext>() is not { } context)
            {
                Log.Error("MessageBox need data context");
                return;
            }

            context.Source = item.ViewModel;
            item.ViewModel.ClosingCallback = OnClosing;
            item.ViewModel.Owner = item;
            if (useEx && ScreenManagerEx.Instance?.GetPanelItem(item.Panel) is { } panel) panel.Closed += () => OnPanelClosed(item);
        }
    }

    protected override void OnUpdate(in FrameTime time)
    {
        if (nextFrame.Count > 0)
        {
            var due = nextFrame.ToArray();
            nextFrame.Clear();
            foreach (var (name, args) in due) Open(name, args);
        }

        if (pasue || messageBoxPendingList.Count == 0 || curPendingMsgBoxItem is not null) return;
        messageBoxPendingList.Sort();
        var next = curPendingMsgBoxItem = messageBoxPendingList[0];
        Open(next.MessageBoxName, next.Args);
        ClickGuard.Instance.Startle();

        // Nobody could ever close it.
        if (!nameDictionary.ContainsKey(next.MessageBoxName)) EndPending();
    }

    private static void Show(MessageBoxViewModel box, MessageBoxArgs args)
    {
        box.TitleText = args.titleText;
        box.MessageText = args.messageText;
        box.YesText = args.yesText;
        box.NoText = args.noText;
        box.FrameBgName = args.frameBgName;
        box.IconBgName = args.iconBgName;
        box.IconName = args.iconName;
        box.Level = args.level;
        box.Count = args.count;
        box.IconObjectName = args.iconObjectName;
        box.IconObjectDesc = args.iconObjectDesc;
    }

    private void OnClosing(object? owner, MessageBoxResult result)
    {
        if (owner is not MessageBoxItem item || item.TakeCallback() is not { } callback) return;
        ClosePanel(item);
        callback(result);
    }

    private void ClosePanel(MessageBoxItem item)
    {
        isClosing = true;
        if (useEx) ScreenManagerEx.Instance?.ClosePanel(item.Panel.Name);
        else ScreenManager.Instance?.ClosePanel(item.Panel);
        isClosing = false;
    }

    /// <summary>A change of the menus has closed it: the next one must not wait for ever.</summary>
    private void OnPanelClosed(MessageBoxItem item)
    {
        if (!isClosing && curPendingMsgBoxItem?.MessageBoxName == item.Panel.Name) EndPending();
    }

    private void EndPending()
    {
        messageBoxPendingList.Remove(curPendingMsgBoxItem!);
        curPendingMsgBoxItem = null;
    }

    private MessageBoxItem? FindState(string name)
    {
        if (nameDictionary.TryGetValue(name, out var item)) return item;
        Log.Error($"Unknown panel state {name}");
        return null;
    }
}
