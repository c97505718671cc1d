namespace Tallowen.Data.Tables;

/// <summary>A help for the road that is used up.</summary>
public sealed class PowerUpItemData : IItemData
{
    public ItemType ItemType { get; init; }

    public required string ItemID { get; init; }

    public string IconName { get; init; } = "";

    public PowerUpItemCategory Category { get; init; }

    public string Name { get; init; } = "";

    public string Description { get; init; } = "";

    public string BagDescription { get; init; } = "";

    /// <summary>In gold.</summary>
    public int SellPrice { get; init; }

    /// <summary>Name of the effect it starts.</summary>
    public string AbilityType { get; init; } = "";

    public EffectOpportunity effectOpportunity;

    public UseMode useMode;

    public bool isDeadRemove;

    public float value;

    [RefersTo<CollectWayItemData>]
    public List<string> Ways { get; init; } = [];
}
