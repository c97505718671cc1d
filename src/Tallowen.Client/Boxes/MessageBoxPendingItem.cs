namespace Tallowen.Client.Boxes;

/// <summary>A box that waits for its turn; the lowest priority number comes first.</summary>
public sealed class MessageBoxPendingItem(string messageBoxName, MessageBoxArgs args, int priority = 0) : IComparable
{
    public string MessageBoxName => messageBoxName;

    public MessageBoxArgs Args => args;

    public int Priority => priority;

    public int CompareTo(object? obj) =>
        obj is MessageBoxPendingItem other ? priority.CompareTo(other.Priority) : throw new ArgumentException($"{obj} is no box");
}
