/*
 * Numbers the requests that ServerNetworkServiceProxy writes at the head of its messages. The
 * values are explicit, so members may be reordered freely, but a changed number changes what is
 * sent; each must stay unique and fit a ushort.
 */
namespace Tallowen.Client.Online;

/// <summary>The ids of the requests to the online service.</summary>
public enum ServerNetworkServiceMsgType : ushort
{
    CreateAccount = 3795,
    Login = 47378,
    Logout = 56275,
    GetServerVersion = 8152,
    SetUsername = 24157,
    SetUserIcon = 36278,
    SetPlayerLevel = 27444,
    SetDeviceToken = 29208,
    SetPlatformInfo = 5729,
    GetAccountData = 49181,
    GetGameStateData = 49799,
    GetMailboxData = 16075,
    GetSocialData = 50008,
    ReadMail = 38304,
    ClaimMailReward = 11975,
    StartLadderTournament = 13395,
    EndLadderTournament = 18742,
    GetLadderRank = 35230,
    GetLadderLeaderboard = 16623,
    GetNoticeboard = 3955,
    RedeemGift = 5964,
    SendServiceMail = 11426,
}
