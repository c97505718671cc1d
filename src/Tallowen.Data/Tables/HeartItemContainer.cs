/*
 * Wraps the stamina rows in one object, with an empty list by default.
 */
namespace Tallowen.Data.Tables;

/// <summary>Bundles of stamina.</summary>
public sealed class HeartItemContainer
{
    public List<HeartItemData> HeartItems { get; init; } = [];
}
