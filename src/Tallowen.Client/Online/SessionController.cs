/*
 * Keeps the session state in step with the connection and with the service's answers. Login and
 * Logout check the state, then send a request and start the one time-out; the reply or the
 * time-out settles the state, whichever comes first. The connection controller's events move the
 * state as well: connecting allows a login, disconnecting makes the session invalid, and
 * reconnecting repeats the login if the player was logged in before. OnCreate subscribes to all
 * these events and OnDestroy undoes it.
 */
using Tallowen.Server;

namespace Tallowen.Client.Online;

/// <summary>Logs the player in and out of the online service, and in again after a lost connection.</summary>
public sealed class SessionController : Component, IOnlineSession
{
    private static readonly ClassLogger Logger = new(typeof(SessionController));

    /// <summary>Seconds for an answer.</summary>
    public float timeout = 10;

    private readonly PendingTimeout timeoutTask = new(Logger);
    private ConnectionController? connectionController;
    /// <summary>
    /// Remembers the last successful login across a lost connection; only a successful logout
    /// clears it.
    /// </summary>
    private bool hasLoggedIn;

    public event Action? LoggedIn;

    public event Action? LoggedOut;

    public static SessionController? Instance => Scene.Find<SessionController>();

    /// <summary>
    /// Starts as Invalid, the enum's first value, so Login is refused until the connection reports
    /// itself.
    /// </summary>
    public SessionState CurrentState { get; private set; }

    /// <summary>
    /// Counts attempts, not successes, and includes those made after a reconnection.
    /// </summary>
    public int LoginCount { get; private set; }

    public void Login()
    {
        // A login under way counts as done, so a second call sends nothing. LoggingOut is let
        // through to DoLogin.
        if (CurrentState is SessionState.Login or SessionState.LoggingIn) Logger.Warn("Already login");
        else if (CurrentState == SessionState.Invalid) Logger.Warn("Login failed. invalid state {0}", CurrentState);
        else DoLogin();
    }

    public void Logout()
    {
        if (CurrentState is SessionState.Logout or SessionState.LoggingOut) Logger.Warn("Already logout");
        else if (CurrentState == SessionState.Invalid) Logger.Warn("Logout failed. invalid state {0}", CurrentState);
        else DoLogout();
    }

    protected override void OnCreate()
    {
        ClientNetworkService.Instance.ReplyLoginEvent += OnLogin;
        ClientNetworkService.Instance.ReplyLogoutEvent += OnLogout;
        connectionController = Owner.Get<ConnectionController>();
        // Without a connection controller beside it only the replies are heard, and OnDestroy has
        // only those to remove.
        if (connectionController is null) return;
        connectionController.Connected += OnConnected;
        connectionController.Disconnected += OnDisconnected;
        connectionController.Reconnected += OnReconnected;
    }

    protected override void OnDestroy()
    {
        ClientNetworkService.Instance.ReplyLoginEvent -= OnLogin;
        ClientNetworkService.Instance.ReplyLogoutEvent -= OnLogout;
        if (connectionController is null) return;
        connectionController.Connected -= OnConnected;
        connectionController.Disconnected -= OnDisconnected;
        connectionController.Reconnected -= OnReconnected;
    }

    private void DoLogin()
    {
        Logger.Info("DoLogin");
        // Set before the request goes out, so that a further Login call is turned away while the
        // answer is awaited.
        CurrentState = SessionState.LoggingIn;
        LoginCount++;

        // The service makes an account from one name alone, which is its password too: a random one that is told to nobody else.
        var identifier = Application.InstallationId;
        ClientNetworkService.Instance.ServerService?.Login(identifier, identifier);
        // Started even when ServerService is null and nothing was sent: after 10 seconds by
        // default the state falls back to Logout, and Login can be tried again.
        timeoutTask.Start(timeout, () => OnTimeout("OnLoginTimeout", SessionState.Logout));
    }

    private void DoLogout()
    {
        Logger.Info("DoLogout");
        CurrentState = SessionState.LoggingOut;
        ClientNetworkService.Instance.ServerService?.Logout();
        // With no answer the player still counts as logged in, so the state goes back to Login and
        // LoggedOut isn't raised.
        timeoutTask.Start(timeout, () => OnTimeout("OnLogoutTimeout", SessionState.Login));
    }

    private void OnLogin(LoginResult result)
    {
        Logger.Info("OnLogin: {0}", result);
        // Stopped first, or the time-out would later overwrite the state that this answer sets.
        timeoutTask.Stop();
        if (result != LoginResult.Success)
        {
            CurrentState = SessionState.Logout;
            return;
        }

        CurrentState = SessionState.Login;
        hasLoggedIn = true;
        LoggedIn?.Invoke();
    }

    private void OnLogout(LoginResult result)
    {
        Logger.Info("OnLogout: {0}", result);
        timeoutTask.Stop();
        if (result != LoginResult.Success)
        {
            // A refused logout leaves the session as it was: hasLoggedIn stays set and listeners
            // hear nothing.
            CurrentState = SessionState.Login;
            return;
        }

        CurrentState = SessionState.Logout;
        hasLoggedIn = false;
        LoggedOut?.Invoke();
    }

    private void OnTimeout(string name, SessionState state)
    {
        Logger.Info(name);
        CurrentState = state;
    }

    private void OnConnected()
    {
        Logger.Info("OnConnected");
        CurrentState = SessionState.Logout;
    }

    private void OnDisconnected()
    {
        Logger.Info("OnDisconnected");
        // A time-out still running would replace Invalid with Logout or Login although there is no
        // connection.
        timeoutTask.Stop();
        CurrentState = SessionState.Invalid;
        // Listeners are told of a logout, but hasLoggedIn is left alone so that OnReconnected can
        // log in again.
        LoggedOut?.Invoke();
    }

    private void OnReconnected()
    {
        Logger.Info("OnReconnected");
        if (hasLoggedIn) DoLogin();
        else CurrentState = SessionState.Logout;
    }
}
