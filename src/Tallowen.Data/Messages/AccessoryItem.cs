namespace Tallowen.Data.Messages;

/// <summary>How many copies of an accessory the player owns and how many are worn.</summary>
public sealed class AccessoryItem : Message<AccessoryItem>, INetworkObject
{
    public string ItemID { get; set => Set(ref field, value, 0); } = "";
    public bool IsNew { get; set => Set(ref field, value, 1); }
    public int OwnCount { get; set => Set(ref field, value, 2); }
    public int UseCount { get; set => Set(ref field, value, 3); }
}
