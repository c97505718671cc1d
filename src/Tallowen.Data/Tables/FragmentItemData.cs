namespace Tallowen.Data.Tables;

/// <summary>A material: parts, footprints, pet food, printer's types and seals.</summary>
public sealed class FragmentItemData : IItemData
{
    public ItemType ItemType { get; init; }

    public required string ItemID { get; init; }

    public FragmentType Type { get; init; }

    public WeaponSlot Grade { get; init; }

    public string IconName { get; init; } = "";

    public string IconBGName { get; init; } = "";

    public string Name { get; init; } = "";

    public string Description { get; init; } = "";

    public string BagDesc { get; init; } = "";

    /// <summary>In gold, each.</summary>
    public int SellPrice { get; init; }

    /// <summary>What a draw gives instead when the pet these buy is owned already.</summary>
    public ExchangeRate? FragmentExchangeRate { get; init; }

    public ExpProvideData? ExpProvideData { get; init; }

    [RefersTo<CollectWayItemData>]
    public List<string> Ways { get; init; } = [];
}
