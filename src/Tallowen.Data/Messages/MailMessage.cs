/*
 * Combines nine marked values, of which the changed ones travel, with a reward list that follows
 * them whole each time.
 */
using Tallowen.Data.Tables;

namespace Tallowen.Data.Messages;

/// <summary>A mail and its rewards.</summary>
public sealed class MailMessage : CompositeMessage<MailMessage>
{
    /// <summary>
    /// Nine values need bits 0 to 8, so the marks take two bytes.
    /// </summary>
    public int MailID { get; set => Set(ref field, value, 0); }
    public MailState State { get; set => Set(ref field, value, 1); }
    public MailType Type { get; set => Set(ref field, value, 2); }
    public MailExpireType ExpireType { get; set => Set(ref field, value, 3); }
    public MailContentType ContentType { get; set => Set(ref field, value, 4); }
    public string? Title { get; set => Set(ref field, value, 5); }
    public string? Content { get; set => Set(ref field, value, 6); }
    public DateTime SendDate { get; set => Set(ref field, value, 7); }
    public DateTime ExpireDate { get; set => Set(ref field, value, 8); }

    public List<Reward> Rewards { get; set; } = [];

    protected override void Visit(MessageParts parts)
    {
        // Reading clears and refills the existing list, so Rewards must not be null then.
        parts.List(Rewards);
    }
}
