/*
 * Turns numbered messages from the online service into typed C# events. The constructor fills
 * Handlers with one decoder per message type; when a message with that id is handled, its decoder
 * reads the fields from the buffer in order and calls the matching Raise method, which invokes the
 * event. Subscribers must attach before the answer arrives, because nothing is queued or replayed.
 * A new message needs an event, a Raise method and a registration that agree on the types and
 * order of its values.
 */
using Tallowen.Server;

namespace Tallowen.Client.Requests;

/// <summary>
/// Where the game meets the online service: requests go out through <see cref="ServerService"/>, answers come back as events.
/// A buffer is only valid during its event.
/// </summary>
public sealed class ClientNetworkService : IClientNetworkService
{
    /// <summary>
    /// Handlers is set by its property initializer, which runs before this body, so the table
    /// exists when the first registration is made. The lambdas run later, so construction raises no
    /// event.
    /// </summary>
    public ClientNetworkService()
    {
        // C# evaluates arguments from left to right, so the result is read before the string, and
        // the sender has to write them in that order. The cast to the enum checks nothing: a
        // number without a named member reaches subscribers as it is.
        RegisterHandler(ClientNetworkServiceMsgType.ReplyCreateAccount, m => RaiseReplyCreateAccountEvent((AccountResult)m.ReadInt32(), m.ReadString()));
        RegisterHandler(ClientNetworkServiceMsgType.ReplyLogin, m => RaiseReplyLoginEvent((LoginResult)m.ReadInt32()));
        RegisterHandler(ClientNetworkServiceMsgType.ReplyLogout, m => RaiseReplyLogoutEvent((LoginResult)m.ReadInt32()));
        RegisterHandler(ClientNetworkServiceMsgType.ReplyGetServerVersion, m => RaiseReplyGetServerVersionEvent(m.ReadInt32()));
        RegisterHandler(ClientNetworkServiceMsgType.ReplySetUsername, m => RaiseReplySetUsernameEvent((AccountResult)m.ReadInt32()));
        RegisterHandler(ClientNetworkServiceMsgType.ReplySetUserIcon, m => RaiseReplySetUserIconEvent((AccountResult)m.ReadInt32()));
        RegisterHandler(ClientNetworkServiceMsgType.ReplySetPlayerLevel, m => RaiseReplySetPlayerLevelEvent((GameStateResult)m.ReadInt32()));
        RegisterHandler(ClientNetworkServiceMsgType.ReplySetDeviceToken, m => RaiseReplySetDeviceTokenEvent((AccountResult)m.ReadInt32()));
        RegisterHandler(ClientNetworkServiceMsgType.ReplySetPlatformInfo, m => RaiseReplySetPlatformInfoEvent((AccountResult)m.ReadInt32()));
        // The four data pushes are handed over undecoded. Their subscribers have to read what they
        // need before returning; reading after an await is too late.
        RegisterHandler(ClientNetworkServiceMsgType.PushAccountData, m => RaisePushAccountDataEvent(m));
        RegisterHandler(ClientNetworkServiceMsgType.PushGameStateData, m => RaisePushGameStateDataEvent(m));
        RegisterHandler(ClientNetworkServiceMsgType.PushMailboxData, m => RaisePushMailboxDataEvent(m));
        RegisterHandler(ClientNetworkServiceMsgType.PushSocialData, m => RaisePushSocialDataEvent(m));
        // If ReadObject yields null, a fresh message takes its place, so subscribers see default
        // fields and the event's non-nullable parameter holds true.
        RegisterHandler(ClientNetworkServiceMsgType.PushSystemEvent, m => RaisePushSystemEventEvent(m.ReadObject<SystemEventMessage>() ?? new()));
        // Two ints in a row: 0 and then 42 in the buffer are raised as (MailResult)0 and mail id
        // 42.
        RegisterHandler(ClientNetworkServiceMsgType.ReplyReadMail, m => RaiseReplyReadMailEvent((MailResult)m.ReadInt32(), m.ReadInt32()));
        RegisterHandler(
            ClientNetworkServiceMsgType.ReplyClaimMailReward,
            m => RaiseReplyClaimMailRewardEvent((MailResult)m.ReadInt32(), m.ReadObject<RewardReplyMessage>() ?? new()));
        RegisterHandler(
            ClientNetworkServiceMsgType.ReplyStartLadderTournament,
            m => RaiseReplyStartLadderTournamentEvent((LadderTournamentResult)m.ReadInt32(), m.ReadString()));
        RegisterHandler(ClientNetworkServiceMsgType.ReplyEndLadderTournament, m => RaiseReplyEndLadderTournamentEvent((LadderTournamentResult)m.ReadInt32()));
        // The rank is the whole message, a 64-bit integer with no result code before it, so
        // subscribers have only the number to go by.
        RegisterHandler(ClientNetworkServiceMsgType.ReplyGetLadderRank, m => RaiseReplyGetLadderRankEvent(m.ReadInt64()));
        RegisterHandler(
            ClientNetworkServiceMsgType.ReplyGetLadderLeaderboard,
            m => RaiseReplyGetLadderLeaderboardEvent((RankResult)m.ReadInt32(), m.ReadObject<LeaderboardReplyMessage>() ?? new()));
        RegisterHandler(ClientNetworkServiceMsgType.ReplyGetNoticeboard, m => RaiseReplyGetNoticeboardEvent(m.ReadObject<NoticeboardMessage>() ?? new()));
        RegisterHandler(
            ClientNetworkServiceMsgType.ReplyRedeemGift,
            m => RaiseReplyRedeemGiftEvent((GiftResult)m.ReadInt32(), m.ReadObject<RewardReplyMessage>() ?? new()));
        // Carries no fields, so the buffer is ignored and the arrival of the id is the whole
        // signal.
        RegisterHandler(ClientNetworkServiceMsgType.ResetDailyMission, _ => RaiseResetDailyMissionEvent());
        RegisterHandler(ClientNetworkServiceMsgType.ReplySendServiceMail, m => RaiseReplySendServiceMailEvent((ServiceMailResult)m.ReadInt32()));
    }

    /// <summary>
    /// Null while nobody subscribes, hence the ?.Invoke in the Raise methods. Subscribers run one
    /// after another on the raising thread, and an exception in one keeps the later ones from
    /// running.
    /// </summary>
    public event Action<AccountResult, string>? ReplyCreateAccountEvent;

    public event Action<LoginResult>? ReplyLoginEvent;

    public event Action<LoginResult>? ReplyLogoutEvent;

    public event Action<int>? ReplyGetServerVersionEvent;

    public event Action<AccountResult>? ReplySetUsernameEvent;

    public event Action<AccountResult>? ReplySetUserIconEvent;

    public event Action<GameStateResult>? ReplySetPlayerLevelEvent;

    public event Action<AccountResult>? ReplySetDeviceTokenEvent;

    public event Action<AccountResult>? ReplySetPlatformInfoEvent;

    public event Action<BitBuffer>? PushAccountDataEvent;

    public event Action<BitBuffer>? PushGameStateDataEvent;

    public event Action<BitBuffer>? PushMailboxDataEvent;

    public event Action<BitBuffer>? PushSocialDataEvent;

    public event Action<SystemEventMessage>? PushSystemEventEvent;

    public event Action<MailResult, int>? ReplyReadMailEvent;

    /// <summary>
    /// From the network a reply object comes along whatever the result is, so test the result, not
    /// the object for null, to learn whether the claim worked.
    /// </summary>
    public event Action<MailResult, RewardReplyMessage>? ReplyClaimMailRewardEvent;

    public event Action<LadderTournamentResult, string>? ReplyStartLadderTournamentEvent;

    public event Action<LadderTournamentResult>? ReplyEndLadderTournamentEvent;

    public event Action<long>? ReplyGetLadderRankEvent;

    public event Action<RankResult, LeaderboardReplyMessage>? ReplyGetLadderLeaderboardEvent;

    public event Action<NoticeboardMessage>? ReplyGetNoticeboardEvent;

    public event Action<GiftResult, RewardReplyMessage>? ReplyRedeemGiftEvent;

    public event Action? ResetDailyMissionEvent;

    public event Action<ServiceMailResult>? ReplySendServiceMailEvent;

    /// <summary>
    /// Asks RunningGame on each access and keeps no reference of its own.
    /// </summary>
    public static ClientNetworkService Instance => RunningGame.Get<ClientNetworkService>();

    /// <summary>Null until the game's host has started.</summary>
    public IServerNetworkService? ServerService { get; set; }

    /// <summary>Reads each answer by its id.</summary>
    public NetworkMessageHandlers Handlers { get; } = new();

    /// <summary>
    /// Public because an event can be invoked only inside its own class: the decoders go through
    /// here, and other code can deliver an answer the same way without building a buffer.
    /// </summary>
    public void RaiseReplyCreateAccountEvent(AccountResult result, string userID) => ReplyCreateAccountEvent?.Invoke(result, userID);

    public void RaiseReplyLoginEvent(LoginResult result) => ReplyLoginEvent?.Invoke(result);

    public void RaiseReplyLogoutEvent(LoginResult result) => ReplyLogoutEvent?.Invoke(result);

    public void RaiseReplyGetServerVersionEvent(int versionCode) => ReplyGetServerVersionEvent?.Invoke(versionCode);

    public void RaiseReplySetUsernameEvent(AccountResult result) => ReplySetUsernameEvent?.Invoke(result);

    public void RaiseReplySetUserIconEvent(AccountResult result) => ReplySetUserIconEvent?.Invoke(result);

    public void RaiseReplySetPlayerLevelEvent(GameStateResult result) => ReplySetPlayerLevelEvent?.Invoke(result);

    public void RaiseReplySetDeviceTokenEvent(AccountResult result) => ReplySetDeviceTokenEvent?.Invoke(result);

    public void RaiseReplySetPlatformInfoEvent(AccountResult result) => ReplySetPlatformInfoEvent?.Invoke(result);

    public void RaisePushAccountDataEvent(BitBuffer buffer) => PushAccountDataEvent?.Invoke(buffer);

    public void RaisePushGameStateDataEvent(BitBuffer buffer) => PushGameStateDataEvent?.Invoke(buffer);

    public void RaisePushMailboxDataEvent(BitBuffer buffer) => PushMailboxDataEvent?.Invoke(buffer);

    public void RaisePushSocialDataEvent(BitBuffer buffer) => PushSocialDataEvent?.Invoke(buffer);

    public void RaisePushSystemEventEvent(SystemEventMessage message) => PushSystemEventEvent?.Invoke(message);

    public void RaiseReplyReadMailEvent(MailResult result, int mailID) => ReplyReadMailEvent?.Invoke(result, mailID);

    public void RaiseReplyClaimMailRewardEvent(MailResult result, RewardReplyMessage reply) => ReplyClaimMailRewardEvent?.Invoke(result, reply);

    public void RaiseReplyStartLadderTournamentEvent(LadderTournamentResult result, string token) => ReplyStartLadderTournamentEvent?.Invoke(result, token);

    public void RaiseReplyEndLadderTournamentEvent(LadderTournamentResult result) => ReplyEndLadderTournamentEvent?.Invoke(result);

    public void RaiseReplyGetLadderRankEvent(long rank) => ReplyGetLadderRankEvent?.Invoke(rank);

    public void RaiseReplyGetLadderLeaderboardEvent(RankResult result, LeaderboardReplyMessage reply) => ReplyGetLadderLeaderboardEvent?.Invoke(result, reply);

    public void RaiseReplyGetNoticeboardEvent(NoticeboardMessage message) => ReplyGetNoticeboardEvent?.Invoke(message);

    public void RaiseReplyRedeemGiftEvent(GiftResult result, RewardReplyMessage reply) => ReplyRedeemGiftEvent?.Invoke(result, reply);

    public void RaiseResetDailyMissionEvent() => ResetDailyMissionEvent?.Invoke();

    public void RaiseReplySendServiceMailEvent(ServiceMailResult result) => ReplySendServiceMailEvent?.Invoke(result);

    /// <summary>
    /// The table is keyed by ushort, so each enum member has to fit 0 to 65535. In an unchecked
    /// cast a larger one would wrap, 65537 becoming 1, and land on another message's id.
    /// </summary>
    private void RegisterHandler(ClientNetworkServiceMsgType type, NetworkMessageDelegate handler) => Handlers.RegisterHandler((ushort)type, handler);
}
