using Tallowen.Engine.Binding.Lists;
using Tallowen.Server;

namespace Tallowen.Menus.PetMenu;

/// <summary>Chooses the two pets that run along. Every change counts at once.</summary>
public sealed class SortPetViewModel : ScreenModel
{
    private static readonly Log Log = new(typeof(SortPetViewModel));

    private readonly BagManager bag = BagManager.Instance;
    private ICollectionView? collectionView;

    public SortPetViewModel()
    {
        BackCommand = new RelayCommand(ExitCurrentPanel);
        LeftSelectPosCommand = new RelayCommand(SelectMainPosition);
        UnloadLeftCommand = new RelayCommand(() => UnloadPet(SelectPetPosition.MainPosition));
        RightSelectPosCommand = new RelayCommand(SelectSecondPosition);
        UnloadRightCommand = new RelayCommand(() => UnloadPet(SelectPetPosition.SecondPosition));
        DisChargeAllPetCommand = new RelayCommand(DischargeAllPet);
    }

    public ICommand BackCommand { get; }

    public ICommand LeftSelectPosCommand { get; }

    public ICommand UnloadLeftCommand { get; }

    public ICommand RightSelectPosCommand { get; }

    public ICommand UnloadRightCommand { get; }

    public ICommand DisChargeAllPetCommand { get; }

    public ObservableList<PetItemModel> PetItemList { get; private set => SetProperty(ref field, value); } = [];

    public ICollectionView? CollectionView
    {
        get => collectionView;
        set => ItemRows.Sort(ref collectionView, value);
    }

    /// <summary>Where the next pet goes.</summary>
    public SelectPetPosition SelectedPetPosition { get; private set => SetProperty(ref field, value); }

    // Each goes up by one and back to 0 with a click.
    public int ClickPositionButton { get; private set => SetProperty(ref field, value); }

    public int ClickExitButton { get; private set => SetProperty(ref field, value); }

    public string LeftPosIconName => Main?.IconName ?? "";

    public string RightPosIconName => Second?.IconName ?? "";

    public string LeftPosName => Main?.Name ?? "空着";

    public string RightPosName => Second?.Name ?? "空着";

    public bool IsLeftPosEquiped => Main is not null;

    public bool IsRightPosEquiped => Second is not null;

    /// <summary>Whoever holds the place that the next pet wants.</summary>
    private string NameInPlace => SelectedPetPosition == SelectPetPosition.SecondPosition ? RightPosName : LeftPosName;

    private static PetItemData? Main => Named(PlayerCharacter.Instance.PlayerMsg?.SelectedPet);

    private static PetItemData? Second => Named(PlayerCharacter.Instance.PlayerMsg?.SecondSelectedPet);

    private static IServerService? Server => ClientService.Instance.ServerService;

    public void OpenSortPet() => MessageBoxManager.Instance?.Open(ScreenStates.SortPetMessageBox, new());

    public void SelectMainPosition()
    {
        ClickPositionButton++;
        ClickPositionButton = 0;
        SelectedPetPosition = SelectPetPosition.MainPosition;
    }

    public void SelectSecondPosition() => SelectedPetPosition = SelectPetPosition.SecondPosition;

    public void EquipPetItem(PetItemModel? equipItem)
    {
        if (equipItem is null)
        {
            Log.Error("SelectedPetItem is null");
            return;
        }

        if (equipItem is not { IsOwnItem: true, IsEquiped: false } || SelectedPetPosition == SelectPetPosition.None) return;
        equipItem.ClickSelectButton++;
        equipItem.ClickSelectButton = 0;
        Server?.SelectPet(equipItem.ItemID, SelectedPetPosition == SelectPetPosition.SecondPosition);
    }

    public void UnloadPet(SelectPetPosition position)
    {
        if (position == SelectPetPosition.None) return;
        SelectedPetPosition = position;
        Server?.DischargePet(position);
    }

    public void DischargeAllPet()
    {
        Server?.DischargePet(SelectPetPosition.MainPosition);
        Server?.DischargePet(SelectPetPosition.SecondPosition);
        SelectedPetPosition = SelectPetPosition.MainPosition;
    }

    public void ExitCurrentPanel()
    {
        ClickExitButton++;
        ClickExitButton = 0;
        MessageBoxManager.Instance?.Close(ScreenStates.SortPetMessageBox, isCallback: true);
    }

    public void RefreshView() => CollectionView?.Refresh();

    /// <summary>Null for an empty place.</summary>
    private static PetItemData? Named(string? pet) => string.IsNullOrEmpty(pet) ? null : GameDataSet.Instance.GetPetItemData(pet);

    protected override void OnBegin()
    {
        PetItemList = bag.PetItemList;
        foreach (var pet in PetItemList) pet.EquipCommand = new RelayCommand(() => EquipPetItem(pet));
        Follow(nameof(ClientService.ReplySelectPetEvent), OnTaken);
        Follow(nameof(ClientService.ReplyDisChargePetEvent), OnLeft);
    }

    protected override void OnEnd()
    {
        foreach (var pet in PetItemList) pet.EquipCommand = null;
    }

    protected override void OnEnter()
    {
        SelectedPetPosition = bag.CurrentPetItem is not null && bag.CurrentSecondPetItem is null
            ? SelectPetPosition.SecondPosition
            : SelectPetPosition.MainPosition;
        ShowPlaces();
    }

    protected override void OnExit() => SelectedPetPosition = SelectPetPosition.None;

    private void OnTaken(SelectionResult result)
    {
        if (result != SelectionResult.Success)
        {
            IToast.Instance?.ShowGeneralText(result == SelectionResult.AlreadySelected
                ? $"先让{NameInPlace}歇着"
                : GameDataSet.Instance.GetSelectionResultHintText(result));
            return;
        }

        bag.UpdateFighting();
        if (bag.CurrentPetItem is null) SelectedPetPosition = SelectPetPosition.MainPosition;
        else if (bag.CurrentSecondPetItem is null) SelectedPetPosition = SelectPetPosition.SecondPosition;
        ShowPlaces();
    }

    private void OnLeft(SelectionResult result)
    {
        if (result != SelectionResult.Success) return;
        bag.UpdateFighting();
        ShowPlaces();
    }

    private void ShowPlaces()
    {
        NotifyAllPropertiesChanged();
        StartRoutine(RefreshLater());
    }

    private IEnumerator<Wait> RefreshLater()
    {
        yield return Wait.Frame;
        yield return Wait.Frame;
        RefreshView();
    }
}
