/*
 * Holds skill descriptions in two lists, since active and ability skills have different row types.
 */
namespace Tallowen.Data.Tables;

/// <summary>Descriptions of the heroes' skills.</summary>
public sealed class SkillInfoItemContainer
{
    public List<ActiveSkillInfoItemData> ActiveSkillInfoItems { get; init; } = [];

    public List<AbilitySkillInfoItemData> AbilitySkillInfoItems { get; init; } = [];
}
