namespace Tallowen.Data.Tables;

/// <summary>What a weapon has at each level and what the next level costs.</summary>
public sealed class WeaponItemUpgradeData
{
    [RefersTo<WeaponItemData>]
    public required string ItemID { get; init; }

    public int MaxLevel { get; init; }

    public int MaxAttack { get; init; }

    public ListDataColumn<float> Attack { get; init; } = new();

    public int MaxFightingCapacity { get; init; }

    public ListDataColumn<int> FightingCapacity { get; init; } = new();

    public int MaxAttackSpeed { get; init; }

    public ListDataColumn<float> AttackSpeed { get; init; } = new();

    /// <summary>Cost of the next level, read at the current one.</summary>
    public ObjectListDataColumn<Payment> CurrencyColumn { get; init; } = new();
}
