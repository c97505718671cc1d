namespace Tallowen.Data.Tables;

/// <summary>What an item costs in another item.</summary>
public sealed class Exchange
{
    public ItemType ItemType { get; set; }

    [RefersToItem]
    public string ItemID { get; set; } = "";

    public int Prices { get; set; }
}
