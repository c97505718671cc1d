/*
 * Holds the weapons, their upgrade rows and their evolve rows in three lists, each empty unless
 * set at construction.
 */
namespace Tallowen.Data.Tables;

/// <summary>The weapons.</summary>
public sealed class WeaponItemContainer
{
    public List<WeaponItemData> WeaponItems { get; init; } = [];

    public List<WeaponItemUpgradeData> WeaponUpgradeItems { get; init; } = [];

    public List<WeaponEvolveUpgradeData> WeaponEvolveUpgradeItems { get; init; } = [];
}
