namespace Tallowen.Menus.TimeBoxes;

/// <summary>A place for a treasure box: what its one button does depends on the place and on how far the box is.</summary>
public sealed class TimeGachaboxModel : BindableObject
{
    private string countDown = "";
    private int shownCost = -1;

    public TimeGachaboxModel(GachaboxSlotState state)
    {
        NestState = state;
        NestConfig = GameDataSet.Instance.GetTimeGachaboxConfig(state.GachaboxType) ?? new();
        ClaimCommnad = new RelayCommand(ClaimGachabox);
        RuleCommand = new RelayCommand(OpenGachaBoxRule);
        ViewAdsCommand = new RelayCommand(() => ClientService.Instance.ServerService.ViewAdTimeGachabox(NestState.ItemID), static () => false);
        countDown = TotalTime;
        UpdateRedPoint();
    }

    public GachaboxSlotState NestState { get; }

    public TimeGachaboxConfig NestConfig { get; }

    public ICommand ClaimCommnad { get; }

    public ICommand RuleCommand { get; }

    public ICommand ViewAdsCommand { get; }

    public int ClickOpenButton { get; private set => SetProperty(ref field, value); }

    public int TutorialCondition => (int)NestState.State;

    public GachaboxOpenState GachaboxState => NestState.State;

    public GachaboxOpenState OpenState => NestState.State;

    public bool IsOwnItem => NestState.IsOccupy;

    public bool IsEmpty => !NestState.IsOccupy;

    /// <summary>Boxes can be found for it; before that the way to them is closed.</summary>
    public bool IsFree => IsEmpty && !IsLocked;

    public bool IsLocked => IsEmpty && IMenuGuide.Instance?.CheckIsUnlocked(ConditionTutorialStage.UnlockEndlessMode) == false;

    /// <summary>How much comes out of it, and how much of that from the good shelf.</summary>
    public string ThingsDesc =>
        $"开出{NestConfig.normalRandom + NestConfig.specialRandom}样{(NestConfig.specialRandom > 1 ? $"，{NestConfig.specialRandom}样上好" : "")}";

    public bool IsPendingState => NestState is { IsOccupy: true, State: GachaboxOpenState.Pending };

    public bool IsCountdown => NestState is { IsOccupy: true, State: GachaboxOpenState.Countdown };

    public bool CanClaim => NestState is { IsOccupy: true, State: GachaboxOpenState.Complete };

    public bool CanGetReward => CanClaim;

    public bool IsViewAds => false;

    public string TotalTime => Format.Countdown(NestConfig.countDown);

    public string CountDown
    {
        get => countDown;
        private set => SetProperty(ref countDown, value);
    }

    public int Price => (int)NestConfig.payment.Price;

    public string CurrencyIcon => PlayerCharacter.ConvertMoneyTypeToIconName(NestConfig.payment.Currency);

    public string CostDesc => Format.Safe(GameDataSet.GetHintText("BtnBuyEmojiText"), CurrencyIcon, $"{Price:#,0}");

    /// <summary>What opening it now costs.</summary>
    public string HurryDesc =>
        Format.Safe(GameDataSet.GetHintText("BtnBuyEmojiText"), PlayerCharacter.ConvertMoneyTypeToIconName(NestConfig.unitPayment.Currency), CostNow().Cost);

    private bool IsFound => NestState.Slot is >= TimeGachaboxSlot.NormalASlot and <= TimeGachaboxSlot.NormalDSlot;

    /// <summary>Asks the rules how much time is left.</summary>
    public void UpdateCountDown()
    {
        if (!IsCountdown) return;
        if (IsFound) ClientService.Instance.ServerService.GetNormalSlotGachaboxCountDown(NestState.ItemID);
        else if (NestState.Slot == TimeGachaboxSlot.FreeSlot) ClientService.Instance.ServerService.GetFreeSlotGachaboxCountDown(NestState.ItemID);
    }

    public void FormatCountDown(TimeSpan remaining)
    {
        CountDown = NestState.State switch
        {
            GachaboxOpenState.Pending => TotalTime,
            GachaboxOpenState.Complete => "00:00:00",
            _ => Format.Countdown(remaining),
        };
        if (CostNow().Cost == shownCost) return;
        shownCost = CostNow().Cost;
        NotifyPropertyChanged(nameof(HurryDesc));
    }

    public void OnStateChanged(object sender, string? property)
    {
        if (property is not (nameof(GachaboxSlotState.State) or nameof(GachaboxSlotState.IsOccupy))) return;
        FormatCountDown(NestConfig.countDown);
        NotifyAllPropertiesChanged();
        UpdateRedPoint();
    }

    private void UpdateRedPoint() => RedPointUtility.SetItem(BaseNodeType.TimeGachaboxItem, this, NestConfig.type switch
    {
        TimeGachaboxType.FreeGachabox => GachaboxState != GachaboxOpenState.Countdown,
        TimeGachaboxType.CollectGachabox => IsOwnItem && GachaboxState != GachaboxOpenState.Countdown,
        _ => GachaboxState == GachaboxOpenState.Complete,
    });

    private void ClaimGachabox()
    {
        GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Confirm_Click);
        if (IsEmpty)
        {
            if (IsLocked) IToast.Instance?.ShowGeneralText(GameDataSet.GetHintText("EndlessTreasureLocked"));
            else ScreenManagerEx.Instance?.PushState(ScreenStates.EndlessPanel);
            return;
        }

        ClickOpenButton++;
        ClickOpenButton = 0;
        var server = ClientService.Instance.ServerService;
        switch (GachaboxState)
        {
            case GachaboxOpenState.Pending when IsFound:
                server.StartTimeGachaboxCountdown(NestState.ItemID);
                break;
            case GachaboxOpenState.Pending when NestState.Slot != TimeGachaboxSlot.FreeSlot:
                server.PayTimeGachabox(NestState.ItemID);
                break;
            case GachaboxOpenState.Complete:
                server.ClaimTimeGachabox(NestState.ItemID);
                break;
            case GachaboxOpenState.Countdown:
                PayGachabox();
                break;
        }
    }

    private void PayGachabox()
    {
        var (minutes, cost) = CostNow();
        MessageBoxManager.Instance?.Open(ScreenStates.GeneralTextMessagebox, new()
        {
            titleText = GameDataSet.GetHintText("Messagebox_Tip_TitleText"),
            messageText = Format.Safe(
                GameDataSet.GetHintText("EndlessGachaboxOpenSecond"), minutes,
                PlayerCharacter.ConvertMoneyTypeToIconName(NestConfig.unitPayment.Currency), cost),
            noText = GameDataSet.GetHintText("Btn_Text_Wait"),
            yesText = GameDataSet.GetHintText("Btn_Text_Confirm"),
            resultCallback = answer =>
            {
                if (answer == MessageBoxResult.Yes) ClientService.Instance.ServerService.PayTimeGachabox(NestState.ItemID);
            },
        });
    }

    /// <summary>Never below nothing: the time may have run out just now.</summary>
    private (int Minutes, int Cost) CostNow()
    {
        var minutes = Math.Max(0, (NestConfig.countDown - (Clock.Now - NestState.StartTime)).TotalMinutes);
        return ((int)Math.Ceiling(minutes), (int)MathF.Ceiling((float)minutes * NestConfig.unitPayment.Price));
    }

    private void OpenGachaBoxRule()
    {
        var key = NestState.Slot switch
        {
            TimeGachaboxSlot.FreeSlot => "GachaBoxRule_Free",
            TimeGachaboxSlot.PurchaseASlot => "GachaBoxRule_Gold",
            TimeGachaboxSlot.PurchaseBSlot => "GachaBoxRule_Diamond",
            _ => "",
        };
        if (key.Length > 0) RuleViewModel.Instance?.PopRuleMessageBox(GameDataSet.GetHintText(key));
    }
}
