namespace Tallowen.Data.Messages;

/// <summary>How often one rewarded advertisement was watched today, and its cooldown.</summary>
public sealed class AdvertisementItemState : Message<AdvertisementItemState>
{
    public string ItemID { get; set => Set(ref field, value, 0); } = "";
    public int ViewCount { get; set => Set(ref field, value, 1); }
    public DateTime StartTime { get; set => Set(ref field, value, 2); }
    public AdsItemSate ItemState { get; set => Set(ref field, value, 3); }
}
