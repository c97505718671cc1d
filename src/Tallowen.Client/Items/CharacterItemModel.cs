namespace Tallowen.Client.Items;

/// <summary>A hero of the menus.</summary>
public sealed class CharacterItemModel : OwnableItemModel<CharacterItem>, IGrowthUpItemModel, IShowItem, IActiveSkillOwner
{
    private readonly AbilitySkillInfoItemData passivitySkillData;

    public CharacterItemModel(CharacterItemData row)
        : base(new CharacterItem { Level = 1 })
    {
        var data = GameDataSet.Instance;
        NestCharacterItemData = row;
        NestCharacterItemUpgradeData = data.GetCharacterItemUpgradeData(row.ItemID) ?? new() { ItemID = row.ItemID };
        NestActiveSkillItemData = data.GetActiveSkillItemData(row.SkillID) ?? new() { ItemID = row.SkillID };
        NestAttackData = data.GetAttackData(row.AttackID) ?? new();
        passivitySkillData = data.GetAbilitySkillInfoItemData(row.PassivityID) ?? new();
        ActiveSkill = new ActiveSkillModel(data.GetActiveSkillInfoItemData(NestActiveSkillItemData.ActiveSkillType), NestActiveSkillItemData)
        {
            MaxLevel = MaxLevel,
        };
    }

    public CharacterItemData NestCharacterItemData { get; }

    public CharacterItemUpgradeData NestCharacterItemUpgradeData { get; }

    public ActiveSkillItemData NestActiveSkillItemData { get; }

    public AttackData NestAttackData { get; }

    public CharacterItem NestCharacterItemMsg => Record;

    /// <summary>The thing met on the road that lasts longer with him.</summary>
    public GamePickUpItemModel? NestPickUpItemModel =>
        field ??= BagManager.Instance.ShopPickUpItemDic.GetValueOrDefault(NestCharacterItemUpgradeData.AbilityID);

    public string ItemID => NestCharacterItemData.ItemID;

    public ItemType ItemType => NestCharacterItemData.ItemType;

    public ItemType ModelItemType => ItemType;

    public CharacterEnum CharacterType => NestCharacterItemData.Character;

    public bool IsFemale => NestCharacterItemData.IsFemale;

    public string Name => NestCharacterItemData.Name;

    public string IconName => NestCharacterItemData.IconName;

    public string Phrase => NestCharacterItemData.Phrase;

    /// <summary>The outfit he wears.</summary>
    public string AssetName =>
        GameDataSet.Instance.GetAccessoryData(IsOwnItem ? Record.SelectedFashion : NestCharacterItemData.DefaultFashionID)?.AssetName ?? "";

    public override WeaponSlot ItemGrade => NestCharacterItemData.Grade;

    public override bool IsOwnItem => Record.ItemID.Length > 0;

    public override bool IsNew => Record.IsNew;

    public int Level => Record.Level;

    public int MaxLevel => NestCharacterItemUpgradeData.MaxLevel;

    public bool IsLevelMax => Level == MaxLevel;

    public int StarLevel => 0;

    public int FightingCapacity => NestCharacterItemUpgradeData.FightingCapacity.GetValue(Level);

    public int HP => NestCharacterItemUpgradeData.HP.GetValue(Level);

    /// <summary>Those he has, or will come with.</summary>
    public int Hearts => IsOwnItem ? HP : NestCharacterItemUpgradeData.HP.GetValue(NestCharacterItemData.InitLevel);

    public int MaxHP => NestCharacterItemUpgradeData.MaxHP;

    public bool IsHPMax => HP == MaxHP;

    public int NextHP => IsHPMax ? HP : NestCharacterItemUpgradeData.HP.GetValue(Level + 1);

    public float PowerUpDuration => NestCharacterItemUpgradeData.PowerUpDuration.GetValue(Level);

    public float MaxPowerUpDuration => NestCharacterItemUpgradeData.MaxPowerUpDuration;

    public bool IsPowerUpDurationMax => Figures.IsMost(PowerUpDuration, MaxPowerUpDuration);

    public float NextPowerUpDuration => IsPowerUpDurationMax ? PowerUpDuration : NestCharacterItemUpgradeData.PowerUpDuration.GetValue(Level + 1);

    public string AbilityName => NestPickUpItemModel?.Name ?? "";

    public string PowerUpIconName => NestPickUpItemModel?.IconName ?? "";

    public float CurrentValue => NestPickUpItemModel?.CurrentValue ?? 0;

    public float SelectValue => NestPickUpItemModel?.SelectValue ?? 0;

    public ActiveSkillModel ActiveSkill { get; }

    public string SkillType => NestCharacterItemData.SkillID;

    public string SkillIconName => ActiveSkill.SkillIconName;

    public string SkillName => ActiveSkill.SkillDescName;

    public string SkillBasicDesc => ActiveSkill.BasicSkillDesc;

    public string SkillDesc => ActiveSkill.SkillDescInfo;

    public float CoolDownTime => ActiveSkill.Value;

    public float NextCoolDownTime => ActiveSkill.NextValue;

    public bool IsCoolDownTimeMax => ActiveSkill.IsCoolDownTimeMax;

    public float SkillAttackScale => ActiveSkill.ExtraValue;

    public float NextSkillAttackScale => ActiveSkill.NextExtraValue;

    public bool IsSkillAttackScaleMax => ActiveSkill.IsParaMax;

    public string PassivityName => passivitySkillData.SkillDescName;

    public string PassivityIconName => passivitySkillData.SkillIconName;

    public string PassivityBaseDesc => passivitySkillData.BasicDesc;

    public float PassivityValue => NestCharacterItemData.PassivityValue;

    public string PassivityDesc => Format.Safe(passivitySkillData.SkillDescInfo, PassivityValue);

    public CurrencyType BuyCharacterCostType => BuyCost.Currency;

    public int BuyCostPrice => BuyCost.Price;

    public string BuyCharacterIconName => BuyCost.Icon();

    public CurrencyType UpgradeCostType => UpgradeCost.Currency;

    public int UpgradeLevelCost => UpgradeCost.Price;

    public string UpgradeLevelCostIconName => UpgradeCost.Icon();

    // Each upgrade of a hero is one step.
    public int MaxHpUpgradeTimes => 1;

    public int MaxReloadSpeedUpgradeTimes => 1;

    public int MaxAmmoCountUpgradeTimes => 1;

    public int CurHpUpgradeTimes => 1;

    public int NextHpUpgradeTimes => 1;

    public int CurReloadSpeedUpgradeTimes => 1;

    public int NextReloadSpeedUpgradeTimes => 1;

    public int CurAmmoCountUpgradeTimes => 1;

    public int NextAmmoCountUpgradeTimes => 1;

    /// <summary>He runs on when the first hero has fallen.</summary>
    public bool IsRelay { get; set => SetProperty(ref field, value); }

    /// <summary>The menu is choosing the first hero: the second can't be taken.</summary>
    public bool EnableSecondSelect { get; set => SetProperty(ref field, value); }

    public ICommand? RelayCommand { get; set => SetProperty(ref field, value); }

    private Payment BuyCost => Figures.First(NestCharacterItemData.Payments);

    private Payment UpgradeCost => NestCharacterItemUpgradeData.Payments.GetValue(Level).OrFree();

    public void SetCharacterItemModelMsg(CharacterItem? msg)
    {
        if (msg is not null) Hold(msg);
    }

    public bool CanSelectItem() => !EnableSecondSelect || PlayerCharacter.Instance.PlayerMsg?.SecondSelectedCharacter != ItemID;

    public void UpdatePropValue()
    {
        if (NestPickUpItemModel is null) return;
        NotifyPropertyChanged(nameof(CurrentValue));
        NotifyPropertyChanged(nameof(SelectValue));
    }

    public List<ISkillModel> GetSkillItemList() => [ActiveSkill];

    public override void Modify(GameDataSourceModel sourceModel)
    {
        Add(sourceModel, ModifyDataType.Hp, HP);
        Add(sourceModel, ModifyDataType.SkillAttackScale, ActiveSkill.ExtraValue);
        Add(sourceModel, passivitySkillData.SkillType, passivitySkillData.ExtraValue);
    }

    protected override void OnHeld()
    {
        ActiveSkill.Level = Level;
        base.OnHeld();
        NotifyPropertyChanged(nameof(Hearts));
    }

    protected override void OnRecordChanged(object sender, string? property)
    {
        if (property == nameof(Level)) OnLevelChanged();
        else if (property == nameof(IsNew)) NotifyPropertyChanged(nameof(IsNew));
    }

    private void OnLevelChanged()
    {
        // Before the stat sheet asks the skill how hard it hits.
        ActiveSkill.Level = Level;
        NotifyPropertyChanged(nameof(Level));
        NotifyPropertyChanged(nameof(IsLevelMax));
        NotifyPropertyChanged(nameof(HP));
        NotifyPropertyChanged(nameof(Hearts));
        NotifyPropertyChanged(nameof(IsHPMax));
        NotifyPropertyChanged(nameof(NextHP));
        NotifyPropertyChanged(nameof(FightingCapacity));
        NotifyPropertyChanged(nameof(UpgradeCostType));
        NotifyPropertyChanged(nameof(UpgradeLevelCost));
        UpdatePropValue();
        GameDataManager.Instance?.Refresh();
    }
}
