namespace Tallowen.Menus.Friends;

/// <summary>Who shares a table with the player, and who asks to. The online service only shows them: it knows no way to answer.</summary>
public sealed class FriendViewModel : ScreenModel
{
    private const string RefuseKey = "refuseFriendNotification";

    private readonly GameStateManager state = GameStateManager.Instance;
    private Tab tab;
    private bool isEditingFriends;
    private bool isEditingNotifications;
    private bool refuses = Preferences.GetInt(RefuseKey) != 0;

    public FriendViewModel()
    {
        ExitPanelCommand = new RelayCommand(LeaveScreen);
        EnableMyFriendCommand = new RelayCommand(() => EnableMyFriendTab = true);
        EnableAcceptFriendCommand = new RelayCommand(() => EnableAcceptFriendTab = true);
        EnableInvateFriendCommand = new RelayCommand(() => EnableInvateFriendTab = true);
        EnableRecommendCommand = new RelayCommand(() => EnableRecommendTab = true);
        DeleteCommand = new RelayCommand(EditFriends, () => !IsFriendEmpty);
        DeleteNotificationCommand = new RelayCommand(EditNotifications, () => !IsFriendNotification);
        RefuseAllFriendCommnad = new RelayCommand(() =>
        {
            foreach (var request in state.NotificationItemList.ToArray()) request.RefuseCommand.Execute();
        });
        AddAllRecommendCommand = new RelayCommand(() =>
        {
            while (RecommendFriendItemList.Count > 0) RecommendFriendItemList[0].InviteCommand!.Execute();
        });
        InvateFriendCommand = OpenInvateFriendCommand = CopySelfIDCommand = ChangeAllRecommendCommand = new RelayCommand(static () => { });
    }

    private enum Tab
    {
        None,
        Friends,
        Notifications,
        Invite,
        Recommended,
    }

    public ICommand ExitPanelCommand { get; }

    public ICommand EnableMyFriendCommand { get; }

    public ICommand EnableAcceptFriendCommand { get; }

    public ICommand EnableInvateFriendCommand { get; }

    public ICommand EnableRecommendCommand { get; }

    /// <summary>Shows or hides the buttons that would delete friends.</summary>
    public ICommand DeleteCommand { get; }

    /// <summary>The same for requests.</summary>
    public ICommand DeleteNotificationCommand { get; }

    public ICommand RefuseAllFriendCommnad { get; }

    public ICommand AddAllRecommendCommand { get; }

    public ICommand InvateFriendCommand { get; }

    public ICommand OpenInvateFriendCommand { get; }

    public ICommand CopySelfIDCommand { get; }

    public ICommand ChangeAllRecommendCommand { get; }

    public bool EnableMyFriendTab
    {
        get => tab == Tab.Friends;
        set => Choose(Tab.Friends, value);
    }

    public bool EnableAcceptFriendTab
    {
        get => tab == Tab.Notifications;
        set => Choose(Tab.Notifications, value);
    }

    public bool EnableInvateFriendTab
    {
        get => tab == Tab.Invite;
        set => Choose(Tab.Invite, value);
    }

    public bool EnableRecommendTab
    {
        get => tab == Tab.Recommended;
        set => Choose(Tab.Recommended, value);
    }

    public bool IsFriendEmpty => state.FriendItemList.Count == 0;

    /// <summary>Nobody asks.</summary>
    public bool IsFriendNotification => state.NotificationItemList.Count == 0;

    /// <summary>The player wants no requests.</summary>
    public bool RefuseFriendNotification
    {
        get => refuses;
        set
        {
            if (!SetProperty(ref refuses, value)) return;
            Preferences.Set(RefuseKey, value ? 1 : 0);
            Preferences.Save();
        }
    }

    public ObservableList<FriendItemModel> RecommendFriendItemList { get; } = [];

    public bool IsRecommendFriendEmpty { get; private set => SetProperty(ref field, value); } = true;

    /// <summary>Whom the player wants to invite.</summary>
    public string InvateUserID { get; set => SetProperty(ref field, value); } = "";

    public string SelfUserID => PlayerCharacter.Instance.PlayerId;

    /// <summary>Nobody calls it: the online service recommends no players.</summary>
    public void ShowRecommended(IEnumerable<Friend> friends)
    {
        RecommendFriendItemList.Clear();
        foreach (var friend in friends)
        {
            var row = new FriendItemModel(friend);
            row.InviteCommand = new RelayCommand(() =>
            {
                RecommendFriendItemList.Remove(row);
                IsRecommendFriendEmpty = RecommendFriendItemList.Count == 0;
            });
            RecommendFriendItemList.Add(row);
        }

        IsRecommendFriendEmpty = RecommendFriendItemList.Count == 0;
    }

    protected override void OnBegin()
    {
        Follow(state.FriendItemList, nameof(state.FriendItemList.CollectionChanged), OnFriendsChanged);
        Follow(state.NotificationItemList, nameof(state.NotificationItemList.CollectionChanged), OnNotificationsChanged);
    }

    protected override void OnEnter()
    {
        EnableMyFriendCommand.Execute();
        if (!Server.LocalServerService.Instance.IsOnline)
            IToast.Instance?.ShowGeneralText(GameDataSet.Instance.GetAccountResultHintItems(AccountResult.NeedOnline));
    }

    private void Choose(Tab chosen, bool isOn)
    {
        if (!isOn || tab == chosen) return;
        tab = chosen;
        NotifyPropertyChanged(nameof(EnableMyFriendTab));
        NotifyPropertyChanged(nameof(EnableAcceptFriendTab));
        NotifyPropertyChanged(nameof(EnableInvateFriendTab));
        NotifyPropertyChanged(nameof(EnableRecommendTab));
    }

    private void EditFriends()
    {
        isEditingFriends = !isEditingFriends;
        foreach (var friend in state.FriendItemList) friend.EditorFriend = isEditingFriends;
    }

    private void EditNotifications()
    {
        isEditingNotifications = !isEditingNotifications;
        foreach (var request in state.NotificationItemList) request.Editor = isEditingNotifications;
    }

    private void OnFriendsChanged(object sender, NotifyCollectionChangedEventArgs change) => NotifyPropertyChanged(nameof(IsFriendEmpty));

    private void OnNotificationsChanged(object sender, NotifyCollectionChangedEventArgs change) => NotifyPropertyChanged(nameof(IsFriendNotification));
}
