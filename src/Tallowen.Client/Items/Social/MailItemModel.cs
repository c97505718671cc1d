using Tallowen.Server;

namespace Tallowen.Client.Items.Social;

/// <summary>A mail with what is attached to it.</summary>
public sealed class MailItemModel : BindableObject, IComparable
{
    public MailItemModel(MailMessage msg, int instanceID)
    {
        NestMailMsg = msg;
        InstanceID = instanceID;
        foreach (var reward in msg.Rewards) RewardItemList.Add(new RewardItemModel(reward));
        ClaimRewardCommand = new RelayCommand(Claim, () => CanClaim);
        ReadMailCommand = new RelayCommand(() => GameStateManager.Instance.ReadMailItem(this));
        msg.PropertyChanged += OnRecordChanged;
        UpdateRedPoint();
    }

    public MailMessage NestMailMsg { get; }

    /// <summary>Its key in the mailbox.</summary>
    public int InstanceID { get; }

    public string Title => NestMailMsg.Title ?? "";

    public string Description => NestMailMsg.Content ?? "";

    /// <summary>How long ago it was sent.</summary>
    public string TimeString
    {
        get
        {
            var elapsed = Clock.Now.ToUniversalTime() - NestMailMsg.SendDate;
            if (elapsed.Days >= 1) return $"{elapsed.Days}天前";
            if (elapsed.Hours >= 1) return $"{elapsed.Hours}小时前";
            if (elapsed.Minutes >= 1) return $"{elapsed.Minutes}分钟前";
            return elapsed >= TimeSpan.Zero ? "刚刚" : $"{NestMailMsg.SendDate:yyyy-MM-dd}";
        }
    }

    public MailState State => NestMailMsg.State;

    public bool CanClaim => NestMailMsg.Rewards.Count > 0 && NestMailMsg.State != MailState.RewardClaimed;

    public string Icon => PlayerCharacter.DefaultIcon;

    public ObservableList<RewardItemModel> RewardItemList { get; set => SetProperty(ref field, value); } = [];

    public ICommand? ReadMailCommand { get; set => SetProperty(ref field, value); }

    public ICommand ClaimRewardCommand { get; }

    /// <summary>Only the online service knows of mails.</summary>
    public void ReadMail()
    {
        if (IsOnline()) ClientNetworkService.Instance.ServerService?.ReadMail(NestMailMsg.MailID);
    }

    public void UpdateRedPoint() => RedPointUtility.SetItem(BaseNodeType.MailItem, this, NestMailMsg.State == MailState.Unread);

    public void RemoveMailItem()
    {
        NestMailMsg.PropertyChanged -= OnRecordChanged;
        RedPointUtility.RemoveItem(BaseNodeType.MailItem, this);
    }

    /// <summary>The newest first.</summary>
    public int CompareTo(object? obj) => obj is MailItemModel other ? other.NestMailMsg.SendDate.CompareTo(NestMailMsg.SendDate) : -1;

    // The answer brings the rewards: offline none comes.
    private void Claim()
    {
        GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Confirm_Click);
        if (IsOnline()) ClientService.Instance.ServerService.ClaimMailReward(NestMailMsg.MailID);
    }

    /// <summary>Tells the player when it isn't.</summary>
    private static bool IsOnline()
    {
        if (LocalServerService.Instance.IsOnline) return true;
        IToast.Instance?.ShowGeneralText(GameDataSet.Instance.GetAccountResultHintItems(AccountResult.NeedOnline));
        return false;
    }

    private void OnRecordChanged(object sender, string? property)
    {
        if (property != nameof(MailMessage.State)) return;
        NotifyPropertyChanged(nameof(State));
        NotifyPropertyChanged(nameof(CanClaim));
        UpdateRedPoint();
    }
}
