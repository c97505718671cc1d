namespace Tallowen.Data.Tables;

/// <summary>What a weapon has at each stage and what the next stage costs.</summary>
public sealed class WeaponEvolveUpgradeData
{
    [RefersTo<WeaponItemData>]
    public required string ItemID { get; init; }

    public int MaxStarLevel { get; init; }

    [RefersTo<AttackData>]
    public List<string> AttackIDs { get; init; } = [];

    public List<string> AssetData { get; init; } = [];

    public int MaxAttack { get; init; }

    public ListDataColumn<float> Attack { get; init; } = new();

    public int MaxFightingCapacity { get; init; }

    public ListDataColumn<int> FightingCapacity { get; init; } = new();

    /// <summary>The first entry is the way up from the first stage.</summary>
    public List<Payment> CostColumn { get; init; } = [];

    /// <summary>As long as the prices beside it.</summary>
    public List<WeaponEvolveCosts> CostFramentColumn { get; init; } = [];
}
