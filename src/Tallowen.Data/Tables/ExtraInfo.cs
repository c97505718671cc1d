namespace Tallowen.Data.Tables;

/// <summary>What an accessory adds to something met on the road.</summary>
public sealed class ExtraInfo
{
    [RefersTo<PickUpItemData>]
    public string ItemID { get; set; } = "";

    public float ExtraValue { get; set; }
}
