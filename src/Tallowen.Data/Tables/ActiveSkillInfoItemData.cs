/*
 * Holds the texts and icon of one type of skill; ActiveSkillItemData refers here by its
 * ActiveSkillType and keeps the figures for each level itself.
 */
namespace Tallowen.Data.Tables;

/// <summary>How the menus describe a hero's skill.</summary>
public sealed class ActiveSkillInfoItemData
{
    public SkillType SkillType { get; init; }

    public float ExtraValue { get; init; }

    public string SkillDescName { get; init; } = "";

    public string SkillDescInfo { get; init; } = "";

    public string SkillIconName { get; init; } = "";

    public string BasicDesc { get; init; } = "";
}
