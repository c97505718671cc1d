namespace Tallowen.Data.Messages;

/// <summary>How many fragments of one kind the player owns.</summary>
public sealed class FragmentItem : Message<FragmentItem>, INetworkObject
{
    public string ItemID { get; set => Set(ref field, value, 0); } = "";
    public int Count { get; set => Set(ref field, value, 1); }
}
