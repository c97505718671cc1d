/*
 * Groups the accessory rows by slot; a row's Type isn't read from JSON but follows from the list
 * it stands in.
 */
namespace Tallowen.Data.Tables;

/// <summary>What heroes wear, one list a slot.</summary>
public sealed class AccessoryContainer
{
    public List<AccessoryItemData> FashionItems { get; init; } = [];

    public List<AccessoryItemData> HeadItems { get; init; } = [];

    public List<AccessoryItemData> BackItems { get; init; } = [];

    public List<AccessoryItemData> ShoesItems { get; init; } = [];
}
