namespace Tallowen.Client.Mirrors;

// What the player's heroes wear and carry, and what that makes of his figures.
public sealed partial class BagManager
{
    private PetItemModel? currentPetItem;
    private PetItemModel? currentSecondPetItem;
    private WeaponItemModel? currentWeaponItem;
    private AccessoryItemModel? fashionAccessoryItem;
    private AccessoryItemModel? headAccessoryItem;
    private AccessoryItemModel? backAccessoryItem;
    private AccessoryItemModel? shoesAccessoryItem;

    /// <summary>Hears the player's strength each time it is added up.</summary>
    public event Action<long>? FightingChanged;

    public CharacterItemModel? CurrentCharacterItem { get; set; }

    /// <summary>Runs on when the first hero has fallen.</summary>
    public CharacterItemModel? SecondaryCharacterItem { get; set; }

    public PetItemModel? CurrentPetItem => currentPetItem;

    /// <summary>Pets that could run along, when none does.</summary>
    public int IdlePets => currentPetItem is null ? OwnedPetItemList.Count : 0;

    public PetItemModel? CurrentSecondPetItem => currentSecondPetItem;

    public WeaponItemModel? CurrentWeaponItem => currentWeaponItem;

    public AccessoryItemModel? FashionAccessoryItem => fashionAccessoryItem;

    public AccessoryItemModel? HeadAccessoryItem => headAccessoryItem;

    public AccessoryItemModel? BackAccessoryItem => backAccessoryItem;

    public AccessoryItemModel? ShoesAccessoryItem => shoesAccessoryItem;

    /// <summary>Whose skills a run offers.</summary>
    public List<IActiveSkillOwner> SkillOwnerList { get; } = [];

    public long TotalFighting { get; private set; }

    private static GameDataManager? Sheet => GameDataManager.Instance;

    private static PlayerMessage? Player => PlayerCharacter.Instance.PlayerMsg;

    public void UpdateEquipedCharacterItem()
    {
        var hero = CurrentCharacterItem;
        Wear(ref hero, Find(CharacterItemDic, Player?.SelectedCharacter));
        CurrentCharacterItem = hero;
        SkillOwnerList.Clear();
        if (hero is not null) SkillOwnerList.Add(hero);
        Wear(ref currentWeaponItem, SelectedWeapon);
        foreach (var type in new[] { AccessoryType.Fashion, AccessoryType.Back, AccessoryType.Head, AccessoryType.Shoes }) WearAccessory(type);
        Sheet?.Refresh();
    }

    public void UpdateRelayCharacterItem()
    {
        if (SecondaryCharacterItem is not null) SecondaryCharacterItem.IsRelay = false;
        SecondaryCharacterItem = Find(CharacterItemDic, Player?.SecondSelectedCharacter);
        if (SecondaryCharacterItem is not null) SecondaryCharacterItem.IsRelay = true;
    }

    public void UpdateEquipedWeaponItem()
    {
        Wear(ref currentWeaponItem, SelectedWeapon);
        Sheet?.Refresh();
    }

    public void UpdateEquipedAccessoryItem(AccessoryType type)
    {
        WearAccessory(type);
        Sheet?.Refresh();
    }

    public void UpdateEquipedPetItem()
    {
        Wear(ref currentPetItem, Find(PetItemDic, Player?.SelectedPet, "pet"));
        Wear(ref currentSecondPetItem, Find(PetItemDic, Player?.SecondSelectedPet, "pet"));

        // A pet that has moved to the other place was taken off on the way.
        PutOn(currentPetItem);
        PutOn(currentSecondPetItem);
        foreach (var pet in PetItemList)
            pet.Position = pet == currentPetItem ? SelectPetPosition.MainPosition
                : pet == currentSecondPetItem ? SelectPetPosition.SecondPosition
                : SelectPetPosition.None;
        Sheet?.Refresh();
    }

    /// <summary>Adds up the player's strength and shows it.</summary>
    public void UpdateFighting()
    {
        var total = CurrentCharacterItem?.FightingCapacity ?? 0;
        if (currentWeaponItem is { } weapon) total += weapon.FightingCapacity + weapon.EvolveFightingCapacity;
        total += (currentPetItem?.FightingCapacity ?? 0) + (currentSecondPetItem?.FightingCapacity ?? 0);
        foreach (var accessory in Accessories) total += accessory?.FightingCapacity ?? 0;
        TotalFighting = total;
        IToast.Instance?.ShowFighting(total);
        NotifyPropertyChanged(nameof(TotalFighting));
        FightingChanged?.Invoke(total);
    }

    public void ResetPickUpCurrentExtraValue() => UpdatePickUpCurrentExtraValue();

    /// <summary>What levels, accessories and hero add to each thing met on the road; next is what the hero's next level adds.</summary>
    public void UpdatePickUpCurrentExtraValue()
    {
        foreach (var pickUp in ShopPickUpItemList) pickUp.CurrentValue = pickUp.NextValue = pickUp.LevelValue;
        foreach (var accessory in Accessories)
        {
            foreach (var extra in accessory?.NestAccessoryData.ExtraList ?? [])
                if (Find(ShopPickUpItemDic, extra.ItemID) is { } pickUp) pickUp.NextValue = pickUp.CurrentValue += extra.ExtraValue;
        }

        if (CurrentCharacterItem is { NestPickUpItemModel: { } strengthened } hero)
        {
            strengthened.NextValue = strengthened.CurrentValue + hero.NextPowerUpDuration;
            strengthened.CurrentValue += hero.PowerUpDuration;
        }

        foreach (var pickUp in ShopPickUpItemList) pickUp.UpdateCurrentValue();
    }

    /// <summary>Previews the change from one accessory to another; they strengthen things in the same order.</summary>
    public void RefreshPickUpExtraValue(AccessoryItemModel? currentItemModel, AccessoryItemModel? selectedItemModel)
    {
        if (selectedItemModel is null) return;
        ResetPickUpCurrentExtraValue();
        if (selectedItemModel.IsEquiped) return;
        var extras = selectedItemModel.NestAccessoryData.ExtraList;
        for (var i = 0; i < extras.Count; i++)
        {
            if (Find(ShopPickUpItemDic, extras[i].ItemID) is not { } pickUp) continue;
            var worn = currentItemModel?.NestAccessoryData.ExtraList.ElementAtOrDefault(i)?.ExtraValue ?? 0;
            pickUp.NextValue = pickUp.CurrentValue + extras[i].ExtraValue - worn;
            pickUp.UpdateCurrentValue();
        }
    }

    /// <summary>Previews another hero.</summary>
    public void RefreshPickUpExtraValue(CharacterItemModel? selectedItemModel)
    {
        if (selectedItemModel is null) return;
        ResetPickUpCurrentExtraValue();
        if (selectedItemModel.IsEquiped || selectedItemModel.NestPickUpItemModel is not { } pickUp) return;

        // The present hero's share goes only where it has gone in.
        var present = CurrentCharacterItem is { } hero && hero.NestPickUpItemModel == pickUp ? hero.PowerUpDuration : 0;
        pickUp.NextValue = pickUp.CurrentValue - present + selectedItemModel.PowerUpDuration;
        pickUp.UpdateCurrentValue();
    }

    /// <summary>A hero as he comes.</summary>
    public CharacterConfig CreateDefaultConfig(CharacterItemModel character)
    {
        var row = character.NestCharacterItemData;
        return Dress(character, row.ShoesAssetName, bag: null, hat: null, Find(WeaponItemDic, row.DefaultWeaponID));
    }

    /// <summary>The first hero as he is dressed.</summary>
    public CharacterConfig CreateCurrentConfig() => CurrentCharacterItem is { } hero
        ? Dress(
            hero, shoesAccessoryItem?.GetAssetName(hero.IsFemale), backAccessoryItem?.GetAssetName(hero.IsFemale),
            headAccessoryItem?.GetAssetName(hero.IsFemale), currentWeaponItem)
        : new CharacterConfig();

    /// <summary>The second hero as he is dressed, or the first when there is none.</summary>
    public CharacterConfig CreateSecondaryConfig()
    {
        if (SecondaryCharacterItem is not { NestCharacterItemMsg: var record } hero) return CreateCurrentConfig();
        return Dress(hero, Asset(record.SelectedShoes), Asset(record.SelectedBag), Asset(record.SelectedHead), Find(WeaponItemDic, record.SelectedWeapon));

        string? Asset(string? itemID) => Find(AccessoryItemDic, itemID)?.GetAssetName(hero.IsFemale);
    }

    private static CharacterConfig Dress(CharacterItemModel hero, string? shoes, string? bag, string? hat, WeaponItemModel? weapon)
    {
        var row = hero.NestCharacterItemData;
        var config = new CharacterConfig();
        config.Add(CharacterElementType.Body, hero.AssetName);
        config.Add(CharacterElementType.Head, row.HeadAssetName);
        config.Add(CharacterElementType.Feet, shoes ?? row.ShoesAssetName);
        config.Add(CharacterElementType.Bag, bag);
        config.Add(CharacterElementType.Hat, hat);
        var inBothHands = weapon is { IsDoubleHand: true } ? weapon.AssetName : null;
        config.Add(CharacterElementType.WeaponSR, inBothHands);
        config.Add(CharacterElementType.WeaponSL, inBothHands);
        config.Add(CharacterElementType.WeaponDR, inBothHands is null ? weapon?.AssetName : null);
        return config;
    }

    private AccessoryItemModel?[] Accessories => [headAccessoryItem, fashionAccessoryItem, backAccessoryItem, shoesAccessoryItem];

    private CharacterItem? HeroRecord => CurrentCharacterItem?.NestCharacterItemMsg;

    private WeaponItemModel? SelectedWeapon => Find(WeaponItemDic, HeroRecord?.SelectedWeapon);

    private static T? Find<T>(Dictionary<string, T> models, string? itemID, string kind = "item")
        where T : class
    {
        if (string.IsNullOrEmpty(itemID)) return null;
        if (models.TryGetValue(itemID, out var model)) return model;
        Log.Warning($"invalid {kind} id: {itemID}");
        return null;
    }

    /// <summary>Changes one place; the stat sheet is built anew later.</summary>
    private static void Wear<T>(ref T? place, T? next)
        where T : OwnableItemModel
    {
        if (place == next) return;
        if (place is not null)
        {
            place.IsEquiped = false;
            Sheet?.RemoveModifierManualRefresh(place);
        }

        place = next;
        PutOn(next);
    }

    private static void PutOn(OwnableItemModel? item)
    {
        if (item is null) return;
        item.IsEquiped = true;
        Sheet?.AddModifierManualRefresh(item);
    }

    private void WearAccessory(AccessoryType type)
    {
        switch (type)
        {
            case AccessoryType.Fashion:
                Wear(ref fashionAccessoryItem, Find(AccessoryItemDic, HeroRecord?.SelectedFashion));
                break;
            case AccessoryType.Head:
                Wear(ref headAccessoryItem, Find(AccessoryItemDic, HeroRecord?.SelectedHead));
                break;
            case AccessoryType.Back:
                Wear(ref backAccessoryItem, Find(AccessoryItemDic, HeroRecord?.SelectedBag));
                break;
            case AccessoryType.Shoes:
                Wear(ref shoesAccessoryItem, Find(AccessoryItemDic, HeroRecord?.SelectedShoes));
                break;
        }
    }

    /// <summary>The rules may have changed what the first hero carries, as when his weapon was sold.</summary>
    private void FollowEquipment()
    {
        if (HeroRecord is not { } record) return;
        if (IsOther(currentWeaponItem?.ItemID, record.SelectedWeapon)
            || IsOther(fashionAccessoryItem?.ItemID, record.SelectedFashion)
            || IsOther(headAccessoryItem?.ItemID, record.SelectedHead)
            || IsOther(backAccessoryItem?.ItemID, record.SelectedBag)
            || IsOther(shoesAccessoryItem?.ItemID, record.SelectedShoes))
        {
            UpdateEquipedCharacterItem();
        }

        static bool IsOther(string? worn, string? selected) => (worn ?? "") != (selected ?? "");
    }
}
