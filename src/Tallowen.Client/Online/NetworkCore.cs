using System.Net;
using System.Net.Sockets;
using Tallowen.Server;

namespace Tallowen.Client.Online;

/// <summary>The way to the online service: connects, reads what arrives once a frame and hands each message to who reads its id.</summary>
public sealed class NetworkCore : IOnlineConnection, IDisposable
{
    private static readonly ClassLogger Logger = new(typeof(NetworkCore));
    private static readonly Log Log = new(typeof(NetworkCore));

    private IPEndPoint? serverEndPoint;
    private MessageCodec? messageDecoder;

    /// <summary>The host of the game's rules waits for this, online or not.</summary>
    public event Action? Initialized;

    public static NetworkCore Instance => RunningGame.Get<NetworkCore>();

    /// <summary>Null before the network is initialized.</summary>
    public NetworkClient? Client { get; private set; }

    public NetworkMessageHandlers Handlers { get; } = new();

    /// <summary>Only numbers, IPv4 or IPv6: no name is looked up.</summary>
    public static IPAddress GetIPAddress(string address) => IPAddress.Parse(address);

    /// <summary>For play with a server.</summary>
    public void Init(string serverHost, int port)
    {
        var address = GetIPAddress(serverHost);
        var isIPv6 = address.AddressFamily == AddressFamily.InterNetworkV6;
        serverEndPoint = new IPEndPoint(address, port);
        Logger.Info("NetworkCore initialized, server={0}, ipv6={1}", serverEndPoint, isIPv6);
        Init(isIPv6);
    }

    /// <summary>For play without a server.</summary>
    public void Init() => Init(isIPv6: false);

    public void Start()
    {
        Logger.Info("Start Client");
        Client?.Start();
    }

    public void Connect()
    {
        Logger.Info("Client Connect");
        if (serverEndPoint is not null) Client?.Connect(serverEndPoint);
    }

    public void Disconnect()
    {
        Logger.Info("Client Disconnect");
        Client?.Disconnect("Client Disconnect");
    }

    public void Shutdown()
    {
        Logger.Info("Client Shutdown");
        Client?.Shutdown();
    }

    public void GetMessage() => Client?.Update();

    public void Dispose() => Client?.Dispose();

    private void Init(bool isIPv6)
    {
        Client?.Dispose();
        Client = new NetworkClient(OnlineSettings.Instance.NetworkID, isIPv6);
        Client.Received += ProcessDataMessage;
        messageDecoder = new MessageCodec(OnlineSettings.Instance.PublicKey);
        Initialized?.Invoke();
    }

    // Whatever arrives, the next message and the rest of the frame go on.
    private void ProcessDataMessage(ReadOnlySpan<byte> frame)
    {
        BitBuffer message;
        ushort msgType;
        try
        {
            message = messageDecoder!.DecodeMessage(frame);
            msgType = message.ReadUInt16();
        }
        catch (InvalidDataException exception)
        {
            Log.Warning($"A frame of {frame.Length} bytes is dropped: {exception.Message}");
            return;
        }

        if (Handlers.GetHandler(msgType) is not { } handler)
        {
            Logger.Warn("Unhandled data message, type: {0} size: {1} bytes", (ClientServiceMsgType)msgType, message.Content.Length);
            return;
        }

        try
        {
            handler(message);
        }
        catch (Exception exception)
        {
            Log.Error($"Message {(ClientNetworkServiceMsgType)msgType} failed", exception);
        }
    }
}
