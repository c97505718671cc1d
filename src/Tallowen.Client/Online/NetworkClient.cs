using System.Net;
using System.Text;
using LiteNetLib;

namespace Tallowen.Client.Online;

/// <summary>The game's end of the connection, reliable and in order. It opens no port before it is started.</summary>
public sealed class NetworkClient : IDisposable
{
    /// <summary>Pieces of one message; the largest that the online service sends has far fewer.</summary>
    private const int MostPieces = 1024;

    /// <summary>Packets read in one frame: a flood of them can't hold the game up.</summary>
    private const int MostPackets = 256;

    private static readonly ClassLogger Logger = new(typeof(NetworkClient));

    private readonly EventBasedNetListener listener = new();
    private readonly NetManager manager;
    private readonly string networkID;
    private NetPeer? server;

    /// <param name="networkID">Only a server with the same one answers.</param>
    /// <param name="enableIPv6">For a server with such an address.</param>
    public NetworkClient(string networkID, bool enableIPv6)
    {
        this.networkID = networkID;
        manager = new NetManager(listener)
        {
            AutoRecycle = true, IPv6Enabled = enableIPv6, MaxFragmentsCount = MostPieces, MaxPacketPerManualReceive = MostPackets,
        };
        listener.NetworkReceiveEvent += (_, reader, _, _) => Received?.Invoke(reader.GetRemainingBytesSpan());
        listener.PeerConnectedEvent += _ => Logger.Debug("StatusChanged {0}: {1}", Status, "");
        listener.PeerDisconnectedEvent += (_, info) => Logger.Debug("StatusChanged {0}: {1}", Status, info.Reason);
        listener.NetworkErrorEvent += (_, error) => Logger.Debug("{0}", error);
    }

    /// <summary>Takes one frame that has arrived; it is only valid during the call.</summary>
    public delegate void FrameHandler(ReadOnlySpan<byte> frame);

    public event FrameHandler? Received;

    public ConnectionStatus Status => server?.ConnectionState switch
    {
        ConnectionState.Outgoing => ConnectionStatus.Connecting,
        ConnectionState.Connected or ConnectionState.EndPointChange => ConnectionStatus.Connected,
        ConnectionState.ShutdownRequested => ConnectionStatus.Disconnecting,
        _ => ConnectionStatus.Disconnected,
    };

    public void Start()
    {
        if (!manager.IsRunning && !manager.StartInManualMode(0)) Logger.Warn("No port can be opened");
    }

    public void Connect(IPEndPoint endPoint)
    {
        if (manager.IsRunning) server = manager.Connect(endPoint, networkID);
    }

    public void Disconnect(string farewell) => server?.Disconnect(Encoding.UTF8.GetBytes(farewell));

    public void Shutdown()
    {
        manager.Stop();
        server = null;
    }

    /// <summary>Sends one frame; without a connection it is lost.</summary>
    public void Send(ReadOnlySpan<byte> frame) => server?.Send(frame, 0, DeliveryMethod.ReliableOrdered);

    /// <summary>Hands on all that has arrived and sends what is due: the connection lives by the frames of the game.</summary>
    public void Update()
    {
        if (!manager.IsRunning) return;
        manager.PollEvents();
        manager.ManualUpdate(Clock.RealDelta * 1000);
    }

    public void Dispose() => Shutdown();
}
