/*
 * Holds the package rows in one list, which stays empty when none are given.
 */
namespace Tallowen.Data.Tables;

/// <summary>Items sold together.</summary>
public sealed class PackageItemContainer
{
    public List<PackageItemData> PackageItems { get; init; } = [];
}
