using Tallowen.Server;

namespace Tallowen.Menus.WeaponMenu;

/// <summary>The weapons that the hero can hold: choosing an owned one puts it into his hand, others can be looked at and bought.</summary>
public sealed partial class WeaponViewModel : TurntableModel<WeaponItemModel>, IViewTestHandler
{
    private CharacterItemModel? listedFor;

    /// <summary>The weapon that the hero holds once all requests are answered.</summary>
    private string? wantedWeapon;

    /// <summary>A purchase or a level is on its way: a double click pays once.</summary>
    private bool isPaying;

    public WeaponViewModel()
    {
        BackCommand = new RelayCommand(() =>
        {
            ExitButton++;
            ExitButton = 0;
            LeaveScreen();
        });
        OpenEvolveCommand = new RelayCommand(() =>
        {
            ScreenManagerEx.Instance?.PushState(ScreenStates.WeaponEvolvePanel);
            EvolveButton++;
            EvolveButton = 0;
        });
        UpgradeCommand = new RelayCommand(Upgrade);
        BuyCommand = new RelayCommand(Buy);
        AttackPreviewCommand = new RelayCommand(PreviewAttack);
    }

    public ICommand BackCommand { get; }

    public ICommand OpenEvolveCommand { get; }

    public ICommand UpgradeCommand { get; }

    public ICommand BuyCommand { get; }

    public ICommand AttackPreviewCommand { get; }

    public ObservableList<WeaponItemModel> WeaponItemList { get; } = [];

    public WeaponItemModel? SelectItem { get; private set; }

    public RoleViewModel.SelectCommandState CommandState { get; private set => SetProperty(ref field, value); }

    public AnimatorTrigger UpgradeFxEvent { get; } = new();

    // Each goes to 1 and back with a click, so that whoever watches sees it.
    public int UpgradeButton { get; private set => SetProperty(ref field, value); }

    public int ExitButton { get; private set => SetProperty(ref field, value); }

    public int EvolveButton { get; private set => SetProperty(ref field, value); }

    protected override IReadOnlyCollection<WeaponItemModel> Listed => WeaponItemList;

    protected override WeaponItemModel? Chosen => SelectItem;

    private static BagManager Bag => BagManager.Instance;

    private static IServerService Server => ClientService.Instance.ServerService;

    /// <summary>All is there for the next stage of the weapon in his hand.</summary>
    private static bool CanEvolve =>
        Bag.CurrentWeaponItem is { IsMaxStarLevel: false, EvolveCostFragments.Costs: { } costs } weapon
        && costs.TrueForAll(static cost => Bag.GetFragmentItemCount(cost.ItemID) >= cost.Price)
        && PlayerCharacter.Instance.AmountOf(weapon.EvolveCurrencyCostType) >= weapon.EvolveCurrencyCostPrice
        && IMenuGuide.Instance?.CheckIsUnlocked(ConditionTutorialStage.Evolve) != false;

    protected override void OnBegin()
    {
        foreach (var weapon in Bag.WeaponItemList)
        {
            weapon.IsSelect = false;
            weapon.SelectCommand = new RelayCommand(() => Select(weapon));
        }
    }

    protected override void OnEnd()
    {
        foreach (var weapon in Bag.WeaponItemList) weapon.SelectCommand = null;
    }

    protected override void OnEnter()
    {
        ListWeapons();
        isPaying = false;
        wantedWeapon = Bag.CurrentWeaponItem?.ItemID;
        Choose(Bag.CurrentWeaponItem);
        MarkSeen(Bag.CurrentWeaponItem);
        Follow(nameof(ClientService.ReplySelectWeaponEvent), OnWeaponTaken);
        Follow(nameof(ClientService.ReplyUpgradeItemLevelEvent), OnUpgraded);
        Follow(nameof(ClientService.ReplyUpgradeItemStarLevelEvent), OnStarUpgraded);
        Follow(nameof(ClientService.ReplyBuyItemEvent), OnBought);
        NotifyAllPropertiesChanged();
        StartRoutine(SortLater());
    }

    /// <summary>Money and materials come from everywhere.</summary>
    protected override void OnUpdate(in FrameTime time) => RedPointUtility.SetItem(BaseNodeType.EvolutionItem, this, CanEvolve);

    protected override void OnExit()
    {
        Choose(null);
        Stage?.ResetCurrentRoleRotation();
    }

    private static void PlayUpgrade() => GameAudioManager.GetInstance()?.PlayeInterruptSingleAudio(AudioName.Upgrade);

    private static void MarkSeen(WeaponItemModel? weapon)
    {
        if (weapon is { IsNew: true }) Server.RemoveItemNewFlag(weapon.ItemType, weapon.ItemID);
    }

    private void ListWeapons()
    {
        if (Bag.CurrentCharacterItem is not { } hero || hero == listedFor) return;
        listedFor = hero;
        WeaponItemList.Clear();
        foreach (var weapon in Bag.WeaponItemList)
            if (weapon.Suits(hero)) WeaponItemList.Add(weapon);
    }

    /// <summary>The list needs some frames for its rows.</summary>
    private IEnumerator<Wait> SortLater()
    {
        for (var frame = 0; frame < 3; frame++) yield return Wait.Frame;
        CollectionView?.Refresh();
    }

    private void Choose(WeaponItemModel? weapon)
    {
        if (SelectItem is not null) SelectItem.IsSelect = false;
        SelectItem = weapon;
        if (weapon is not null) weapon.IsSelect = true;
        UpdateCommandState();
    }

    private void UpdateCommandState() => CommandState = SelectItem switch
    {
        { IsOwnItem: true, IsMaxLevel: true } => RoleViewModel.SelectCommandState.MaxLevel,
        { IsOwnItem: true } => RoleViewModel.SelectCommandState.Upgrade,
        _ => RoleViewModel.SelectCommandState.Buy,
    };

    private void Select(WeaponItemModel weapon)
    {
        if (weapon == SelectItem) return;
        Choose(weapon);
        Play(AudioName.Confirm_Click);
        MarkSeen(weapon);
        TakeSelected();
        StageWeapon.Show(weapon);
        Stage?.ChangeAnimation(weapon.IsDoubleHand);
        NotifyAllPropertiesChanged();
    }

    /// <summary>Puts the weapon into the hero's hand, if it is the player's.</summary>
    private void TakeSelected()
    {
        if (SelectItem is not { IsOwnItem: true } weapon || weapon.ItemID == wantedWeapon) return;
        wantedWeapon = weapon.ItemID;
        Server.SelectWeapon(weapon.ItemID);
    }

    private void Upgrade()
    {
        if (SelectItem is not { IsOwnItem: true } weapon || isPaying) return;
        UpgradeButton++;
        UpgradeButton = 0;
        isPaying = true;
        Server.UpgradeItemLevel(weapon.ItemType, weapon.ItemID, finalUpgrade: false);
    }

    private void Buy()
    {
        if (SelectItem is not { } weapon || isPaying) return;
        isPaying = true;
        Server.BuyItem(weapon.ItemType, weapon.ItemID, payment: 0);
    }

    private void PreviewAttack()
    {
        if (SelectItem is not { } weapon) return;
        Play(AudioName.Confirm_Click);
        var stars = weapon.IsOwnItem ? weapon.StarLevel : weapon.MaxStarLevel;
        SkillPreviewController.Instance?.PreviewNormalAttack(stars, weapon.AssetName, flag: true, stars, weapon.IsDoubleHand, onExit: null);
    }

    private void OnWeaponTaken(SelectionResult result)
    {
        if (result != SelectionResult.Success)
        {
            wantedWeapon = Bag.CurrentWeaponItem?.ItemID;
            return;
        }

        Bag.UpdateEquipedWeaponItem();
        Bag.UpdateFighting();
        NotifyPropertyChanged(nameof(IsEquiped));
    }

    private void OnUpgraded(InventoryResult result)
    {
        isPaying = false;
        if (result != InventoryResult.Success) return;
        UpdateCommandState();
        NotifyAllPropertiesChanged();
        UpgradeFxEvent.SetTrigger();
        Bag.UpdateFighting();
        GameMainMenuModelManager.GetInstance()?.SetModelAnimatorTrigger(GameMainMenuModelManager.CharacterModel, StageAnimator.Upgrade);
        PlayUpgrade();
        CameraEffectManager.GetInstance()?.StartEffect(CameraEffectManager.ShakeEffect);
    }

    private void OnStarUpgraded(InventoryResult result)
    {
        if (result != InventoryResult.Success) return;
        NotifyAllPropertiesChanged();
        PlayUpgrade();
    }

    private void OnBought(InventoryResult result)
    {
        isPaying = false;
        if (result != InventoryResult.Success || SelectItem is not { } weapon) return;
        UpdateCommandState();
        TakeSelected();
        MarkSeen(weapon);
        GeneralRewardPopViewModel.Instance?.ClaimNewWeapon(weapon);
        CollectionView?.Refresh();
        NotifyAllPropertiesChanged();
    }
}
