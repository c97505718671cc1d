namespace Tallowen.Data.Messages;

/// <summary>A message with nested messages, lists or dictionaries, which follow its own values each time.</summary>
public abstract class CompositeMessage<TSelf> : Message<TSelf>
    where TSelf : CompositeMessage<TSelf>
{
    private readonly MessageParts parts = new();

    public sealed override void Serialize(BitBuffer buffer)
    {
        base.Serialize(buffer);
        parts.BeginWriting(buffer);
        Visit(parts);
    }

    public sealed override void Deserialize(BitBuffer buffer)
    {
        base.Deserialize(buffer);
        parts.BeginReading(buffer);
        Visit(parts);
    }

    /// <summary>Names the parts in the order in which they travel.</summary>
    protected abstract void Visit(MessageParts parts);
}
