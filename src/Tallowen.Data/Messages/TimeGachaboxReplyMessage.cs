using Tallowen.Data.Tables;

namespace Tallowen.Data.Messages;

/// <summary>What a timed treasure box held.</summary>
public sealed class TimeGachaboxReplyMessage
{
    public TimeGachaboxType Type;
    public List<Reward> EntryList = [];
}
