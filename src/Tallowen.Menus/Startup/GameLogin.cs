using Tallowen.Server;

namespace Tallowen.Menus.Startup;

/// <summary>
/// Brings the player into the game: starts the rules and the mirrors, then logs in to the online service if there is one.
/// Whatever goes wrong there, he plays offline.
/// </summary>
public sealed class GameLogin : BindableComponent, ITask
{
    public const string ServerIndexKey = "Tallowen.ServerIndex";

    private const int StateCount = 6;
    private const float NetworkTimeout = 10;

    private static readonly ClassLogger Logger = new(typeof(GameLogin));
    private static readonly Log Log = new(typeof(GameLogin));

    /// <summary>The online service must know the same version.</summary>
    public int clientVersion = 1;
    public string messageBoxName = ScreenStates.GeneralTextMessagebox;

    /// <summary>Switched on with the login.</summary>
    public SceneObject? store;

    /// <summary>Is told the next scene.</summary>
    public SceneLoadingTask? loadingTask;

    private readonly PendingTimeout timeoutTask = new(Logger);
    private State currentState;
    private bool isNoticeOpen;

    /// <summary>The steps of the login.</summary>
    public enum State
    {
        ChooseServer,
        ConnectToServer,
        CheckVersion,
        TryLogin,
        CreateAccount,
        EnterGame,
    }

    public float Progress => IsDone ? 1 : (float)currentState / StateCount;

    public bool IsDone { get; private set; }

    public State CurrentState => currentState;

    /// <summary>Names to choose a server from.</summary>
    public List<string> ServerList { get; set => SetProperty(ref field, value); } = [];

    public bool EnableServerList { get; set => SetProperty(ref field, value); }

    public int ServerIndex
    {
        get => Preferences.GetInt(ServerIndexKey);
        set
        {
            if (ServerIndex == value) return;
            Preferences.Set(ServerIndexKey, value);
            Preferences.Save();
            NotifyPropertyChanged();
        }
    }

    public void StartTask()
    {
        if (store is not null) store.Active = true;
        StartRoutine(LogIn());
    }

    protected override void OnCreate()
    {
        BindingManager.Instance.AddSource(this, nameof(GameLogin));
        var online = ClientNetworkService.Instance;
        online.ReplyLoginEvent += OnLogin;
        online.ReplyCreateAccountEvent += OnAccountCreated;
        online.ReplyGetServerVersionEvent += OnServerVersion;
        ClientService.Instance.ReplyGetTriggerTutorialStateEvent += OnTutorialState;
    }

    protected override void OnDestroy()
    {
        timeoutTask.Stop();
        BindingManager.Instance.RemoveSource(this);
        var online = ClientNetworkService.Instance;
        online.ReplyLoginEvent -= OnLogin;
        online.ReplyCreateAccountEvent -= OnAccountCreated;
        online.ReplyGetServerVersionEvent -= OnServerVersion;
        ClientService.Instance.ReplyGetTriggerTutorialStateEvent -= OnTutorialState;
        if (ConnectionController.Instance is { } connection) Leave(connection);
    }

    // The inventory comes first: the player's choice of hero finds him in it.
    private IEnumerator<Wait> LogIn()
    {
        currentState = State.ConnectToServer;
        if (!StartRules(out var isOnline)) yield break;
        yield return Wait.Frame;
        GameDataManager.GetInstance();
        yield return Wait.Frame;
        var rules = ClientService.Instance.ServerService;
        rules.GetInventoryData();
        yield return Wait.Frame;
        rules.GetPlayerData();
        yield return Wait.Frame;
        rules.GetStateData();
        yield return Wait.Frame;
        if (!isOnline || !Connect()) PlayOffline();
    }

    /// <summary>False when the game's own tables can't be read, without which nobody can play.</summary>
    private bool StartRules(out bool isOnline)
    {
        isOnline = false;
        try
        {
            isOnline = InitNetwork(MasterServer.Instance?.currentConfig ?? new());
            return true;
        }
        catch (Exception exception) when (exception is InvalidDataException or BrokenTableException)
        {
            LastNotice.Show(messageBoxName, "游戏文件损坏", $"游戏数据无法读取，请重新安装游戏。\n{exception.Message.Split(", line")[0]}", exception.Message);
            return false;
        }
    }

    /// <summary>False when the game goes on without a server.</summary>
    private static bool InitNetwork(MasterServer.Config config)
    {
        if (config.enableGameServer)
        {
            try
            {
                NetworkCore.Instance.Init(config.gameServer ?? "", config.gameServerPort);
                return true;
            }
            catch (Exception exception) when (exception is FormatException or ArgumentOutOfRangeException)
            {
                Log.Warning($"{config.gameServer}:{config.gameServerPort} is no address of a server");
            }
        }

        NetworkCore.Instance.Init();
        return false;
    }

    private bool Connect()
    {
        if (ConnectionController.Instance is not { } connection) return false;
        connection.Connected += OnConnected;
        connection.Disconnected += PlayOffline;
        connection.ConnectionTimeout += OnConnectionTimeout;
        return connection.Connect();
    }

    private void Leave(ConnectionController connection)
    {
        connection.Connected -= OnConnected;
        connection.Disconnected -= PlayOffline;
        connection.ConnectionTimeout -= OnConnectionTimeout;
    }

    private void OnConnected()
    {
        currentState = State.CheckVersion;
        ClientNetworkService.Instance.ServerService?.GetServerVersion();
        timeoutTask.Start(NetworkTimeout, () =>
        {
            Logger.Info("Network Timeout");
            PlayOffline();
        });
    }

    private void OnConnectionTimeout()
    {
        Logger.Info("Connection Timeout");
        PlayOffline();
    }

    private void OnServerVersion(int versionCode)
    {
        if (currentState != State.CheckVersion || isNoticeOpen) return;
        if (versionCode == clientVersion)
        {
            currentState = State.TryLogin;
            SessionController.Instance?.Login();
            return;
        }

        if (IMessageBoxes.Instance is not { } boxes)
        {
            PlayOffline();
            return;
        }

        isNoticeOpen = true;
        boxes.Open(messageBoxName, new MessageBoxArgs
        {
            titleText = "版本更新提示",
            messageText = "请更新游戏到最新版本",
            yesText = "离线模式",
            noText = "退出游戏",
            resultCallback = OnNoticeAnswered,
        });
    }

    private void OnNoticeAnswered(MessageBoxResult result)
    {
        isNoticeOpen = false;
        if (result == MessageBoxResult.No) Application.Quit();
        else PlayOffline();
        IMessageBoxes.Instance?.Close(messageBoxName, isCallback: true);
    }

    private void OnLogin(LoginResult result)
    {
        if (currentState != State.TryLogin) return;
        if (result == LoginResult.Success)
        {
            ClientNetworkService.Instance.ServerService?.SetPlatformInfo(
                new PlatformInfo { channelID = SystemUtility.Instance.GetChannelID(), devicePlatform = DevicePlatform.Android });
            EnterGame();
        }
        else if (result == LoginResult.InvalidUsername)
        {
            Log.Info("Create new account");
            currentState = State.CreateAccount;
            ClientNetworkService.Instance.ServerService?.CreateAccount(Application.InstallationId);
        }
        else
        {
            Log.Warning($"Login failed {result}");
            PlayOffline();
        }
    }

    private void OnAccountCreated(AccountResult result, string userID)
    {
        if (currentState != State.CreateAccount) return;
        if (result == AccountResult.Success)
        {
            currentState = State.TryLogin;
            SessionController.Instance?.Login();
            return;
        }

        Log.Warning($"Create account failed {result}");
        PlayOffline();
    }

    /// <summary>The way out of everything that can go wrong; it is taken once.</summary>
    private void PlayOffline()
    {
        if (currentState == State.EnterGame) return;
        currentState = State.EnterGame;
        if (ConnectionController.Instance is { } connection)
        {
            Leave(connection);
            connection.DisableNetwork = true;
            connection.Disconnect();
        }

        LocalServerService.Instance.BeginGame();
        EnterGame();
        if (!isNoticeOpen) return;
        isNoticeOpen = false;
        IMessageBoxes.Instance?.Close(messageBoxName, isCallback: false);
    }

    private void EnterGame()
    {
        currentState = State.EnterGame;
        timeoutTask.Stop();
        if (IMenuGuide.Instance is { } guide)
        {
            guide.Init();
            return;
        }

        ClientService.Instance.ServerService.GetTutorialState();
        ClientService.Instance.ServerService.GetTriggerTutorialState();
    }

    private void OnTutorialState(uint triggerState)
    {
        if (IsDone || currentState != State.EnterGame) return;
        if (loadingTask is not null) loadingTask.sceneName = ScreenStack.MainMenu;
        IsDone = true;
    }
}
