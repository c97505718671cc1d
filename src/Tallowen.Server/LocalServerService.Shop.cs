namespace Tallowen.Server;

// Buying, in the item menus and in the shop.
public sealed partial class LocalServerService
{
    private const PackageCategoryFlag DiamondBundles =
        PackageCategoryFlag.LitteDiamondBundle | PackageCategoryFlag.BigDiamondBundle | PackageCategoryFlag.HugeDiamondBundle;

    public void BuyItem(ItemType itemType, string itemID, int payment)
    {
        var before = CountMoney();
        var result = itemType switch
        {
            ItemType.Character =>
                Buy(gameData.GetCharacterItemData(itemID), row => row.Payments, payment, inventory.GetCharacterItem(itemID), AddCharacterItem),
            ItemType.Weapon => Buy(gameData.GetWeaponItemData(itemID), row => row.Payments, payment, inventory.GetWeaponItem(itemID), AddWeaponItem),
            ItemType.Pet => Buy(gameData.GetPetItemData(itemID), row => row.Payments, payment, inventory.GetPetItem(itemID), AddPetItem),

            // Has one price, and more of the same can be bought.
            ItemType.Accessory => Buy(gameData.GetAccessoryData(itemID), row => row.Payment is { } price ? [price] : [], 0, owned: null, AddAccessoryData),
            _ => InventoryResult.InvalidItemType,
        };
        Client.RaiseReplyBuyItemEvent(result);
        if (result == InventoryResult.Success) ReportMoney(before, "BuyItem", "BuyItemCost", isAdd: false);
    }

    public void BuyShopItem(int id) => Client.RaiseReplyBuyShopItemEvent(LocalAddShopItem(id), id, "");

    public void ClaimPackageShopItem(int id) => Client.RaiseReplyClaimPackageShopItemEvent(LocalAddShopItem(id), id);

    /// <summary>Takes back a help for the road that was bought for a run that doesn't start.</summary>
    public void CancelBuyShopItem(int id)
    {
        var before = CountMoney();
        var row = gameData.GetShopItemData(id);
        if (row is not null && row.Category != ShopCategory.PowerUp) return;
        Client.RaiseReplyCancelBuyShopItemEvent(row is null ? InventoryResult.InvalidItemID : ReturnPowerUp(row), id);
        ReportMoney(before, "CancelBuyShop", "CancelBuyShopSuccess", isAdd: true);
    }

    private InventoryResult Buy<TRow>(TRow? row, Func<TRow, List<Payment>> pricesOf, int choice, object? owned, Action<TRow> give)
        where TRow : class
    {
        if (row is null) return InventoryResult.InvalidItemID;
        if (pricesOf(row).ElementAtOrDefault(choice) is not { } price) return InventoryResult.InvalidPayment;
        if (owned is not null) return InventoryResult.AlreadyBought;
        if (price.Currency is not (CurrencyType.Gold or CurrencyType.Diamond)) return InventoryResult.InvalidPayment;
        if (!CanAfford(price)) return GetInventoryOutOfMoneyError(price);

        Spend(price);
        give(row);
        SaveAndPush(DocumentKind.Inventory, DocumentKind.Player, DocumentKind.State);
        return InventoryResult.Success;
    }

    private InventoryResult LocalAddShopItem(int id)
    {
        if (gameData.GetShopItemData(id) is not { } row) return InventoryResult.InvalidItemID;
        if (row.Currency is not (CurrencyType.Gold or CurrencyType.Diamond)) return InventoryResult.InvalidPayment;

        // The shortage that the player is told is that of the full price.
        var price = CalculateDiscount(row, row.IntPrice);
        if (!CanAfford(row.Currency, price)) return GetInventoryOutOfMoneyError(row.Currency, row.IntPrice);
        var package = row.Category == ShopCategory.Package ? gameData.GetPackageItemData(row.ItemRef.ItemID) : null;
        if (package is { IsRepeatBuy: false } && CheckPackageFlag(package.ItemCategory)) return InventoryResult.AlreadyBought;
        if (row.Category == ShopCategory.PowerUp && inventory.GetPowerUpItem(row.ItemRef.ItemID)?.Count >= Config.MaxItemCount)
            return InventoryResult.ReachItemMaxCount;

        CountPurchase(id, row, package);
        var bought = player.BoughtDiamonds;
        Spend(row.Currency, price);
        if (IsGold(row, package)) TakeFromVip(bought - player.BoughtDiamonds);
        AddOne(row.ItemRef.ItemType, row.ItemRef.ItemID);
        SaveAndPush(DocumentKind.Inventory, DocumentKind.Player, DocumentKind.State);
        return InventoryResult.Success;
    }

    private void CountPurchase(int id, ShopItemData row, PackageItemData? package)
    {
        if (DiamondsIn(row.ItemRef) is { } diamonds)
        {
            PostEvent(KPIType.BuyRubleTime);
            CountBought(diamonds);
        }
        else if (row.ItemRef.ItemType == ItemType.PowerUpItem)
        {
            if (gameData.GetPowerUpItemData(row.ItemRef.ItemID)?.Category == PowerUpItemCategory.BoostItem) PostEvent(KPIType.BuyBoostPowerUpItemCount, id);
            PostEvent(KPIType.BuyAnyShopConsumeProp);
        }
        else if (row.Category == ShopCategory.Heart)
        {
            PostEvent(KPIType.BuyHeartCount);
        }
        else if (package is not null)
        {
            CountPackage(id, package);
        }

        PostEvent(KPIType.GoToShopBuyAnyItem);
    }

    private void CountPackage(int id, PackageItemData package)
    {
        PostEvent(KPIType.BuySomeShopPackage, id);
        if ((package.ItemCategory & DiamondBundles) != 0) BuyDiamondPostEvent(package);
        if (!package.IsRepeatBuy) SetPackageFlag(package.ItemCategory);
        Analytics?.SendEvent(new BuyItemEvent(package.Name));
        PostEvent(KPIType.BuyPackageCount);
    }

    /// <summary>Gifts don't count as bought.</summary>
    private void BuyDiamondPostEvent(PackageItemData package)
    {
        foreach (var (index, reward) in package.Data.Index())
        {
            if (!package.GiveFlagIndexs.Contains(index) && DiamondsIn(reward.GetItemRef()) is { } diamonds)
                CountBought(ToInt((long)diamonds * reward.Amount));
        }
    }

    private void CountBought(int diamonds)
    {
        player.BoughtDiamonds += diamonds;
        PostEvent(KPIType.BuyRubleCount, diamonds);
    }

    private bool IsGold(ShopItemData row, PackageItemData? package) =>
        package is null ? IsGold(row.ItemRef) : package.Data.TrueForAll(reward => IsGold(reward.GetItemRef()));

    private bool IsGold(ItemReferenceData item) =>
        item.ItemType == ItemType.Currency && gameData.GetCurrencyItemData(item.ItemID)?.CurrencyType == CurrencyType.Gold;

    /// <summary>Bought diamonds that go back for gold aren't spent: else the same money, changed to and fro, would buy every level.</summary>
    private void TakeFromVip(long diamonds)
    {
        foreach (var record in state.VipMissions.Values)
            if (record.State == MissionState.Uncompleted) record.CurrentValue = (int)Math.Max(0, record.CurrentValue - diamonds);
    }

    private int? DiamondsIn(ItemReferenceData item) =>
        item.ItemType == ItemType.Currency && gameData.GetCurrencyItemData(item.ItemID) is { CurrencyType: CurrencyType.Diamond } row ? row.Amount : null;

    private bool CheckPackageFlag(PackageCategoryFlag flag) => (player.PaymentState.PackageFlag & flag) != 0;

    private void SetPackageFlag(PackageCategoryFlag flag) => player.PaymentState.PackageFlag |= flag;

    private int CalculateDiscount(ShopItemData row, int price)
    {
        var factor = row.ItemRef.ItemType switch
        {
            ItemType.Heart => player.PaymentState.HeartSaleDiscount,
            ItemType.Currency when gameData.GetCurrencyItemData(row.ItemRef.ItemID)?.CurrencyType == CurrencyType.Gold => player.PaymentState.CoinSaleDiscount,
            _ => 1,
        };
        return (int)MathF.Ceiling(price * factor);
    }

    /// <summary>Pays back the full price.</summary>
    private InventoryResult ReturnPowerUp(ShopItemData row)
    {
        if (inventory.GetPowerUpItem(row.ItemRef.ItemID) is not { } item) return InventoryResult.InvalidItemID;
        if (item.Count <= 0) return InventoryResult.InvalidAmount;

        if (row.Currency == CurrencyType.Gold) AddGold(row.IntPrice);
        else AddRuble(row.IntPrice);
        item.Count--;
        SaveAndPush(DocumentKind.Player, DocumentKind.Inventory);
        return InventoryResult.Success;
    }
}
