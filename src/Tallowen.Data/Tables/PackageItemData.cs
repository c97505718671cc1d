namespace Tallowen.Data.Tables;

/// <summary>Several items sold together.</summary>
public sealed class PackageItemData : IItemData
{
    public ItemType ItemType { get; init; }

    public required string ItemID { get; init; }

    public PackageCategoryFlag ItemCategory { get; init; }

    public string IconName { get; init; } = "";

    public string Name { get; init; } = "";

    public string Description { get; init; } = "";

    public bool IsRepeatBuy { get; init; }

    public bool EnableVIPConfig { get; init; }

    public ModifyDataType AbilityType { get; init; }

    public float Addtion { get; init; }

    /// <summary>First entry shown as the contents; below 0 shows none.</summary>
    public int DataStartIndex { get; init; }

    /// <summary>Entries marked as gifts; diamonds among them don't count as bought.</summary>
    public List<int> GiveFlagIndexs { get; init; } = [];

    public List<Reward> Data { get; init; } = [];
}
