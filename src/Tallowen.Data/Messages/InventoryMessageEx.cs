/*
 * Keeps the same seven groups of items as InventoryMessage, but in plain dictionaries that can be
 * replaced as a whole. MessageLayout passes over dictionary types, so no marks are written and the
 * parts alone travel.
 */
namespace Tallowen.Data.Messages;

/// <summary>All that the player owns, by item id, as the rules keep it.</summary>
public sealed class InventoryMessageEx : CompositeMessage<InventoryMessageEx>
{
    public Dictionary<string, PowerUpItem> PowerUpItems { get; set; } = [];
    public Dictionary<string, PickUpItem> PickUpItems { get; set; } = [];
    public Dictionary<string, CharacterItem> CharacterItems { get; set; } = [];
    public Dictionary<string, WeaponItem> WeaponItems { get; set; } = [];
    public Dictionary<string, PetItem> PetItems { get; set; } = [];
    public Dictionary<string, FragmentItem> FragmentItems { get; set; } = [];
    public Dictionary<string, AccessoryItem> AccessoryItems { get; set; } = [];

    /// <summary>
    /// A newly assigned dictionary is compared entry by entry with what was sent; entries holding
    /// the same objects are not sent as new.
    /// </summary>
    protected override void Visit(MessageParts parts)
    {
        parts.Dictionary(PowerUpItems);
        parts.Dictionary(PickUpItems);
        parts.Dictionary(CharacterItems);
        parts.Dictionary(WeaponItems);
        parts.Dictionary(PetItems);
        parts.Dictionary(FragmentItems);
        parts.Dictionary(AccessoryItems);
    }
}
