/*
 * Holds a hero's level and chosen gear as values that Set stores, marks when they differ and
 * announces to listeners.
 */
namespace Tallowen.Data.Messages;

/// <summary>A hero the player owns, with what he carries and wears.</summary>
public sealed class CharacterItem : Message<CharacterItem>, INetworkObject
{
    /// <summary>
    /// The number passed to Set must equal the property's place in declaration order, since
    /// MessageLayout gives out bits that way. Eight values just fill a one-byte mask.
    /// </summary>
    public string ItemID { get; set => Set(ref field, value, 0); } = "";
    public int Level { get; set => Set(ref field, value, 1); }
    public bool IsNew { get; set => Set(ref field, value, 2); }
    public string? SelectedWeapon { get; set => Set(ref field, value, 3); }
    public string? SelectedFashion { get; set => Set(ref field, value, 4); }
    public string? SelectedHead { get; set => Set(ref field, value, 5); }
    public string? SelectedBag { get; set => Set(ref field, value, 6); }
    public string? SelectedShoes { get; set => Set(ref field, value, 7); }
}
