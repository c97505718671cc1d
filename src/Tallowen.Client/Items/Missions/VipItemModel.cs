/*
 * Shows one VIP level with its package, daily rewards and lasting rewards. The constructor gathers
 * the three reward lists, and SetVIPItemModelMsg attaches the message that tells whether today's
 * rewards were claimed. Other values depend on PlayerCharacter and on the package, which aren't
 * listened to here, so outside code calls UpdateGetRewardState, UpdatePackageState or
 * ForceNextFingerState after a change there. Claims go to the server, and purchases go through the
 * package's own command.
 */
namespace Tallowen.Client.Items.Missions;

/// <summary>A VIP level with what it brings each day, once and for ever.</summary>
public sealed class VipItemModel : BindableObject, IComparable
{
    /// <summary>The hint on the package may be shown.</summary>
    public bool pakcageFingerLocked;

    private static readonly Log Log = new(typeof(VipItemModel));

    /// <summary>
    /// Null when the shop has no offer for this level or the bag doesn't know its package; the
    /// properties below then fall back to empty text, 0 or false.
    /// </summary>
    private readonly GamePackageItemModel? package;

    public VipItemModel(VipData row)
    {
        NestVipData = row;
        // The command can run when this is the player's own level, which is what CanGetReward
        // tests.
        ClaimDailyCommand = new RelayCommand(ClaimDailyReward, () => CanGetReward);
        ClaimPackageCommand = new RelayCommand(ClaimPackage);
        if (GameDataSet.Instance.GetShopItemData(row.ShopPackageID) is not { } offer)
        {
            Log.Error("Vip reward load fail");
            // Leaves package null and all three reward lists empty, while both commands above are
            // already set.
            return;
        }

        package = BagManager.Instance.PackageItemList.FirstOrDefault(model => model.PackageID == offer.ItemRef.ItemID);
        // The cells of the package are turned into rewards of their own, so that all three lists
        // hold the same kind of item; without a package the loop has nothing to do.
        foreach (var cell in package?.RewardList ?? []) PackageAwardList.Add(new RewardItemModel(new Reward(cell.ItemType, cell.ItemID, cell.Count)));
        foreach (var reward in GameDataSet.Instance.GetPackageItemData(row.ForeverPackageID)?.Data ?? []) ForeverRewardItems.Add(new RewardItemModel(reward));
        foreach (var reward in row.DailyRewards) DailyRewardItems.Add(new RewardItemModel(reward));
    }

    public VipData NestVipData { get; }

    public MissionMessage NestMissionMessage { get; private set; } = new();

    public int VipLevel => NestVipData.VipLevel;

    public string VipTitle => NestVipData.VipTitle;

    public string VipIcon => NestVipData.VipIcon;

    public string VipDesc => NestVipData.Description;

    public int NeedPayCount => NestVipData.TargetValue;

    public int ShopItemID => NestVipData.ShopPackageID;

    public bool IsDone => NestMissionMessage.State != MissionState.Uncompleted;

    /// <summary>Today's rewards were claimed.</summary>
    public bool IsGetDialyAward => NestMissionMessage.State == MissionState.Claimed;

    /// <summary>It is the player's level.</summary>
    public bool CanGetReward => PlayerCharacter.Instance.VipLevel == VipLevel;

    /// <summary>The player's own level, and today's rewards are still there.</summary>
    public bool IsDailyWaiting => CanGetReward && !IsGetDialyAward;

    public bool HasForeverReward => ForeverRewardItems.Count > 0;

    /// <summary>
    /// Lasting rewards add up, daily ones don't: a player at level 5 has those of levels 1 to 5,
    /// while CanGetReward is true for level 5 alone.
    /// </summary>
    public bool IsForeverRewardGiven => HasForeverReward && PlayerCharacter.Instance.VipLevel >= VipLevel;

    public bool AlreadyBuyPackage => package is { IsOwnPackage: true };

    public bool EnableDailyFinger { get; set => SetProperty(ref field, value); }

    /// <summary>
    /// The daily hint goes first: this one needs today's rewards claimed, the daily hint gone, the
    /// package not yet bought and the flag set.
    /// </summary>
    public bool EnableBuyFinger => IsGetDialyAward && pakcageFingerLocked && !AlreadyBuyPackage && !EnableDailyFinger;

    public string PriceTopDes => FormatPrice("InfoCost_Text");

    public string PriceDescription => FormatPrice("NormalBuyButton_Text");

    /// <summary>The package's price with the picture of its currency.</summary>
    public string PaymentFormat => package?.PaymentFormat ?? "";

    public string PackageName => package?.Name ?? "";

    public ObservableList<RewardItemModel> PackageAwardList { get; set => SetProperty(ref field, value); } = [];

    public ObservableList<RewardItemModel> DailyRewardItems { get; set => SetProperty(ref field, value); } = [];

    public ObservableList<RewardItemModel> ForeverRewardItems { get; set => SetProperty(ref field, value); } = [];

    /// <summary>Goes to 1 and back with each claim.</summary>
    public int ClickDailyReward { get; set => SetProperty(ref field, value); }

    /// <summary>Goes to 1 and back with each purchase.</summary>
    public int ClickPackage { get; set => SetProperty(ref field, value); }

    public ICommand ClaimDailyCommand { get; }

    public ICommand ClaimPackageCommand { get; }

    public void SetVIPItemModelMsg(MissionMessage msg)
    {
        // Takes the handler off the message that is replaced, so that its changes no longer reach
        // the badge.
        NestMissionMessage.PropertyChanged -= OnRecordChanged;
        NestMissionMessage = msg;
        msg.PropertyChanged += OnRecordChanged;
        NotifyPropertyChanged(nameof(IsGetDialyAward));
        UpdateGetRewardState();
    }

    public void ClaimDailyReward()
    {
        GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Confirm_Click);
        // Up and back down gives a change with every claim; a value left at 1 would look the same
        // the next time.
        ClickDailyReward++;
        ClickDailyReward = 0;
        // Sends the request and changes no state; IsGetDialyAward follows when the message's state
        // does.
        ClientService.Instance.ServerService.ClaimVipReward(VipLevel);
    }

    public void ClaimPackage()
    {
        GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Confirm_Click);
        ClickPackage++;
        ClickPackage = 0;
        // The counter has moved by now even if there is nothing to buy, but the purchase starts
        // just for a known package that isn't owned.
        if (package is { IsOwnPackage: false }) package.BuyCommand?.Execute();
    }

    /// <summary>
    /// Stricter than IsDailyWaiting, as the message must also be done: an Uncompleted one at the
    /// player's own level waits but gets no badge.
    /// </summary>
    public void UpdateRedPoint() => RedPointUtility.SetItem(BaseNodeType.VIPDailyReward, this, CanGetReward && IsDone && !IsGetDialyAward);

    /// <summary>
    /// Has to be called for the old and the new level when the player's level changes, since both
    /// then answer differently: from 4 to 5, level 4 loses its badge and level 5 may gain one.
    /// </summary>
    public void UpdateGetRewardState()
    {
        NotifyPropertyChanged(nameof(CanGetReward));
        NotifyPropertyChanged(nameof(IsDailyWaiting));
        NotifyPropertyChanged(nameof(IsForeverRewardGiven));
        UpdateRedPoint();
    }

    public void UpdatePackageState() => NotifyPropertyChanged(nameof(AlreadyBuyPackage));

    /// <summary>The hints may have changed.</summary>
    public void ForceNextFingerState()
    {
        NotifyPropertyChanged(nameof(EnableDailyFinger));
        // Told along with the daily hint because it reads EnableDailyFinger, whose setter
        // announces just itself.
        NotifyPropertyChanged(nameof(EnableBuyFinger));
    }

    /// <summary>
    /// Sorts by rising level; null or an object of another type counts as level 0.
    /// </summary>
    public int CompareTo(object? obj) => VipLevel.CompareTo((obj as VipItemModel)?.VipLevel ?? 0);

    /// <summary>
    /// Without a package the price is 0, so the text still has a number to put in.
    /// </summary>
    private string FormatPrice(string hint) => Format.Safe(GameDataSet.GetHintText(hint), package?.NestedShopItemData.IntPrice ?? 0);

    private void OnRecordChanged(object sender, string? property)
    {
        if (property != nameof(MissionMessage.State)) return;
        NotifyPropertyChanged(nameof(IsGetDialyAward));
        NotifyPropertyChanged(nameof(IsDone));
        // The claim of today's rewards is one of the conditions of the purchase hint, so that may
        // appear now.
        NotifyPropertyChanged(nameof(EnableBuyFinger));
        UpdateGetRewardState();
    }
}
