using Tallowen.Core.Binding;

namespace Tallowen.Data.Messages;

/// <summary>The mails of the player, by their id.</summary>
public sealed class MailboxMessage : CompositeMessage<MailboxMessage>
{
    public ObservableDictionary<int, MailMessage> Inbox { get; } = [];

    protected override void Visit(MessageParts parts)
    {
        parts.Dictionary(Inbox);
    }
}
