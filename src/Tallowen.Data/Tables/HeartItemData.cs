namespace Tallowen.Data.Tables;

/// <summary>A bundle of stamina.</summary>
public sealed class HeartItemData : IItemData
{
    public ItemType ItemType { get; init; }

    public required string ItemID { get; init; }

    /// <summary>Units in one item: a reward of three items gives three times as many.</summary>
    public int Amount { get; init; }

    /// <summary>A further bundle bought with it; left out when there is none.</summary>
    [RefersTo<HeartItemData>]
    public string? Extra { get; init; }

    public string IconName { get; init; } = "";

    public string Name { get; init; } = "";

    public string Description { get; init; } = "";
}
