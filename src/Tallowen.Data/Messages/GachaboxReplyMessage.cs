using Tallowen.Data.Tables;

namespace Tallowen.Data.Messages;

/// <summary>One draw: the item, and what it was exchanged for when the player had it already.</summary>
public sealed class GachaboxReplyMessage
{
    public GachaboxType Type;
    public ItemType ItemType;
    public string ItemID = "";
    public int Amount;
    public bool IsNewItem;
    public bool IsFree;
    public ItemType ExchangeItemType;
    public string? ExchangeItemID;
    public int ExchangeAmount;

    public ItemReferenceData GetItemRef() => new(ItemType, ItemID);
}
