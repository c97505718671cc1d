namespace Tallowen.Data.Tables;

/// <summary>The materials, and the ways to get things.</summary>
public sealed class FragmentItemContainer
{
    public List<FragmentItemData> FragmentItems { get; init; } = [];

    public List<CollectWayItemData> CollectWayItems { get; init; } = [];
}
