namespace Tallowen.Menus.Shop;

/// <summary>The market stall: gold, diamonds, tea and packages on four shelves.</summary>
public sealed class ShopViewModel : ScreenModel, IShopPages
{
    private ShopPageType page;

    public ShopViewModel()
    {
        GoldPageCommand = Page(ShopPageType.ShopGold);
        DiamondPageCommand = Page(ShopPageType.ShopDiamond);
        HeartPageCommand = Page(ShopPageType.ShopHeart);
        PackageCommand = Page(ShopPageType.ShopPackage);
        BackCommand = new RelayCommand(LeaveScreen);
    }

    /// <summary>The shelves.</summary>
    public enum ShopPageType
    {
        None,
        ShopGold,
        ShopDiamond,
        ShopHeart,
        ShopPackage,
    }

    public ICommand GoldPageCommand { get; }

    public ICommand DiamondPageCommand { get; }

    public ICommand HeartPageCommand { get; }

    public ICommand PackageCommand { get; }

    public ICommand BackCommand { get; }

    /// <summary>Small favours that cost nothing but time.</summary>
    public ICommand TicketsCommand { get; } = new RelayCommand(static () =>
    {
        GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Confirm_Click);
        MessageBoxManager.Instance?.Open(ScreenStates.AdvertisementPanel, new());
    });

    /// <summary>Others set it before they open the shop.</summary>
    public ShopPageType PageType
    {
        get => page;
        set => page = value;
    }

    public ObservableList<GameShopCurrencyItemModel> ShopCoinItemList { get; } = [];

    public ObservableList<GameShopCurrencyItemModel> ShopDiamondsItemList { get; } = [];

    public ObservableList<HeartShopItemModel> ShopHeartItemList { get; } = [];

    public ObservableList<GamePackageItemModel> GoldPackageItemList { get; } = [];

    public ObservableList<GamePackageItemModel> DiamondPackageItemList { get; } = [];

    public ObservableList<GamePackageItemModel> ShopPackageItemList { get; } = [];

    /// <summary>The package below the shelf: the best that the page has.</summary>
    public GamePackageItemModel? Featured => PageType switch
    {
        ShopPageType.ShopGold => GoldPackageItemList.FirstOrDefault(),
        ShopPageType.ShopDiamond => DiamondPackageItemList.LastOrDefault(),
        ShopPageType.ShopPackage => ShopPackageItemList.FirstOrDefault(),
        _ => null,
    };

    /// <summary>The page's other packages, which stand on the shelf.</summary>
    public ObservableList<GamePackageItemModel> ShelfPackages { get; } = [];

    public void ChooseHearts() => PageType = ShopPageType.ShopHeart;

    public void ChooseGold() => PageType = ShopPageType.ShopGold;

    public void ChooseDiamonds() => PageType = ShopPageType.ShopDiamond;

    public void ChoosePackages() => PageType = ShopPageType.ShopPackage;

    /// <summary>What can be had once leaves the shelf when it is had.</summary>
    public void DropOwnedPackages()
    {
        for (var i = ShopPackageItemList.Count - 1; i >= 0; i--)
            if (ShopPackageItemList[i].IsOwnPackage) ShopPackageItemList.RemoveAt(i);
        ShowPage();
    }

    protected override void OnBegin()
    {
        var data = GameDataSet.Instance;
        foreach (var (id, row) in data.shopItemDataDictionary)
        {
            if (row.Type != ShopType.NormalShop) continue;
            if (row.Category == ShopCategory.Heart) Add(ShopHeartItemList, new HeartShopItemModel(id, row, row.ItemRef.ItemID));
            else if (row.Category == ShopCategory.Currency && data.GetCurrencyItemData(row.ItemRef.ItemID) is { } money)
                Add(money.CurrencyType == CurrencyType.Diamond ? ShopDiamondsItemList : ShopCoinItemList, new GameShopCurrencyItemModel(id, row, money));
        }

        foreach (var package in BagManager.Instance.PackageItemList)
        {
            if (package.ItemCategory is PackageCategoryFlag.LitteDiamondBundle or PackageCategoryFlag.BigDiamondBundle or PackageCategoryFlag.HugeDiamondBundle)
                DiamondPackageItemList.Add(package);
            else if (package.ItemCategory == PackageCategoryFlag.CoinLuckyBundle) GoldPackageItemList.Add(package);
            else if (package is { ItemShopType: ShopType.NormalShop, IsOwnPackage: false }) ShopPackageItemList.Add(package);
        }
    }

    protected override void OnEnd()
    {
        foreach (var money in ShopCoinItemList.Concat(ShopDiamondsItemList)) money.Leave();
        foreach (var tea in ShopHeartItemList) tea.Leave();
    }

    protected override void OnEnter()
    {
        if (PageType == ShopPageType.None) PageType = ShopPageType.ShopGold;
        ShowPage();
        Follow(nameof(ClientService.ReplyBuyShopItemEvent), OnBought);
    }

    private static void Add<T>(ObservableList<T> shelf, T row)
        where T : GameShopItemModel
    {
        row.BuyCommand = new RelayCommand(() => BuyShopItem(row));
        row.ShelfPlace = shelf.Count;
        shelf.Add(row);
    }

    private static void BuyShopItem(GameShopItemModel row)
    {
        GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Confirm_Click);
        BagManager.Instance.BuyShopItem(row);
    }

    private static RewardItemModel Cell(ItemType type, string id, int amount, bool isExtra)
    {
        var cell = new RewardItemModel();
        cell.SetRewardItemInfo(type, id, amount, isExtra);
        return cell;
    }

    private RelayCommand Page(ShopPageType next) => new(() =>
    {
        PageType = next;
        ShowPage();
    });

    private void ShowPage()
    {
        var packages = PageType == ShopPageType.ShopDiamond ? DiamondPackageItemList : ShopPackageItemList;
        ShelfPackages.Clear();
        foreach (var package in packages)
            if (package != Featured) ShelfPackages.Add(package);
        NotifyAllPropertiesChanged();
    }

    private void OnBought(InventoryResult result, int shopItemID, string error)
    {
        var data = GameDataSet.Instance;
        if (result != InventoryResult.Success || !data.shopItemDataDictionary.TryGetValue(shopItemID, out var row)) return;
        var id = row.ItemRef.ItemID;
        List<RewardItemModel> cells = [];
        if (row.ItemRef.ItemType == ItemType.Heart && data.GetHeartItemData(id) is { } hearts)
        {
            cells.Add(Cell(ItemType.Heart, id, 1, isExtra: false));
            if (!string.IsNullOrEmpty(hearts.Extra)) cells.Add(Cell(ItemType.Heart, hearts.Extra, 1, isExtra: true));
            foreach (var cell in cells)
            {
                cell.RewardItemIdentify();
                cell.Name = "茶";
            }
        }
        else if (row.ItemRef.ItemType == ItemType.Currency && data.GetCurrencyItemData(id) is { } money)
        {
            cells.Add(Cell(ItemType.Currency, id, money.Amount, isExtra: false));
            if (!string.IsNullOrEmpty(money.Extra) && data.GetCurrencyItemData(money.Extra) is { } bonus)
                cells.Add(Cell(ItemType.Currency, id, bonus.Amount, isExtra: true));
        }

        if (cells.Count > 0) IRewardPopup.Instance?.CollectRewardItems(cells, isBought: true);
    }
}
