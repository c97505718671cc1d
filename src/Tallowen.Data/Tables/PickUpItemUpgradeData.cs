namespace Tallowen.Data.Tables;

/// <summary>How strong a thing met on the road is at each level and what the next level costs.</summary>
public sealed class PickUpItemUpgradeData
{
    [RefersTo<PickUpItemData>]
    public required string ItemID { get; init; }

    public int MaxLevel { get; init; }

    public ListDataColumn<float> ValueColumn { get; init; } = new();

    [RefersTo<FragmentItemData>]
    public string FragmentID { get; init; } = "";

    /// <summary>Materials for the next level, read at the level below the current one: it starts at row 0.</summary>
    public ListDataColumn<int> CostColumn { get; init; } = new();
}
