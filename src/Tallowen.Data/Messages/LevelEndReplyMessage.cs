using Tallowen.Data.Tables;

namespace Tallowen.Data.Messages;

/// <summary>The fixed rewards of a finished run.</summary>
public sealed class LevelEndReplyMessage
{
    public List<Reward> FixedRewards = [];
}
