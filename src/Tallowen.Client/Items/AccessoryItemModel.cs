namespace Tallowen.Client.Items;

/// <summary>Something to wear, as the menus show it.</summary>
public sealed class AccessoryItemModel(AccessoryItemData accessoryData) : OwnableItemModel<AccessoryItem>(new AccessoryItem()), IGrowthUpItemModel, IShowItem
{
    public AccessoryItemData NestAccessoryData => accessoryData;

    public AccessoryItem NestAccessoryMessage => Record;

    public string ItemID => accessoryData.ItemID;

    public ItemType ModelItemType => accessoryData.ItemType;

    public AccessoryType AccessoryType => accessoryData.Type;

    public string Name => accessoryData.Name;

    public string Description => accessoryData.Description;

    public string IconName => accessoryData.IconName;

    public string AssetName => accessoryData.AssetName;

    public override WeaponSlot ItemGrade => accessoryData.Grade;

    public override bool IsOwnItem => Record.ItemID.Length > 0;

    public override bool IsExclusive => accessoryData.OwnerItemID.Length > 0;

    public override bool IsNew => Record.IsNew;

    public int Level => 1;

    public int StarLevel => 1;

    public int FightingCapacity => accessoryData.FightingCapacity;

    /// <summary>Copies that nobody wears.</summary>
    public int CurrentCount => Record.OwnCount - Record.UseCount;

    /// <summary>Some hero wears it.</summary>
    public bool IsInUse => Record.UseCount > 0;

    /// <summary>Not for sale: only boxes bring it.</summary>
    public bool IsGachaBuy => accessoryData.Payment is null;

    public CurrencyType BuyAccessoryCostType => accessoryData.Payment.OrFree().Currency;

    public int BuyCostPrice => accessoryData.Payment.OrFree().Price;

    public string BuyAccessoryIconName => accessoryData.Payment.OrFree().Icon();

    /// <summary>Empty: what it adds to things on the road is no ability.</summary>
    public ObservableList<AbilitySkillModel> AbilitySkillList { get; set => SetProperty(ref field, value); } = [];

    public bool IsFollowSelect { get; set => SetProperty(ref field, value); }

    public string GetAssetName(bool female) => female && accessoryData.FemaleAsset.Length > 0 ? accessoryData.FemaleAsset : AssetName;

    /// <summary>Whether this hero may wear it.</summary>
    public bool CheckValidOwner(string ownerID) => !accessoryData.IgnoreItemID.Contains(ownerID) && (!IsExclusive || accessoryData.OwnerItemID == ownerID);

    public void SetAccessoryItemMsg(AccessoryItem? message)
    {
        if (message is not null) Hold(message);
    }

    public List<ISkillModel>? GetSkillItemList() => null;

    /// <summary>It works on what is met on the road, which the bag adds up.</summary>
    public override void Modify(GameDataSourceModel sourceModel)
    {
    }

    /// <summary>Outfits, hats, things on the back, shoes.</summary>
    public int EquipCompareTo(AccessoryItemModel other) => AccessoryType.CompareTo(other.AccessoryType);

    protected override void OnHeld()
    {
        base.OnHeld();
        NotifyPropertyChanged(nameof(CurrentCount));
    }

    protected override void OnRecordChanged(object sender, string? property)
    {
        switch (property)
        {
            case nameof(AccessoryItem.IsNew):
                NotifyPropertyChanged(nameof(IsNew));
                NotifyPropertyChanged(nameof(CurrentCount));
                break;
            case nameof(AccessoryItem.ItemID):
                NotifyPropertyChanged(nameof(IsOwnItem));
                NotifyPropertyChanged(nameof(IsLock));
                break;
            case nameof(AccessoryItem.OwnCount):
            case nameof(AccessoryItem.UseCount):
                NotifyPropertyChanged(nameof(CurrentCount));
                NotifyPropertyChanged(nameof(IsInUse));
                break;
        }
    }
}
