/*
 * Holds the box settings by type, and the prizes as pairs of a normal and a special list. A
 * TimeGachabox takes one such pair with a config; both lists have the same type, so swapping them
 * compiles but exchanges normal and special draws.
 */
namespace Tallowen.Data.Tables;

/// <summary>The treasure boxes.</summary>
public sealed class TimeGachaboxContainer
{
    public Dictionary<TimeGachaboxType, TimeGachaboxConfig> TimeGachaboxConfig { get; init; } = [];

    public List<TimeGachaboxEntry> FreeGachabox { get; init; } = [];

    public List<TimeGachaboxEntry> SpecialFreeGachabox { get; init; } = [];

    public List<TimeGachaboxEntry> CollectGachabox { get; init; } = [];

    public List<TimeGachaboxEntry> SpecialCollectGachabox { get; init; } = [];

    public List<TimeGachaboxEntry> PurchaseGachaboxA { get; init; } = [];

    public List<TimeGachaboxEntry> SpecialPurchaseGachaboxA { get; init; } = [];

    public List<TimeGachaboxEntry> PurchaseGachaboxB { get; init; } = [];

    public List<TimeGachaboxEntry> SpecialPurchaseGachaboxB { get; init; } = [];
}
