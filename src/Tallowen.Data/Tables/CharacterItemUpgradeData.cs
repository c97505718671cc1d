namespace Tallowen.Data.Tables;

/// <summary>What a hero has at each level and what the next level costs.</summary>
public sealed class CharacterItemUpgradeData
{
    [RefersTo<CharacterItemData>]
    public required string ItemID { get; init; }

    public int MaxLevel { get; init; }

    public int MaxHP { get; init; }

    public ListDataColumn<int> HP { get; init; } = new();

    public float MaxPowerUpDuration { get; init; }

    /// <summary>The thing met on the road that lasts longer with this hero.</summary>
    [RefersTo<PickUpItemData>]
    public string AbilityID { get; init; } = "";

    public ListDataColumn<float> PowerUpDuration { get; init; } = new();

    public int MaxFightingCapacity { get; init; }

    public ListDataColumn<int> FightingCapacity { get; init; } = new();

    /// <summary>Read at the current level.</summary>
    public ObjectListDataColumn<Payment> Payments { get; init; } = new();
}
