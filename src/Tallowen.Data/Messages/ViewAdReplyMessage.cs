using Tallowen.Data.Tables;

namespace Tallowen.Data.Messages;

/// <summary>What watching an advertisement has brought.</summary>
public sealed class ViewAdReplyMessage
{
    public AdCategory Category;
    public List<Reward> EntryList = [];
}
