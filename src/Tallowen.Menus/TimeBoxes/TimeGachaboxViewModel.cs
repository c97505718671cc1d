namespace Tallowen.Menus.TimeBoxes;

/// <summary>Seven places for treasure boxes, and the opening of one, thing by thing.</summary>
public sealed class TimeGachaboxViewModel : ScreenModel
{
    /// <summary>Seconds after a tap during which others are ignored.</summary>
    public float delayResetTime = 0.6f;

    private readonly Dictionary<TimeGachaboxSlot, TimeGachaboxModel> rows = [];
    private readonly Dictionary<string, int> gachaboxItemsCount = [];
    private TimeGachaboxReplyMessage? replyMsg;
    private Timer stepTimer = new(1);
    private ChestGroup? chests;
    private bool canAudioPlayEnd = true;
    private bool enableClickOpen;

    public TimeGachaboxViewModel()
    {
        ClickOpenCommand = new RelayCommand(ClickContinueOpenGachabox, () => enableClickOpen);
        BackCommand = new RelayCommand(LeaveScreen);
    }

    public ICommand ClickOpenCommand { get; }

    public ICommand BackCommand { get; }

    public ObservableList<TimeGachaboxModel> FoundBoxes { get; } = [];

    public TimeGachaboxModel? FreeBox => rows.GetValueOrDefault(TimeGachaboxSlot.FreeSlot);

    public TimeGachaboxModel? GoldBox => rows.GetValueOrDefault(TimeGachaboxSlot.PurchaseASlot);

    public TimeGachaboxModel? DiamondBox => rows.GetValueOrDefault(TimeGachaboxSlot.PurchaseBSlot);

    public RewardItemModel RewardItem { get; } = new();

    public AnimatorTrigger OpenGachaboxEvent { get; } = new();

    /// <summary>A thing lies over the open box.</summary>
    public bool StartOpenGachabox { get; private set => SetProperty(ref field, value); }

    public bool ShowRewardEnd { get; private set => SetProperty(ref field, value); }

    public bool ShowAmount { get; private set => SetProperty(ref field, value); }

    /// <summary>Things still in the box.</summary>
    public int ItemAmount { get; private set => SetProperty(ref field, value); }

    /// <summary>How many of the present thing the player has by now.</summary>
    public int Held { get; private set => SetProperty(ref field, value); }

    /// <summary>How many of it something needs that he collects them for; 0 for all else.</summary>
    public int Wanted { get; private set => SetProperty(ref field, value); }

    public float HeldShare => Wanted == 0 ? 0 : Math.Min(1, (float)Held / Wanted);

    public string HeldDesc => $"{Held}/{Wanted}";

    public string NextText => replyMsg is { EntryList.Count: > 0 } ? "点一下，接着开" : "收好了";

    protected override void OnBegin()
    {
        foreach (var state in GameStateManager.Instance.StateMsg.GachaboxSlotStates.Values)
        {
            var row = rows[state.Slot] = new TimeGachaboxModel(state);
            Follow(state, nameof(state.PropertyChanged), row.OnStateChanged);
            BindUtility.AddSource(row, state.Slot.ToString());
        }

        for (var slot = TimeGachaboxSlot.NormalASlot; slot <= TimeGachaboxSlot.NormalDSlot; slot++)
            if (rows.TryGetValue(slot, out var row)) FoundBoxes.Add(row);
        BindUtility.AddSource(RewardItem, "TimeGachaboxReward");
        NotifyAllPropertiesChanged();
        Follow(nameof(ClientService.ReplyStartTimeGachaboxCountdownEvent), OnStarted);
        Follow(nameof(ClientService.ReplyClaimTimeGachaboxEvent), OnClaimed);
        Follow(nameof(ClientService.ReplyGetFreeSlotGachaboxCountDownEvent), OnFreeCountdown);
        Follow(nameof(ClientService.ReplyGetNormalSlotGachaboxCountDownEvent), OnFoundCountdown);
        Follow(nameof(ClientService.ReplyPayTimeGachaboxEvent), OnPaid);
        Follow(nameof(ClientService.ReplyViewAdEvent), OnViewed);
        RestartFreeBox();
        chests = ChestGroup.Instance;
        foreach (var chest in chests?.chests.Values ?? [])
        {
            chest.ShowRewardItem += ShowReward;
            chest.OpenGachaboxComplete += Settle;
        }
    }

    protected override void OnEnd()
    {
        foreach (var chest in chests?.chests.Values ?? [])
        {
            chest.ShowRewardItem -= ShowReward;
            chest.OpenGachaboxComplete -= Settle;
        }

        foreach (var row in rows.Values)
        {
            RedPointUtility.RemoveItem(BaseNodeType.TimeGachaboxItem, row);
            BindUtility.RemoveSource(row);
        }

        BindUtility.RemoveSource(RewardItem);
    }

    protected override void OnEnter() => RestartFreeBox();

    protected override void OnUpdate(in FrameTime time)
    {
        stepTimer.Update();
        if (!stepTimer.IsEnd) return;
        stepTimer.Reset();
        FreeBox?.UpdateCountDown();
        foreach (var row in FoundBoxes) row.UpdateCountDown();
    }

    /// <summary>Footprints bring a pet, parts the next stage of a weapon.</summary>
    private static int WantedOf(string fragmentID)
    {
        var bag = BagManager.Instance;
        if (bag.PetItemList.FirstOrDefault(pet => !pet.IsOwnItem && pet.NestPetItemData.FragmentPayment.ItemID == fragmentID) is { } pet)
            return pet.NestPetItemData.FragmentPayment.Prices;
        return bag.WeaponItemList.Where(static weapon => weapon is { IsOwnItem: true, IsMaxStarLevel: false })
            .SelectMany(static weapon => weapon.EvolveCostFragments?.Costs ?? [])
            .Where(cost => cost.ItemID == fragmentID)
            .Select(static cost => cost.Price)
            .DefaultIfEmpty()
            .Min();
    }

    private static void OnStarted(GachaboxResult result, int itemID)
    {
        if (result != GachaboxResult.Success) ScreenStates.PopGachaboxResultMessagebox(result);
    }

    /// <summary>A free box that was claimed begins to count anew, also when the game ended in between.</summary>
    private void RestartFreeBox()
    {
        if (FreeBox is { IsPendingState: true } free) ClientService.Instance.ServerService.StartTimeGachaboxCountdown(free.NestState.ItemID);
    }

    private void OnFreeCountdown(bool isCountDown, TimeSpan remaining)
    {
        if (isCountDown && FreeBox is { IsCountdown: true } free) free.FormatCountDown(remaining);
    }

    /// <summary>Only one found box counts at a time.</summary>
    private void OnFoundCountdown(bool isCountDown, TimeSpan remaining)
    {
        if (!isCountDown) return;
        foreach (var row in FoundBoxes)
        {
            if (!row.IsCountdown) continue;
            row.FormatCountDown(remaining);
            return;
        }
    }

    private void OnPaid(GachaboxResult result, int itemID)
    {
        if (result != GachaboxResult.Success) return;
        if (GoldBox is { } gold && gold.NestState.ItemID == itemID) gold.ClaimCommnad.Execute();
        else if (DiamondBox is { } diamond && diamond.NestState.ItemID == itemID) diamond.ClaimCommnad.Execute();
    }

    /// <summary>A clip has paid for the diamond box.</summary>
    private void OnViewed(ViewAdResult result, ViewAdReplyMessage? reply)
    {
        if (result == ViewAdResult.Finished && reply is { Category: AdCategory.FreeAdvancedGachabox }) DiamondBox?.ClaimCommnad.Execute();
    }

    private void OnClaimed(GachaboxResult result, TimeGachaboxReplyMessage? reply)
    {
        if (result != GachaboxResult.Success || reply is null) return;
        replyMsg = reply;
        if (reply.EntryList.Count > 0)
        {
            chests?.Show(reply.Type);
            enableClickOpen = true;
            CountWhatWasThere(reply.EntryList);
            StartOpenGachabox = ShowRewardEnd = ShowAmount = false;
            NotifyPropertyChanged(nameof(NextText));
            MessageBoxManager.Instance?.Open(ScreenStates.TimeGachaboxMessageBox, new() { resultCallback = _ => PutChestAway() });
        }

        if (reply.Type != TimeGachaboxType.FreeGachabox) return;
        RestartFreeBox();
        IMenuGuide.Instance?.SaveConditonTutorialState(ConditionTutorialStage.OpenFreeTimeBox);
    }

    /// <summary>The bag holds the box's things already.</summary>
    private void CountWhatWasThere(List<Reward> entries)
    {
        gachaboxItemsCount.Clear();
        foreach (var entry in entries)
        {
            if (!gachaboxItemsCount.TryGetValue(entry.ItemID, out var held)) held = BaseItemModel.GetItemCount(entry.ItemType, entry.ItemID);
            gachaboxItemsCount[entry.ItemID] = held - entry.Amount;
        }
    }

    private void ClickContinueOpenGachabox()
    {
        StartOpenGachabox = false;
        if (!canAudioPlayEnd || replyMsg is null) return;
        if (replyMsg.EntryList.Count == 0)
        {
            MessageBoxManager.Instance?.Close(ScreenStates.TimeGachaboxMessageBox, isCallback: true);
            return;
        }

        ItemAmount = replyMsg.EntryList.Count - 1;
        ShowAmount = ShowRewardEnd = enableClickOpen = false;
        StartRoutine(PlayChest());
        chests?.Show(replyMsg.Type).OpenGachabox();
    }

    private void PutChestAway()
    {
        replyMsg = null;
        ShowRewardEnd = StartOpenGachabox = false;
        chests?.Hide();
        gachaboxItemsCount.Clear();
    }

    private IEnumerator<Wait> PlayChest()
    {
        GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Chest);
        canAudioPlayEnd = false;
        yield return Wait.Seconds(delayResetTime);
        canAudioPlayEnd = true;
    }

    private void ShowReward()
    {
        if (replyMsg is not { EntryList: [var next, ..] entries }) return;
        entries.RemoveAt(0);
        RewardItem.SetRewardItemBaseInfo(next.ItemType, next.ItemID, next.Amount);
        RewardItem.PreOwnItemCount = Math.Max(0, gachaboxItemsCount.GetValueOrDefault(next.ItemID));
        (Held, Wanted) = (RewardItem.PreOwnItemCount + next.Amount, next.ItemType == ItemType.Fragment ? WantedOf(next.ItemID) : 0);
        NotifyPropertyChanged(nameof(HeldShare));
        NotifyPropertyChanged(nameof(HeldDesc));
        RewardItem.ForceRefreshItemInfo();
        gachaboxItemsCount[next.ItemID] = gachaboxItemsCount.GetValueOrDefault(next.ItemID) + next.Amount;
        OpenGachaboxEvent.SetTrigger();
        StartOpenGachabox = true;
    }

    private void Settle()
    {
        enableClickOpen = ShowRewardEnd = true;
        ShowAmount = ItemAmount > 0;
        NotifyPropertyChanged(nameof(NextText));
        NotifyPropertyChanged(nameof(ClickOpenCommand));
    }
}
