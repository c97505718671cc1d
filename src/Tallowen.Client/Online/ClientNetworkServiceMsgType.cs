/*
 * Names the ids that NetworkCore reads from the first 16 bits of a decoded message. Handlers are
 * looked up by the raw number; NetworkCore casts to this enum only to name a message whose handler
 * threw, so the values must match what the service sends.
 */
namespace Tallowen.Client.Online;

/// <summary>The ids of what the online service answers and tells.</summary>
public enum ClientNetworkServiceMsgType : ushort
{
    ReplyCreateAccount = 39017,
    ReplyLogin = 60295,
    ReplyLogout = 46145,
    ReplyGetServerVersion = 23190,
    ReplySetUsername = 38905,
    ReplySetUserIcon = 17426,
    ReplySetPlayerLevel = 55331,
    ReplySetDeviceToken = 49423,
    ReplySetPlatformInfo = 6290,
    PushAccountData = 47000,
    PushGameStateData = 29861,
    PushMailboxData = 18766,
    PushSocialData = 18156,
    PushSystemEvent = 58754,
    ReplyReadMail = 55693,
    ReplyClaimMailReward = 8244,
    ReplyStartLadderTournament = 13870,
    ReplyEndLadderTournament = 52836,
    ReplyGetLadderRank = 7972,
    ReplyGetLadderLeaderboard = 48617,
    ReplyGetNoticeboard = 48228,
    ReplyRedeemGift = 45648,
    ResetDailyMission = 23685,
    ReplySendServiceMail = 8785,
}
