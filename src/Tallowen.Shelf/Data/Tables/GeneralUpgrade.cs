namespace Tallowen.Data.Tables;

/// <summary>An upgrade that serves all heroes: what its levels cost and which stats it raises.</summary>
public sealed class GeneralUpgrade
{
    public required string ItemID { get; init; }

    public int MaxLevel { get; init; }

    public DataColumn<CurrencyType> CurrencyColumn { get; init; } = new();

    public IntDataColumn CostColumn { get; init; } = new();

    /// <summary>Ids of <see cref="GeneralUpgradeItemData"/>.</summary>
    public List<string> UpgradeItems { get; init; } = [];
}
