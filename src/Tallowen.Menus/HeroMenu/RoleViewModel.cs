namespace Tallowen.Menus.HeroMenu;

/// <summary>The heroes: looked at, hired, taught, and sent on stage.</summary>
public sealed class RoleViewModel : TurntableModel<CharacterItemModel>, ITalkView
{
    private readonly BagManager bgm = BagManager.Instance;
    private CharacterItemModel? selectedItem;
    private CharacterItemModel? equipItem;

    /// <summary>A request that costs something is on its way.</summary>
    private bool isPaying;

    public RoleViewModel()
    {
        BackCommand = new RelayCommand(BackPanel);
        EquipCommand = new RelayCommand(() => Equip(selectedItem));
        BuyCommand = new RelayCommand(Buy);
        UpgradeCommand = new RelayCommand(Upgrade);
        EvolutionCommand = new RelayCommand(OpenEvolution);
        SkillPreviewCommand = new RelayCommand(PreviewSkill);
        AttackPreviewCommand = new RelayCommand(PreviewAttack);
    }

    /// <summary>What the main button does.</summary>
    public enum SelectCommandState
    {
        Buy,
        Upgrade,
        MaxLevel,
    }

    public ICommand BackCommand { get; }

    public ICommand EquipCommand { get; }

    public ICommand BuyCommand { get; }

    public ICommand UpgradeCommand { get; }

    public ICommand EvolutionCommand { get; }

    public ICommand SkillPreviewCommand { get; }

    public ICommand AttackPreviewCommand { get; }

    public ObservableList<CharacterItemModel> CharacterItemList { get; private set => SetProperty(ref field, value); } = [];

    public CharacterItemModel? SelectedItem => selectedItem;

    /// <summary>Who was asked on stage last.</summary>
    public CharacterItemModel? EquipItem => equipItem;

    public SelectCommandState CommandState { get; private set => SetProperty(ref field, value); }

    public AnimatorTrigger UpgradeFxEvent { get; set => SetProperty(ref field, value); } = new();

    // Each goes up by one and back to 0 with a click.
    public int UpgradeButton { get; private set => SetProperty(ref field, value); }

    public int ExitButton { get; private set => SetProperty(ref field, value); }

    /// <summary>The hero on the stage is saying something.</summary>
    public bool EnableTalkView { get; set => SetProperty(ref field, value); }

    /// <summary>The choice of the second hero is shown: he can't be taken as the first.</summary>
    public bool EnableTeamPanel
    {
        get;
        set
        {
            if (!SetProperty(ref field, value)) return;
            foreach (var hero in CharacterItemList) hero.EnableSecondSelect = value;
        }
    }

    public string RoleName => Shown.Name;

    public string GradeImageName => Shown.GradeImageName;

    public string Phrase => Shown.Phrase;

    /// <summary>With its second half on a line of its own.</summary>
    public string PhraseLines
    {
        get
        {
            var end = Phrase.AsSpan().IndexOfAny("！？。，") + 1;
            return end > 0 && end < Phrase.Length && Phrase[end] != '\n' ? Phrase.Insert(end, "\n") : Phrase;
        }
    }

    public string AbilityName => Shown.AbilityName;

    public string SkillIcon => Shown.SkillIconName;

    public string SkillName => Shown.SkillName;

    public string SkillDesc => Shown.SkillBasicDesc;

    public float CurrentSkillCoolDown => Shown.CoolDownTime;

    public float NextSkillCoolDown => Shown.NextCoolDownTime;

    public int RoleMaxLevel => Shown.MaxLevel;

    public bool IsUnlock => Shown.IsOwnItem;

    /// <summary>Who isn't hired yet shows what he will be able to do in the end.</summary>
    public int Level => IsUnlock ? Shown.Level : Shown.MaxLevel;

    public string LevelInfo => $"{Level}/{Shown.MaxLevel}";

    public float LevelShare => (float)Level / Shown.MaxLevel;

    public int FightingCapacity => IsUnlock ? Shown.FightingCapacity : Shown.NestCharacterItemUpgradeData.MaxFightingCapacity;

    public int HP => IsUnlock ? Shown.HP : Shown.MaxHP;

    public int NextHP => Shown.NextHP;

    public int MaxHP => Shown.MaxHP;

    public string PowerUpIconName => Shown.PowerUpIconName;

    public float MaxPowerUpDuration => Shown.MaxPowerUpDuration;

    public float PowerUpDuration => Shown.CurrentValue;

    public float NextPowerUpDuration => Shown.SelectValue;

    public string PassivitySkillName => Shown.PassivityName;

    public string PassivitySkillIconName => Shown.PassivityIconName;

    public string PassivitySkillDesc => Shown.PassivityDesc;

    public float SkillAttackScale => IsUnlock ? Shown.SkillAttackScale : Shown.ActiveSkill.MaxSkillPara;

    public float CoolDownTime => IsUnlock ? Shown.CoolDownTime : Shown.ActiveSkill.MaxCoolDownTime;

    public float NextSkillAttackScale => Shown.NextSkillAttackScale;

    public float NextCoolDownTime => Shown.NextCoolDownTime;

    public bool IsLevelMax => !IsUnlock || Shown.IsLevelMax;

    public bool IsHPMax => !IsUnlock || Shown.IsHPMax;

    public bool IsPowerUpDurationMax => !IsUnlock || Shown.IsPowerUpDurationMax;

    public bool IsSkillAttackScaleMax => !IsUnlock || Shown.IsSkillAttackScaleMax;

    public bool IsCoolDownTimeMax => !IsUnlock || Shown.IsCoolDownTimeMax;

    public string BuyCharacterIconName => Shown.BuyCharacterIconName;

    public string UpgradeCostIconName => Shown.UpgradeLevelCostIconName;

    public string BuyCharacterCost => ItemTexts.Price(BuyCharacterIconName, Shown.BuyCostPrice);

    public string UpgradeCost => ItemTexts.Price(UpgradeCostIconName, Shown.UpgradeLevelCost);

    // The same figures as the tiles write them: nothing follows the highest one.
    // Hearts come every few levels: who looks for one reads when.
    public string HPCaption => IsHPMax || NextHP > HP ? Caption("红心") : $"红心，{HeartLevel}级+1";

    public string NextHPText => IsHPMax || NextHP == HP ? "" : $"{NextHP}";

    public string FightingCaption => Caption("战力");

    public string NextFightingText => IsLevelMax ? "" : $"{Shown.NestCharacterItemUpgradeData.FightingCapacity.GetValue(Level + 1)}";

    public string PowerUpCaption => Caption(AbilityName);

    public string PowerUpText => $"{(IsUnlock ? PowerUpDuration : MaxPowerUpDuration):0.##}秒";

    public string NextPowerUpText => IsPowerUpDurationMax ? "" : $"{NextPowerUpDuration:0.##}";

    public string CoolDownText => ItemTexts.Growth(Caption("冷却"), $"{CoolDownTime:0.#}秒", IsCoolDownTimeMax ? "" : $"{NextCoolDownTime:0.#}");

    public string SkillAttackText => ItemTexts.Growth(Caption("伤害"), $"×{SkillAttackScale:0.##}", IsSkillAttackScaleMax ? "" : $"×{NextSkillAttackScale:0.##}");

    /// <summary>Whoever stands on the stage when nobody is chosen.</summary>
    private CharacterItemModel Shown => selectedItem ?? bgm.CurrentCharacterItem ?? bgm.CharacterItemList[0];

    private int HeartLevel
    {
        get
        {
            var level = Level + 1;
            while (level < Shown.MaxLevel && Shown.NestCharacterItemUpgradeData.HP.GetValue(level) == HP) level++;
            return level;
        }
    }

    protected override IReadOnlyCollection<CharacterItemModel> Listed => CharacterItemList;

    protected override CharacterItemModel? Chosen => selectedItem;

    public void UpdateProperty() => NotifyAllPropertiesChanged();

    public void RefreshView() => CollectionView?.Refresh();

    /// <summary>The stage shows the player's hero as he is now.</summary>
    public void SelectCharacter()
    {
        Stage?.RebuildCharacterModel();
        bgm.UpdateFighting();
        equipItem = selectedItem;
    }

    protected override void OnBegin()
    {
        bgm.UpdatePickUpCurrentExtraValue();
        CharacterItemList = bgm.CharacterItemList;
        foreach (var hero in CharacterItemList)
        {
            hero.IsSelect = false;
            hero.SelectCommand = new RelayCommand(() => Select(hero), hero.CanSelectItem);
        }

        Follow(nameof(ClientService.ReplySelectCharacterEvent), OnSelected);
    }

    protected override void OnEnd()
    {
        foreach (var hero in CharacterItemList) hero.SelectCommand = null;
    }

    protected override void OnEnter()
    {
        isPaying = false;
        equipItem = bgm.CurrentCharacterItem;
        selectedItem = equipItem ?? bgm.CharacterItemList.FirstOrDefault();
        if (selectedItem is not null) selectedItem.IsSelect = true;
        Follow(nameof(ClientService.ReplyBuyItemEvent), OnBought);
        Follow(nameof(ClientService.ReplyUpgradeItemLevelEvent), OnUpgraded);
        bgm.UpdatePickUpCurrentExtraValue();
        UpdateCommandState();
        EnableTalkView = false;
        NotifyAllPropertiesChanged();
        StartRoutine(RefreshLater());
    }

    protected override void OnExit()
    {
        bgm.ResetPickUpCurrentExtraValue();
        if (selectedItem is not null) selectedItem.IsSelect = false;
        selectedItem = equipItem = null;
        Stage?.ResetCurrentRoleRotation();
    }

    private static void Move(string trigger) =>
        GameMainMenuModelManager.GetInstance()?.SetModelAnimatorTrigger(GameMainMenuModelManager.CharacterModel, trigger);

    private string Caption(string name) => IsUnlock ? name : "满级" + name;

    private void UpdateCommandState() =>
        CommandState = !IsUnlock ? SelectCommandState.Buy : IsLevelMax ? SelectCommandState.MaxLevel : SelectCommandState.Upgrade;

    private void BackPanel()
    {
        ExitButton++;
        ExitButton = 0;
        LeaveScreen();
    }

    private void Select(CharacterItemModel item)
    {
        if (item == selectedItem) return;
        if (selectedItem is not null) selectedItem.IsSelect = false;
        selectedItem = item;
        item.IsSelect = true;
        if (item.IsNew) ClientService.Instance.ServerService?.RemoveItemNewFlag(item.ModelItemType, item.ItemID);
        Equip(item);
        UpdateCommandState();
        EnableTalkView = false;
        NotifyAllPropertiesChanged();
        Move(StageAnimator.ChangeModel);
    }

    /// <summary>An owned hero goes on stage for good, another one only for a look.</summary>
    private void Equip(CharacterItemModel? item)
    {
        if (item is null) return;
        if (item.IsLock)
        {
            Stage?.Rebuild(bgm.CreateDefaultConfig(item), item);
            return;
        }

        equipItem = item;
        ClientService.Instance.ServerService?.SelectCharacter(item.ItemID, isSecondCharacter: false);
    }

    private void Buy()
    {
        if (isPaying || selectedItem is not { } item || ClientService.Instance.ServerService is not { } server) return;
        isPaying = true;
        Play(AudioName.Confirm_Click);
        server.BuyItem(item.ModelItemType, item.ItemID, payment: 0);
    }

    private void Upgrade()
    {
        if (isPaying || selectedItem is not { IsOwnItem: true } item || ClientService.Instance.ServerService is not { } server) return;
        isPaying = true;
        server.UpgradeItemLevel(item.ModelItemType, item.ItemID, finalUpgrade: false);
        UpgradeButton++;
        UpgradeButton = 0;
    }

    private static void OpenEvolution()
    {
        Play(AudioName.Confirm_Click);
        ScreenManagerEx.Instance?.PushState(ScreenStates.WeaponEvolvePanel);
    }

    private void PreviewSkill()
    {
        Play(AudioName.Confirm_Click);
        if (selectedItem is not { } hero || WeaponOf(hero) is not { } weapon) return;
        SkillPreviewController.Instance?.PreviewSkill(
            hero.IsLock ? hero : null, weapon.AssetName, hero.ActiveSkill.TemplateName, flag: true, weapon.IsDoubleHand);
    }

    private void PreviewAttack()
    {
        Play(AudioName.Confirm_Click);
        if (selectedItem is not { } hero || WeaponOf(hero) is not { } weapon) return;
        var level = hero.IsLock ? weapon.MaxStarLevel : weapon.StarLevel;
        SkillPreviewController.Instance?.PreviewNormalAttack(
            level, weapon.AssetAt(level), flag: true, level, weapon.IsDoubleHand, onExit: null, hero.IsLock ? hero : null);
    }

    /// <summary>The player's. Who isn't hired yet takes the one that he comes with where that one is another hero's alone.</summary>
    private WeaponItemModel? WeaponOf(CharacterItemModel hero) => hero.IsLock && bgm.CurrentWeaponItem is { IsExclusive: true }
        ? bgm.WeaponItemDic.GetValueOrDefault(hero.NestCharacterItemData.DefaultWeaponID)
        : bgm.CurrentWeaponItem;

    private void OnSelected(SelectionResult result, SelectPetPosition slot)
    {
        if (slot == SelectPetPosition.SecondPosition) return;
        if (result is not (SelectionResult.Success or SelectionResult.AlreadySelected))
        {
            IToast.Instance?.ShowGeneralText(GameDataSet.Instance.GetSelectionResultHintText(result));
            return;
        }

        SelectCharacter();
        bgm.UpdatePickUpCurrentExtraValue();
        NotifyAllPropertiesChanged();
    }

    private void OnBought(InventoryResult result)
    {
        isPaying = false;
        ItemTexts.TellRefusal(result);
        if (result != InventoryResult.Success || selectedItem is not { } item) return;
        Equip(item);
        UpdateCommandState();
        GeneralRewardPopViewModel.Instance?.ClaimNewCharacter(item);
        RefreshView();
        NotifyAllPropertiesChanged();
    }

    private void OnUpgraded(InventoryResult result)
    {
        isPaying = false;
        ItemTexts.TellRefusal(result);
        if (result != InventoryResult.Success || selectedItem is not { } item) return;
        UpdateCommandState();
        UpgradeFxEvent.SetTrigger();
        bgm.UpdateFighting();
        bgm.RefreshPickUpExtraValue(item);
        Move(StageAnimator.Upgrade);
        MainMenuEffectManager.GetInstance()?.SetEffectActive(MainMenuEffectManager.RoleLevelUp, true);
        InstanceManager.Instance?.Toast?.ShowLevelUpgrade();
        GameAudioManager.GetInstance()?.PlayeInterruptSingleAudio(AudioName.Upgrade);
        CameraEffectManager.GetInstance()?.StartEffect(CameraEffectManager.ShakeEffect);
        NotifyAllPropertiesChanged();
    }

    private IEnumerator<Wait> RefreshLater()
    {
        yield return Wait.Frame;
        RefreshView();
    }
}
