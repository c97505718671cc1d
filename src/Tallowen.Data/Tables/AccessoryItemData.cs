using Newtonsoft.Json;

namespace Tallowen.Data.Tables;

/// <summary>Something a hero wears: an outfit, a hat, a thing on the back or shoes.</summary>
public sealed class AccessoryItemData : IItemData
{
    public ItemType ItemType { get; init; }

    public required string ItemID { get; init; }

    public string IconName { get; init; } = "";

    public string AssetName { get; init; } = "";

    public string FemaleAsset { get; init; } = "";

    /// <summary>The one hero who may wear it; empty: any.</summary>
    [RefersTo<CharacterItemData>]
    public string OwnerItemID { get; init; } = "";

    /// <summary>Heroes who may not wear it, whatever the owner says.</summary>
    [RefersTo<CharacterItemData>]
    public List<string> IgnoreItemID { get; init; } = [];

    public string Name { get; init; } = "";

    public string Description { get; init; } = "";

    public string BagDescription { get; init; } = "";

    public WeaponSlot Grade { get; init; }

    public int FightingCapacity { get; init; }

    /// <summary>Left out for what only boxes and gifts bring.</summary>
    public Payment? Payment { get; init; }

    public Payment ConvertCurrencyData { get; init; } = new();

    public List<ExtraInfo> ExtraList { get; init; } = [];

    /// <summary>In gold.</summary>
    public int SellPrice { get; init; }

    /// <summary>Set by the list that the row stands in.</summary>
    [JsonIgnore]
    public AccessoryType Type { get; set; }
}
