/*
 * Keeps the items a player owns in seven dictionaries, one for each kind, keyed by item id and
 * held in a single message object. The Add methods make or raise entries from a row of a data
 * table, and the Get methods look one up, with null for an item that isn't owned. Assigning a
 * whole dictionary asks Mark first. GetMessageBuffer writes the message into a fresh buffer for
 * the screens.
 */
using Tallowen.Data.Messages;
using Tallowen.Data.Tables;

namespace Tallowen.Data.Documents;

/// <summary>The saved belongings of the player, by item id.</summary>
public sealed class Inventory : MarkableObject
{
    private const int MaxPowerUps = 9999;

    private static readonly ClassLogger Logger = new(typeof(Inventory));

    private readonly InventoryMessageEx message = new();

    /// <summary>
    /// Mark receives the old and the new dictionary with a number that only this property uses, 0
    /// to 6 in this class; the new one is stored only if Mark returns true. Adding or removing an
    /// entry doesn't pass through the setter.
    /// </summary>
    public Dictionary<string, AccessoryItem> AccessoryItems
    {
        get => message.AccessoryItems;
        set { if (Mark(message.AccessoryItems, value, 0)) message.AccessoryItems = value; }
    }

    public Dictionary<string, PowerUpItem> PowerUpItems
    {
        get => message.PowerUpItems;
        set { if (Mark(message.PowerUpItems, value, 1)) message.PowerUpItems = value; }
    }

    public Dictionary<string, PickUpItem> PickUpItems
    {
        get => message.PickUpItems;
        set { if (Mark(message.PickUpItems, value, 2)) message.PickUpItems = value; }
    }

    public Dictionary<string, CharacterItem> CharacterItems
    {
        get => message.CharacterItems;
        set { if (Mark(message.CharacterItems, value, 3)) message.CharacterItems = value; }
    }

    public Dictionary<string, WeaponItem> WeaponItems
    {
        get => message.WeaponItems;
        set { if (Mark(message.WeaponItems, value, 4)) message.WeaponItems = value; }
    }

    public Dictionary<string, PetItem> PetItems { get => message.PetItems; set { if (Mark(message.PetItems, value, 5)) message.PetItems = value; } }

    public Dictionary<string, FragmentItem> FragmentItems
    {
        get => message.FragmentItems;
        set { if (Mark(message.FragmentItems, value, 6)) message.FragmentItems = value; }
    }

    public PowerUpItem? GetPowerUpItem(string? itemID) => Find(PowerUpItems, itemID);

    public PickUpItem? GetPickUpItem(string? itemID) => Find(PickUpItems, itemID);

    public CharacterItem? GetCharacterItem(string? itemID) => Find(CharacterItems, itemID);

    public WeaponItem? GetWeaponItem(string? itemID) => Find(WeaponItems, itemID);

    public PetItem? GetPetItem(string? itemID) => Find(PetItems, itemID);

    public FragmentItem? GetFragmentItem(string? itemID) => Find(FragmentItems, itemID);

    public AccessoryItem? GetAccessoryItem(string? itemID) => Find(AccessoryItems, itemID);

    // An item stands under its own id, so these find the same.
    public PowerUpItem? GetPowerUpItemByItemID(string? itemID) => GetPowerUpItem(itemID);

    public PickUpItem? GetPickUpItemByItemID(string? itemID) => GetPickUpItem(itemID);

    public CharacterItem? GetCharacterItemByItemID(string? itemID) => GetCharacterItem(itemID);

    public WeaponItem? GetWeaponItemByItemID(string? itemID) => GetWeaponItem(itemID);

    public PetItem? GetPetItemByItemID(string? itemID) => GetPetItem(itemID);

    public FragmentItem? GetFragmentItemByItemID(string? itemID) => GetFragmentItem(itemID);

    public AccessoryItem? GetAccessoryItemByItemID(string? itemID) => GetAccessoryItem(itemID);

    /// <summary>Any owned item but an accessory.</summary>
    public INetworkObject? GetItem(string? itemID) =>
        GetPowerUpItem(itemID) ?? GetPickUpItem(itemID) ?? GetCharacterItem(itemID) ?? GetWeaponItem(itemID)
        ?? GetPetItem(itemID) ?? (INetworkObject?)GetFragmentItem(itemID);

    public void AddCharacter(CharacterItemData data) => AddNew(CharacterItems, data.ItemID, "character", () => new()
    {
        ItemID = data.ItemID,
        Level = data.InitLevel,
        IsNew = true,
        SelectedWeapon = data.DefaultWeaponID,
        SelectedFashion = data.DefaultFashionID,
    });

    public void AddWeapon(WeaponItemData data) => AddNew(WeaponItems, data.ItemID, "weapon", () => new()
    {
        ItemID = data.ItemID,
        Level = data.InitLevel,
        StarLevel = data.InitStarLevel,
        IsNew = true,
    });

    /// <summary>
    /// Unlike characters and weapons, a pet starts at fixed values, level 1 and star level 1, and
    /// not at values from its table row.
    /// </summary>
    public void AddPet(PetItemData data) => AddNew(PetItems, data.ItemID, "pet", () => new()
    {
        ItemID = data.ItemID,
        Level = 1,
        StarLevel = 1,
        IsNew = true,
    });

    public void AddPickUpItem(PickUpItemData data) => AddNew(PickUpItems, data.ItemID, "pickup item", () => new()
    {
        ItemID = data.ItemID,
        Level = 1,
    });

    /// <summary>
    /// For the first copy only: a second call with the same id is refused as a duplicate and leaves
    /// OwnCount as it was. Further copies go through AddAccessoryItemCount.
    /// </summary>
    public void AddAccesoryItem(AccessoryItemData data) => AddNew(AccessoryItems, data.ItemID, "accessory item", () => new()
    {
        ItemID = data.ItemID,
        IsNew = true,
        OwnCount = 1,
    });

    /// <summary>One more copy of an accessory that is owned already.</summary>
    public void AddAccessoryItemCount(AccessoryItemData data, int count)
    {
        // Adds count copies but creates no entry, so the accessory has to be owned first. With
        // OwnCount 1 and count 3 it ends at 4.
        if (GetAccessoryItem(data.ItemID) is { } item) item.OwnCount += count;
        else Logger.Error("No accessory {0} to add to", data.ItemID);
    }

    public void AddFragment(FragmentItemData data, int amount)
    {
        var item = GetFragmentItem(data.ItemID);
        // The variable and the dictionary refer to the same new object, so the count set below
        // reaches the stored entry. The entry is made even if amount is zero or less.
        if (item is null) FragmentItems.Add(data.ItemID, item = new() { ItemID = data.ItemID });
        // A negative amount counts as 0, so this can't take fragments away. The sum is made as a
        // long because an int would wrap: 2147483600 + 100 gives 2147483700, which is cut to
        // 2147483647.
        item.Count = (int)Math.Min((long)item.Count + Math.Max(0, amount), int.MaxValue);
    }

    public void AddPowerUpItem(PowerUpItemData data)
    {
        var item = GetPowerUpItem(data.ItemID);
        if (item is null) PowerUpItems.Add(data.ItemID, item = new() { ItemID = data.ItemID });
        // Each call adds one. At 9999 the sum 10000 is cut back to 9999, and a stored count below
        // zero, such as -5, comes out as 0.
        item.Count = Math.Clamp(item.Count + 1, 0, MaxPowerUps);
    }

    public void RemoveFragmentItem(string itemID) => Remove(FragmentItems, itemID, nameof(RemoveFragmentItem));

    public void RemoveEquipmentItem(string itemID) => Remove(WeaponItems, itemID, nameof(RemoveEquipmentItem));

    public void RemovePowerUpItem(string itemID) => Remove(PowerUpItems, itemID, nameof(RemovePowerUpItem));

    /// <summary>Takes away all but the accessories.</summary>
    public void Clear()
    {
        // Emptied in place, so the dictionary objects stay the same and no setter runs.
        PowerUpItems.Clear();
        PickUpItems.Clear();
        CharacterItems.Clear();
        WeaponItems.Clear();
        PetItems.Clear();
        FragmentItems.Clear();
    }

    /// <summary>What has changed since the last push to the screens.</summary>
    public BitBuffer GetMessageBuffer()
    {
        var buffer = new BitBuffer();
        message.Serialize(buffer);
        return buffer;
    }

    /// <summary>
    /// A null id is answered here because a Dictionary throws on a null key.
    /// </summary>
    private static T? Find<T>(Dictionary<string, T> items, string? itemID)
        where T : class => itemID is null ? null : items.GetValueOrDefault(itemID);

    private static void AddNew<T>(Dictionary<string, T> items, string itemID, string kind, Func<T> make)
    {
        // The make function runs only for a free id, so an owned item keeps its level and other
        // progress. The doubled braces leave {0} for the logger to fill: the kind "pet" gives "Add
        // duplicated pet {0}".
        if (items.ContainsKey(itemID)) Logger.Error($"Add duplicated {kind} {{0}}", itemID);
        else items.Add(itemID, make());
    }

    private static void Remove<T>(Dictionary<string, T> items, string itemID, string operation)
    {
        if (!items.Remove(itemID)) Logger.Warn($"{operation} {{0}} failed.", itemID);
    }
}
