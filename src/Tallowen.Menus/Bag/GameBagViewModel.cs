namespace Tallowen.Menus.Bag;

/// <summary>Shows by kinds what the player holds, and sells it.</summary>
public sealed class GameBagViewModel : ScreenModel
{
    private const string SelectedName = "SelectedBagItemInfo";

    /// <summary>A sale is on its way: a double click sells once.</summary>
    private bool isSelling;

    /// <summary>Where it lies in its case: when none is left, the next one is looked at.</summary>
    private int soldAt;

    public GameBagViewModel()
    {
        EnterGameBagPanelCommand = new RelayCommand(static () => { });
        OpenCollectDetailCommand = new RelayCommand(static () => { });
        ExitBagPanelCommand = new RelayCommand(LeaveScreen);
        EnableAllTabCommand = new RelayCommand(ShowAll);
        EnableFragmentTabCommand = new RelayCommand(() =>
        {
            SetTab(fragments: true);
            IsEmptyForFragmentTabContent = Bag.FragmentItemList.Count == 0;
            SelectFirst(Bag.FragmentItemList);
        });
        EnablePropTabCommand = new RelayCommand(() =>
        {
            SetTab(props: true);
            IsEmptyForPropTabContent = Bag.PowerUpAlreadHaveItemList.Count == 0;
            SelectFirst(Bag.PowerUpAlreadHaveItemList);
        });
        EnableEquipmentTabCommand = new RelayCommand(() =>
        {
            SetTab(equipment: true);
            IsEmptyForEquipmentTabContent = Bag.WeaponItemList.Count == 0;
            SelectFirst(Weapons);
        });
        ExitBagItemDetailCommand = new RelayCommand(() => EnableDetailContent = false);
        OpenSellDetailCommand = new RelayCommand(OpenSell);
        ExitBagItemSellCommand = new RelayCommand(CloseSell);
        AddSellBagItemCountCommnad = new RelayCommand(() => ChangeSellCount(1), () => SellBagItemCount < SelectedItem?.Count);
        ReduceSellBagItemCountCommnad = new RelayCommand(() => ChangeSellCount(-1));
        ConfirmSellItemCommand = new RelayCommand(ConfirmSell);
        SellOneCommand = new RelayCommand(() =>
        {
            OpenSell();
            if (SellBagItemCount == 0) ChangeSellCount(1);
        });
        LessCommand = new RelayCommand(() => ChangeSellCount(-1), () => SellBagItemCount > 1);
    }

    public ICommand EnterGameBagPanelCommand { get; }

    public ICommand ExitBagPanelCommand { get; }

    public ICommand EnableAllTabCommand { get; }

    public ICommand EnableFragmentTabCommand { get; }

    public ICommand EnablePropTabCommand { get; }

    public ICommand EnableEquipmentTabCommand { get; }

    public ICommand ExitBagItemDetailCommand { get; }

    public ICommand ExitBagItemSellCommand { get; }

    public ICommand OpenSellDetailCommand { get; }

    public ICommand OpenCollectDetailCommand { get; }

    public ICommand AddSellBagItemCountCommnad { get; }

    public ICommand ReduceSellBagItemCountCommnad { get; }

    public ICommand ConfirmSellItemCommand { get; }

    /// <summary>Opens the sale with one piece: nobody wants to sell none.</summary>
    public ICommand SellOneCommand { get; }

    /// <summary>Leaves at least one piece.</summary>
    public ICommand LessCommand { get; }

    public BagItemSellItemModel SelectedBagItemInfo { get; } = new();

    /// <summary>What is looked at, as long as there is any of it.</summary>
    public IBagItemCollect? SelectedItem { get; private set => SetProperty(ref field, value); }

    public ObservableList<BagWeaponModel> Weapons { get; } = [];

    public int SellBagItemCount { get; set => SetProperty(ref field, value); }

    public int SellBagItemPrices { get; set => SetProperty(ref field, value); }

    public bool EnableAllTab { get; set => SetProperty(ref field, value); }

    public bool IsEmptyForAllTabContent { get; set => SetProperty(ref field, value); }

    public bool EnableFragmentTab { get; set => SetProperty(ref field, value); }

    public bool IsEmptyForFragmentTabContent { get; set => SetProperty(ref field, value); }

    public bool EnablePropTab { get; set => SetProperty(ref field, value); }

    public bool IsEmptyForPropTabContent { get; set => SetProperty(ref field, value); }

    public bool EnableEquipmentTab { get; set => SetProperty(ref field, value); }

    public bool IsEmptyForEquipmentTabContent { get; set => SetProperty(ref field, value); }

    public bool EnableDetailContent { get; set => SetProperty(ref field, value); }

    public bool EnableSellContent { get; set => SetProperty(ref field, value); }

    /// <summary>The picture that stands on the podium when the thing has no model.</summary>
    public string StandingIcon { get; private set => SetProperty(ref field, value); } = "";

    private static BagManager Bag => BagManager.Instance;

    /// <summary>What the open tab shows, where things can be sold.</summary>
    private IEnumerable<IBagItemCollect> Entries =>
        EnableFragmentTab ? Bag.FragmentItemList : EnablePropTab ? Bag.PowerUpAlreadHaveItemList : Bag.BagItemCollectList;

    public void EnterBagPanel() => ShowAll();

    public void ExitBagPanel()
    {
    }

    protected override void OnBegin()
    {
        foreach (var weapon in Bag.WeaponItemList) Weapons.Add(new BagWeaponModel(weapon));
        foreach (var entry in Weapons) Attach(entry);
        foreach (var entry in Bag.BagItemCollectList) Attach(entry);
        BindingManager.Instance.AddSource(SelectedBagItemInfo, SelectedName);
        Follow(nameof(ClientService.ReplySellItemEvent), OnSold);
        Follow(Bag.BagItemCollectList, nameof(Bag.BagItemCollectList.CollectionChanged), OnEntriesChanged);
    }

    protected override void OnEnd()
    {
        foreach (var entry in Bag.BagItemCollectList) Detach(entry);
        BindingManager.Instance.RemoveSource(SelectedBagItemInfo);
    }

    protected override void OnEnter()
    {
        foreach (var entry in Weapons) entry.Refresh();
        EnterBagPanel();
        StartRoutine(ShowWhenStageIsSet());
    }

    protected override void OnExit()
    {
        CloseSell();
        ExitBagPanel();
    }

    private static void Detach(IBagItemCollect entry)
    {
        entry.ClickCommand = null;
        ((IItem)entry).ClickIconCommand = null;
    }

    /// <summary>Its model, how high that stands and how large it is shown. There may be none of this name.</summary>
    private static (string Model, float Height, float Size) ModelOf(IItem entry) => entry switch
    {
        BagWeaponModel weapon => (weapon.AssetName, 0.2f, 1),
        { ItemID: "PetFood_Small" } => ("DogFood", 0.45f, 1.1f),
        { ItemID: "PetFood_Big" or "PowerUp_0" or "PowerUp_4" } => ($"Bag_{entry.ItemID}", 0.42f, 0.8f),
        { IconName: var icon } when icon.StartsWith("icon_seal_", StringComparison.Ordinal) =>
            (icon.Replace("icon_seal_", "Seal_", StringComparison.Ordinal), 0.42f, 1.2f),
        _ => ($"Bag_{entry.ItemID}", 0.44f, 1.25f),
    };

    private void Attach(IBagItemCollect entry)
    {
        entry.ClickCommand ??= new RelayCommand(() => Select(entry));
        ((IItem)entry).ClickIconCommand ??= new RelayCommand(() => Select(entry));
    }

    private void OnEntriesChanged(object sender, NotifyCollectionChangedEventArgs args)
    {
        foreach (var entry in args.OldItems ?? Array.Empty<object>())
        {
            Detach((IBagItemCollect)entry);
            if (entry == SelectedItem) LookAt(null);
        }

        foreach (var entry in args.NewItems ?? Array.Empty<object>()) Attach((IBagItemCollect)entry);
    }

    private void SetTab(bool all = false, bool fragments = false, bool props = false, bool equipment = false)
    {
        (EnableAllTab, EnableFragmentTab, EnablePropTab, EnableEquipmentTab) = (all, fragments, props, equipment);
        IsEmptyForAllTabContent = IsEmptyForFragmentTabContent = IsEmptyForPropTabContent = IsEmptyForEquipmentTabContent = false;
    }

    private void ShowAll()
    {
        SetTab(all: true);
        IsEmptyForAllTabContent = Bag.BagItemCollectList.Count == 0;
        SelectFirst(Bag.BagItemCollectList);
    }

    private void SelectFirst(IEnumerable<IBagItemCollect> entries)
    {
        if (entries.FirstOrDefault() is { } first) Select(first);
        else LookAt(null);
    }

    private void Select(IBagItemCollect entry)
    {
        EnableDetailContent = true;
        LookAt(entry);
        SelectedBagItemInfo.SetGameBagItemInfo(entry);
    }

    private void LookAt(IBagItemCollect? entry)
    {
        SelectedItem = entry;
        ShowOnPodium();
    }

    /// <summary>The stage is set just after the screen has opened.</summary>
    private IEnumerator<Wait> ShowWhenStageIsSet()
    {
        yield return Wait.Frame;
        ShowOnPodium();
    }

    private void ShowOnPodium()
    {
        if (!IsOpen) return;
        var entry = SelectedItem as IItem;
        var (model, height, size) = entry is null ? ("", 0, 0) : ModelOf(entry);
        var hasModel = Engine.Art.Model.Named(model) is not null;
        StandingIcon = hasModel ? "" : entry?.IconName ?? "";
        if (MenuStage.Instance is not { } stage) return;

        // It turns from its face on.
        stage.thingPoint.Angles = new(0, 204, 0);
        stage.ShowThing(hasModel ? model : null, height, size);
    }

    private void OpenSell()
    {
        SellBagItemPrices = SellBagItemCount * (SelectedItem?.SellPrices ?? 0);
        EnableDetailContent = false;
        EnableSellContent = true;
    }

    private void CloseSell()
    {
        EnableSellContent = false;
        (SellBagItemCount, SellBagItemPrices) = (0, 0);
    }

    private void ChangeSellCount(int step)
    {
        if (SelectedItem is not { } entry) return;
        var count = SellBagItemCount + step;
        if (count < 0 || count > entry.Count) return;
        SellBagItemCount = count;
        SellBagItemPrices += step * entry.SellPrices;
        SelectedBagItemInfo.SetGameBagItemInfo(entry);
    }

    private void ConfirmSell()
    {
        if (SellBagItemCount <= 0 || isSelling || SelectedItem is not IItem item) return;
        isSelling = true;
        soldAt = Math.Max(0, Entries.ToList().IndexOf(SelectedItem));
        ClientService.Instance.ServerService.SellItem(item.ItemType, item.ItemID, SellBagItemCount);
    }

    private void OnSold(InventoryResult result)
    {
        isSelling = false;
        if (result != InventoryResult.Success) return;
        if (EnableSellContent) GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Acquire);
        CloseSell();
        if (SelectedItem is not null) return;
        if (Entries.Any()) SelectFirst(Entries.Skip(Math.Min(soldAt, Entries.Count() - 1)));
        else (EnableFragmentTab ? EnableFragmentTabCommand : EnablePropTab ? EnablePropTabCommand : EnableAllTabCommand).Execute(); // It says that it is empty.
    }
}
