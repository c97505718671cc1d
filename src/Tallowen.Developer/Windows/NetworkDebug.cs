/*
 * Shows the states of connection and session and calls their actions from buttons. On start it
 * sets up the network if there is no client yet; from then on each update fetches messages before
 * the window's own update runs.
 */
using Tallowen.Server;

namespace Tallowen.Developer.Windows;

/// <summary>Beside connection and session: shows how they are, and lets them be tried.</summary>
public sealed class NetworkDebug : DebugWindow
{
    public static readonly DeveloperTool Tool = DeveloperTool.Of<NetworkDebug>("Network", static () => Scene.Find<ConnectionController>()?.Owner);

    /// <summary>Used when nobody has prepared the network yet.</summary>
    public string serverHost = "127.0.0.1";
    public int serverPort = 9050;

    private ConnectionController connection = null!;
    private SessionController session = null!;

    protected override string Title => "Network Debug";

    /// <summary>
    /// Both controllers must sit on this window's owner. Tool searches for the connection only, so
    /// the session has to be beside it.
    /// </summary>
    protected override void OnCreate() => (connection, session) = (Owner.Get<ConnectionController>()!, Owner.Get<SessionController>()!);

    protected override void OnStart()
    {
        var network = NetworkCore.Instance;
        // An existing client means that the network is already set up; a second pass would replace
        // the server service and add the handlers again.
        if (network.Client is not null) return;
        network.Init(serverHost, serverPort);
        // The proxy is given the network that was just initialised, and the client's handlers are
        // added to that same network.
        ClientNetworkService.Instance.ServerService = new ServerNetworkServiceProxy(network, OnlineSettings.Instance.PublicKey);
        network.Handlers.AddHandlers(ClientNetworkService.Instance.Handlers);
    }

    protected override void OnUpdate(in FrameTime time)
    {
        // Comes before the base update, so that the window's update follows the messages fetched
        // in this frame.
        NetworkCore.Instance.GetMessage();
        base.OnUpdate(time);
    }

    protected override void Draw(DebugPage page)
    {
        page.Row("Network State");
        page.Text($"{connection.CurrentState}");
        page.Row("Session State");
        page.Text($"{session.CurrentState}");
        page.Row("LocalServerService Mode");
        page.Text($"{LocalServerService.Instance.Mode}");
        page.Row("");
        if (page.Button("Connect")) connection.Connect();
        if (page.Button("Disconnect")) connection.Disconnect();
        if (page.Button("Reconnect")) connection.Reconnect();
        if (page.Button("Login")) session.Login();
        if (page.Button("Logout")) session.Logout();
        // Does nothing when no logger is in the scene.
        if (page.Button("Clear Log")) TextLogger.Instance?.Clear();
    }
}
