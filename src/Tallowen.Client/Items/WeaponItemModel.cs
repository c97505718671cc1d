namespace Tallowen.Client.Items;

/// <summary>A weapon of the menus.</summary>
public sealed class WeaponItemModel : OwnableItemModel<WeaponItem>
{
    private static readonly string[] Stages = ["", "一阶", "二阶", "三阶", "四阶"];

    public WeaponItemModel(WeaponItemData weaponItemData)
        : base(new WeaponItem { Level = weaponItemData.InitLevel, StarLevel = weaponItemData.InitStarLevel })
    {
        var id = weaponItemData.ItemID;
        NestWeaponItemData = weaponItemData;
        NestWeaponUpgradeItemData = GameDataSet.Instance.GetWeaponItemUpgradeData(id) ?? new() { ItemID = id };
        NestWeaponEvolveItemData = GameDataSet.Instance.GetWeaponEvolveUpgradeData(id) ?? new() { ItemID = id };
    }

    public WeaponItemData NestWeaponItemData { get; }

    public WeaponItemUpgradeData NestWeaponUpgradeItemData { get; }

    public WeaponEvolveUpgradeData NestWeaponEvolveItemData { get; }

    public WeaponItem NestWeaponItemMsg => Record;

    public string ItemID => NestWeaponItemData.ItemID;

    public ItemType ItemType => NestWeaponItemData.ItemType;

    public string WeaponName => NestWeaponItemData.Name;

    public string IconName => NestWeaponItemData.IconName;

    public override WeaponSlot ItemGrade => NestWeaponItemData.Grade;

    public bool IsDoubleHand => NestWeaponItemData.IsDoubleHand;

    public override bool IsExclusive => CharacterItemEnum != CharacterEnum.None;

    public CharacterEnum CharacterItemEnum => NestWeaponItemData.CharacterItem;

    public string ExclusiveRoleIconName => NestWeaponItemData.RoleIconName;

    public override bool IsOwnItem => Record.ItemID.Length > 0;

    public override bool IsNew => Record.IsNew;

    public int Level => Record.Level;

    public int InitLevel => NestWeaponItemData.InitLevel;

    public int MaxLevel => NestWeaponUpgradeItemData.MaxLevel;

    public bool IsMaxLevel => Level == MaxLevel;

    public float Attack => NestWeaponUpgradeItemData.Attack.GetValue(Level);

    public float MaxAttack => NestWeaponUpgradeItemData.MaxAttack;

    public bool IsAttackMax => Figures.IsMost(Attack, MaxAttack);

    public float NextAttack => IsAttackMax ? Attack : NestWeaponUpgradeItemData.Attack.GetValue(Level + 1);

    public float AttackSpeed => NestWeaponUpgradeItemData.AttackSpeed.GetValue(Level);

    public int MaxAttackSpeed => NestWeaponUpgradeItemData.MaxAttackSpeed;

    public bool IsAttackSpeedMax => Figures.IsMost(AttackSpeed, MaxAttackSpeed);

    public float NextAttackSpeed => IsAttackSpeedMax ? AttackSpeed : NestWeaponUpgradeItemData.AttackSpeed.GetValue(Level + 1);

    public int FightingCapacity => NestWeaponUpgradeItemData.FightingCapacity.GetValue(Level);

    public int BuyWeaponCost => Figures.First(NestWeaponItemData.Payments).Price;

    public string BuyWeaponCurrencyIcon => Figures.First(NestWeaponItemData.Payments).Icon();

    public CurrencyType UpgradeCostType => UpgradeCost.Currency;

    public int UpgradeCostPrice => UpgradeCost.Price;

    public string UpgradeCostIconName => UpgradeCost.Icon();

    public int StarLevel => Record.StarLevel;

    public int InitStarLevel => NestWeaponItemData.InitStarLevel;

    public int MaxStarLevel => NestWeaponEvolveItemData.MaxStarLevel;

    public bool IsMaxStarLevel => StarLevel == MaxStarLevel;

    public int NextStarLevel => Math.Min(StarLevel + 1, MaxStarLevel);

    public int UnlockEvolveLevel => NestWeaponItemData.UnlockEvoleLevel;

    public float EvolveAttack => NestWeaponEvolveItemData.Attack.GetValue(StarLevel);

    public float NextEvolveAttack => NestWeaponEvolveItemData.Attack.GetValue(NextStarLevel);

    public float MaxEvolveAttack => NestWeaponEvolveItemData.MaxAttack;

    public bool IsMaxEvolveAttack => Figures.IsMost(EvolveAttack, MaxEvolveAttack);

    public int EvolveFightingCapacity => NestWeaponEvolveItemData.FightingCapacity.GetValue(StarLevel);

    public int EvolveMaxCapacity => NestWeaponEvolveItemData.MaxFightingCapacity;

    public CurrencyType EvolveCurrencyCostType => EvolveCost.Currency;

    public int EvolveCurrencyCostPrice => EvolveCost.Price;

    public string CostEvolveIconName => EvolveCost.Icon();

    /// <summary>The materials for the next stage; null at the last one.</summary>
    public WeaponEvolveCosts? EvolveCostFragments => NestWeaponEvolveItemData.CostFramentColumn.ElementAtOrDefault(StarLevel - InitStarLevel);

    public string EvolveGrade => Stages.ElementAtOrDefault(StarLevel) ?? "";

    public string NextEvolveGrade => Stages.ElementAtOrDefault(NextStarLevel) ?? "";

    public string AttackName => AttackAt(StarLevel - 1).Title;

    public string AttackIconName => AttackAt(StarLevel - 1).IconName;

    public string AttackDesc => AttackAt(StarLevel - 1).Description;

    public string NextAttackName => AttackAt(StarLevel).Title;

    public string NextAttackIconName => AttackAt(StarLevel).IconName;

    public string NextAttackDesc => AttackAt(StarLevel).Description;

    public string AssetName => AssetAt(StarLevel);

    public string NextAssetName => AssetAt(StarLevel + 1);

    private Payment UpgradeCost => NestWeaponUpgradeItemData.CurrencyColumn.GetValue(Level).OrFree();

    private Payment EvolveCost => NestWeaponEvolveItemData.CostColumn.ElementAtOrDefault(StarLevel - InitStarLevel).OrFree();

    /// <summary>What it looks like at that stage.</summary>
    public string AssetAt(int starLevel) => NestWeaponEvolveItemData.AssetData.Nearest(starLevel - 1) ?? "";

    /// <summary>Some obey one hero only.</summary>
    public bool Suits(CharacterItemModel hero) => !IsExclusive || CharacterItemEnum == hero.CharacterType;

    public void SetWeaponItemMsg(WeaponItem msg) => Hold(msg);

    public bool IsEvolveUnlocked(CharacterItemModel character) => IsOwnItem && character.Level >= UnlockEvolveLevel;

    public override void Modify(GameDataSourceModel sourceModel)
    {
        Add(sourceModel, ModifyDataType.AttackPoint, Attack + EvolveAttack);
        Add(sourceModel, ModifyDataType.AttackSpeed, AttackSpeed);
    }

    protected override void OnHeld() => NotifyAllPropertiesChanged();

    protected override void OnRecordChanged(object sender, string? property)
    {
        if (property == nameof(IsNew)) NotifyPropertyChanged(nameof(IsNew));
        if (property is not (nameof(Level) or nameof(StarLevel))) return;
        NotifyAllPropertiesChanged();
        GameDataManager.Instance?.Refresh();
    }

    private AttackData AttackAt(int index) => GameDataSet.Instance.GetAttackData(NestWeaponEvolveItemData.AttackIDs.Nearest(index)) ?? new();
}
