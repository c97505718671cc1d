namespace Tallowen.Data.Messages;

/// <summary>How often one offer was shown today.</summary>
public sealed class PopupItemState : Message<PopupItemState>
{
    public PackageCategoryFlag PopupType { get; set => Set(ref field, value, 0); }
    public int Count { get; set => Set(ref field, value, 1); }
}
