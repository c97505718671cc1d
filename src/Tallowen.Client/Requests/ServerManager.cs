using System.Security.Cryptography;
using System.Text;
using Tallowen.Data.Saves;
using Tallowen.Server;

namespace Tallowen.Client.Requests;

/// <summary>Hosts who answers the game's requests, as soon as the network is ready, and lets him work first in each frame of every scene.</summary>
[Order(FrameOrder.LocalServer)]
public sealed class ServerManager : Component
{
    private static readonly Log Log = new(typeof(ServerManager));

    public ServerMode serverMode = ServerMode.LocalServer;

    public static ServerManager? Instance => Scene.Find<ServerManager>();

    /// <summary>Null until the network is ready.</summary>
    public IServer? ServerInstance { get; private set; }

    /// <summary>The host with what keeps the online connection. It has to be there before the login begins.</summary>
    public static SceneObject Build() =>
        new(nameof(ServerManager)) { Components = [new ServerManager(), new ConnectionController(), new SessionController(), new TimeService()] };

    protected override void OnCreate()
    {
        Scene.Keep(Owner);
        NetworkCore.Instance.Initialized += Init;
        Application.Quitting += Shutdown;
    }

    protected override void OnDestroy()
    {
        NetworkCore.Instance.Initialized -= Init;
        Application.Quitting -= Shutdown;
    }

    protected override void OnFrameBegin(in FrameTime time) => ServerInstance?.Update();

    private void Init()
    {
        // A later login finds the rules and the player's documents as they are.
        if (ServerInstance is not null) return;
        if (serverMode == ServerMode.LocalServer) HostRules();
        else if (serverMode == ServerMode.RemoteServer) HostRemote();
        else Log.Error("Unknown server mode");
    }

    private void HostRules()
    {
        var requests = new ServerNetworkServiceProxy(NetworkCore.Instance, OnlineSettings.Instance.PublicKey);
        DatabaseService.Instance.DataFolder = Application.DataFolder;
        var server = new LocalServer(new()
        {
            Client = ClientService.Instance,
            Connection = NetworkCore.Instance,
            OnlineRequests = requests,
            OnlineEvents = ClientNetworkService.Instance,
            Session = SessionController.Instance,
            Analytics = AnalyticsManager.Instance,
            AnalyticsUserID = Anonymous(Application.InstallationId),
            Ads = Scene.Find<IAdProvider>(),
            Follow = ClickGuard.Instance.Follow,
        });
        server.Init();
        ServerInstance = server;
        ClientNetworkService.Instance.ServerService = requests;
        ClientService.Instance.ServerService = server.Requests;
        NetworkCore.Instance.Handlers.AddHandlers(ClientNetworkService.Instance.Handlers);
    }

    private void HostRemote()
    {
        var codec = new MessageCodec(OnlineSettings.Instance.PublicKey);
        var server = new RemoteServer(
            NetworkCore.Instance,
            message => ClickGuard.Instance.Follow(() => NetworkCore.Instance.Client!.Send(codec.EncodeMessage(message)))());
        ServerInstance = server;
        ClientService.Instance.ServerService = server.Requests;
        NetworkCore.Instance.Handlers.AddHandlers(ClientService.Instance.Handlers);
    }

    /// <summary>The installation's own name opens the player's online account.</summary>
    private static string Anonymous(string name) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(name)))[..32];

    private void Shutdown()
    {
        if (ServerInstance is not null) Application.HoldQuit(ServerInstance.Shutdown());
    }
}
