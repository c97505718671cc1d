namespace Tallowen.Menus.Rewards;

/// <summary>Hands out what was just granted: the things pop up one after another, fly to their counters, and the last one that lands closes the box.</summary>
public sealed class CollectRewardViewModel : ScreenModel, IRewardPopup
{
    /// <summary>Seconds between two things that pop up.</summary>
    public float intervalTime = 0.12f;

    /// <summary>Real seconds after which the box closes although nothing has landed.</summary>
    public float longestFlight = 2;

    private readonly List<RewardItemModel> vipBenefits = [];
    private Action? exitAction;
    private Routine? flight;
    private bool isBought;
    private bool isOpen;

    public CollectRewardViewModel()
    {
        CollectCommand = new RelayCommand(ConfirmCollectItems);
        ExitCommand = new RelayCommand(FinishCollect);
        CollectAccessoryCommand = new RelayCommand(FinishCollect);
    }

    /// <summary>What the box shows.</summary>
    public enum RewardState
    {
        AccessoryReward,
        GeneralReward,
    }

    public ICommand CollectCommand { get; }

    public ICommand CollectAccessoryCommand { get; }

    public ICommand ExitCommand { get; }

    public RewardState CurrentRewardState { get; private set => SetProperty(ref field, value); }

    public string Title => IsVipReward ? $"升为{GameDataSet.Instance.GetVipData(VipLevel)?.VipTitle}！" : isBought ? "您拿好！" : "掌柜有赏！";

    public bool IsVipReward { get; private set => SetProperty(ref field, value); }

    public int VipLevel { get; private set => SetProperty(ref field, value); }

    /// <summary>The things are on their way.</summary>
    public bool IsFlying { get; private set => SetProperty(ref field, value); }

    public bool IsInOneRow { get; private set => SetProperty(ref field, value); } = true;

    /// <summary>Copies: what the callers hold stays as it is.</summary>
    public ObservableList<RewardItemModel> RewardItemList { get; } = [];

    public ObservableList<AccessoryItemModel> AccessoryItemList { get; } = [];

    public void CollectRewardItems(List<Reward> rewards, Action? exit, bool isBought = false) =>
        Collect([.. rewards.Select(static reward => new RewardItemModel(reward))], exit, isBought);

    public void CollectRewardItems(IList<RewardItemModel> rewards, Action? exit) => Collect(rewards, exit, isBought: false);

    public void CollectRewardItems(RewardItemModel cell) => CollectRewardItems([cell]);

    public void CollectRewardItems(IList<RewardItemModel> cells, bool isBought = false)
    {
        CurrentRewardState = RewardState.GeneralReward;
        if (RewardItemList.Count > 0) return;

        // Those before them are still flying: they have been taken.
        if (IsFlying) FinishCollect();
        this.isBought = isBought;
        foreach (var cell in cells.Concat(vipBenefits))
        {
            var copy = new RewardItemModel
            {
                BagDesc = cell.BagDesc, IsShowCount = cell.IsShowCount, TargetType = cell.TargetType,
                CanUseGlowBg = cell.CanUseGlowBg, IsExtraGive = cell.IsExtraGive,
            };
            copy.SetRewardItemInfo(cell);
            RewardItemList.Add(copy);
        }

        IsInOneRow = RewardItemList.Count <= 5;
        if (RewardItemList.Count > 0)
        {
            RewardItemList[^1].FlyFinishCommand = new RelayCommand(FinishCollect);
            StartRoutine(PopIn());
        }

        Open();
    }

    /// <summary>Shows one piece of clothing that he has bought.</summary>
    public void CollectAccessoryItems(AccessoryItemModel item)
    {
        CurrentRewardState = RewardState.AccessoryReward;
        isBought = true;
        AccessoryItemList.Clear();
        AccessoryItemList.Add(item);
        Open();
    }

    /// <summary>The next rewards are those of a new VIP level: they come with what it brings for ever.</summary>
    public void CollectVipRewardItem(int level)
    {
        IsVipReward = true;
        VipLevel = level;
        foreach (var reward in GameDataSet.Instance.GetPackageItemData(GameDataSet.Instance.GetVipData(level)?.ForeverPackageID)?.Data ?? [])
        {
            // The level is told before the shelf, which still shows the places that there were.
            var kept = IsBox(reward) ? Math.Min(reward.Amount, GameStateManager.Instance.FreeBoxPlaces) : reward.Amount;
            if (kept > 0) vipBenefits.Add(Benefit(reward, kept));
            if (kept == reward.Amount) continue;
            var lost = Benefit(reward, reward.Amount - kept);
            lost.Name = "架子满了";
            vipBenefits.Add(lost);
        }

        NotifyAllPropertiesChanged();
    }

    /// <summary>Whatever closes the box, the things are the player's, and whoever waits for him goes on.</summary>
    protected override void OnExit()
    {
        flight?.Stop();
        flight = null;
        IsFlying = IsVipReward = false;
        RewardItemList.Clear();
        vipBenefits.Clear();
        var exit = exitAction;
        exitAction = null;
        exit?.Invoke();
    }

    private static bool IsBox(Reward reward) =>
        reward.ItemType == ItemType.SpecialItem
        && GameDataSet.Instance.GetSpecialItemData(reward.ItemID) is { ItemCategory: SpecialItemData.Category.TimeGachabox };

    private static RewardItemModel Benefit(Reward reward, int amount) => new(new Reward(reward.ItemType, reward.ItemID, amount)) { IsExtraGive = true };

    /// <summary>Whoever leaves it with Escape has taken everything, too.</summary>
    private void Open()
    {
        isOpen = true;
        NotifyPropertyChanged(nameof(Title));
        MessageBoxManager.Instance?.Open(ScreenStates.CollectRewardMessageBox, new() { resultCallback = _ => FinishCollect() });
    }

    private void Collect(IList<RewardItemModel> rewards, Action? exit, bool isBought)
    {
        CurrentRewardState = RewardState.GeneralReward;
        if (RewardItemList.Count > 0) return;
        if (rewards.Count > 0) CollectRewardItems(rewards, isBought);
        exitAction = exit;
    }

    private void ConfirmCollectItems()
    {
        if (IsFlying || RewardItemList.Count == 0) return;
        IsFlying = true;
        for (var i = 0; i < RewardItemList.Count; i++) RewardItemList[i].FlyEvent.SetTrigger();
        flight = StartRoutine(Fly());
    }

    private void FinishCollect()
    {
        if (!isOpen) return;
        isOpen = false;
        GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Acquire);
        MessageBoxManager.Instance?.Close(ScreenStates.CollectRewardMessageBox, isCallback: true);
    }

    private IEnumerator<Wait> PopIn()
    {
        yield return Wait.RealSeconds(intervalTime);
        for (var i = 0; i < RewardItemList.Count && !IsFlying; i++)
        {
            RewardItemList[i].IsScaleAnimate.SetTrigger();
            yield return Wait.RealSeconds(intervalTime);
        }
    }

    private IEnumerator<Wait> Fly()
    {
        yield return Wait.Frame;
        RewardItemList.Clear();
        yield return Wait.RealSeconds(longestFlight);
        flight = null;
        FinishCollect();
    }
}
