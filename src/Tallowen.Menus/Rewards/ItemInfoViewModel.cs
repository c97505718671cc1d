namespace Tallowen.Menus.Rewards;

/// <summary>Describes the thing that was tapped, beside its cell.</summary>
public sealed class ItemInfoViewModel : ScreenModel, IItemInfoBox
{
    /// <summary>Between the card and the cell; the tip lies there.</summary>
    private const float Gap = 30;

    public ItemInfoViewModel() =>
        ExitCommand = new RelayCommand(static () => MessageBoxManager.Instance?.Close(ScreenStates.ItemInfoMessageBox, isCallback: true));

    public ICommand ExitCommand { get; }

    public string IconName { get; private set => SetProperty(ref field, value); } = "";

    public string IconBGName { get; private set => SetProperty(ref field, value); } = "";

    public string ItemName { get; private set => SetProperty(ref field, value); } = "";

    public string ItemDesc { get; private set => SetProperty(ref field, value); } = "";

    public bool IsShowBG { get; private set => SetProperty(ref field, value); }

    public Vector2 ItemOffsetMin { get; private set => SetProperty(ref field, value); }

    public Vector2 ItemOffsetMax { get; private set => SetProperty(ref field, value); }

    /// <summary>The card lies below the tapped cell, unless there is no room for it.</summary>
    public bool IsBelow { get; private set => SetProperty(ref field, value); } = true;

    /// <summary>From the middle of the card to that of the cell, at which its tip points.</summary>
    public Vector2 TipOffset { get; private set => SetProperty(ref field, value); }

    /// <summary>The panel that moves to the tapped cell; the screen sets it when it is made.</summary>
    public Rect? ItemTransform { get; set; }

    public void PopItemInfoMessageBox(string iconName, string iconBGName, string name, string desc, bool isShowBG) =>
        (IconName, IconBGName, ItemName, ItemDesc, IsShowBG) = (iconName, iconBGName, name, desc, isShowBG);

    public void PopItemInfoMessageBox(Rect transform)
    {
        Open();
        if (ItemTransform is not { Owner.Parent.Rect: { } room } panel) return;

        // Beside the cell, and wholly on the screen.
        var (cell, screen, half) = (transform.Area, room.Area, panel.Size / 2);
        IsBelow = cell.Y - Gap - panel.Size.Y >= screen.Y;
        var wanted = new Vector2(cell.Center.X, IsBelow ? cell.Y - Gap - half.Y : cell.Max.Y + Gap + half.Y);
        var low = screen.Min + half;
        var place = Vector2.Clamp(wanted, low, Vector2.Max(low, screen.Max - half));
        panel.Owner.WorldPosition = new(place, 0);
        var reach = half.X - (2 * Gap);
        TipOffset = new(Math.Clamp(cell.Center.X - place.X, -reach, reach), 0);
    }

    /// <summary>Opens the box with its panel between these two corners.</summary>
    public void PopItemInfoMessageBox(Vector2 offsetMin, Vector2 offsetMax)
    {
        (ItemOffsetMin, ItemOffsetMax) = (offsetMin, offsetMax);
        Open();
        if (ItemTransform is { } panel) (panel.OffsetMin, panel.OffsetMax) = (offsetMin, offsetMax);
    }

    public void PopItemInfoMessageBox(RewardItemModel? item, Rect transform)
    {
        if (item is null) return;
        PopItemInfoMessageBox(item.IconName, item.IconBGName, item.Name, item.Desc, item.CanUseGlowBg);
        PopItemInfoMessageBox(transform);
    }

    private static void Open() => MessageBoxManager.Instance?.Open(ScreenStates.ItemInfoMessageBox, new());
}
