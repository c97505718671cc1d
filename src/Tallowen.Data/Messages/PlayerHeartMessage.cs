namespace Tallowen.Data.Messages;

/// <summary>Hearts held, and how many there is room for.</summary>
public sealed class PlayerHeartMessage : Message<PlayerHeartMessage>
{
    public int Amount { get; set => Set(ref field, value, 0); }
    public int Capacity { get; set => Set(ref field, value, 1); }
}
