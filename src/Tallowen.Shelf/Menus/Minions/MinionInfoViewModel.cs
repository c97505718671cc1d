/*
 * Holds bindable copies of the selected minion's values, which ChooseMinionViewModel.SelectItem
 * overwrites at each selection, so the panel can stay bound to one object.
 */
namespace Tallowen.Menus.Minions;

/// <summary>What is told about the minion that is selected.</summary>
public sealed class MinionInfoViewModel : BindableObject
{
    public const string BindName = "CurrentMinionInfo";

    public string Name { get; set => SetProperty(ref field, value); } = "";

    public string Description { get; set => SetProperty(ref field, value); } = "";

    public string IconName { get; set => SetProperty(ref field, value); } = "";

    public int StarNumber { get; set => SetProperty(ref field, value); }

    public bool Equipped { get; set => SetProperty(ref field, value); }

    public MinionItem.Category MinionCategory { get; set => SetProperty(ref field, value); }

    /// <summary>Another minion is shown.</summary>
    public AnimatorTrigger AnimatePanelEvent { get; } = new();

    /// <summary>
    /// Null until ChooseMinionViewModel starts; it equips the selected row, and EquipMinion then
    /// copies the new state back into Equipped.
    /// </summary>
    public ICommand? EquipCommand { get; set => SetProperty(ref field, value); }
}
