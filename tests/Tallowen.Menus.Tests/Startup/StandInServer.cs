/*
 * Plays the server's side of the online protocol over LiteNetLib, driven by the game's frames. An
 * incoming frame passes through Receive, which decodes it, to Take, which notes the request and
 * replies by Send. Replies and pushed messages go to the first connected peer, so a client must be
 * connected before anything is sent. Accounts are held in memory and last as long as the
 * component.
 */
using System.Net;
using LiteNetLib;

namespace Tallowen.Menus.Tests.Startup;

/// <summary>A small online service on this machine, over real UDP; it works in the frames of the game that it is added to.</summary>
internal sealed class StandInServer : Component
{
    public const string NetworkID = "test-service";
    public const string Key = "sesame7";

    private static readonly Log Log = new(typeof(StandInServer));

    private readonly EventBasedNetListener listener = new();
    private readonly NetManager manager;
    private readonly MessageCodec decoder = new(Key);
    private readonly MessageCodec encoder = new(Key);
    private readonly HashSet<string> accounts = [];

    public StandInServer()
    {
        // With AutoRecycle the reader goes back to its pool after the event, so Receive has to use
        // up the span within the handler.
        manager = new NetManager(listener) { AutoRecycle = true };
        // A peer whose connection key differs from NetworkID is turned away.
        listener.ConnectionRequestEvent += request => request.AcceptIfKey(NetworkID);
        listener.NetworkReceiveEvent += (_, reader, _, _) => Receive(reader.GetRemainingBytesSpan());
        // Manual mode starts no threads of its own, so nothing is received or sent unless
        // OnFrameBegin runs. Port 0 takes a free port, which Port then reports.
        manager.StartInManualMode(IPAddress.Loopback, IPAddress.IPv6Loopback, 0);
    }

    public int Port => manager.LocalPort;

    public int version = 1;

    /// <summary>Takes requests and answers none.</summary>
    public bool isSilent;

    /// <summary>All requests, with their names.</summary>
    public List<ServerNetworkServiceMsgType> Requests { get; } = [];

    public PlatformInfo? Platform { get; private set; }

    /// <summary>
    /// Writes the type as the first 16 bits and the body after it, the same layout that Take reads
    /// from requests. The body must write its fields in the order in which the client reads them.
    /// </summary>
    public void Send(ClientNetworkServiceMsgType type, Action<BitBuffer>? write = null)
    {
        var message = new BitBuffer();
        message.Write((ushort)type);
        write?.Invoke(message);
        SendFrame(encoder.EncodeMessage(message));
    }

    /// <summary>Sends bytes that may be no message at all.</summary>
    public void SendFrame(ReadOnlySpan<byte> frame) => manager.FirstPeer!.Send(frame, 0, DeliveryMethod.ReliableOrdered);

    public void DropAll() => manager.DisconnectAll();

    /// <summary>
    /// PollEvents raises the handlers here, so requests are handled within the game's own frame.
    /// ManualUpdate counts in milliseconds, so a frame of 0.02 seconds is passed as 20.
    /// </summary>
    protected override void OnFrameBegin(in FrameTime time)
    {
        manager.PollEvents();
        manager.ManualUpdate(time.RealDelta * 1000);
    }

    protected override void OnDestroy() => manager.Stop();

    /// <summary>A bad frame is dropped, and the next one is heard.</summary>
    private void Receive(ReadOnlySpan<byte> frame)
    {
        try
        {
            // Take stands inside the try as well, so a frame that decodes but throws
            // InvalidDataException while its fields are read is dropped too.
            Take(decoder.DecodeMessage(frame));
        }
        catch (InvalidDataException exception)
        {
            Log.Warning($"A frame of {frame.Length} bytes is dropped: {exception.Message}");
        }
    }

    private void Take(BitBuffer message)
    {
        var type = (ServerNetworkServiceMsgType)message.ReadUInt16();
        // Noted before the check for silence, so a test can see what was asked even if no answer
        // goes out. Types without a case below are noted as well and get no reply.
        Requests.Add(type);
        if (isSilent) return;
        switch (type)
        {
            case ServerNetworkServiceMsgType.GetServerVersion:
                Send(ClientNetworkServiceMsgType.ReplyGetServerVersion, reply => reply.Write(version));
                break;
            case ServerNetworkServiceMsgType.Login:
                // A name is known only after CreateAccount has brought it: the first login with
                // "A" gets InvalidUsername, and after the account is made the same login gets
                // Success.
                var result = accounts.Contains(message.ReadString()) ? LoginResult.Success : LoginResult.InvalidUsername;
                Send(ClientNetworkServiceMsgType.ReplyLogin, reply => reply.Write((int)result));
                break;
            case ServerNetworkServiceMsgType.CreateAccount:
                accounts.Add(message.ReadString());
                Send(ClientNetworkServiceMsgType.ReplyCreateAccount, reply =>
                {
                    // The result goes before the user ID. The ID is the same for each account and
                    // agrees with the one in the account data below.
                    reply.Write((int)AccountResult.Success);
                    reply.Write("1001");
                });
                break;
            // Nothing is sent back; the object is only kept for the test to read.
            case ServerNetworkServiceMsgType.SetPlatformInfo:
                Platform = message.ReadObject<PlatformInfo>();
                break;
            case ServerNetworkServiceMsgType.GetAccountData:
                Send(ClientNetworkServiceMsgType.PushAccountData, new AccountMessage { UserID = "1001", Username = "Ren", Icon = "" }.Serialize);
                break;
            case ServerNetworkServiceMsgType.GetMailboxData:
                // The two mails differ in SendDate: the first keeps the default, the second has
                // one set. Each dictionary key repeats the MailID of its mail.
                var mailbox = new MailboxMessage();
                mailbox.Inbox.Add(5, new MailMessage { MailID = 5, Type = MailType.System, Title = "Hello" });
                mailbox.Inbox.Add(6, new MailMessage { MailID = 6, Type = MailType.System, Title = "Later", SendDate = new DateTime(2030, 1, 1) });
                Send(ClientNetworkServiceMsgType.PushMailboxData, mailbox.Serialize);
                break;
        }
    }
}
