/*
 * Describes one pet: its texts and icon, the payments and fragment exchange it carries, and the
 * skill it names by id. Level and star figures are kept in PetItemUpgradeData and
 * PetItemStarUpgradeData, whose ItemID must match this one.
 */
namespace Tallowen.Data.Tables;

/// <summary>A pet.</summary>
public sealed class PetItemData : IItemData
{
    public ItemType ItemType { get; init; }

    public required string ItemID { get; init; }

    public string IconName { get; init; } = "";

    public string AssetName { get; init; } = "";

    public string Name { get; init; } = "";

    public string NameDesc { get; init; } = "";

    public string Description { get; init; } = "";

    public string BagDescription { get; init; } = "";

    public WeaponSlot Grade { get; init; }

    /// <summary>
    /// Null when the row gives no faction item, so check before use.
    /// </summary>
    public FactionItemData? FactionItem { get; init; }

    public List<Payment> Payments { get; init; } = [];

    public Exchange FragmentPayment { get; init; } = new();

    /// <summary>What a draw gives instead of a pet that is owned already.</summary>
    [RefersTo<FragmentItemData>]
    public string ConvertFragmentID { get; init; } = "";

    /// <summary>
    /// Counts the fragment named by ConvertFragmentID; it stays 0 when the row leaves it out.
    /// </summary>
    public int ConvertFragmentAmount { get; init; }

    [RefersTo<PetSkillData>]
    public string SkillID { get; init; } = "";
}
