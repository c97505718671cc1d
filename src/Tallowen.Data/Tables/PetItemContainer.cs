/*
 * Keeps pets apart from their level and star rows, which name their pet by ItemID instead of being
 * nested in it.
 */
namespace Tallowen.Data.Tables;

/// <summary>The pets.</summary>
public sealed class PetItemContainer
{
    public List<PetItemData> PetItems { get; init; } = [];

    public List<PetItemUpgradeData> PetUpgradeItems { get; init; } = [];

    public List<PetItemStarUpgradeData> PetStarUpgradeItems { get; init; } = [];
}
