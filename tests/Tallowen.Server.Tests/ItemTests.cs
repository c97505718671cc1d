namespace Tallowen.Server.Tests;

public sealed class ItemTests : ServerTest
{
    [Fact]
    public void A_discount_rounds_up_and_the_shortage_is_that_of_the_full_price()
    {
        var price = Tables.GetShopItemData(103)!.IntPrice;
        Game.Player.PaymentState.CoinSaleDiscount = 0.503f;
        Game.Player.Diamond = (int)Math.Ceiling(price * 0.503) - 1;
        Assert.Equal($"NotifyPaymentError Diamond {price - Game.Player.Diamond}", Game.Ask(s => s.BuyShopItem(103))[0].ToString());

        Game.Player.Diamond++;
        var gold = Game.Player.Gold;
        Assert.Equal(InventoryResult.Success, Game.ResultOf(s => s.BuyShopItem(103)));
        Assert.Equal((0, gold + 14000), (Game.Player.Diamond, Game.Player.Gold));
    }

    [Fact]
    public void A_listener_that_fails_at_a_shortage_keeps_nobody_waiting()
    {
        Game.Answered += answer => _ = answer.Name == "NotifyPaymentError" ? throw new InvalidOperationException("no shop") : 0;
        Game.Player.Diamond = 0;
        Assert.Equal(InventoryResult.NotEnoughRuble, Game.ResultOf(s => s.BuyShopItem(103)));
        Expect("A listener failed");
    }

    [Fact]
    public void Money_changed_to_and_fro_buys_no_vip_level()
    {
        Game.Player.Gold = 100_000;
        var own = (int)Game.Player.Diamond;
        for (var round = 0; round < 5; round++)
        {
            Assert.Equal(InventoryResult.Success, Game.ResultOf(s => s.BuyShopItem(111)));
            Assert.Equal(InventoryResult.Success, Game.ResultOf(s => s.BuyShopItem(101)));
        }

        Assert.Equal((0, own), (Game.Player.VipLevel, Game.State.VipMissions[1].CurrentValue));
        for (var round = 0; round < 5; round++) Game.Ask(s => s.BuyShopItem(111));
        Assert.Equal(1, Game.Player.VipLevel);
    }

    [Fact]
    public void Earned_diamonds_go_for_gold_before_bought_ones_that_count_for_a_vip_level()
    {
        (Game.Player.Gold, Game.Player.Diamond) = (30_000, 300);
        for (var i = 0; i < 3; i++) Game.Ask(s => s.BuyShopItem(112));
        var bought = Game.State.VipMissions[2].CurrentValue;
        Game.Ask(s => s.BuyShopItem(103));
        Assert.Equal((180, 180), (bought, Game.State.VipMissions[2].CurrentValue));

        // Once the bought ones are spent, all that follow are earned.
        Game.Player.Diamond += 5;
        Assert.Equal(InventoryResult.Success, Game.ResultOf(s => s.BuyItem(ItemType.Character, "MC_MIL", 0)));
        Game.Player.Diamond = 125;
        Assert.Equal(InventoryResult.Success, Game.ResultOf(s => s.BuyShopItem(103)));
        Assert.Equal((0, 180), (Game.Player.Diamond, Game.State.VipMissions[2].CurrentValue));
    }

    [Fact]
    public void A_bought_hero_owns_what_he_wears()
    {
        Game.Player.Gold = Game.Player.Diamond = 1_000_000;
        Assert.Equal(InventoryResult.Success, Game.ResultOf(s => s.BuyItem(ItemType.Character, "MC_REN", 0)));
        var outfit = Game.Inventory.GetAccessoryItem(Game.Inventory.GetCharacterItem("MC_REN")!.SelectedFashion);
        Assert.Equal((1, 1), (outfit!.OwnCount, outfit.UseCount));
    }

    [Fact]
    public void A_package_that_is_sold_once_is_sold_once_on_every_road()
    {
        Game.Player.Diamond = 1000;
        Assert.Equal(InventoryResult.Success, Game.ResultOf(s => s.ClaimPackageShopItem(401)));
        Assert.Equal(InventoryResult.AlreadyBought, Game.ResultOf(s => s.BuyShopItem(401)));
        Assert.Equal(InventoryResult.AlreadyBought, Game.ResultOf(s => s.ClaimPackageShopItem(401)));
    }

    [Fact]
    public void A_hero_rises_with_exactly_his_price_up_to_his_top_level()
    {
        var steps = Tables.GetCharacterItemUpgradeData("MC_PAV")!;
        for (var level = 1; level < steps.MaxLevel; level++)
        {
            Game.Player.Gold = steps.Payments.GetValue(level)!.Price;
            Assert.Equal(InventoryResult.Success, Game.ResultOf(s => s.UpgradeItemLevel(ItemType.Character, "MC_PAV", true)));
            Assert.Equal(0, Game.Player.Gold);
        }

        Assert.Equal(InventoryResult.ReachMaxLevel, Game.ResultOf(s => s.UpgradeItemLevel(ItemType.Character, "MC_PAV", true)));
    }

    [Fact]
    public void Food_carries_a_pet_over_several_levels_and_counts_only_once()
    {
        var steps = Tables.GetPetItemUpgradeData("PET_Duck")!;
        var food = Tables.GetFragmentItemData("PetFood_Small")!;
        Game.Player.Gold = 100_000;
        Game.Inventory.AddPet(Tables.GetPetItemData("PET_Duck")!);
        var pet = Game.Inventory.GetPetItem("PET_Duck")!;
        var meals = ((steps.ExpColumn.GetValue(1) + steps.ExpColumn.GetValue(2)) / food.ExpProvideData!.Exp) + 1;
        var held = Game.Inventory.GetFragmentItem("PetFood_Small")!;
        held.Count = meals;

        Assert.Equal(InventoryResult.NotEnoughFragment, Game.ResultOf(s => s.UpgradePetLevel("PET_Duck", Food(meals, meals), true)));
        Assert.Equal(InventoryResult.Success, Game.ResultOf(s => s.UpgradePetLevel("PET_Duck", Food(meals), true)));
        Assert.Equal((3, (meals * food.ExpProvideData.Exp) - steps.ExpColumn.GetValue(1) - steps.ExpColumn.GetValue(2)), (pet.Level, pet.Exp));
        Assert.Equal(100_000 - (meals * food.ExpProvideData.Price), Game.Player.Gold);

        Game.Inventory.AddFragment(food, 9999);
        Assert.Equal(InventoryResult.Success, Game.ResultOf(s => s.UpgradePetLevel("PET_Duck", Food(9999), true)));
        Assert.Equal((steps.MaxLevel, steps.ExpColumn.GetValue(steps.MaxLevel - 1), steps.MaxExp), (pet.Level, pet.Exp, pet.TotalExp));
    }

    [Fact]
    public void Copies_of_an_accessory_are_worn_by_as_many_heroes()
    {
        var hat = Tables.headAccessoryDictionary.Values.First(row => row.OwnerItemID is null or "").ItemID;
        foreach (var hero in new[] { "MC_REN", "MC_OB" }) Game.Inventory.AddCharacter(Tables.GetCharacterItemData(hero)!);
        Game.Inventory.AddAccesoryItem(Tables.GetAccessoryData(hat)!);
        Game.Inventory.AddAccessoryItemCount(Tables.GetAccessoryData(hat)!, 1);

        Assert.Equal(SelectionResult.Success, Game.ResultOf(s => s.SelectAccessory(hat)));
        Game.Ask(s => s.SelectCharacter("MC_REN", false));
        Assert.Equal(SelectionResult.Success, Game.ResultOf(s => s.SelectAccessory(hat)));
        Game.Ask(s => s.SelectCharacter("MC_OB", false));
        Assert.Equal(SelectionResult.CountNotEnough, Game.ResultOf(s => s.SelectAccessory(hat)));
        Game.Ask(s => s.SelectCharacter("MC_REN", false));
        Assert.Equal(SelectionResult.Success, Game.ResultOf(s => s.DischargeAccessory(AccessoryType.Head)));
        Assert.Equal(InventoryResult.Success, Game.ResultOf(s => s.SellItem(ItemType.Accessory, hat, 1)));
        Assert.Equal(InventoryResult.InvalidAmount, Game.ResultOf(s => s.SellItem(ItemType.Accessory, hat, 1)));
    }

    [Fact]
    public void A_hero_whose_weapon_is_sold_takes_his_own_again()
    {
        Game.Inventory.AddWeapon(Tables.GetWeaponItemData("WP_Broom")!);
        Game.Ask(s => s.SelectWeapon("WP_Broom"));
        Game.Ask(s => s.SellItem(ItemType.Weapon, "WP_Broom", 1));
        Assert.Equal("WP_Page", Game.Inventory.GetCharacterItem("MC_PAV")!.SelectedWeapon);
        Game.Ask(s => s.SellItem(ItemType.Weapon, "WP_Page", 1));
        Assert.Equal("", Game.Inventory.GetCharacterItem("MC_PAV")!.SelectedWeapon);
    }

    private static PetFoodMessage Food(params int[] amounts) =>
        new() { FoodDataList = [.. amounts.Select(amount => new PetFoodData { ItemID = "PetFood_Small", Amount = amount })] };
}
