using Tallowen.Server;

namespace Tallowen.Menus.Mail;

/// <summary>The player's letters, which only the online service brings, and what lies in them.</summary>
public sealed class MailBoxViewModel : ScreenModel
{
    private const int Capacity = 30;

    private readonly GameStateManager state = GameStateManager.Instance;

    public MailBoxViewModel()
    {
        ExitReadMailCommand = new RelayCommand(ExitReadMail);
        GetAwardCommand = new RelayCommand(GetAward);
        CloseCommand = new RelayCommand(static () =>
        {
            GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Exit_Click);
            MessageBoxManager.Instance?.Close(ScreenStates.MailBoxMessageBox, isCallback: true);
        });
    }

    public ICommand ExitReadMailCommand { get; }

    public ICommand GetAwardCommand { get; }

    public ICommand CloseCommand { get; }

    public ObservableList<MailItemModel> SystemMailItemList => state.SystemMailItemList;

    public ObservableList<MailItemModel> UserMailItemList => state.UserMailItemList;

    public string SystemMailCount => $"{SystemMailItemList.Count}/{Capacity}";

    public string UserMailCount => $"{UserMailItemList.Count}/{Capacity}";

    public bool IsEmpty { get; private set => SetProperty(ref field, value); } = true;

    public bool IsHaveUnreadMail { get; private set => SetProperty(ref field, value); }

    /// <summary>Other players have written nothing.</summary>
    public bool IsUserMailEmpty { get; private set => SetProperty(ref field, value); } = true;

    /// <summary>The letters of the teahouse are on show, not those of other players.</summary>
    public bool ShowsSystemMail
    {
        get;
        set
        {
            if (SetProperty(ref field, value)) NotifyPropertyChanged(nameof(ShowsUserMail));
        }
    }
    = true;

    public bool ShowsUserMail
    {
        get => !ShowsSystemMail;
        set => ShowsSystemMail = !value;
    }

    public string SelectedMailTitle => state.SelectedMailItem?.Title ?? "";

    public string SelectedMailContent => state.SelectedMailItem?.Description ?? "";

    public bool IsFromTeahouse => state.SelectedMailItem?.NestMailMsg.Type == MailType.System;

    public bool CanGetAward => state.SelectedMailItem?.CanClaim == true;

    public bool IsHaveReward => state.SelectedMailItem?.RewardItemList.Count > 0;

    /// <summary>What lay in it has been taken.</summary>
    public bool IsAwardTaken => IsHaveReward && !CanGetAward;

    /// <summary>What lies in the letter that was read last.</summary>
    public ObservableList<RewardItemModel> RewardItemList { get; } = [];

    protected override void OnBegin()
    {
        foreach (var mail in state.MailItemDic.Values) mail.UpdateRedPoint();
        var online = ClientNetworkService.Instance;
        Follow(online, nameof(online.ReplyReadMailEvent), OnRead);
        Follow(nameof(ClientService.ReplyClaimMailRewardEvent), OnClaimed);
        Follow(SystemMailItemList, nameof(SystemMailItemList.PropertyChanged), OnListChanged);
        Follow(UserMailItemList, nameof(UserMailItemList.PropertyChanged), OnListChanged);
        Refresh();
    }

    protected override void OnEnter()
    {
        Refresh();
        if (!LocalServerService.Instance.IsOnline)
            IToast.Instance?.ShowGeneralText(GameDataSet.Instance.GetAccountResultHintItems(AccountResult.NeedOnline));
    }

    private void OnListChanged(object sender, string? property) => Refresh();

    private void Refresh()
    {
        IsEmpty = SystemMailItemList.Count == 0;
        IsHaveUnreadMail = !IsEmpty;
        IsUserMailEmpty = UserMailItemList.Count == 0;
        NotifyPropertyChanged(nameof(SystemMailCount));
        NotifyPropertyChanged(nameof(UserMailCount));
    }

    private void NotifySelected()
    {
        NotifyPropertyChanged(nameof(CanGetAward));
        NotifyPropertyChanged(nameof(IsHaveReward));
        NotifyPropertyChanged(nameof(IsAwardTaken));
        NotifyPropertyChanged(nameof(IsFromTeahouse));
        NotifyPropertyChanged(nameof(SelectedMailTitle));
        NotifyPropertyChanged(nameof(SelectedMailContent));
    }

    private void OnRead(MailResult result, int mailID)
    {
        if (result != MailResult.Success) return;
        NotifySelected();
        RewardItemList.Clear();
        foreach (var cell in state.SelectedMailItem?.RewardItemList ?? []) RewardItemList.Add(cell);
        var mail = state.MailItemDic.Values.FirstOrDefault(found => found.NestMailMsg.MailID == mailID);
        if (mail?.NestMailMsg.ContentType == MailContentType.RichText) MessageBoxManager.Instance?.Open(ScreenStates.MailInfoMessageBox, new());
        Refresh();
    }

    private void GetAward()
    {
        if (state.SelectedMailItem is { CanClaim: true } mail) mail.ClaimRewardCommand.Execute();
        else GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Confirm_Click);
    }

    private void OnClaimed(MailResult result, RewardReplyMessage? reply)
    {
        if (result == MailResult.Success)
        {
            if (reply?.Rewards.Count > 0) IRewardPopup.Instance?.CollectRewardItems(reply.Rewards, exit: null);
            NotifySelected();
            Refresh();
        }

        MessageBoxManager.Instance?.Close(ScreenStates.MailInfoMessageBox, isCallback: true);
    }

    /// <summary>Nobody leaves a gift in its letter.</summary>
    private void ExitReadMail()
    {
        GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Exit_Click);
        if (state.SelectedMailItem is { } mail) ClientService.Instance.ServerService?.ClaimMailReward(mail.NestMailMsg.MailID);
        MessageBoxManager.Instance?.Close(ScreenStates.MailInfoMessageBox, isCallback: true);
    }
}
