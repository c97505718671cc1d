namespace Tallowen.Data.Tables;

/// <summary>Anything that names an item: a row of an item table, or a reference to one.</summary>
public interface IItemData
{
    ItemType ItemType { get; }

    /// <summary>Unique among the items of its kind.</summary>
    string ItemID { get; }
}
