/*
 * Forwards Amount and Capacity to Message, assigning only when Mark returns true for the old and
 * new value; RefillStartTime is a plain field outside both.
 */
using Tallowen.Data.Messages;

namespace Tallowen.Data.Documents;

/// <summary>The player's hearts and when their refill began.</summary>
public sealed class PlayerHeart : MarkableObject
{
    public DateTime RefillStartTime;

    public int Amount { get => Message.Amount; set { if (Mark(Message.Amount, value, 0)) Message.Amount = value; } }
    public int Capacity { get => Message.Capacity; set { if (Mark(Message.Capacity, value, 1)) Message.Capacity = value; } }

    internal PlayerHeartMessage Message { get; } = new();
}
