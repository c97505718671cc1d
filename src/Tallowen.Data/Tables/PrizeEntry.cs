using Newtonsoft.Json;

namespace Tallowen.Data.Tables;

/// <summary>A prize and how often it is drawn.</summary>
public abstract class PrizeEntry : IWeighted
{
    public int Weight { get; init; }

    public ItemType ItemType { get; init; }

    [RefersToItem]
    public required string ItemID { get; init; }

    public int Amount { get; init; }

    /// <summary>Weights up to this entry, added up when the list is made ready for draws.</summary>
    [JsonIgnore]
    public int TotalWeight { get; set; }
}
