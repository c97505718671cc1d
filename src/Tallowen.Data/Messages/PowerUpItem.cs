namespace Tallowen.Data.Messages;

/// <summary>How many power-ups of one kind the player owns.</summary>
public sealed class PowerUpItem : Message<PowerUpItem>, INetworkObject
{
    public string ItemID { get; set => Set(ref field, value, 0); } = "";
    public int Count { get; set => Set(ref field, value, 1); }
}
