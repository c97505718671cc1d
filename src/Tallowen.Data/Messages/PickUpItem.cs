namespace Tallowen.Data.Messages;

/// <summary>How far the player has upgraded one pick-up of the runs.</summary>
public sealed class PickUpItem : Message<PickUpItem>, INetworkObject
{
    public string ItemID { get; set => Set(ref field, value, 0); } = "";
    public int Level { get; set => Set(ref field, value, 1); }
}
