using Tallowen.Data.Tables;

namespace Tallowen.Data.Messages;

/// <summary>The rewards of each sweep through a story level, by its index from 0.</summary>
public sealed class CrushLevelReplyMessage
{
    public Dictionary<int, List<Reward>> RewardDic = [];
}
