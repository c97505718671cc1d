/*
 * Gives one pet's star costs as columns looked up by row, in a currency and in fragments.
 */
namespace Tallowen.Data.Tables;

/// <summary>What each star of a pet costs.</summary>
public sealed class PetItemStarUpgradeData
{
    [RefersTo<PetItemData>]
    public required string ItemID { get; init; }

    public int MaxStarLevel { get; init; }

    public DataColumn<CurrencyType> CurrencyColumn { get; init; } = new();

    /// <summary>
    /// With rowStart 1 and three values, rows 1 to 3 read the list; rows 0 and 4 give defaultValue,
    /// or 0 if that is null.
    /// </summary>
    public ListDataColumn<int> CostColumn { get; init; } = new();

    [RefersTo<FragmentItemData>]
    public string FragmentID { get; init; } = "";

    public ListDataColumn<int> FragmentCostColumn { get; init; } = new();
}
