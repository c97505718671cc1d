/*
 * Names an item by type and id together with an amount, and converts to and from
 * ItemReferenceData.
 */
namespace Tallowen.Data.Tables;

/// <summary>Some of one item, given to the player.</summary>
public sealed class Reward
{
    /// <summary>
    /// Lets the JSON reader create an empty reward and then set its properties.
    /// </summary>
    public Reward()
    {
    }

    public Reward(ItemType itemType, string itemID, int amount)
    {
        ItemType = itemType;
        ItemID = itemID;
        Amount = amount;
    }

    public Reward(ItemReferenceData itemRef, int amount)
        : this(itemRef.ItemType, itemRef.ItemID, amount)
    {
    }

    public ItemType ItemType { get; set; }

    [RefersToItem]
    public string ItemID { get; set; } = "";

    public int Amount { get; set; }

    /// <summary>
    /// Built from the current type and id at each call; the amount is not carried over.
    /// </summary>
    public ItemReferenceData GetItemRef() => new(ItemType, ItemID);
}
