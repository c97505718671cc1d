namespace Tallowen.Data.Tables;

/// <summary>Bundles of gold and diamonds.</summary>
public sealed class CurrencyItemContainer
{
    public List<CurrencyItemData> CurrencyItems { get; init; } = [];
}
