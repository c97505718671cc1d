namespace Tallowen.Client.Items;

/// <summary>The cell for a reward: an item of any kind and how many of it.</summary>
public class RewardItemModel : BaseItemModel
{
    private ItemType itemType;
    private string itemID = "";
    private string iconName = "";
    private string name = "";
    private int count;

    public RewardItemModel()
    {
    }

    public RewardItemModel(string iconName, int count)
        : this("", iconName, count)
    {
    }

    public RewardItemModel(string id, string icoName, int count)
    {
        itemID = id;
        iconName = icoName;
        Count = count;
        ShowRewardDetailCommand = new RelayCommand(ClickIconAction);
    }

    public RewardItemModel(Reward data) => SetRewardItemInfo(data.ItemType, data.ItemID, data.Amount, extra: false);

    /// <summary>Only filling the cell changes its kind.</summary>
    public override ItemType ItemType => itemType;

    public override string ItemID
    {
        get => itemID;
        set => itemID = value;
    }

    public override string IconName
    {
        get => iconName;
        set => SetProperty(ref iconName, value);
    }

    public override string Name
    {
        get => name;
        set => SetProperty(ref name, value);
    }

    /// <summary>Where it flies to when it is collected.</summary>
    public TargetType TargetType { get; set => SetProperty(ref field, value); }

    public bool IsExtra { get; set => SetProperty(ref field, value); }

    public string FrameName { get; set => SetProperty(ref field, value); } = "";

    public string IconBGName { get; set => SetProperty(ref field, value); } = "";

    public string NameFormat { get; set => SetProperty(ref field, value); } = "";

    public string Desc { get; set => SetProperty(ref field, value); } = "";

    public string LevelDesc { get; set => SetProperty(ref field, value); } = "";

    public string BagDesc { get; set => SetProperty(ref field, value); } = "";

    public string CollectCount { get; set => SetProperty(ref field, value); } = "";

    public bool CanUseDetailCommand { get; set => SetProperty(ref field, value); }

    public bool CanUseGlowBg { get; set => SetProperty(ref field, value); }

    public bool IsGetReward { get; set => SetProperty(ref field, value); }

    /// <summary>A present inside a package.</summary>
    public bool IsExtraGive { get; set => SetProperty(ref field, value); }

    public AnimatorTrigger IsScaleAnimate { get; set => SetProperty(ref field, value); } = new();

    public bool EnableSpringAnimation { get; set => SetProperty(ref field, value); }

    public bool IsShowCount { get; set => SetProperty(ref field, value); }

    /// <summary>S, not SS.</summary>
    public bool IsSGrade { get; set => SetProperty(ref field, value); }

    public string FxName { get; set => SetProperty(ref field, value); } = "";

    public AnimatorTrigger FlyEvent { get; set => SetProperty(ref field, value); } = new();

    public int Count
    {
        get => count;
        set
        {
            if (!SetProperty(ref count, value)) return;
            IsShowCount = value != 0;
            CollectCount = $"{value}";
        }
    }

    /// <summary>What the player had before.</summary>
    public int PreOwnItemCount { get; set => SetProperty(ref field, value); }

    public ICommand? FlyFinishCommand { get; set => SetProperty(ref field, value); }

    public ICommand? ShowRewardDetailCommand { get; set => SetProperty(ref field, value); }

    public int OwnItemCount => ItemCount();

    public string FormatNameCount => $"{Name}x{Count}";

    /// <summary>The frame behind a thing of this grade.</summary>
    public static string FrameOf(WeaponSlot grade) => grade switch
    {
        WeaponSlot.SS => "BG_icon1_5",
        WeaponSlot.S => "BG_icon1_6",
        WeaponSlot.A => "BG_icon1_3",
        WeaponSlot.B => "BG_icon1_4",
        _ => "BG_icon1",
    };

    /// <summary>Fills the cell, with a command that describes the item. What was extra stays so.</summary>
    public void SetRewardItemInfo(ItemType itemType, string itemID, int amount, bool extra)
    {
        IsExtra |= extra;
        ShowRewardDetailCommand = new RelayCommand(ClickIconAction);
        SetRewardItemBaseInfo(itemType, itemID, amount);
    }

    /// <summary>Shows what another cell shows.</summary>
    public void SetRewardItemInfo(RewardItemModel other)
    {
        itemID = other.itemID;
        IconName = other.IconName;
        IconBGName = other.IconBGName;
        Name = other.Name;
        Desc = other.Desc;
        LevelDesc = other.LevelDesc;
        CollectCount = other.CollectCount;
        CanUseDetailCommand = other.CanUseDetailCommand;
        count = other.count;
        FrameName = other.FrameName;
        IsExtra = other.IsExtra;
        ShowRewardDetailCommand = new RelayCommand(ClickIconAction);
    }

    /// <summary>Looks the item up in the tables.</summary>
    public void SetRewardItemBaseInfo(ItemType itemType, string itemID, int amount)
    {
        this.itemType = itemType;
        this.itemID = itemID;
        if (ItemText.Of(itemType, itemID) is not { } text) return;

        IconName = text.Icon;
        IconBGName = text.IconBg;
        Name = text.Name;
        Desc = text.Desc;
        BagDesc = text.BagDesc;
        if (text.LevelDesc is not null) LevelDesc = text.LevelDesc;
        CanUseGlowBg = text.Glows;
        if (itemType is ItemType.Character or ItemType.Pet or ItemType.Accessory) IsSGrade = text.Grade == WeaponSlot.S;
        if (itemType == ItemType.Currency) TargetType = TargetType.Coin;
        else if (itemType == ItemType.Fragment) TargetType = TargetType.Fragment;
        Count = amount;
        FrameName = FrameOf(text.Grade);
    }

    /// <summary>Shows a bundle of money or hearts as the shop does: its own picture, and what is in it.</summary>
    public void RewardItemIdentify()
    {
        if (itemType == ItemType.Currency && GameDataSet.Instance.GetCurrencyItemData(itemID) is { } money)
        {
            IconName = money.CurrencyType == CurrencyType.Gold ? "icon_item_gold" : "icon_Shop_diamonds_1";
            var extra = string.IsNullOrEmpty(money.Extra) ? null : GameDataSet.Instance.GetCurrencyItemData(money.Extra);
            Count = money.Amount + (extra?.Amount ?? 0);
        }
        else if (itemType == ItemType.Heart)
        {
            IconName = ItemText.HeartIcon;
            if (GameDataSet.Instance.GetHeartItemData(itemID) is { } hearts) Count = hearts.Amount;
        }
    }

    public void ForceRefreshItemInfo() => NotifyAllPropertiesChanged();

    private void ClickIconAction() => IItemInfoBox.Instance?.PopItemInfoMessageBox(IconName, IconBGName, Name, BagDesc, CanUseGlowBg);
}
