namespace Tallowen.Data.Messages;

/// <summary>Carries the parts of one message into the buffer or out of it, and remembers what was sent last.</summary>
public sealed class MessageParts
{
    private readonly List<object> shadows = [];
    private BitBuffer buffer = null!;
    private bool isWriting;
    private int nextShadow;

    public void Message(IMessage part)
    {
        if (isWriting) part.Serialize(buffer);
        else part.Deserialize(buffer);
    }

    /// <summary>A list of plain records, whole each time.</summary>
    public void List<T>(List<T> records)
    {
        if (isWriting) buffer.WriteCollection(records);
        else buffer.ReadCollection(records);
    }

    /// <summary>A dictionary of messages, as the changes since it was last sent.</summary>
    public void Dictionary<TKey, TValue>(IDictionary<TKey, TValue> entries)
        where TKey : notnull
        where TValue : class, IMessage, IMarkable, new()
    {
        if (isWriting) buffer.WriteMessageDictionaryDelta(entries, NextShadow<TKey, TValue>());
        else buffer.ReadMessageDictionaryDelta(entries);
    }

    internal void BeginWriting(BitBuffer target) => Begin(target, writing: true);

    internal void BeginReading(BitBuffer source) => Begin(source, writing: false);

    private void Begin(BitBuffer next, bool writing)
    {
        buffer = next;
        isWriting = writing;
        nextShadow = 0;
    }

    private DictionaryShadow<TKey, TValue> NextShadow<TKey, TValue>()
        where TKey : notnull
        where TValue : class, IMessage, IMarkable
    {
        if (nextShadow == shadows.Count) shadows.Add(new DictionaryShadow<TKey, TValue>());
        return (DictionaryShadow<TKey, TValue>)shadows[nextShadow++];
    }
}
