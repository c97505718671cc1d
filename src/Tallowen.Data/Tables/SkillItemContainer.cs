/*
 * Groups the figures of active, accessory and pet skills; PetItemData.SkillID names a row of the
 * pet list.
 */
namespace Tallowen.Data.Tables;

/// <summary>Figures of all skills.</summary>
public sealed class SkillItemContainer
{
    public List<ActiveSkillItemData> ActiveSkillItems { get; init; } = [];

    public List<PassivitySkillItemData> PassivitySkillItems { get; init; } = [];

    public List<PetSkillData> PetSkillItems { get; init; } = [];
}
