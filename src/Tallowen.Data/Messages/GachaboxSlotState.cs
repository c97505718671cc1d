namespace Tallowen.Data.Messages;

/// <summary>A slot for treasure boxes that open after a while, and the box in it.</summary>
public sealed class GachaboxSlotState : Message<GachaboxSlotState>
{
    public int ItemID { get; set => Set(ref field, value, 0); }
    public TimeGachaboxSlot Slot { get; set => Set(ref field, value, 1); }
    public TimeGachaboxType GachaboxType { get; set => Set(ref field, value, 2); }
    public DateTime StartTime { get; set => Set(ref field, value, 3); }
    public bool IsOccupy { get; set => Set(ref field, value, 4); }
    public GachaboxOpenState State { get; set => Set(ref field, value, 5); }
    public bool IsViewAd { get; set => Set(ref field, value, 6); }
}
