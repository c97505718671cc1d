/*
 * Describes one hero by its looks, texts, prices and starting level. The weapon, outfit, skill,
 * attack and passive ability are only named here and live in tables of their own, so a key that
 * changes there must change here too. What grows with the level is kept in
 * CharacterItemUpgradeData under the same ItemID.
 */
namespace Tallowen.Data.Tables;

/// <summary>A hero.</summary>
public sealed class CharacterItemData : IItemData
{
    public ItemType ItemType { get; init; }

    public required string ItemID { get; init; }

    public CharacterEnum Character { get; init; }

    public string IconName { get; init; } = "";

    public bool IsFemale { get; init; }

    [RefersTo<WeaponItemData>]
    public string DefaultWeaponID { get; init; } = "";

    [RefersTo<AccessoryItemData>]
    public string DefaultFashionID { get; init; } = "";

    public string HeadAssetName { get; init; } = "";

    public string ShoesAssetName { get; init; } = "";

    public string Name { get; init; } = "";

    public string Phrase { get; init; } = "";

    public string Description { get; init; } = "";

    public string BagDescription { get; init; } = "";

    public int InitLevel { get; init; }

    public WeaponSlot Grade { get; init; }

    /// <summary>The menus show the first; a purchase says which one it pays.</summary>
    public List<Payment> Payments { get; init; } = [];

    [RefersTo<ActiveSkillItemData>]
    public string SkillID { get; init; } = "";

    /// <summary>
    /// AttackData carries no id itself: this is its key in the dictionary of AttackDataContainer.
    /// </summary>
    [RefersTo<AttackData>]
    public string AttackID { get; init; } = "";

    /// <summary>
    /// An enum value rather than a string id, unlike the other references of this row.
    /// </summary>
    [RefersTo<AbilitySkillInfoItemData>]
    public ModifyDataType PassivityID { get; init; }

    public float PassivityValue { get; init; }
}
