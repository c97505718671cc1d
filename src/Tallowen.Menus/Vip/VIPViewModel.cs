namespace Tallowen.Menus.Vip;

/// <summary>The private box: what each level brings each day and for ever, and how far it is to the next.</summary>
public sealed class VIPViewModel : ScreenModel
{
    private readonly GameStateManager state = GameStateManager.Instance;

    public VIPViewModel()
    {
        ExitVIPPanelCommand = new RelayCommand(LeaveScreen);
        GotoPayCommand = new RelayCommand(static () =>
        {
            GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Confirm_Click);
            IShopPages.Instance?.ChooseDiamonds();
            ScreenManagerEx.Instance?.PushState(ScreenStates.ShopPanel);
        });
        LeftScrollCommand = new RelayCommand(() => Scroll(-1), () => ShownIndex > 0);
        RightScrollCommand = new RelayCommand(() => Scroll(1), () => ShownIndex < state.VipItemModelList.Count - 1);
        VipATabCommand = Tab(0);
        VipBTabCommand = Tab(1);
        VipCTabCommand = Tab(2);
        VipDTabCommand = Tab(3);
        VipETabCommand = Tab(4);
        VipFTabCommand = Tab(5);
    }

    public ICommand ExitVIPPanelCommand { get; }

    public ICommand GotoPayCommand { get; }

    public ICommand VipATabCommand { get; }

    public ICommand VipBTabCommand { get; }

    public ICommand VipCTabCommand { get; }

    public ICommand VipDTabCommand { get; }

    public ICommand VipETabCommand { get; }

    public ICommand VipFTabCommand { get; }

    public ICommand LeftScrollCommand { get; }

    public ICommand RightScrollCommand { get; }

    /// <summary>Raised when the shown level changes by one: true to the left.</summary>
    public BoolEvent SwitchPage { get; } = new();

    /// <summary>The level on show.</summary>
    public VipItemModel? Shown { get; private set => SetProperty(ref field, value); }

    public int ShownIndex => Shown is null ? 0 : state.VipItemModelList.IndexOf(Shown);

    public ObservableList<VipItemModel> VipItemModelList => state.VipItemModelList;

    public int CurrentVIPLevel => PlayerCharacter.Instance.VipLevel;

    public int PayDoneCount => (int)Math.Min(int.MaxValue, Next?.NestMissionMessage.CurrentValue ?? 0);

    public int NeedPayCount => Next?.NeedPayCount ?? 0;

    public string RemainNeedPayCount => Format.Safe(GameDataSet.GetHintText("RemainPayDesc"), Math.Max(0, NeedPayCount - PayDoneCount), Next?.VipLevel ?? 0);

    public string NextIcon => Next?.VipIcon ?? "";

    public bool IsHighestLevel => Next is { } next && next.VipLevel <= CurrentVIPLevel;

    public float PayProgress => PayDoneCount == 0 || NeedPayCount == 0 ? 0.001f : (float)PayDoneCount / NeedPayCount;

    public string PayProgressDesc => $"{Math.Min(PayDoneCount, NeedPayCount)}/{NeedPayCount}";

    private VipItemModel? Next => state.VipItemModelList.Count == 0
        ? null
        : state.VipItemModelDic.GetValueOrDefault(Math.Clamp(CurrentVIPLevel + 1, 1, state.VipItemModelList[^1].VipLevel));

    /// <summary>Greets the player once in each session; whoever is still being led is left alone until the next one.</summary>
    public void BeginGamePop()
    {
        if (state.CheckHasPoped(BeginGamePopItem.VIPPopItem)) return;
        state.AddPopItemState(BeginGamePopItem.VIPPopItem);
        if (IMenuGuide.Instance?.CheckTutorialEnabled() != false) return;
        ScreenManagerEx.Instance?.PushState(ScreenStates.VIPPanel);
        ClickGuard.Instance.Startle();
    }

    protected override void OnBegin()
    {
        foreach (var row in state.VipItemModelList) row.UpdateRedPoint();
        ShowOwnLevel();
        if (PlayerCharacter.Instance.PlayerMsg is not { } player) return;
        Follow(player, nameof(player.PropertyChanged), OnPlayerChanged);
        Follow(player.PaymentState, nameof(player.PaymentState.PropertyChanged), OnPaymentChanged);
    }

    protected override void OnEnter()
    {
        Follow(nameof(ClientService.ReplyClaimVipRewardEvent), OnClaimed);
        ShowOwnLevel();
    }

    protected override void OnExit()
    {
        if (Shown is { } row) row.pakcageFingerLocked = row.EnableDailyFinger = false;
    }

    private void ShowOwnLevel() => Show(CurrentVIPLevel is >= 1 and <= 5 ? CurrentVIPLevel : 0);

    private void Scroll(int step)
    {
        GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Confirm_Click);
        SwitchPage.Invoke(step < 0);
        Show(ShownIndex + step);
    }

    private RelayCommand Tab(int index) => new(() => Show(index));

    private void Show(int index)
    {
        if (index < state.VipItemModelList.Count) Shown = state.VipItemModelList[index];
        NotifyAllPropertiesChanged();
    }

    private void OnPlayerChanged(object sender, string? property)
    {
        if (property != nameof(PlayerMessage.VipLevel)) return;
        foreach (var row in state.VipItemModelList) row.UpdateGetRewardState();
        InstanceManager.Instance?.CollectReward?.CollectVipRewardItem(CurrentVIPLevel);
        ShowOwnLevel();
    }

    private void OnPaymentChanged(object sender, string? property)
    {
        if (property != nameof(PaymentStateMessage.PackageFlag)) return;
        foreach (var row in state.VipItemModelList) row.UpdatePackageState();
    }

    private void OnClaimed(MissionResult result)
    {
        if (GameStateManager.Succeeded(result) && Shown is { } row) IRewardPopup.Instance?.CollectRewardItems(row.DailyRewardItems);
        NotifyAllPropertiesChanged();
    }
}
