namespace Tallowen.Data.Tables;

/// <summary>What a pet gives at each level and the experience it needs for the next.</summary>
public sealed class PetItemUpgradeData
{
    [RefersTo<PetItemData>]
    public required string ItemID { get; init; }

    public int MaxLevel { get; init; }

    public int MaxExp { get; init; }

    public ListDataColumn<int> ExpColumn { get; init; } = new();

    public ListDataColumn<float> ScoreScaleColumn { get; init; } = new();

    public ListDataColumn<float> CoinScaleColumn { get; init; } = new();

    public int MaxFightingCapacity { get; init; }

    public ListDataColumn<int> FightingCapacity { get; init; } = new();
}
