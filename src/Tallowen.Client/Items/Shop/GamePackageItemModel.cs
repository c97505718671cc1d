namespace Tallowen.Client.Items.Shop;

/// <summary>Several items sold together.</summary>
public sealed class GamePackageItemModel : GameShopItemModel
{
    private const PackageCategoryFlag CoinBundles = PackageCategoryFlag.CoinABundle | PackageCategoryFlag.CoinBBundle | PackageCategoryFlag.CoinCBundle
        | PackageCategoryFlag.CoinDBundle | PackageCategoryFlag.CoinEBundle | PackageCategoryFlag.CoinFBundle;

    private readonly PaymentStateMessage paymentState = PaymentState;

    public GamePackageItemModel(int shopItemID, ShopItemData nestedShopItemData, PackageItemData nestPackageItemData)
        : base(shopItemID, nestedShopItemData)
    {
        NestPackageItemData = nestPackageItemData;
        var rewards = nestPackageItemData.Data;
        for (var i = nestPackageItemData.DataStartIndex; i >= 0 && i < rewards.Count; i++)
            RewardList.Add(new RewardItemModel(rewards[i]) { IsExtraGive = nestPackageItemData.GiveFlagIndexs.Contains(i) });
        foreach (var reward in rewards) TotalRewardList.Add(new RewardItemModel(reward));
        paymentState.PropertyChanged += OnPaymentChanged;
        OpenCommand = new RelayCommand(OpenMessagebox);
    }

    public PackageItemData NestPackageItemData { get; }

    public PackageCategoryFlag ItemCategory => NestPackageItemData.ItemCategory;

    public string PackageID => NestPackageItemData.ItemID;

    public string Name => NestPackageItemData.Name;

    public string IconName => NestPackageItemData.IconName;

    public string Description => NestPackageItemData.Description;

    /// <summary>Nobody is asked again before money is changed.</summary>
    public bool IsBoughtAtOnce => (ItemCategory & CoinBundles) != 0;

    /// <summary>Of the finest thing in it.</summary>
    public WeaponSlot BestGrade => NestPackageItemData.Data
        .Select(static reward => GameDataSet.Instance.fragmentItemDataDictionary.GetValueOrDefault(reward.ItemID)?.Grade ?? WeaponSlot.B)
        .DefaultIfEmpty(WeaponSlot.B).Min();

    /// <summary>What is in it, when that is nothing but one kind of money.</summary>
    public string MoneyInside => NestPackageItemData.Data is [{ ItemType: ItemType.Currency } money]
        ? $"<quad name={GameDataSet.Instance.GetCurrencyItemData(money.ItemID)?.IconName} size=1.2 />{money.Amount:#,0}" : "";

    public float Addtion => NestPackageItemData.Addtion;

    public bool IsOwnPackage => (paymentState.PackageFlag & ItemCategory) != 0;

    /// <summary>The contents on show.</summary>
    public ObservableList<RewardItemModel> RewardList { get; set => SetProperty(ref field, value); } = [];

    public ObservableList<RewardItemModel> TotalRewardList { get; set => SetProperty(ref field, value); } = [];

    public ICommand OpenCommand { get; }

    /// <summary>Shows its offer; gold is bought at once.</summary>
    public void OpenMessagebox()
    {
        GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Confirm_Click);
        if (IsBoughtAtOnce) BuyCommand?.Execute();
        else IOffers.Instance?.PopItemWithNoramlState(ItemCategory);
    }

    private void OnPaymentChanged(object sender, string? property)
    {
        if (property == nameof(PaymentStateMessage.PackageFlag)) NotifyPropertyChanged(nameof(IsOwnPackage));
    }
}
