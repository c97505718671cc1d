namespace Tallowen.Client.Items;

/// <summary>A pet of the menus.</summary>
public sealed class PetItemModel : OwnableItemModel<PetItem>, IGrowthUpItemModel, IShowItem
{
    public PetItemModel(PetItemData row)
        : base(new PetItem { Level = 1, StarLevel = 1 })
    {
        var data = GameDataSet.Instance;
        NestPetItemData = row;
        NestPetItemUpgradeData = data.GetPetItemUpgradeData(row.ItemID) ?? new() { ItemID = row.ItemID };
        NestBuyFragmentItemData = data.GetFragmentItemData(row.FragmentPayment.ItemID);
        PetSkillModel = new PetSkillModel(data.GetPetSkillData(row.SkillID)) { MaxLevel = MaxLevel };
    }

    public PetItemData NestPetItemData { get; }

    public PetItemUpgradeData NestPetItemUpgradeData { get; }

    /// <summary>The footprints that buy it.</summary>
    public FragmentItemData? NestBuyFragmentItemData { get; }

    public PetItem NestPetItemMsg => Record;

    public PetSkillModel PetSkillModel { get; }

    public string ItemID => NestPetItemData.ItemID;

    public ItemType ModelItemType => NestPetItemData.ItemType;

    public string Name => NestPetItemData.Name;

    public string NameDesc => NestPetItemData.NameDesc;

    public string IconName => NestPetItemData.IconName;

    public string AssetName => NestPetItemData.AssetName;

    public override WeaponSlot ItemGrade => NestPetItemData.Grade;

    public override bool IsOwnItem => Record.ItemID.Length > 0;

    public bool EquipCondition => IsOwnItem;

    public override bool IsNew => Record.IsNew;

    public int Level => Record.Level;

    public int MaxLevel => NestPetItemUpgradeData.MaxLevel;

    public int NextLevel => Math.Min(MaxLevel, Level + 1);

    public bool IsMaxLevel => Level == MaxLevel;

    public int StarLevel => Record.StarLevel;

    public int Exp => Record.Exp;

    public float ScoreScale => NestPetItemUpgradeData.ScoreScaleColumn.GetValue(Level);

    public float NextScoreScale => NestPetItemUpgradeData.ScoreScaleColumn.GetValue(NextLevel);

    public float CoinScale => NestPetItemUpgradeData.CoinScaleColumn.GetValue(Level);

    public float NextCoinScale => NestPetItemUpgradeData.CoinScaleColumn.GetValue(NextLevel);

    public int FightingCapacity => NestPetItemUpgradeData.FightingCapacity.GetValue(Level);

    public CurrencyType BuyPetCostType => BuyCost.Currency;

    public int BuyCostPrice => BuyCost.Price;

    public string BuyPetIconName => BuyCost.Icon();

    public string UpgradeIconName => PlayerCharacter.ConvertMoneyTypeToIconName(CurrencyType.Gold);

    /// <summary>Where it runs along.</summary>
    public SelectPetPosition Position { get; set => SetProperty(ref field, value); }

    /// <summary>Footprints the player has, of those it wants to see.</summary>
    public string FootprintsDesc =>
        $"{BagManager.Instance.GetFragmentItemCount(NestPetItemData.FragmentPayment.ItemID)}/{NestPetItemData.FragmentPayment.Prices}";

    public int ClickSelectButton { get; set => SetProperty(ref field, value); }

    public ICommand? UpgradeCommand { get; set => SetProperty(ref field, value); }

    public ICommand? EquipCommand { get; set => SetProperty(ref field, value); }

    public ICommand? UpStarCommand { get; set => SetProperty(ref field, value); }

    private Payment BuyCost => Figures.First(NestPetItemData.Payments);

    public void SetPetItemModelMsg(PetItem msg) => Hold(msg);

    /// <summary>Footprints have come or gone.</summary>
    public void UpdateFootprints() => NotifyPropertyChanged(nameof(FootprintsDesc));

    public int ExpNeeded(int level) => NestPetItemUpgradeData.ExpColumn.GetValue(level);

    /// <summary>A pet's skill is none of the hero's.</summary>
    public List<ISkillModel>? GetSkillItemList() => null;

    public override void Modify(GameDataSourceModel sourceModel)
    {
        Add(sourceModel, ModifyDataType.ScoreScale, ScoreScale);
        Add(sourceModel, ModifyDataType.CoinScale, CoinScale);
        if (PetSkillModel.IsReviveSkill) Add(sourceModel, ModifyDataType.DeadBoostTime, 1);
    }

    protected override void OnHeld()
    {
        PetSkillModel.Level = Level;
        base.OnHeld();
    }

    protected override void OnRecordChanged(object sender, string? property)
    {
        if (property == nameof(IsNew)) NotifyPropertyChanged(nameof(IsNew));
        if (property != nameof(Level)) return;
        PetSkillModel.Level = Level;
        GameDataManager.Instance?.Refresh();
    }
}
