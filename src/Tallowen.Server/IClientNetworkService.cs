/*
 * Lists the events by which answers and pushed data from the online service reach the rules, with
 * replies carrying a result and pushes a raw buffer.
 */
namespace Tallowen.Server;

/// <summary>What the rules hear of the online service. A buffer is only valid during its event.</summary>
public interface IClientNetworkService
{
    event Action<LoginResult>? ReplyLoginEvent;

    event Action<LoginResult>? ReplyLogoutEvent;

    event Action<AccountResult>? ReplySetUsernameEvent;

    event Action<AccountResult>? ReplySetUserIconEvent;

    /// <summary>
    /// Read what is needed before the handler returns, as the buffer must not be kept.
    /// </summary>
    event Action<BitBuffer>? PushAccountDataEvent;

    event Action<BitBuffer>? PushGameStateDataEvent;

    event Action<BitBuffer>? PushMailboxDataEvent;

    event Action<BitBuffer>? PushSocialDataEvent;

    /// <summary>
    /// The reward is not nullable here, unlike in IClientService.
    /// </summary>
    event Action<MailResult, RewardReplyMessage>? ReplyClaimMailRewardEvent;

    event Action<LadderTournamentResult, string>? ReplyStartLadderTournamentEvent;

    event Action<LadderTournamentResult>? ReplyEndLadderTournamentEvent;

    event Action<GiftResult, RewardReplyMessage>? ReplyRedeemGiftEvent;
}
