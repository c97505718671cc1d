namespace Tallowen.Data.Messages;

/// <summary>A pet the player owns, with the experience within its level and in total.</summary>
public sealed class PetItem : Message<PetItem>, INetworkObject
{
    public string ItemID { get; set => Set(ref field, value, 0); } = "";
    public int Level { get; set => Set(ref field, value, 1); }
    public int StarLevel { get; set => Set(ref field, value, 2); }
    public bool IsNew { get; set => Set(ref field, value, 3); }
    public int Exp { get; set => Set(ref field, value, 4); }
    public int TotalExp { get; set => Set(ref field, value, 5); }
}
