namespace Tallowen.Client.Items;

/// <summary>Follows the player's record of an item; until he owns it, the model has one of its own.</summary>
public abstract class OwnableItemModel<TMessage> : OwnableItemModel
    where TMessage : Message<TMessage>
{
    private readonly TMessage unowned;

    protected OwnableItemModel(TMessage unowned) => Record = this.unowned = unowned;

    protected TMessage Record { get; private set; }

    /// <summary>The item has come into the inventory.</summary>
    public void Hold(TMessage record)
    {
        Record.PropertyChanged -= OnRecordChanged;
        Record = record;
        Record.PropertyChanged += OnRecordChanged;
        OnHeld();
    }

    /// <summary>The item has left the inventory.</summary>
    public void LetGo()
    {
        Record.PropertyChanged -= OnRecordChanged;
        Record = unowned;
        OnHeld();
    }

    protected virtual void OnHeld()
    {
        NotifyPropertyChanged(nameof(IsOwnItem));
        NotifyPropertyChanged(nameof(IsLock));
        NotifyPropertyChanged(nameof(IsNew));
    }

    protected abstract void OnRecordChanged(object sender, string? property);
}
