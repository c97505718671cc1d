namespace Tallowen.Data.Messages;

/// <summary>The results of several draws at once.</summary>
public sealed class SequenceGachaBoxReplyMessage
{
    public GachaboxType Type;
    public List<GachaboxReplyMessage> RewardList = [];
}
