/*
 * Changes which heroes, pets, weapon and accessories are in use, and sells or exchanges
 * belongings. The public methods hand the request to a private one and raise its result as the
 * reply; the private ones check first and return a refusal before they change or save anything.
 * Heroes and pets are chosen in slots of the player, while weapon and accessories are stored on
 * the main hero. Accessories are also counted: UseCount says how many of the owned pieces are
 * worn, and wearing, taking off and selling must keep it in step with the heroes.
 */
namespace Tallowen.Server;

// What the player takes into a run, and turning belongings into gold or pets. An empty slot is an empty text.
public sealed partial class LocalServerService
{
    /// <summary>
    /// Weapons and accessories go to this hero; the second one is not reached by TakeWeapon, Wear
    /// or TakeOff.
    /// </summary>
    private CharacterItem? MainHero => inventory.GetCharacterItem(player.SelectedCharacter);

    public void SelectCharacter(string itemID, bool isSecondCharacter)
    {
        var slot = isSecondCharacter ? SelectPetPosition.SecondPosition : SelectPetPosition.MainPosition;
        Client.RaiseReplySelectCharacterEvent(SelectHero(itemID, isSecondCharacter), slot);
    }

    public void UnselectCharacter(string itemID, SelectPetPosition slot) => Client.RaiseReplyUnselectCharacterEvent(UnselectHero(itemID, slot), slot);

    public void SelectPet(string itemID, bool isSecondPet) => Client.RaiseReplySelectPetEvent(TakePet(itemID, isSecondPet));

    public void DischargePet(SelectPetPosition petPosition) => Client.RaiseReplyDisChargePetEvent(LeavePet(petPosition));

    public void SelectWeapon(string id) => Client.RaiseReplySelectWeaponEvent(TakeWeapon(id));

    public void SelectAccessory(string itemID) => Client.RaiseReplySelectAccessoryEvent(Wear(itemID));

    public void DischargeAccessory(AccessoryType accessoryType) => Client.RaiseReplyDischargeAccessoryEvent(TakeOff(accessoryType));

    /// <summary>Weapons are held by heroes: there is no slot to put them in.</summary>
    public void SelectEquipment(string itemID, WeaponSlot slot)
    {
    }

    /// <summary>
    /// The sale runs, and saves, before the event is raised, since its result is the event's
    /// argument.
    /// </summary>
    public void SellItem(ItemType itemType, string itemID, int amount) => Client.RaiseReplySellItemEvent(itemType switch
    {
        ItemType.PowerUpItem => SellPowerUpItem(itemID, amount),
        ItemType.Weapon => SellEquipmentItem(itemID),
        ItemType.Fragment => SellFragmentItem(itemID, amount),
        ItemType.Accessory => SellAccessoryItem(itemID, amount),
        _ => InventoryResult.InvalidItemType,
    });

    public void ExchangeItem(ItemType itemType, string itemID) => Client.RaiseReplyExchangeItemEvent(itemType switch
    {
        ItemType.Character => ExchangeCharacter(itemID),
        ItemType.Pet => ExchangePet(itemID),
        _ => InventoryResult.InvalidItemType,
    });

    private SelectionResult SelectHero(string itemID, bool isSecond)
    {
        // Holds for both slots, so the main hero can't be put into the second slot as well.
        if (itemID == player.SelectedCharacter) return SelectionResult.AlreadySelected;
        if (inventory.GetCharacterItem(itemID) is null) return SelectionResult.InvalidInstanceID;

        ClearNewFlag(ItemType.Character, itemID);
        if (isSecond)
        {
            player.SecondSelectedCharacter = itemID;
        }
        else
        {
            // One hero can't fill both slots. With A as main and B as second, choosing B as main
            // leaves B as main and the second slot empty; A is not moved over.
            if (itemID == player.SecondSelectedCharacter) player.SecondSelectedCharacter = "";
            player.SelectedCharacter = itemID;
        }

        SaveAndPush(DocumentKind.Inventory, DocumentKind.Player);
        return SelectionResult.Success;
    }

    private SelectionResult UnselectHero(string itemID, SelectPetPosition slot)
    {
        // There has to be a main hero, so he can be replaced through SelectHero but not removed.
        if (slot == SelectPetPosition.MainPosition) return SelectionResult.InvalidSlot;
        // The caller must name the hero who is in the second slot; a stale or different ID changes
        // nothing.
        if (inventory.GetCharacterItem(itemID) is null || itemID != player.SecondSelectedCharacter) return SelectionResult.InvalidInstanceID;

        player.SecondSelectedCharacter = "";
        SaveAndPush(DocumentKind.Player);
        return SelectionResult.Success;
    }

    private SelectionResult TakePet(string itemID, bool isSecond)
    {
        if (!string.IsNullOrEmpty(itemID) && inventory.GetPetItem(itemID) is null) return SelectionResult.InvalidInstanceID;
        // A filled slot is not overwritten: the pet in it must leave through LeavePet first.
        if (!string.IsNullOrEmpty(isSecond ? player.SecondSelectedPet : player.SelectedPet)) return SelectionResult.AlreadySelected;

        ClearNewFlag(ItemType.Pet, itemID);
        if (isSecond) player.SecondSelectedPet = itemID;
        else player.SelectedPet = itemID;
        PostEvent(KPIType.EquipOnePet);
        SaveAndPush(DocumentKind.Inventory, DocumentKind.Player);
        return SelectionResult.Success;
    }

    private SelectionResult LeavePet(SelectPetPosition position)
    {
        if (position == SelectPetPosition.None) return SelectionResult.InvalidInstanceID;
        // Besides None, which is refused above, a position other than SecondPosition means the
        // main slot.
        var isSecond = position == SelectPetPosition.SecondPosition;
        if (string.IsNullOrEmpty(isSecond ? player.SecondSelectedPet : player.SelectedPet)) return SelectionResult.InvalidInstanceID;

        if (isSecond) player.SecondSelectedPet = "";
        else player.SelectedPet = "";
        SaveAndPush(DocumentKind.Player);
        return SelectionResult.Success;
    }

    private SelectionResult TakeWeapon(string itemID)
    {
        if (MainHero is not { } hero || inventory.GetWeaponItem(itemID) is null || gameData.GetWeaponItemData(itemID) is not { } row)
            return SelectionResult.InvalidInstanceID;
        // A row with CharacterEnum.None fits every hero. Otherwise the weapon's character must be
        // that of the main hero's row, and a hero without a row matches none.
        if (row.CharacterItem != CharacterEnum.None && row.CharacterItem != gameData.GetCharacterItemData(hero.ItemID)?.Character)
            return SelectionResult.NotMatch;

        // Weapons have no use count, so several heroes may hold the same one; SellEquipmentItem
        // has to look through all of them for that reason.
        hero.SelectedWeapon = itemID;
        PostEvent(KPIType.EquipOneEquipment);
        SaveAndPush(DocumentKind.Inventory, DocumentKind.Player);
        return SelectionResult.Success;
    }

    private SelectionResult Wear(string itemID)
    {
        if (inventory.GetAccessoryItem(itemID) is not { } item || gameData.GetAccessoryData(itemID) is not { } row || MainHero is not { } hero)
            return SelectionResult.InvalidInstanceID;
        if (row.Type == AccessoryType.None) return SelectionResult.InvalidType;
        // Read before the slot is overwritten, because the use of the old piece has to be given
        // back below.
        var worn = GetWorn(hero, row.Type);
        if (worn == itemID) return SelectionResult.AlreadySelected;
        // One piece must be free: with 2 owned and 1 worn it can be put on, with 1 owned and 1
        // worn it can't, even if another hero wears it.
        if (item.OwnCount <= item.UseCount) return SelectionResult.CountNotEnough;
        // An accessory without an owner fits each hero, one with an owner only him.
        if (!string.IsNullOrEmpty(row.OwnerItemID) && row.OwnerItemID != hero.ItemID) return SelectionResult.NotMatch;

        item.IsNew = false;
        // The old piece gives up its use and the new one takes one, so the counts keep matching
        // what the heroes wear.
        CancelUseAccessoryItem(worn);
        SetWorn(hero, row.Type, itemID);
        item.UseCount++;
        SaveAndPush(DocumentKind.Inventory, DocumentKind.Player);
        return SelectionResult.Success;
    }

    /// <summary>The outfit can be changed but not taken off.</summary>
    private SelectionResult TakeOff(AccessoryType type)
    {
        if (type is not (AccessoryType.Head or AccessoryType.Back or AccessoryType.Shoes)) return SelectionResult.InvalidType;
        // An empty slot is answered like a wrong type, and no use is given back for it.
        if (MainHero is not { } hero || GetWorn(hero, type) is not { Length: > 0 } worn) return SelectionResult.InvalidType;

        CancelUseAccessoryItem(worn);
        SetWorn(hero, type, "");
        SaveAndPush(DocumentKind.Inventory, DocumentKind.Player);
        return SelectionResult.Success;
    }

    /// <summary>
    /// Null means that the type has no slot, an empty text that the slot has nothing in it.
    /// </summary>
    private static string? GetWorn(CharacterItem hero, AccessoryType type) => type switch
    {
        AccessoryType.Fashion => hero.SelectedFashion,
        AccessoryType.Head => hero.SelectedHead,
        AccessoryType.Back => hero.SelectedBag,
        AccessoryType.Shoes => hero.SelectedShoes,
        _ => null,
    };

    /// <summary>
    /// Must cover the same types as GetWorn, or a piece would be written to a slot from which it is
    /// never read back.
    /// </summary>
    private static void SetWorn(CharacterItem hero, AccessoryType type, string itemID)
    {
        if (type == AccessoryType.Fashion) hero.SelectedFashion = itemID;
        else if (type == AccessoryType.Head) hero.SelectedHead = itemID;
        else if (type == AccessoryType.Back) hero.SelectedBag = itemID;
        else if (type == AccessoryType.Shoes) hero.SelectedShoes = itemID;
    }

    private void CancelUseAccessoryItem(string? itemID)
    {
        // The count doesn't go below zero, and an ID that isn't in the inventory is passed over,
        // as when the slot was empty.
        if (inventory.GetAccessoryItem(itemID) is { UseCount: > 0 } item) item.UseCount--;
    }

    private InventoryResult SellPowerUpItem(string itemID, int amount)
    {
        if (inventory.GetPowerUpItem(itemID) is not { } item) return InventoryResult.InvalidInstanceID;
        if (gameData.GetPowerUpItemData(itemID) is not { } row) return InventoryResult.InvalidItemID;
        // The whole amount is sold or nothing: asking for 5 of 3 is refused and not cut down to 3.
        if (amount < 1 || amount > item.Count) return InventoryResult.InvalidAmount;

        item.Count -= amount;
        // Widened before multiplying: 100,000 pieces at 50,000 gold make 5,000,000,000, more than
        // an int holds.
        return FinishSale((long)amount * row.SellPrice);
    }

    private InventoryResult SellFragmentItem(string itemID, int amount)
    {
        if (inventory.GetFragmentItem(itemID) is not { } item) return InventoryResult.InvalidInstanceID;
        if (gameData.GetFragmentItemData(itemID) is not { } row) return InventoryResult.InvalidItemID;
        if (amount < 1 || amount > item.Count) return InventoryResult.InvalidAmount;

        // Goes through SpendFragment, as ExchangePet does, instead of lowering the count here.
        SpendFragment(itemID, amount);
        return FinishSale((long)amount * row.SellPrice);
    }

    private InventoryResult SellAccessoryItem(string itemID, int amount)
    {
        if (inventory.GetAccessoryItem(itemID) is not { } item) return InventoryResult.InvalidInstanceID;
        if (gameData.GetAccessoryData(itemID) is not { } row) return InventoryResult.InvalidItemID;
        // Worn pieces can't be sold. With 3 owned and 1 worn the limit is 2, which keeps OwnCount
        // from falling below UseCount.
        if (amount < 1 || amount > item.OwnCount - item.UseCount) return InventoryResult.InvalidAmount;

        item.OwnCount -= amount;
        return FinishSale((long)amount * row.SellPrice);
    }

    /// <summary>Weapons bring nothing. Heroes who hold a sold one take their own weapon again.</summary>
    private InventoryResult SellEquipmentItem(string itemID)
    {
        if (inventory.GetWeaponItem(itemID) is null) return InventoryResult.InvalidInstanceID;
        if (gameData.GetWeaponItemData(itemID) is null) return InventoryResult.InvalidItemID;

        // Removed before the heroes are searched, so that a sold default weapon is no longer found
        // below and isn't handed back to them.
        inventory.RemoveEquipmentItem(itemID);
        foreach (var hero in inventory.CharacterItems.Values.Where(hero => hero.SelectedWeapon == itemID))
        {
            var own = gameData.GetCharacterItemData(hero.ItemID)?.DefaultWeaponID;
            // The hero's own weapon is taken only if it is still in the inventory; otherwise his
            // hand stays empty.
            hero.SelectedWeapon = inventory.GetWeaponItem(own) is null ? "" : own;
        }

        return FinishSale(0);
    }

    /// <summary>
    /// The end that all sales share. The stock must be lowered before the call, because the save
    /// happens here together with the gold.
    /// </summary>
    private InventoryResult FinishSale(long gold)
    {
        AddCurrency(CurrencyType.Gold, gold);
        SaveAndPush(DocumentKind.Inventory, DocumentKind.Player);
        return InventoryResult.Success;
    }

    private InventoryResult ExchangeCharacter(string itemID)
    {
        if (gameData.GetCharacterItemData(itemID) is not { } row) return InventoryResult.InvalidItemID;

        AddCharacterItem(row);
        SaveAndPush(DocumentKind.Inventory, DocumentKind.Player, DocumentKind.State);
        return InventoryResult.Success;
    }

    private InventoryResult ExchangePet(string itemID)
    {
        if (gameData.GetPetItemData(itemID) is not { } row) return InventoryResult.InvalidItemID;
        var price = row.FragmentPayment;
        // The price is checked against the tables first, so a bad row ends with an error before
        // any fragments are spent.
        if (gameData.GetFragmentItemData(price.ItemID) is null)
        {
            Logger.Error("Invalid fragmentID {0}", price.ItemID);
            return InventoryResult.InvalidFragmentID;
        }

        if (!CanAffordFragment(price.ItemID, price.Prices)) return InventoryResult.NotEnoughFragment;

        SpendFragment(price.ItemID, price.Prices);
        // If the pet is owned already, AddPetItem gives its materials instead, and the exchange
        // still counts as done.
        AddPetItem(row);
        PostEvent(KPIType.FragmentExchangePetCount);
        // Posted here because AddPetItem doesn't look at the grade.
        if (row.Grade == WeaponSlot.S) PostEvent(KPIType.GetSGradePetCount);
        SaveAndPush(DocumentKind.Inventory, DocumentKind.Player, DocumentKind.State);
        return InventoryResult.Success;
    }
}
