/*
 * Drives the wardrobe: it lists the pieces for one place of the body, tries the chosen one on the
 * stage model, and sends wearing, buying and selling to the server. Show switches the place and
 * Select the piece; both then refresh CommandState and notify every property, because most figures
 * are computed from Shown on demand. Requests return at once, and the On... handlers finish the
 * work when the reply comes. The bag is shared with the rest of the game, so what is written to
 * its items, such as IsSelect and SelectCommand, is undone on leaving.
 */
using Tallowen.Engine.Binding.Lists;
using Tallowen.Server;

namespace Tallowen.Menus.Costumes;

/// <summary>The wardrobe: clothes are tried on, bought, worn, taken off and sold.</summary>
public sealed class CustomizationViewModel : TurntableModel<AccessoryItemModel>, IViewTestHandler
{
    private readonly BagManager bag = BagManager.Instance;
    /// <summary>
    /// The piece being tried on. It is null until something is chosen, and its IsSelect flag must
    /// move along with it.
    /// </summary>
    private AccessoryItemModel? selectedItem;
    /// <summary>
    /// The piece taken as worn in the chosen place. Equip sets it before the server has answered,
    /// so for a while it can run ahead of the bag; OnDressed puts it back on a refusal.
    /// </summary>
    private AccessoryItemModel? equipItem;
    private ICollectionView? equipView;

    /// <summary>A purchase or a sale is on its way.</summary>
    private bool isPaying;

    public CustomizationViewModel()
    {
        BackCommand = new RelayCommand(Back);
        EquipCommand = new RelayCommand(Equip);
        BuyCommand = new RelayCommand(Buy);
        DischargeCommand = new RelayCommand(Discharge);
        OpenSellCommand = new RelayCommand(OpenSell);
        CloseSellCommand = new RelayCommand(CloseSell);
        SellCommand = new RelayCommand(Sell);
        FashionAccessoryCommand = new RelayCommand(() => Show(AccessoryType.Fashion));
        HeadAccessoryCommand = new RelayCommand(() => Show(AccessoryType.Head));
        BackAccessoryCommand = new RelayCommand(() => Show(AccessoryType.Back));
        ShoesAccessoryCommand = new RelayCommand(() => Show(AccessoryType.Shoes));
        // The limit is checked twice: once to enable the button, once in the action itself, so the
        // count can't pass the copies that lie there.
        AddSellCountCommand = new RelayCommand(() => SellCount = Math.Min(SellCount + 1, Shown.CurrentCount), () => SellCount < Shown.CurrentCount);
        // Stops at 1, but doesn't lift a count of 0: 3 becomes 2, 1 stays at max(0, 1) = 1, and 0
        // stays at max(-1, 0) = 0.
        ReduceSellCountCommand = new RelayCommand(() => SellCount = Math.Max(SellCount - 1, Math.Min(1, SellCount)), () => SellCount > 1);
    }

    /// <summary>What the main button does.</summary>
    public enum SelectCommandState
    {
        Buy,
        /// <summary>
        /// Got from boxes only, so the button opens another screen instead of paying.
        /// </summary>
        GachaBuy,
        Equip,
        /// <summary>
        /// Worn fashion, which can be changed for another piece but gets no button to take it off.
        /// </summary>
        Equiped,
        Discharge,
        None,
    }

    public ICommand BackCommand { get; }

    public ICommand EquipCommand { get; }

    public ICommand BuyCommand { get; }

    public ICommand DischargeCommand { get; }

    public ICommand OpenSellCommand { get; }

    public ICommand CloseSellCommand { get; }

    public ICommand SellCommand { get; }

    public ICommand FashionAccessoryCommand { get; }

    public ICommand HeadAccessoryCommand { get; }

    public ICommand BackAccessoryCommand { get; }

    public ICommand ShoesAccessoryCommand { get; }

    public ICommand AddSellCountCommand { get; }

    public ICommand ReduceSellCountCommand { get; }

    /// <summary>What fits the hero in the chosen place.</summary>
    public ObservableList<AccessoryItemModel> AccessoryItemList { get; } = [];

    public ObservableList<AccessoryItemModel> EquipedAccessoryItemList { get; } = [];

    public ObservableList<GamePickUpItemModel> PickUpItemList { get; } = [];

    /// <summary>Clothes have no skills.</summary>
    public ObservableList<AbilitySkillModel>? SkillItemList => null;

    public ICollectionView? EquipView
    {
        get => equipView;
        // The comparison casts both sides, so the view may hold nothing but AccessoryItemModel.
        set => ItemRows.Sort(ref equipView, value, static (one, other) => ((AccessoryItemModel)one).EquipCompareTo((AccessoryItemModel)other));
    }

    public AccessoryItemModel? SelectedItem => selectedItem;

    public AccessoryItemModel? EquipItem => equipItem;

    public SelectCommandState CommandState { get; private set => SetProperty(ref field, value); } = SelectCommandState.None;

    public AccessoryType AccessoryType
    {
        get;
        private set
        {
            // The bag hears only of real changes. No property notice is raised here; Show sends
            // one for everything when it is done.
            if (field != value) bag.CurrentAccessoryType = value;
            field = value;
        }
    } = AccessoryType.None;

    // The tabs: switched on, they show their place.
    public bool IsFashion
    {
        // None counts as fashion too, so the first tab is lit before Show has run.
        get => AccessoryType is AccessoryType.Fashion or AccessoryType.None;
        set => Choose(AccessoryType.Fashion, value);
    }

    public bool IsHead
    {
        get => AccessoryType == AccessoryType.Head;
        set => Choose(AccessoryType.Head, value);
    }

    public bool IsBack
    {
        get => AccessoryType == AccessoryType.Back;
        set => Choose(AccessoryType.Back, value);
    }

    public bool IsShoes
    {
        get => AccessoryType == AccessoryType.Shoes;
        set => Choose(AccessoryType.Shoes, value);
    }

    public int ExitButton { get; private set => SetProperty(ref field, value); }

    /// <summary>
    /// These and the icon names below read the bag, not the chosen piece: the tabs show what is
    /// worn, not what is being tried on.
    /// </summary>
    public bool IsEquipFashion => bag.FashionAccessoryItem is not null;

    public bool IsEquipHead => bag.HeadAccessoryItem is not null;

    public bool IsEquipBack => bag.BackAccessoryItem is not null;

    public bool IsEquipShoes => bag.ShoesAccessoryItem is not null;

    public string FashionIconName => bag.FashionAccessoryItem?.IconName ?? "";

    public string HeadIconName => bag.HeadAccessoryItem?.IconName ?? "";

    public string BackIconName => bag.BackAccessoryItem?.IconName ?? "";

    public string ShoesIconName => bag.ShoesAccessoryItem?.IconName ?? "";

    public bool IsUnlock => Shown.IsOwnItem;

    public bool IsEquiped => Shown.IsEquiped;

    public string ItemDescName => Shown.Description;

    public string AccessoryName => Shown.Name;

    public string About => Shown.NestAccessoryData.BagDescription;

    public string GradeImageName => Shown.Grade;

    public int FightingCapacity => Shown.FightingCapacity;

    /// <summary>What is worn there now counts until the chosen piece takes its place.</summary>
    public int FightingNow => IsEquiped ? FightingCapacity : Worn?.FightingCapacity ?? 0;

    /// <summary>
    /// Empty when choosing the piece changes nothing, so no second figure is shown. With 120 worn
    /// and 150 chosen it gives 150; for the worn piece itself, or another one of 120, it gives an
    /// empty text.
    /// </summary>
    public string FightingNext => FightingNow == FightingCapacity ? "" : $"{FightingCapacity}";

    public ExtraFigure FirstExtra => ExtraAt(0);

    public ExtraFigure SecondExtra => ExtraAt(1);

    public bool HasSecondExtra => SecondExtra != ExtraFigure.None;

    public string BuyAccessoryIconName => Shown.BuyAccessoryIconName;

    public string BuyAccessoryCost => ItemTexts.Price(BuyAccessoryIconName, Shown.BuyCostPrice);

    /// <summary>There are copies that nobody wears.</summary>
    public bool IsSellState => selectedItem is { CurrentCount: > 0 };

    public int SellCount
    {
        get;
        private set
        {
            // The price follows the count: 3 copies at 40 make 120. It is reckoned only when the
            // count changes, which is why CloseSell and OnSold set the count back to 0; the next
            // opening then takes the price of the piece chosen by that time.
            if (SetProperty(ref field, value)) SellPrice = value * Shown.NestAccessoryData.SellPrice;
        }
    }

    public int SellPrice { get; private set => SetProperty(ref field, value); }

    public string SellIconName => Shown.IconName;

    public string SellName => Shown.Name;

    public string SellDesc => About;

    public string SellOffer => $"有{Shown.CurrentCount}件，一件 <quad name=Icon_jinbi /> {Shown.NestAccessoryData.SellPrice}";

    protected override IReadOnlyCollection<AccessoryItemModel> Listed => AccessoryItemList;

    protected override AccessoryItemModel? Chosen => selectedItem;

    private static IServerService? Server => ClientService.Instance.ServerService;

    private AccessoryItemModel Shown => selectedItem ?? bag.FashionAccessoryItem ?? bag.AccessoryItemDic.Values.First();

    private bool IsFemale => bag.CurrentCharacterItem?.IsFemale ?? false;

    /// <summary>What the hero wears in the chosen place.</summary>
    private AccessoryItemModel? Worn => AccessoryType switch
    {
        AccessoryType.Fashion => bag.FashionAccessoryItem,
        AccessoryType.Head => bag.HeadAccessoryItem,
        AccessoryType.Back => bag.BackAccessoryItem,
        AccessoryType.Shoes => bag.ShoesAccessoryItem,
        _ => null,
    };

    protected override void OnBegin()
    {
        foreach (var pickUp in bag.ShopPickUpItemList) PickUpItemList.Add(pickUp);
        // Every piece gets its command, not just the listed ones, so Show can change the list
        // without wiring anything again.
        foreach (var item in bag.AccessoryItemDic.Values) item.SelectCommand = new RelayCommand(() => Select(item));
        Follow(nameof(ClientService.ReplySelectAccessoryEvent), OnDressed);
        Follow(nameof(ClientService.ReplyDischargeAccessoryEvent), OnTakenOff);
    }

    protected override void OnEnd()
    {
        // The pieces belong to the bag and live on; a command left behind would keep this model
        // alive through its closure.
        foreach (var item in bag.AccessoryItemDic.Values) item.SelectCommand = null;
    }

    protected override void OnEnter()
    {
        // A request still open from an earlier visit must not block buying and selling now.
        isPaying = false;
        // Show returns early for the place already shown. It works here because AccessoryType
        // starts as None and OnExit sets it back to None.
        Show(AccessoryType.Fashion);
        Follow(nameof(ClientService.ReplyBuyItemEvent), OnBought);
        Follow(nameof(ClientService.ReplySellItemEvent), OnSold);
        StartRoutine(RefreshLater());
    }

    protected override void OnExit()
    {
        // Takes back what the trying on left in the shared bag: the compared extra values, the
        // selection mark and the current place.
        bag.ResetPickUpCurrentExtraValue();
        if (selectedItem is not null) selectedItem.IsSelect = false;
        selectedItem = equipItem = null;
        AccessoryType = AccessoryType.None;
        Stage?.ResetCurrentRoleRotation();
    }

    private static CustomizationPosition PositionOf(AccessoryType type) => type switch
    {
        AccessoryType.Head => CustomizationPosition.Hat,
        AccessoryType.Back => CustomizationPosition.Back,
        AccessoryType.Shoes => CustomizationPosition.Foot,
        _ => CustomizationPosition.Body,
    };

    private static string EffectOf(AccessoryType type) => type switch
    {
        AccessoryType.Head => EffectManager.Head,
        AccessoryType.Back => EffectManager.Bag,
        AccessoryType.Shoes => EffectManager.Shoes,
        _ => EffectManager.Body,
    };

    private void Choose(AccessoryType type, bool isOn)
    {
        // A tab being switched off needs no work, as the one switched on shows its own place.
        // Changes that arrive while the screen is closed are ignored.
        if (isOn && IsOpen) Show(type);
    }

    /// <summary>Shows what there is for one place, and there what the hero wears.</summary>
    private void Show(AccessoryType type)
    {
        if (type == AccessoryType) return;
        // This must come before AccessoryType changes: it takes the tried-on piece off the old
        // place, which would otherwise stay dressed in it.
        if (AccessoryType != AccessoryType.None) Stage?.ChangeToDefault(PositionOf(AccessoryType));
        bag.ResetPickUpCurrentExtraValue();
        AccessoryType = type;
        if (selectedItem is not null) selectedItem.IsSelect = false;
        selectedItem = equipItem = null;
        AccessoryItemList.Clear();
        var hero = bag.CurrentCharacterItem?.ItemID ?? "";
        foreach (var item in bag.AccessoryItemDic.Values)
        {
            // Pieces for another place, or that don't fit the current hero, are left out. Without
            // a hero the id is empty.
            if (item.AccessoryType != type || !item.CheckValidOwner(hero)) continue;
            item.IsSelect = false;
            AccessoryItemList.Add(item);
        }

        CollectionView?.Refresh();
        // Worn reads the new AccessoryType, so it is asked only after the switch. Selecting its
        // piece works because selectedItem was cleared above; with nothing worn, the state becomes
        // None.
        equipItem = Worn;
        if (equipItem is not null) Select(equipItem);
        else UpdateCommandState();
        NotifyAllPropertiesChanged();
        // The hero turns round for the back, so that what is worn there can be seen.
        Stage?.RotateCurrentRoleBack(new(0, type == AccessoryType.Back ? 180 : 0, 0));
    }

    private void Select(AccessoryItemModel item)
    {
        if (item == selectedItem) return;
        if (selectedItem is not null) selectedItem.IsSelect = false;
        // The extra values are compared against the worn piece, not against the one tried on
        // before.
        bag.RefreshPickUpExtraValue(equipItem, item);
        selectedItem = item;
        item.IsSelect = true;
        if (item.IsNew) Server?.RemoveItemNewFlag(item.ModelItemType, item.ItemID);
        UpdateCommandState();
        NotifyAllPropertiesChanged();
        // This dresses only the model on the stage. Nothing is worn for good until Equip has been
        // answered.
        Stage?.ChangeModel(PositionOf(AccessoryType), item.GetAssetName(IsFemale));
    }

    private void UpdateCommandState()
    {
        // The order matters. A piece neither worn nor in stock, or locked, must be got first; next
        // comes one that isn't worn here; only then is it the worn one, where fashion is split off
        // because it has no button. A worn hat with 0 spares passes the first case through
        // IsEquiped and ends at Discharge. The last case keeps the state while a piece is asked
        // for but not yet marked as worn.
        CommandState = selectedItem switch
        {
            null => SelectCommandState.None,
            { IsEquiped: false, CurrentCount: <= 0 } or { IsLock: true } => selectedItem.IsGachaBuy ? SelectCommandState.GachaBuy : SelectCommandState.Buy,
            _ when equipItem != selectedItem => SelectCommandState.Equip,
            _ when AccessoryType == AccessoryType.Fashion => SelectCommandState.Equiped,
            { IsEquiped: true } => SelectCommandState.Discharge,
            _ => CommandState,
        };
        NotifyPropertyChanged(nameof(IsSellState));
    }

    private void Back()
    {
        // Goes up and straight back, so listeners see a change on each press and the value is 0
        // again for the next one.
        ExitButton++;
        ExitButton = 0;
        LeaveScreen();
    }

    private void Equip()
    {
        if (selectedItem is not { IsOwnItem: true } item || item == equipItem) return;
        // Set ahead of the reply, so a second press on the same piece returns above and sends
        // nothing.
        equipItem = item;
        Server?.SelectAccessory(item.ItemID);
    }

    private void Buy()
    {
        if (CommandState == SelectCommandState.GachaBuy)
        {
            ScreenManagerEx.Instance?.PushState(ScreenStates.TimerDropsPanel);
            return;
        }

        // The flag goes up only after all checks have passed. Raised earlier, it would stay up
        // without a request, and no reply would come to clear it.
        if (isPaying || selectedItem is not { } item || Server is not { } server) return;
        isPaying = true;
        Play(AudioName.Confirm_Click);
        server.BuyItem(item.ModelItemType, item.ItemID, payment: 0);
    }

    private void Discharge()
    {
        Play(AudioName.Confirm_Click);
        if (selectedItem is { } item) Server?.DischargeAccessory(item.AccessoryType);
    }

    private void OpenSell()
    {
        Play(AudioName.Confirm_Click);
        // Starts at one copy, or at 0 when none is spare, and then Sell does nothing.
        SellCount = Math.Min(1, Shown.CurrentCount);
        NotifyAllPropertiesChanged();
        MessageBoxManager.Instance?.Open(ScreenStates.SellItemMessageBox, new());
    }

    private void CloseSell()
    {
        Play(AudioName.Exit_Click);
        SellCount = 0;
        MessageBoxManager.Instance?.Close(ScreenStates.SellItemMessageBox, isCallback: true);
    }

    private void Sell()
    {
        // Shares isPaying with Buy, so a sale and a purchase can't be on their way together.
        if (isPaying || SellCount <= 0 || selectedItem is not { IsOwnItem: true } item || Server is not { } server) return;
        isPaying = true;
        server.SellItem(ItemType.Accessory, item.ItemID, SellCount);
    }

    private void OnDressed(SelectionResult result)
    {
        if (selectedItem is not { } item) return;
        if (result != SelectionResult.Success)
        {
            // Refused: the early change made in Equip is undone from what the bag says is worn.
            equipItem = Worn;
            UpdateCommandState();
            IToast.Instance?.ShowGeneralText(GameDataSet.Instance.GetSelectionResultHintText(result));
            return;
        }

        // The bag is brought up to date first, since ShowWorn and the figures read from it.
        bag.UpdateEquipedAccessoryItem(item.AccessoryType);
        bag.UpdateFighting();
        equipItem = item;
        Stage?.ChangeModel(PositionOf(item.AccessoryType), item.GetAssetName(IsFemale));
        GameMainMenuModelManager.GetInstance()?.SetModelAnimatorTrigger(GameMainMenuModelManager.CharacterModel, StageAnimator.ChangeAvatar);
        EffectManager.Instance?.SetEffectActive(EffectOf(item.AccessoryType), true);
        bag.RefreshPickUpExtraValue(equipItem, item);
        ShowWorn();
    }

    private void OnTakenOff(SelectionResult result)
    {
        if (result != SelectionResult.Success || selectedItem is not { } item) return;
        bag.UpdateEquipedAccessoryItem(item.AccessoryType);
        bag.UpdateFighting();
        // The place is empty now, so the piece is compared against nothing and the stage returns
        // to its default there.
        equipItem = null;
        bag.RefreshPickUpExtraValue(null, item);
        Stage?.ChangeToDefault(PositionOf(item.AccessoryType));
        ShowWorn();
    }

    private void OnBought(InventoryResult result)
    {
        // Cleared before the result is looked at, so a refusal frees the buttons too.
        isPaying = false;
        ItemTexts.TellRefusal(result);
        if (result != InventoryResult.Success || selectedItem is not { } item) return;
        // Fashion has its own reward display; other pieces go to the general popup.
        if (item.AccessoryType == AccessoryType.Fashion) InstanceManager.Instance?.CollectReward?.CollectAccessoryItems(item);
        else GeneralRewardPopViewModel.Instance?.ClaimNewAccessory(item);
        CollectionView?.Refresh();
        UpdateCommandState();
        NotifyAllPropertiesChanged();
    }

    private void OnSold(InventoryResult result)
    {
        isPaying = false;
        ItemTexts.TellRefusal(result);
        if (result != InventoryResult.Success || selectedItem is null) return;
        var gold = new RewardItemModel();
        // SellPrice has to be read before SellCount is set to 0, because that sets the price to 0
        // as well and the popup would show no gold.
        gold.SetRewardItemInfo(ItemType.Currency, "GoldOne", SellPrice, extra: false);
        SellCount = 0;
        MessageBoxManager.Instance?.Close(ScreenStates.SellItemMessageBox, isCallback: true);
        IRewardPopup.Instance?.CollectRewardItems([gold]);
        CollectionView?.Refresh();
        UpdateCommandState();
        NotifyAllPropertiesChanged();
    }

    private void ShowWorn()
    {
        // Built anew from the owned pieces, for all places and not only the chosen one.
        EquipedAccessoryItemList.Clear();
        foreach (var item in bag.OwnedAccessoryItemList)
            if (item.IsEquiped) EquipedAccessoryItemList.Add(item);
        EquipView?.Refresh();
        UpdateCommandState();
        NotifyAllPropertiesChanged();
    }

    /// <summary>
    /// An index past the end, an extra without an id and an id missing from the shop's table all
    /// pass null on, so a piece with one extra needs no special case.
    /// </summary>
    private ExtraFigure ExtraAt(int index) =>
        ExtraFigure.Of(
            Shown.NestAccessoryData.ExtraList.ElementAtOrDefault(index) is { ItemID: { } id } ? bag.ShopPickUpItemDic.GetValueOrDefault(id) : null,
            IsEquiped);

    private IEnumerator<Wait> RefreshLater()
    {
        // Show doesn't fill the list of worn pieces, so entering does it here, one frame later.
        yield return Wait.Frame;
        ShowWorn();
    }
}
