namespace Tallowen.Menus.Rewards;

/// <summary>Describes the thing that was tapped, beside its cell.</summary>
public sealed class ItemInfoViewModel : ScreenModel, IItemInfoBox
{
    public ItemInfoViewModel() => ExitCommand = new RelayCommand(static () => MessageBoxManager.Instance?.Close(ScreenStates.ItemInfoMessageBox, isCallback: true));

    public ICommand ExitCommand { get; }

    public string IconName { get; private set => SetProperty(ref field, value); } = "";

    public string IconBGName { get; private set => SetProperty(ref field, value); } = "";

    public string ItemName { get; private set => SetProperty(ref field, value); } = "";

    public string ItemDesc { get; private set => SetProperty(ref field, value); } = "";

    public bool IsShowBG { get; private set => SetProperty(ref field, value); }

    /// <summary>The panel that moves to the tapped cell; the screen sets it when it is made.</summary>
    public Rect? ItemTransform { get; set; }

    public void PopItemInfoMessageBox(string iconName, string iconBGName, string name, string desc, bool isShowBG) =>
        (IconName, IconBGName, ItemName, ItemDesc, IsShowBG) = (iconName, iconBGName, name, desc, isShowBG);

    public void PopItemInfoMessageBox(Rect transform)
    {
        var place = transform.Area.Center;
        MessageBoxManager.Instance?.Open(ScreenStates.ItemInfoMessageBox, new());
        if (ItemTransform is not { Owner.Parent.Rect: { } room } panel) return;

        // Beside the cell, and wholly on the screen.
        var half = panel.Size / 2;
        var screen = room.Area;
        var wanted = new Vector2(place.X, place.Y + half.Y + (transform.Area.Height / 2));
        var low = new Vector2(screen.X, screen.Y) + half;
        panel.Owner.WorldPosition = new(Vector2.Clamp(wanted, low, Vector2.Max(low, screen.Max - half)), 0);
    }

    public void PopItemInfoMessageBox(RewardItemModel? item, Rect transform)
    {
        if (item is null) return;
        PopItemInfoMessageBox(item.IconName, item.IconBGName, item.Name, item.Desc, item.CanUseGlowBg);
        PopItemInfoMessageBox(transform);
    }
}
