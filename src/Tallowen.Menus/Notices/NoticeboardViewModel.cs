namespace Tallowen.Menus.Notices;

/// <summary>What the online service announces: the board opens when something new is pinned to it.</summary>
public sealed class NoticeboardViewModel : ScreenModel
{
    /// <summary>The board has its own way to close.</summary>
    public ICommand ExitCommand { get; } = new RelayCommand(static () => { });

    public string Title { get; private set => SetProperty(ref field, value); } = "";

    public string Content { get; private set => SetProperty(ref field, value); } = "";

    /// <summary>Nothing was ever pinned to it.</summary>
    public bool IsEmpty { get; private set => SetProperty(ref field, value); } = true;

    protected override void OnBegin()
    {
        var online = ClientNetworkService.Instance;
        Follow(online, nameof(online.ReplyGetNoticeboardEvent), OnNotice);
    }

    private void OnNotice(NoticeboardMessage notice)
    {
        if (!notice.enabled || notice.contentType != NoticeboardContentType.RichText) return;
        var isNew = (notice.title, notice.content) != (Title, Content);
        (Title, Content) = (notice.title ?? "", notice.content ?? "");
        IsEmpty = false;
        GameStateManager.Instance.IsGetNoticeboard = true;
        if (isNew && !IsOpen) MessageBoxManager.Instance?.PendingOpen(ScreenStates.NoticeboardMessageBox, new(), priority: 0);
    }
}
