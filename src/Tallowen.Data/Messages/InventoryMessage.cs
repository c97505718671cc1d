/*
 * Groups the owned items into one observable dictionary per kind and sends each as its changes.
 * The dictionaries have no setters, so reading alters them in place and observers stay attached.
 */
using Tallowen.Core.Binding;

namespace Tallowen.Data.Messages;

/// <summary>All that the player owns, by item id, as the screens observe it.</summary>
public sealed class InventoryMessage : CompositeMessage<InventoryMessage>
{
    public ObservableDictionary<string, PowerUpItem> PowerUpItems { get; } = [];
    public ObservableDictionary<string, PickUpItem> PickUpItems { get; } = [];
    public ObservableDictionary<string, CharacterItem> CharacterItems { get; } = [];
    public ObservableDictionary<string, WeaponItem> WeaponItems { get; } = [];
    public ObservableDictionary<string, PetItem> PetItems { get; } = [];
    public ObservableDictionary<string, FragmentItem> FragmentItems { get; } = [];
    public ObservableDictionary<string, AccessoryItem> AccessoryItems { get; } = [];

    /// <summary>
    /// MessageParts finds each shadow by its position in these calls, so the order must stay fixed
    /// and agree with InventoryMessageEx for either class to read the other's bytes.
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
