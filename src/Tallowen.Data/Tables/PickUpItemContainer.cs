namespace Tallowen.Data.Tables;

/// <summary>What is met on the road.</summary>
public sealed class PickUpItemContainer
{
    public List<PickUpItemData> PickUpItems { get; init; } = [];

    public List<PickUpItemUpgradeData> PickUpUpgradeItems { get; init; } = [];
}
