/*
 * Describes one VIP level: the KPI value it is tied to, its texts, its daily rewards and the
 * packages it refers to.
 */
namespace Tallowen.Data.Tables;

/// <summary>A VIP level with its benefits.</summary>
public sealed class VipData
{
    public int VipLevel { get; init; }

    public string VipIcon { get; init; } = "";

    public string VipTitle { get; init; } = "";

    public string Description { get; init; } = "";

    [RefersTo<KPIConfig>]
    public KPIType Type { get; init; }

    public int TargetValue { get; init; }

    /// <summary>
    /// An int key like those of ShopItemContainer.ShopItems, unlike the string package id below.
    /// </summary>
    [RefersTo<ShopItemData>]
    public int ShopPackageID { get; init; }

    [RefersTo<PackageItemData>]
    public string ForeverPackageID { get; init; } = "";

    public List<Reward> DailyRewards { get; init; } = [];
}
