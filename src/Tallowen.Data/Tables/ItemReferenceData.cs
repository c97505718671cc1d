namespace Tallowen.Data.Tables;

/// <summary>Names an item by kind and id; equal references are equal keys.</summary>
public sealed record ItemReferenceData(ItemType ItemType, [property: RefersToItem] string ItemID) : IItemData
{
    public override string ToString() => $"[ItemReferenceData: ItemType={ItemType}, ItemID={ItemID}]";
}
