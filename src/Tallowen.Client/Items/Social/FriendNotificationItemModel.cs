namespace Tallowen.Client.Items.Social;

/// <summary>Somebody who wants to be the player's friend. The online service knows no way to answer him.</summary>
public sealed class FriendNotificationItemModel : BindableObject
{
    public FriendNotificationItemModel(FriendNotification notification)
    {
        NestNotification = notification;
        notification.PropertyChanged += OnRecordChanged;
        AcceptCommand = RefuseCommand = new RelayCommand(static () => { }, () => IsReceived);
        DeleteCommand = new RelayCommand(static () => { });
    }

    public FriendNotification NestNotification { get; }

    public string UserName => PlayerCharacter.DisplayName(NestNotification.UserName, NestNotification.UserID);

    public string UserIcon => PlayerCharacter.DefaultIcon;

    public string State =>
        NestNotification.State == FriendNotificationState.None ? "" : GameDataSet.GetHintText($"FriendNotificationState_{NestNotification.State}");

    public bool IsReceived => NestNotification.State == FriendNotificationState.Received;

    public bool Editor { get; set => SetProperty(ref field, value); }

    public ICommand AcceptCommand { get; }

    public ICommand RefuseCommand { get; }

    public ICommand DeleteCommand { get; }

    private void OnRecordChanged(object sender, string? property)
    {
        if (property != nameof(FriendNotification.State)) return;
        NotifyPropertyChanged(nameof(State));
        NotifyPropertyChanged(nameof(IsReceived));
    }
}
