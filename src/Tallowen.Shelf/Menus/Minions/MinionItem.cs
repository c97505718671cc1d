/*
 * Holds one minion's table values together with its state in the list, with setters that go
 * through SetProperty so that a bound row can follow them.
 */
namespace Tallowen.Menus.Minions;

/// <summary>A row of the list in which the player chooses a minion.</summary>
public sealed class MinionItem : BindableObject
{
    /// <summary>Three kinds, without names.</summary>
    public enum Category
    {
        /// <summary>
        /// The value 0, and so the category of an item that sets none.
        /// </summary>
        First,
        Second,
        Third,
    }

    public Category MinionCategory { get; set => SetProperty(ref field, value); }

    public string Name { get; set => SetProperty(ref field, value); } = "";

    public string Description { get; set => SetProperty(ref field, value); } = "";

    public string IconName { get; set => SetProperty(ref field, value); } = "";

    public int StarNumber { get; set => SetProperty(ref field, value); }

    /// <summary>
    /// SelectItem sets this on all rows at once, so one row's true goes with false on the others.
    /// </summary>
    public bool Selected { get; set => SetProperty(ref field, value); }

    public bool Equipped { get; set => SetProperty(ref field, value); }

    public ICommand? SelectCommand { get; set => SetProperty(ref field, value); }

    public ICommand? EquipCommand { get; set => SetProperty(ref field, value); }
}
