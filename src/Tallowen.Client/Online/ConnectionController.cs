/*
 * Drives NetworkCore through connecting, losing and regaining the service, and reports each
 * outcome as an event. OnUpdate compares the client's status with lastStatus once a frame and
 * passes changes to OnConnected or OnDisconnected, which decide by CurrentState what the change
 * means. Connect and DoReconnection each start the one shared timeout, with different callbacks:
 * the first gives up at once, the second tries again while RetryConnection allows it.
 */
namespace Tallowen.Client.Online;

/// <summary>
/// Keeps the connection to the online service: each attempt has its time, a lost connection is taken up again,
/// a minimised game lets go of it.
/// </summary>
public sealed class ConnectionController : Component
{
    private static readonly ClassLogger Logger = new(typeof(ConnectionController));

    /// <summary>Seconds for each attempt.</summary>
    public float connectTimeout = 5;

    /// <summary>Attempts to get a lost connection back.</summary>
    public int connectRetry = 3;

    private readonly PendingTimeout timeout = new(Logger);
    /// <summary>
    /// The client status that OnUpdate handled last; only a difference from it triggers a reaction.
    /// </summary>
    private ConnectionStatus lastStatus;
    private int counter;
    private bool enableReconnect;
    /// <summary>
    /// Set by the first successful connection and not cleared afterwards, so pauses before that
    /// leave the network alone.
    /// </summary>
    private bool connectedFlag;

    public event Action? Connected;

    /// <summary>
    /// Disconnect does not raise this itself; its callers do, or OnUpdate when it notices the
    /// changed status.
    /// </summary>
    public event Action? Disconnected;

    public event Action? Reconnected;

    /// <summary>The attempt that <see cref="Connect"/> began has failed.</summary>
    public event Action? ConnectionTimeout;

    /// <summary>
    /// Raised when the retries are used up, or when ConnectAgain finds no network.
    /// </summary>
    public event Action? ReconnectionFailed;

    public static ConnectionController? Instance => Scene.Find<ConnectionController>();

    public NetworkState CurrentState { get; private set; }

    /// <summary>Whether a lost connection would be taken up again.</summary>
    public bool RetryConnection => enableReconnect && counter < connectRetry;

    /// <summary>The player has begun offline: <see cref="Reconnect"/> does nothing then.</summary>
    public bool DisableNetwork { get; set; }

    /// <summary>Begins an attempt; false when this machine has no network.</summary>
    public bool Connect()
    {
        Logger.Info("Connect to server");
        if (!Application.IsOnline)
        {
            Logger.Debug("Internet is not reachable");
            return false;
        }

        // Forgets the status of an earlier connection, so that the new Connected counts as a
        // change in OnUpdate.
        lastStatus = ConnectionStatus.Disconnected;
        CurrentState = NetworkState.Connecting;
        enableReconnect = true;
        // Start must come first: the client ignores Connect while it is not running, and
        // Disconnect shuts it down.
        NetworkCore.Instance.Start();
        NetworkCore.Instance.Connect();
        timeout.Start(connectTimeout, OnConnectionTimeout);
        return true;
    }

    public void Disconnect()
    {
        Logger.Info("Disconnect from server");
        timeout.Stop();
        CurrentState = NetworkState.Disconnected;
        // Without this, the status change that OnUpdate sees afterwards would start a
        // reconnection.
        enableReconnect = false;
        NetworkCore.Instance.Disconnect();
        NetworkCore.Instance.Shutdown();
    }

    /// <summary>Ends the connection and begins anew.</summary>
    public void Reconnect()
    {
        if (DisableNetwork) return;
        Disconnect();
        Disconnected?.Invoke();
        ConnectAgain();
    }

    protected override void OnCreate() => Application.PauseChanged += OnPause;

    protected override void OnDestroy() => Application.PauseChanged -= OnPause;

    protected override void OnUpdate(in FrameTime time)
    {
        if (NetworkCore.Instance.Client is not { } client || client.Status == lastStatus) return;
        lastStatus = client.Status;
        if (lastStatus == ConnectionStatus.Disconnected) OnDisconnected();
        else if (lastStatus == ConnectionStatus.Connected) OnConnected();
    }

    private void ConnectAgain()
    {
        if (Connect())
        {
            // Overwrites the Connecting set by Connect, so success raises Reconnected. The timer
            // is still the one from Connect, so running out raises ConnectionTimeout and is not
            // retried here.
            CurrentState = NetworkState.Reconnecting;
            return;
        }

        CurrentState = NetworkState.Disconnected;
        ReconnectionFailed?.Invoke();
    }

    private void OnConnected()
    {
        Logger.Info("OnConnected");
        timeout.Stop();
        connectedFlag = true;
        counter = 0;
        // Kept before it is overwritten, since it decides which event is raised.
        var before = CurrentState;
        CurrentState = NetworkState.Connected;
        if (before == NetworkState.Reconnecting) Reconnected?.Invoke();
        else if (before == NetworkState.Connecting) Connected?.Invoke();
    }

    private void OnDisconnected()
    {
        Logger.Info("OnDisconnected");
        if (CurrentState == NetworkState.Connecting)
        {
            // Turned away: waiting longer brings nothing.
            timeout.Stop();
            OnConnectionTimeout();
            return;
        }

        // An attempt to get back has its own time.
        if (CurrentState == NetworkState.Reconnecting) return;
        CurrentState = NetworkState.Disconnected;
        Disconnected?.Invoke();
        if (!RetryConnection) return;
        counter = 0;
        DoReconnection();
    }

    private void DoReconnection()
    {
        Logger.Info("DoReconnection: counter={0}", counter);
        // Drops the peer but leaves the client running, so no Start is needed before the next
        // Connect.
        NetworkCore.Instance.Disconnect();
        NetworkCore.Instance.Connect();
        CurrentState = NetworkState.Reconnecting;
        timeout.Start(connectTimeout, OnReconnectionTimeout);
    }

    private void OnConnectionTimeout()
    {
        Logger.Info("OnConnectionTimeout");
        CurrentState = NetworkState.Disconnected;
        ConnectionTimeout?.Invoke();
    }

    private void OnReconnectionTimeout()
    {
        Logger.Info("OnReconnectionTimeout");
        CurrentState = NetworkState.Disconnected;
        // With connectRetry at 3, attempts run with counter 0, 1 and 2; the third timeout makes it
        // 3 and ends them, after about 15 seconds at 5 each.
        counter++;
        if (RetryConnection)
        {
            DoReconnection();
            return;
        }

        Logger.Info("Retry connection ended.");
        ReconnectionFailed?.Invoke();
    }

    private void OnPause(bool paused)
    {
        if (!connectedFlag) return;
        Logger.Debug("Pause {0}", paused);
        if (paused)
        {
            Disconnect();
            Disconnected?.Invoke();
        }
        else
        {
            ConnectAgain();
        }
    }
}
