namespace Tallowen.Data.Tables;

/// <summary>One stat of a general upgrade, and how much it gains at each level.</summary>
public sealed class GeneralUpgradeItemData
{
    public required string ItemID { get; init; }

    public ModifyDataType ItemModifyDataType { get; init; }

    public string IconName { get; init; } = "";

    public string Name { get; init; } = "";

    public string FormatDescription { get; init; } = "";

    public FloatDataColumn ValueColumn { get; init; } = new();
}
