namespace Tallowen.Menus.SignIn;

/// <summary>The tea card of seven days: one stamp a day, and what it brings.</summary>
public sealed class SignInViewModel : ScreenModel
{
    /// <summary>Seconds between the stamp and the reward.</summary>
    public float playAnimatorDelay = 0.5f;

    private const int FirstDays = 6;
    private const int LastDay = 7;

    private bool isWaiting;
    private DateTime day;

    public SignInViewModel()
    {
        SignCommand = new RelayCommand(Sign);
        CloseCommand = new RelayCommand(Close);
        RuleCommand = RetroactiveCommand = new RelayCommand(static () => { });
    }

    /// <summary>The day of the player's last stamp is over.</summary>
    public static bool HasNotSignedToday => PlayerCharacter.Instance.PlayerMsg is { } player && TimeUtility.IsNewDay(player.LastSignTime, Clock.Now);

    public ICommand SignCommand { get; }

    public ICommand CloseCommand { get; }

    public ICommand RuleCommand { get; }

    public ICommand RetroactiveCommand { get; }

    public ObservableList<DailyRewardItemModel> SignInItemList { get; } = [];

    public DailyRewardItemModel? LastDayItem { get; private set => SetProperty(ref field, value); }

    public int SignDoneCount => PlayerCharacter.Instance.PlayerMsg?.SignDays ?? 0;

    /// <summary>VIPs get everything twice.</summary>
    public bool IsVip => LastDayItem?.IsVip == true;

    public bool SignInComplete => !CanGetAward;

    public bool CanGetAward => HasNotSignedToday;

    public bool IsSeventhSign => SignInItemList.Count == FirstDays && SignInItemList[^1].IsCurrentSign;

    protected override void OnBegin()
    {
        for (var day = 1; day <= FirstDays; day++)
            if (GameDataSet.Instance.GetDailyRewardData(day) is { } row) SignInItemList.Add(new DailyRewardItemModel(row));
        if (GameDataSet.Instance.GetDailyRewardData(LastDay) is { } last) LastDayItem = new DailyRewardItemModel(last);
        if (PlayerCharacter.Instance.PlayerMsg is { } player) Follow(player, nameof(player.PropertyChanged), OnPlayerChanged);
        Follow(nameof(ClientService.ReplyClaimDailyRewardEvent), OnSigned);
    }

    protected override void OnEnd() => RedPointUtility.RemoveItem(BaseNodeType.DailyRewardItem, this);

    protected override void OnEnter()
    {
        isWaiting = false;
        foreach (var item in AllDays) item.IsStampFalling = false;
        UpdateDays();
    }

    /// <summary>The game may stay open overnight.</summary>
    protected override void OnUpdate(in FrameTime time)
    {
        if (day == Clock.Now.Date) return;
        day = Clock.Now.Date;
        RedPointUtility.SetItem(BaseNodeType.DailyRewardItem, this, CanGetAward);
        UpdateDays();
    }

    private IEnumerable<DailyRewardItemModel> AllDays => LastDayItem is null ? SignInItemList : SignInItemList.Append(LastDayItem);

    private static void Close()
    {
        GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Exit_Click);
        MessageBoxManager.Instance?.Close(ScreenStates.SignMessageBox, isCallback: true);
    }

    private void Sign()
    {
        GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Confirm_Click);
        if (isWaiting || ClientService.Instance.ServerService is not { } server) return;
        isWaiting = true;
        server.ClaimDailyReward();
    }

    private void UpdateDays()
    {
        foreach (var item in AllDays) item.Update();
        NotifyAllPropertiesChanged();
    }

    private void OnPlayerChanged(object sender, string? property)
    {
        if (property is nameof(PlayerMessage.SignDays) or nameof(PlayerMessage.SignStage) or nameof(PlayerMessage.LastSignTime)) UpdateDays();
    }

    private void OnSigned(DailyRewardResult result, RewardReplyMessage? reply)
    {
        isWaiting = false;
        if (result == DailyRewardResult.Success && reply is not null)
        {
            foreach (var item in AllDays) item.IsStampFalling = item.Day == SignDoneCount;
            StartRoutine(GiveReward(reply.Rewards));
            return;
        }

        IToast.Instance?.ShowGeneralText(GameDataSet.Instance.GetDailyRewardResultHintText(result));
    }

    private IEnumerator<Wait> GiveReward(List<Reward> rewards)
    {
        yield return Wait.Seconds(playAnimatorDelay);
        IRewardPopup.Instance?.CollectRewardItems(rewards, exit: null);
        RedPointUtility.RemoveItem(BaseNodeType.DailyRewardItem, this);
    }
}
