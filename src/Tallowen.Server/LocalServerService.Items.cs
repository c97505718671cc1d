/*
 * Turns rewards into changes of the inventory and the player. AddItem is the way in: it gives
 * special items, fragments and currency in one go and sends other types to AddOne piece by piece.
 * Packages lead back to AddItem through AddItems, and openPackages stops one that contains itself.
 * GrantInto and ToGive also work out what the reply should show, which must happen before each
 * grant because it depends on what is owned. The grants themselves don't save, so their caller has
 * to do it afterwards.
 */
namespace Tallowen.Server;

// Everything the player is given goes through these grants; the rule that calls them saves and pushes.
public sealed partial class LocalServerService
{
    /// <summary>
    /// The packages being opened at this moment, from the outermost inwards. AddPackage puts an ID
    /// in and takes it out again.
    /// </summary>
    private readonly HashSet<string> openPackages = [];

    /// <summary>The item's new mark goes once the player has seen it.</summary>
    public void RemoveItemNewFlag(ItemType itemType, string itemID)
    {
        // Saves only if a mark was really removed; the reply is Success in either case.
        if (ClearNewFlag(itemType, itemID)) SaveAndPush(DocumentKind.Inventory);
        Client.RaiseReplyRemoveItemNewFlagEvent(RemoveItemNewFlagResult.Success, itemID);
    }

    /// <summary>
    /// True only when a mark was set and is now gone. SelectHero and TakePet ignore the answer,
    /// since they save anyway.
    /// </summary>
    private bool ClearNewFlag(ItemType itemType, string itemID)
    {
        switch (itemType)
        {
            case ItemType.Character when inventory.GetCharacterItem(itemID) is { IsNew: true } hero:
                hero.IsNew = false;
                return true;
            case ItemType.Weapon when inventory.GetWeaponItem(itemID) is { IsNew: true } weapon:
                weapon.IsNew = false;
                return true;
            case ItemType.Pet when inventory.GetPetItem(itemID) is { IsNew: true } pet:
                pet.IsNew = false;
                return true;
            case ItemType.Accessory when inventory.GetAccessoryItem(itemID) is { IsNew: true } accessory:
                accessory.IsNew = false;
                return true;
            default:
                return false;
        }
    }

    /// <summary>
    /// Types that aren't listed count as not new, so ToGive asks for a substitute for them too and
    /// keeps the reward if there is none.
    /// </summary>
    private bool IsNewItem(ItemType itemType, string itemID) => itemType switch
    {
        ItemType.Character => inventory.GetCharacterItem(itemID) is null,
        ItemType.Weapon => inventory.GetWeaponItem(itemID) is null,
        ItemType.Pet => inventory.GetPetItem(itemID) is null,
        ItemType.Fragment => inventory.GetFragmentItem(itemID) is null,
        _ => false,
    };

    private void AddItems(List<Reward>? rewards)
    {
        // No list is treated like an empty one.
        foreach (var reward in rewards ?? []) AddItem(reward);
    }

    /// <summary>Grants rewards and lists them in the reply, the same item once with its sum.</summary>
    private void GrantInto(RewardReplyMessage reply, List<Reward> rewards)
    {
        // Select is lazy, so each reward is converted right before it is granted. If a new weapon
        // is listed twice, the first is shown as the weapon and the second, owned by then, as its
        // parts. Converting the whole list beforehand would show both as weapons.
        foreach (var reward in rewards.Select(ToGive))
        {
            AddItem(reward);
            // Adds to a line of the reply, which is harmless to the tables because ToGive made it
            // a copy. The sum is built as a long so that it can't wrap before ToInt.
            if (reply.Rewards.Find(listed => listed.ItemID == reward.ItemID) is { } sum) sum.Amount = ToInt((long)sum.Amount + reward.Amount);
            else reply.Rewards.Add(reward);
        }
    }

    /// <summary>A copy, as the rows of the tables must not leave. In place of a weapon or pet that the player owns it holds what he gets for it.</summary>
    private Reward ToGive(Reward reward) => !IsNewItem(reward.ItemType, reward.ItemID) && gameData.GetSubstitute(reward.ItemType, reward.ItemID) is { } parts
        ? new(parts.ItemType, parts.ItemID, parts.Amount * reward.Amount)
        : new(reward.ItemType, reward.ItemID, reward.Amount);

    private void AddItem(Reward reward) => AddItem(reward.ItemType, reward.ItemID, reward.Amount);

    /// <summary>An amount of a currency row counts that many times, without the row's bonus.</summary>
    private void AddItem(ItemType itemType, string itemID, int amount)
    {
        // Callers needn't check for zero or negative amounts, such as values from a run's report;
        // they give nothing.
        if (amount < 1) return;
        Log.Debug($"Given: {itemType} {itemID} x{amount}");
        switch (itemType)
        {
            case ItemType.SpecialItem:
                // The amount is passed on whole, because only some special items make use of it.
                if (gameData.GetSpecialItemData(itemID) is { } special) AddSpecialItem(special, amount);
                else Logger.Error("Invalid special item {0}", itemID);
                break;
            case ItemType.Fragment:
                if (gameData.GetFragmentItemData(itemID) is { } fragment) AddFragmentItem(fragment, amount);
                else Logger.Error("Invalid fragment item {0}", itemID);
                break;
            case ItemType.Currency:
                // Three of a row worth 50 give 150, and the row's Extra is not followed here.
                if (gameData.GetCurrencyItemData(itemID) is { } currency) AddCurrency(currency.CurrencyType, (long)amount * currency.Amount);
                else Logger.Error("Invalid currency item {0}", itemID);
                break;
            default:
                // One at a time, as each piece can end differently: the first of two equal weapons
                // is added, the second becomes parts. Pieces beyond MaxItemCount are dropped,
                // which also bounds the loop.
                for (var i = Math.Min(amount, Config.MaxItemCount); i > 0; i--) AddOne(itemType, itemID);
                break;
        }
    }

    private void AddOne(ItemType itemType, string itemID)
    {
        switch (itemType)
        {
            // These give nothing and log nothing, unlike an unknown type, which is an error.
            case ItemType.None or ItemType.Gachabox:
                break;
            case ItemType.Currency:
                foreach (var row in WithExtras(gameData.GetCurrencyItemData(itemID), row => row.Extra, gameData.GetCurrencyItemData))
                    AddCurrency(row.CurrencyType, row.Amount);
                break;
            case ItemType.Heart:
                // AddHeart doesn't stop at the capacity, so hearts that are given can go beyond
                // it.
                foreach (var row in WithExtras(gameData.GetHeartItemData(itemID), row => row.Extra, gameData.GetHeartItemData)) AddHeart(row.Amount);
                break;
            case ItemType.Character:
                AddCharacterItem(gameData.GetCharacterItemData(itemID));
                break;
            case ItemType.PowerUpItem:
                if (gameData.GetPowerUpItemData(itemID) is { } powerUp) inventory.AddPowerUpItem(powerUp);
                break;
            case ItemType.PickUpItem:
                if (gameData.GetPickUpItemData(itemID) is { } pickUp) inventory.AddPickUpItem(pickUp);
                break;
            case ItemType.Weapon:
                AddWeaponItem(gameData.GetWeaponItemData(itemID));
                break;
            case ItemType.Pet:
                AddPetItem(gameData.GetPetItemData(itemID));
                break;
            case ItemType.Fragment:
                if (gameData.GetFragmentItemData(itemID) is { } fragment) AddFragmentItem(fragment, 1);
                break;
            case ItemType.Package:
                AddPackage(gameData.GetPackageItemData(itemID));
                break;
            case ItemType.FeatureUnlock:
                AddFeatureUnlockItem(gameData.GetFeatureUnlockItemData(itemID));
                break;
            case ItemType.SpecialItem:
                if (gameData.GetSpecialItemData(itemID) is { } special) AddSpecialItem(special, 1);
                break;
            case ItemType.Accessory:
                AddAccessoryData(gameData.GetAccessoryData(itemID));
                break;
            default:
                Logger.Error("Unhandled item type {0}", itemType);
                break;
        }
    }

    /// <summary>A row and the bonus rows that follow it, each once.</summary>
    private static List<TRow> WithExtras<TRow>(TRow? first, Func<TRow, string?> extraOf, Func<string, TRow?> find)
        where TRow : class
    {
        var rows = new List<TRow>();
        // Ends at a row without a bonus or with a bonus ID that isn't found.
        for (var row = first; row is not null; row = extraOf(row) is { Length: > 0 } extra ? find(extra) : null)
        {
            // Keeps a circle from running forever: A with bonus B and B with bonus A give A and B
            // once each, then the error.
            if (rows.Contains(row))
            {
                Log.Error($"The bonuses of {typeof(TRow).Name} lead back to {extraOf(row)}");
                break;
            }

            rows.Add(row);
        }

        return rows;
    }

    private void AddCharacterItem(CharacterItemData? row)
    {
        // A null row is ignored, so callers can hand over a lookup that found nothing.
        if (row is null) return;
        if (inventory.GetCharacterItem(row.ItemID) is not null)
        {
            Logger.Warn("Character {0} already added.", row.ItemID);
            return;
        }

        inventory.AddCharacter(row);
        BringOutfit(row);
        PostEvent(KPIType.GetRoleCount);
    }

    /// <summary>A hero owns what he comes in.</summary>
    private void BringOutfit(CharacterItemData row)
    {
        if (gameData.GetAccessoryData(row.DefaultFashionID) is not { } outfit) return;
        if (inventory.GetAccessoryItem(outfit.ItemID) is null) inventory.AddAccesoryItem(outfit);
        var worn = inventory.GetAccessoryItem(outfit.ItemID)!;
        worn.IsNew = false;
        worn.UseCount++;
        // Keeps UseCount within OwnCount, on which selling relies. With 1 owned and 1 worn a
        // second hero makes it 2 and 2; with 3 owned and 1 worn it becomes 3 and 2.
        worn.OwnCount = Math.Max(worn.OwnCount, worn.UseCount);
    }

    /// <summary>A weapon that is owned already turns into its parts.</summary>
    private void AddWeaponItem(WeaponItemData? row)
    {
        if (row is null) return;
        if (inventory.GetWeaponItem(row.ItemID) is not null)
        {
            Logger.Warn("Character weapon {0} already added.", row.ItemID);
            // The parts take the usual way through AddItem, and GetWeaponCount is not posted for a
            // duplicate.
            if (gameData.GetWeaponParts(row.ItemID) is { } parts) AddItem(parts);
            return;
        }

        inventory.AddWeapon(row);
        PostEvent(KPIType.GetWeaponCount);
    }

    /// <summary>A pet that is owned already turns into materials.</summary>
    private void AddPetItem(PetItemData? row)
    {
        if (row is null) return;
        if (inventory.GetPetItem(row.ItemID) is null)
        {
            inventory.AddPet(row);
            // Counts new pets only; one that is turned into materials doesn't reach this.
            PostEvent(KPIType.GetPetCount);
        }
        else if (gameData.GetFragmentItemData(row.ConvertFragmentID) is { } fragment)
        {
            AddFragmentItem(fragment, row.ConvertFragmentAmount);
        }
        else
        {
            Logger.Error("Invalid fragment ID {0}", row.ConvertFragmentID);
        }
    }

    private void AddFragmentItem(FragmentItemData row, int amount)
    {
        inventory.AddFragment(row, amount);
        // The number of fragments is posted, not the number of grants. Types other than these
        // three post nothing.
        if (row.Type == FragmentType.Weapon) PostEvent(KPIType.GetRoleUpStarFragment, amount);
        else if (row.Type is FragmentType.PetExchange or FragmentType.Pet) PostEvent(KPIType.GetPetFragmentCount, amount);
    }

    private void AddAccessoryData(AccessoryItemData? row)
    {
        if (row is null) return;
        // Unlike weapons and pets, a second accessory isn't converted: it raises the count, so
        // that another hero can wear it.
        if (inventory.GetAccessoryItem(row.ItemID) is null) inventory.AddAccesoryItem(row);
        else inventory.AddAccessoryItemCount(row, 1);

        PostEvent(KPIType.GetAccessoryCount);
        KPIType? kind = row.Type switch
        {
            AccessoryType.Fashion => KPIType.GetFashionCount,
            AccessoryType.Head => KPIType.GetHatCount,
            AccessoryType.Back => KPIType.GetBackpackCount,
            AccessoryType.Shoes => KPIType.GetShoesCount,
            _ => null,
        };
        // Comes on top of GetAccessoryCount: a hat posts both, a type without a slot only the
        // general one.
        if (kind is { } type) PostEvent(type);
    }

    private void AddSpecialItem(SpecialItemData row, int amount)
    {
        switch (row.ItemCategory)
        {
            case SpecialItemData.Category.TimeGachabox:
                CollectTimeGachbox(amount);
                break;
            case SpecialItemData.Category.DoubleDailyReward:
                // The value is set and not added, so a factor of 2 given twice stays 2. SignIn
                // multiplies its rewards by it.
                player.PaymentState.DailyRewardFactor = row.ExtraInfo.IntValue;
                break;
            case SpecialItemData.Category.GoldOnSaleDiscount:
                player.PaymentState.CoinSaleDiscount = row.ExtraInfo.FloatValue;
                break;
            case SpecialItemData.Category.HeartOnSaleDiscount:
                player.PaymentState.HeartSaleDiscount = row.ExtraInfo.FloatValue;
                break;
            default:
                Logger.Warn("Invalid category {0}", row.ItemCategory);
                break;
        }
    }

    private void AddFeatureUnlockItem(FeatureUnlockItemData? row)
    {
        // Flags are only joined to those already there, so giving one again changes nothing.
        if (row is not null) player.FeatureUnlock |= row.FeatureUnlockFlag;
    }

    private void AddPackage(PackageItemData? row)
    {
        if (row is null) return;
        // Add is false when the package is still open further out. If A holds B and B holds A, the
        // inner A is skipped, while the rest of both is given.
        if (!openPackages.Add(row.ItemID))
        {
            Log.Error($"The package {row.ItemID} contains itself");
            return;
        }

        try
        {
            AddItems(row.Data);
        }
        finally
        {
            // Taken out even if a grant throws; otherwise the package would count as open from
            // then on, and a second copy would be refused.
            openPackages.Remove(row.ItemID);
        }
    }
}
