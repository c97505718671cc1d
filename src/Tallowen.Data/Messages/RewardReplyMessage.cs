using Tallowen.Data.Tables;

namespace Tallowen.Data.Messages;

/// <summary>Rewards that were granted.</summary>
public sealed class RewardReplyMessage
{
    public List<Reward> Rewards = [];
}
