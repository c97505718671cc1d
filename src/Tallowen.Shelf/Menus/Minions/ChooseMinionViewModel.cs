/*
 * Loads the minions from the data table into a bindable list and keeps a separate view model with
 * the details of the selected one. Each row's SelectCommand leads to SelectItem, which marks the
 * row and copies its values; the panel's EquipCommand leads to EquipMinion, which works on that
 * selection.
 */
namespace Tallowen.Menus.Minions;

/// <summary>Lets the player choose one minion of a list; the choice lasts as long as the scene.</summary>
public sealed class ChooseMinionViewModel : BindableComponent
{
    public const string BindName = "ChooseMinion";

    private MinionItem? selectedItem;

    public MinionInfoViewModel CurrentMinionInfo { get; private set; } = new();

    public ObservableList<MinionItem> MinionItemList { get; } = [];

    /// <summary>The selected one goes along, and nobody else.</summary>
    public void EquipMinion()
    {
        // Assigning every row clears the former one, so at most one is equipped; with nothing
        // selected, none is.
        foreach (var item in MinionItemList) item.Equipped = item == selectedItem;
        CurrentMinionInfo.Equipped = selectedItem is { Equipped: true };
    }

    public void SelectItem(MinionItem newItem)
    {
        foreach (var item in MinionItemList) item.Selected = item == newItem;
        // Must be compared before selectedItem is replaced; selecting the same row again refreshes
        // the details without the animation.
        if (selectedItem != newItem) CurrentMinionInfo.AnimatePanelEvent.SetTrigger();
        selectedItem = newItem;
        var info = CurrentMinionInfo;
        (info.Name, info.Description, info.StarNumber) = (newItem.Name, newItem.Description, newItem.StarNumber);
        (info.Equipped, info.MinionCategory) = (newItem.Equipped, newItem.MinionCategory);
    }

    protected override void OnStart()
    {
        // A missing table or list leaves the list empty, and then nothing is selected.
        foreach (var item in DataManager.Instance.Load<MinionData>("MinionData")?.minionList ?? []) MinionItemList.Add(item);
        CurrentMinionInfo.EquipCommand = new RelayCommand(EquipMinion);
        foreach (var item in MinionItemList) item.SelectCommand = new RelayCommand(() => SelectItem(item));
        if (MinionItemList.Count > 0) SelectItem(MinionItemList[0]);
        BindingManager.Instance.AddSource(this, BindName);
        BindingManager.Instance.AddSource(CurrentMinionInfo, MinionInfoViewModel.BindName);
    }

    protected override void OnDestroy()
    {
        BindingManager.Instance.RemoveSource(this);
        BindingManager.Instance.RemoveSource(CurrentMinionInfo);
    }
}
