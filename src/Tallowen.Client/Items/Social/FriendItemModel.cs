namespace Tallowen.Client.Items.Social;

/// <summary>A friend of the player. The online service knows no way to change him.</summary>
public sealed class FriendItemModel : BindableObject, IComparable
{
    private static readonly RelayCommand Nothing = new(static () => { });

    private readonly Friend friend;

    public FriendItemModel(Friend friend)
    {
        this.friend = friend;
        friend.PropertyChanged += OnRecordChanged;
    }

    public string UserID => friend.UserID ?? "";

    public string UserName => PlayerCharacter.DisplayName(friend.UserName, friend.UserID);

    public string PlayerIcon => PlayerCharacter.IconOrDefault(friend.Icon);

    public int PlayerLevel => friend.PlayerLevel;

    public string LadderGroup => GameDataSet.Instance.GetLadderGroupData(friend.LadderGroup)?.Name ?? "";

    public string LadderIcon => GameDataSet.Instance.GetLadderGroupData(friend.LadderGroup)?.IconName ?? "";

    public long Score => friend.LadderScore;

    /// <summary>From 1.</summary>
    public int Rank { get; set => SetProperty(ref field, value); }

    public bool EditorFriend { get; set => SetProperty(ref field, value); }

    public ICommand DeleteCommand => Nothing;

    public ICommand PresentedHeartCommand => Nothing;

    public ICommand? InviteCommand { get; set => SetProperty(ref field, value); }

    /// <summary>The best first.</summary>
    public int CompareTo(object? obj) => obj is FriendItemModel other ? other.Score.CompareTo(Score) : -1;

    private void OnRecordChanged(object sender, string? property)
    {
        switch (property)
        {
            case nameof(Friend.UserName):
            case nameof(Friend.PlayerLevel):
                NotifyPropertyChanged(property);
                break;
            case nameof(Friend.LadderGroup):
                NotifyPropertyChanged(nameof(LadderGroup));
                NotifyPropertyChanged(nameof(LadderIcon));
                break;
            case nameof(Friend.Icon):
                NotifyPropertyChanged(nameof(PlayerIcon));
                break;
            case nameof(Friend.LadderScore):
                NotifyPropertyChanged(nameof(Score));
                break;
        }
    }
}
