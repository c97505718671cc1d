/*
 * Implements the requests to the online service by building a BitBuffer, encoding it and handing
 * it to the network client. A public method picks the id and passes its arguments to a Send
 * overload or to SendRecord; those with several loose arguments write them by hand. All paths
 * start in CreateMessage and end in SendMessage. Nothing is returned, since answers don't come
 * back through this class.
 */
using Tallowen.Server;

namespace Tallowen.Client.Online;

/// <summary>Turns each request to the online service into one message: its id, then its arguments in order.</summary>
public sealed class ServerNetworkServiceProxy(NetworkCore network, string key) : IServerNetworkService
{
    /// <summary>
    /// One codec, made from the key at construction, serves all requests of this proxy.
    /// </summary>
    private readonly MessageCodec messageEncoder = new(key);

    public void CreateAccount(string deviceID) => Send(ServerNetworkServiceMsgType.CreateAccount, deviceID);

    public void Login(string username, string password)
    {
        // The order of the writes is the message's layout: user name before password. Swapping
        // them would still compile, as both are strings.
        var message = CreateMessage(ServerNetworkServiceMsgType.Login);
        message.Write(username);
        message.Write(password);
        SendMessage(message);
    }

    public void Logout() => Send(ServerNetworkServiceMsgType.Logout);

    public void GetServerVersion() => Send(ServerNetworkServiceMsgType.GetServerVersion);

    public void SetUsername(string username) => Send(ServerNetworkServiceMsgType.SetUsername, username);

    public void SetUserIcon(string icon) => Send(ServerNetworkServiceMsgType.SetUserIcon, icon);

    public void SetPlayerLevel(int level) => Send(ServerNetworkServiceMsgType.SetPlayerLevel, level);

    public void SetDeviceToken(string deviceToken) => Send(ServerNetworkServiceMsgType.SetDeviceToken, deviceToken);

    public void SetPlatformInfo(PlatformInfo info) => SendRecord(ServerNetworkServiceMsgType.SetPlatformInfo, info);

    public void GetAccountData() => Send(ServerNetworkServiceMsgType.GetAccountData);

    public void GetGameStateData() => Send(ServerNetworkServiceMsgType.GetGameStateData);

    public void GetMailboxData() => Send(ServerNetworkServiceMsgType.GetMailboxData);

    public void GetSocialData() => Send(ServerNetworkServiceMsgType.GetSocialData);

    public void ReadMail(int mailID) => Send(ServerNetworkServiceMsgType.ReadMail, mailID);

    public void ClaimMailReward(int mailID) => Send(ServerNetworkServiceMsgType.ClaimMailReward, mailID);

    public void StartLadderTournament() => Send(ServerNetworkServiceMsgType.StartLadderTournament);

    public void EndLadderTournament(LadderTournamentEndMessage message) => SendRecord(ServerNetworkServiceMsgType.EndLadderTournament, message);

    public void GetLadderRank() => Send(ServerNetworkServiceMsgType.GetLadderRank);

    public void GetLadderLeaderboard(LadderTournamentGroup group, long start, long end)
    {
        var message = CreateMessage(ServerNetworkServiceMsgType.GetLadderLeaderboard);
        // The enum goes out as an int, so its numeric values are part of the message; start and
        // end follow as longs.
        message.Write((int)group);
        message.Write(start);
        message.Write(end);
        SendMessage(message);
    }

    public void GetNoticeboard() => Send(ServerNetworkServiceMsgType.GetNoticeboard);

    public void RedeemGift(string code) => Send(ServerNetworkServiceMsgType.RedeemGift, code);

    public void SendServiceMail(ServiceMailMessage mail) => SendRecord(ServerNetworkServiceMsgType.SendServiceMail, mail);

    private static BitBuffer CreateMessage(ServerNetworkServiceMsgType type)
    {
        // The id is written first, cast to ushort, so that it comes before any argument; callers
        // only append.
        var message = new BitBuffer();
        message.Write((ushort)type);
        return message;
    }

    private void Send(ServerNetworkServiceMsgType type) => SendMessage(CreateMessage(type));

    private void Send(ServerNetworkServiceMsgType type, string text)
    {
        var message = CreateMessage(type);
        message.Write(text);
        SendMessage(message);
    }

    /// <summary>
    /// The overload is chosen by the argument's type; a long, for instance, fits none of them and
    /// has to be written by hand as in GetLadderLeaderboard.
    /// </summary>
    private void Send(ServerNetworkServiceMsgType type, int number)
    {
        var message = CreateMessage(type);
        message.Write(number);
        SendMessage(message);
    }

    /// <summary>
    /// The whole record is handed to WriteObject, so what it holds shapes the message, and not a
    /// list of writes here.
    /// </summary>
    private void SendRecord(ServerNetworkServiceMsgType type, object record)
    {
        var message = CreateMessage(type);
        message.WriteObject(record);
        SendMessage(message);
    }

    /// <summary>
    /// Encoding comes last because it takes the finished message. The client must exist by now: the
    /// ! only quiets the compiler and checks nothing.
    /// </summary>
    private void SendMessage(BitBuffer message) => network.Client!.Send(messageEncoder.EncodeMessage(message));
}
