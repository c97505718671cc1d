namespace Tallowen.Server;

// Levels, stages and stars of what the player owns.
public sealed partial class LocalServerService
{
    public void UpgradeItemLevel(ItemType itemType, string itemID, bool finalUpgrade)
    {
        var before = CountMoney();
        switch (itemType)
        {
            case ItemType.Character:
                Client.RaiseReplyUpgradeItemLevelEvent(UpgradeCharacterLevel(itemID));
                break;
            case ItemType.Weapon:
                Client.RaiseReplyUpgradeItemLevelEvent(UpgradeWeaponLevel(itemID));
                break;
            case ItemType.Pet:
                Client.RaiseReplyUpgradeItemLevelEvent(InventoryResult.InvalidItemType);
                break;
        }

        ReportMoney(before, "UpgradeItem", "UpgradeItemCost", isAdd: false);
    }

    public void UpgradeItemStarLevel(ItemType itemType, string itemID)
    {
        var before = CountMoney();
        if (itemType == ItemType.Pet) Client.RaiseReplyUpgradeItemStarLevelEvent(UpgradePetStarLevel(itemID));
        else if (itemType is not (ItemType.Character or ItemType.Weapon)) Client.RaiseReplyUpgradeItemStarLevelEvent(InventoryResult.InvalidItemType);
        ReportMoney(before, "UpgradeItemStar", "UpgradeItemStarCost", isAdd: false);
    }

    public void UpgradeWeaponStarLevel(string itemID, bool isFinalUpgrade) =>
        Client.RaiseReplyUpgradeWeaponStarLevelEvent(LocalUpgradeWeaponStarLevel(itemID));

    public void UpgradePetLevel(string itemID, PetFoodMessage message, bool finalUpgrade) =>
        Client.RaiseReplyUpgradePetEvent(LocalUpgradePetLevel(itemID, message?.FoodDataList));

    public void UpgradePickUpItem(string itemID) => Client.RaiseReplyUpgradePickUpItemEvent(UpgradePickUpLevel(itemID));

    public void UsePowerUpItem(string itemID, int amount) => Client.RaiseReplyUsePowerUpItemEvent(UsePowerUps(itemID, amount));

    private InventoryResult UpgradeCharacterLevel(string itemID)
    {
        if (inventory.GetCharacterItem(itemID) is not { } hero) return InventoryResult.InvalidInstanceID;
        if (gameData.GetCharacterItemUpgradeData(itemID) is not { } steps) return InventoryResult.InvalidItemID;
        if (hero.Level >= steps.MaxLevel) return InventoryResult.ReachMaxLevel;
        if (steps.Payments.GetValue(hero.Level) is not { } price) return InventoryResult.InvalidPayment;
        if (!CanAfford(price)) return GetInventoryOutOfMoneyError(price);

        Spend(price);
        hero.Level++;
        PostEvent(KPIType.AnyRoleUpgradeCount);
        PostEvent(KPIType.AnyRoleUpgradeTo, hero.Level);
        PostCharacterUpgradeObjectiveEvent(gameData.GetCharacterItemData(itemID)?.Character, hero.Level);
        SaveAndPush(DocumentKind.Inventory, DocumentKind.Player, DocumentKind.State);
        return InventoryResult.Success;
    }

    /// <summary>Each hero has a statistic of his own.</summary>
    private void PostCharacterUpgradeObjectiveEvent(CharacterEnum? hero, int level)
    {
        KPIType? type = hero switch
        {
            CharacterEnum.MC_PAV => KPIType.UpgradePAVLevel,
            CharacterEnum.MC_REN => KPIType.UpgradeRENLevel,
            CharacterEnum.MC_OB => KPIType.UpgradeOBLevel,
            CharacterEnum.MC_MIL => KPIType.UpgradeMILLevel,
            CharacterEnum.MC_TUD => KPIType.UpgradeTUDLevel,
            _ => null,
        };
        if (type is { } own) PostEvent(own, level);
    }

    private InventoryResult UpgradeWeaponLevel(string itemID)
    {
        if (inventory.GetWeaponItem(itemID) is not { } weapon) return InventoryResult.InvalidInstanceID;
        if (gameData.GetWeaponItemUpgradeData(itemID) is not { } steps) return InventoryResult.InvalidItemID;
        if (weapon.Level >= steps.MaxLevel) return InventoryResult.ReachMaxLevel;
        if (steps.CurrencyColumn.GetValue(weapon.Level) is not { } price) return InventoryResult.InvalidPayment;
        if (!CanAfford(price)) return GetInventoryOutOfMoneyError(price);

        Spend(price);
        weapon.Level++;
        PostEvent(KPIType.AnyWeaponUpgradeLevelTo, weapon.Level);
        PostEvent(KPIType.AnyWeaponUpgradeLevelCount);
        SaveAndPush(DocumentKind.Inventory, DocumentKind.Player, DocumentKind.State);
        return InventoryResult.Success;
    }

    /// <summary>Materials are tested before money.</summary>
    private InventoryResult LocalUpgradeWeaponStarLevel(string itemID)
    {
        if (inventory.GetWeaponItem(itemID) is not { } weapon) return InventoryResult.InvalidInstanceID;
        if (gameData.GetWeaponItemData(itemID) is not { } row || gameData.GetWeaponEvolveUpgradeData(itemID) is not { } stages)
            return InventoryResult.InvalidItemID;
        if (weapon.StarLevel >= stages.MaxStarLevel) return InventoryResult.ReachMaxStarLevel;

        var step = weapon.StarLevel - row.InitStarLevel;
        if (stages.CostColumn.ElementAtOrDefault(step) is not { } price || stages.CostFramentColumn.ElementAtOrDefault(step) is not { Costs: var materials })
            return InventoryResult.InvalidPayment;
        if (!CanAffordFragments(materials.Select(cost => (cost.ItemID, cost.Price)))) return InventoryResult.NotEnoughFragment;
        if (!CanAfford(price)) return GetInventoryOutOfMoneyError(price);

        foreach (var cost in materials) SpendFragment(cost.ItemID, cost.Price);
        Spend(price);
        weapon.StarLevel++;
        PostEvent(KPIType.AnyWeaponEvolveTo, weapon.StarLevel);
        PostEvent(KPIType.AnyWeaponEvolveCount);
        SaveAndPush(DocumentKind.Inventory, DocumentKind.Player, DocumentKind.State);
        return InventoryResult.Success;
    }

    /// <summary>Money is tested before materials.</summary>
    private InventoryResult UpgradePetStarLevel(string itemID)
    {
        if (inventory.GetPetItem(itemID) is not { } pet) return InventoryResult.InvalidInstanceID;
        if (gameData.GetPetItemStarUpgradeData(itemID) is not { } stars) return InventoryResult.InvalidItemID;
        if (pet.StarLevel >= stars.MaxStarLevel) return InventoryResult.ReachMaxStarLevel;

        var (currency, price) = (stars.CurrencyColumn.GetValue(pet.StarLevel), stars.CostColumn.GetValue(pet.StarLevel));
        var materials = stars.FragmentCostColumn.GetValue(pet.StarLevel);
        if (!CanAfford(currency, price)) return GetInventoryOutOfMoneyError(currency, price);
        if (!CanAffordFragment(stars.FragmentID, materials)) return InventoryResult.NotEnoughFragment;

        Spend(currency, price);
        SpendFragment(stars.FragmentID, materials);
        pet.StarLevel++;
        PostEvent(KPIType.AnyPetUpgradeCount);
        PostEvent(KPIType.AnyPetUpgradeTo, pet.StarLevel);
        SaveAndPush(DocumentKind.Inventory, DocumentKind.Player, DocumentKind.State);
        return InventoryResult.Success;
    }

    /// <summary>Food costs gold as well as itself.</summary>
    private InventoryResult LocalUpgradePetLevel(string itemID, List<PetFoodData>? foods)
    {
        if (inventory.GetPetItem(itemID) is not { } pet) return InventoryResult.InvalidInstanceID;
        if (gameData.GetPetItemUpgradeData(itemID) is not { } steps) return InventoryResult.InvalidItemID;
        if (pet.Level >= steps.MaxLevel) return InventoryResult.ReachMaxLevel;
        if (foods is null || foods.Exists(food => food is not { Amount: >= 0 })) return InventoryResult.InvalidAmount;

        var (cost, offered) = (0L, 0L);
        foreach (var food in foods)
        {
            if (gameData.GetFragmentItemData(food.ItemID)?.ExpProvideData is not { } meal) return InventoryResult.InvalidFragmentID;
            cost += (long)food.Amount * meal.Price;
            offered += (long)food.Amount * meal.Exp;
        }

        if (!CanAfford(CurrencyType.Gold, cost)) return GetInventoryOutOfMoneyError(CurrencyType.Gold, cost);
        if (!CanAffordFragments(foods.Select(food => (food.ItemID, food.Amount)))) return InventoryResult.NotEnoughFragment;

        Spend(CurrencyType.Gold, cost);
        foreach (var food in foods.Where(food => food.Amount > 0)) SpendFragment(food.ItemID, food.Amount);
        var oldLevel = pet.Level;
        Grow(pet, steps, offered);
        if (pet.Level > oldLevel) PostEvent(KPIType.AnyPetUpgradeCount, pet.Level - oldLevel);
        PostEvent(KPIType.AnyPetUpgradeTo, pet.Level);
        SaveAndPush(DocumentKind.Inventory, DocumentKind.Player, DocumentKind.State);
        return InventoryResult.Success;
    }

    /// <summary>At the top level the bar stays full.</summary>
    private static void Grow(PetItem pet, PetItemUpgradeData steps, long offered)
    {
        pet.TotalExp = (int)Math.Min(pet.TotalExp + offered, steps.MaxExp);
        var exp = pet.Exp + offered;
        while (true)
        {
            var needed = steps.ExpColumn.GetValue(pet.Level);
            if (exp < needed) break;
            pet.Level++;
            if (pet.Level >= steps.MaxLevel)
            {
                exp = needed;
                break;
            }

            exp -= needed;
            if (exp == 0) break;
        }

        pet.Exp = (int)exp;
    }

    /// <summary>What is listed twice must be there twice.</summary>
    private bool CanAffordFragments(IEnumerable<(string ItemID, int Amount)> costs) =>
        costs.GroupBy(cost => cost.ItemID)
            .All(cost => cost.Sum(part => (long)part.Amount) is var amount && (amount == 0 || CanAffordFragment(cost.Key, amount)));

    private InventoryResult UpgradePickUpLevel(string itemID)
    {
        if (inventory.GetPickUpItem(itemID) is not { } pickUp) return InventoryResult.InvalidInstanceID;
        if (gameData.GetPickUpItemUpgradeData(itemID) is not { } steps) return InventoryResult.InvalidItemID;
        if (pickUp.Level >= steps.MaxLevel) return InventoryResult.ReachMaxLevel;
        var cost = steps.CostColumn.GetValue(pickUp.Level - 1);
        if (!CanAffordFragment(steps.FragmentID, cost)) return InventoryResult.NotEnoughFragment;

        SpendFragment(steps.FragmentID, cost);
        pickUp.Level++;
        SaveAndPush(DocumentKind.Inventory, DocumentKind.Player);
        return InventoryResult.Success;
    }

    private InventoryResult UsePowerUps(string itemID, int amount)
    {
        if (inventory.GetPowerUpItem(itemID) is not { } powerUp) return InventoryResult.InvalidInstanceID;
        if (amount < 0) return InventoryResult.InvalidAmount;

        powerUp.Count = Math.Max(powerUp.Count - amount, 0);
        if (gameData.GetPowerUpItemData(itemID) is { } row) Analytics?.ConsumeItem(row.Name, amount, "InGameUse", powerUp.Count);
        SaveAndPush(DocumentKind.Inventory);
        return InventoryResult.Success;
    }
}
