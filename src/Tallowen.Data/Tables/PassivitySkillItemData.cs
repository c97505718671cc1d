/*
 * Pairs an accessory skill's kind and texts with its starting value and a column of growth values
 * looked up by row.
 */
namespace Tallowen.Data.Tables;

/// <summary>The skill of a set of accessories.</summary>
public sealed class PassivitySkillItemData
{
    /// <summary>
    /// A row without this id fails to load and is left out of its list.
    /// </summary>
    public required string ItemID { get; init; }

    public ModifyDataType SuitSkillType { get; init; }

    public string ActivateDescription { get; init; } = "";

    public string GrowthFormatDescription { get; init; } = "";

    public float OriginalValue { get; init; }

    public FloatDataColumn GrowthValueColumn { get; init; } = new();
}
