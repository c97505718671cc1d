/*
 * Holds the texts and icon that stand for one kind of passive ability; a hero's PassivityID refers
 * here and has the same type as SkillType.
 */
namespace Tallowen.Data.Tables;

/// <summary>How the menus describe a hero's passive ability.</summary>
public sealed class AbilitySkillInfoItemData
{
    public ModifyDataType SkillType { get; init; }

    public float ExtraValue { get; init; }

    public string SkillDescName { get; init; } = "";

    public string ValueFormat { get; init; } = "";

    public string SkillDescInfo { get; init; } = "";

    public string SkillIconName { get; init; } = "";

    public string BasicDesc { get; init; } = "";
}
