namespace Tallowen.Client.Items.Shop;

/// <summary>A help for the road: in the shop, in the bag and at the start of a run.</summary>
public sealed class GameShopPowerUpItemModel : GameShopItemModel, IBagItemCollect, IItem
{
    private PowerUpItem record;

    public GameShopPowerUpItemModel(int shopItemID, ShopItemData nestedShopItemData, PowerUpItemData nestPowerUpItemData)
        : this(shopItemID, nestedShopItemData, nestPowerUpItemData, new PowerUpItem())
    {
    }

    public GameShopPowerUpItemModel(int shopItemID, ShopItemData nestedShopItemData, PowerUpItemData nestPowerUpItemData, PowerUpItem record)
        : base(shopItemID, nestedShopItemData)
    {
        NestPowerUpItemData = nestPowerUpItemData;
        this.record = record;
        SelectedCommand = new RelayCommand(SelectPowerUpItem);
        ShowDetailCommand = new RelayCommand(() => IItemInfoBox.Instance?.PopItemInfoMessageBox(IconName, IconBgName, Name, Desc, isShowBG: false));
    }

    public PowerUpItemData NestPowerUpItemData { get; }

    public ItemType ItemType => ItemType.PowerUpItem;

    public string ItemID => NestPowerUpItemData.ItemID;

    public string Name => NestPowerUpItemData.Name;

    public string IconName => NestPowerUpItemData.IconName;

    public string Description => NestPowerUpItemData.Description;

    public string Desc => NestPowerUpItemData.Description;

    public string BagDesc => NestPowerUpItemData.BagDescription;

    public int SellPrices => NestPowerUpItemData.SellPrice;

    public int Count => record.Count;

    public int OwnCount => record.Count;

    public bool IsShowCount => Count > 0;

    public string IconBgName => "";

    public bool IsUseGradeIcon => false;

    public string GradeIconName => "";

    public string GradeImageName => "";

    public string FrameBgName => FragmentItemModel.IconFramebg;

    /// <summary>Taken along on the next run.</summary>
    public bool IsSelected { get; set => SetProperty(ref field, value); }

    public bool EnableDetail { get; set => SetProperty(ref field, value); }

    public bool UseDetailExtend { get; set => SetProperty(ref field, value); }

    /// <summary>It was bought for this run: leaving it behind takes the purchase back.</summary>
    public bool EnableCancelBuy { get; set => SetProperty(ref field, value); }

    public ICommand SelectedCommand { get; }

    /// <summary>Says what it does.</summary>
    public ICommand ShowDetailCommand { get; }

    public ICommand? ClickEnableDetail { get; set => SetProperty(ref field, value); }

    public ICommand? InGameBuyCommand { get; set => SetProperty(ref field, value); }

    public ICommand? UsePowerUpCommand { get; set => SetProperty(ref field, value); }

    public ICommand? GotoCommand { get; set => SetProperty(ref field, value); }

    public ICommand? ClickCommand { get; set => SetProperty(ref field, value); }

    public ICommand? ClickIconCommand { get; set => SetProperty(ref field, value); }

    /// <summary>Raised with true whenever the count changes.</summary>
    public BoolEvent PropCountChangeEvent { get; } = new();

    public bool CanUsePowerUpItem() => Count > 0;

    public void SetPowerUpItemMessage(PowerUpItem? message)
    {
        if (message is null) return;
        record.PropertyChanged -= OnRecordChanged;
        record = message;
        record.PropertyChanged += OnRecordChanged;
        OnRecordChanged(record, nameof(PowerUpItem.Count));
    }

    /// <summary>Takes it along or leaves it; without any it offers to buy one.</summary>
    public void SelectPowerUpItem()
    {
        if (Count == 0)
        {
            InGameBuyCommand?.Execute();
            IsSelected = false;
            GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Confirm_Click);
            return;
        }

        IsSelected = !IsSelected;
        if (!IsSelected && EnableCancelBuy) ClientService.Instance.ServerService.CancelBuyShopItem(ShopItemID);
        GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Exit_Click);
    }

    /// <summary>Shows a purchase or a use before the rules have answered.</summary>
    public void SimulateHandlePropNumber(int delta)
    {
        record.Count += delta;
        NotifyPropertyChanged(nameof(OwnCount));
        NotifyPropertyChanged(nameof(IsShowCount));
    }

    private void OnRecordChanged(object sender, string? property)
    {
        if (property == nameof(PowerUpItem.Count))
        {
            NotifyPropertyChanged(nameof(OwnCount));
            NotifyPropertyChanged(nameof(Count));
            NotifyPropertyChanged(nameof(IsShowCount));
            PropCountChangeEvent.Invoke(true);
        }

        BagManager.Instance.UpdateOwned(this);
    }
}
