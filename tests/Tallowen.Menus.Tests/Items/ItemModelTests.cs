/*
 * Checks item models by themselves, without opening a screen: sorting, ownership, frames, prices,
 * progress and counts. Models are built from rows made up in the test or taken from GameDataSet,
 * and then their properties are read. Some rows and settings are written into shared singletons,
 * so each must be in place before the model that needs it is built.
 */
using Tallowen.Menus.Tests.Startup;
namespace Tallowen.Menus.Tests.Items;

public sealed class ItemModelTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance for each test case, each row of a theory included, so each one
    /// begins its own game and Dispose ends it.
    /// </summary>
    private readonly LoginGame game = LoginGame.Begun();

    public void Dispose() => game.Dispose();

    [Fact]
    public void Lists_show_what_is_owned_then_what_is_exclusive_then_the_lower_grades()
    {
        // Written in the order expected. Ownership comes first, so "owned B" stands before
        // "exclusive A"; then exclusiveness, so "owned exclusive SS" stands before "owned B"; and
        // only then the grade, with C before SS.
        AccessoryItemModel[] models =
        [
            Accessory("owned exclusive C", WeaponSlot.C, "MC_PAV", owned: true),
            Accessory("owned exclusive SS", WeaponSlot.SS, "MC_PAV", owned: true),
            Accessory("owned B", WeaponSlot.B, "", owned: true),
            Accessory("exclusive A", WeaponSlot.A, "MC_PAV", owned: false),
            Accessory("C", WeaponSlot.C, "", owned: false),
            Accessory("S", WeaponSlot.S, "", owned: false),
        ];
        // Reversed first, so that a sort that leaves things as they are can't pass.
        Assert.Equal(models, models.Reverse().Order());
    }

    /// <summary>
    /// The wearer is MC_PAV in each row. Being ignored shuts him out even where no owner is named;
    /// otherwise an empty owner or his own id lets him in, and another hero's id doesn't.
    /// </summary>
    [Theory]
    [InlineData("MC_PAV", "", false)]
    [InlineData("", "", true)]
    [InlineData("", "MC_PAV", true)]
    [InlineData("", "MC_REN", false)]
    public void Accessories_know_who_may_wear_them(string ignored, string owner, bool fits)
    {
        var row = new AccessoryItemData { ItemID = "x", OwnerItemID = owner, IgnoreItemID = ignored.Length > 0 ? [ignored] : [] };
        Assert.Equal(fits, new AccessoryItemModel(row).CheckValidOwner("MC_PAV"));
    }

    /// <summary>
    /// The frame goes by grade alone, but the S mark needs a hero of exactly grade S: an SS hero
    /// and an S weapon go without.
    /// </summary>
    [Theory]
    [InlineData(ItemType.Character, WeaponSlot.S, "BG_icon1_6", true)]
    [InlineData(ItemType.Character, WeaponSlot.SS, "BG_icon1_5", false)]
    [InlineData(ItemType.Weapon, WeaponSlot.S, "BG_icon1_6", false)]
    public void Reward_cells_are_framed_by_grade(ItemType type, WeaponSlot grade, string frame, bool isS)
    {
        var data = GameDataSet.Instance;
        // Both tables get the same id, so only the type of the reward decides which row is read.
        data.characterItemDataDictionary["x"] = new() { ItemID = "x", Grade = grade };
        data.WeaponItemDataDictionary["x"] = new() { ItemID = "x", Grade = grade };
        var cell = new RewardItemModel(new Reward(type, "x", 3));
        Assert.Equal((frame, isS, "3", true), (cell.FrameName, cell.IsSGrade, cell.CollectCount, cell.IsShowCount));
    }

    [Fact]
    public void A_cell_shows_where_its_item_goes_and_how_much_the_player_has()
    {
        var gold = GameDataSet.Instance.currencyItemDataDictionary.Values.First(row => row.CurrencyType == CurrencyType.Gold);
        var cell = new RewardItemModel(new Reward(ItemType.Currency, gold.ItemID, 100));
        Assert.Equal(TargetType.Coin, cell.TargetType);
        Assert.Equal($"{gold.Name}x100", cell.FormatNameCount);
        Assert.Equal(PlayerCharacter.Instance.Gold, cell.OwnItemCount);
        // An id without a row gives an empty name instead of an exception. The message that goes
        // with it is announced to the game beforehand.
        game.Expect("There is no Pet nobody");
        Assert.Equal("", new RewardItemModel(new Reward(ItemType.Pet, "nobody", 1)).Name);
        game.Frames(1);
    }

    /// <summary>
    /// The offer costs 25 diamonds in each row; what counts is the currency sold. Gold at 0.75
    /// gives 18.75, shown as 19, while a factor of 1 is no discount and diamonds keep their price.
    /// </summary>
    [Theory]
    [InlineData(CurrencyType.Gold, 0.75f, "19", true)]
    [InlineData(CurrencyType.Gold, 1f, "25", false)]
    [InlineData(CurrencyType.Diamond, 0.75f, "25", false)]
    public void Sales_lower_the_price_of_gold_alone(CurrencyType sold, float factor, string price, bool isDiscount)
    {
        PlayerCharacter.Instance.PlayerMsg!.PaymentState.CoinSaleDiscount = factor;
        var offer = new ShopItemData { Currency = CurrencyType.Diamond, GeneralPrice = 25, ItemRef = new(ItemType.Currency, "x") };
        var model = new GameShopCurrencyItemModel(1, offer, new CurrencyItemData { ItemID = "x", CurrencyType = sold });
        Assert.Contains(price, model.PaymentFormat);
        Assert.Equal(isDiscount, model.IsDiscount);
    }

    [Fact]
    public void The_preview_of_another_hero_takes_away_only_what_was_there()
    {
        var bag = BagManager.Instance;
        foreach (var other in bag.CharacterItemList.Where(hero => !hero.IsEquiped))
        {
            bag.RefreshPickUpExtraValue(other);
            var pickUp = other.NestPickUpItemModel!;
            var isShared = pickUp == bag.CurrentCharacterItem!.NestPickUpItemModel;
            // The current hero's share is taken off only if both use the same pick-up. With a
            // value of 10, 3 from the other and 2 from the current hero, that makes 11 if shared
            // and 13 if not.
            Assert.Equal(pickUp.CurrentValue + other.PowerUpDuration - (isShared ? bag.CurrentCharacterItem.PowerUpDuration : 0), pickUp.NextValue, 0.001f);
        }
    }

    /// <summary>
    /// The text stops at the target but the share doesn't: 7 of 5 reads "5/5" and gives 1.4. No
    /// progress gives 0.001 rather than 0.
    /// </summary>
    [Theory]
    [InlineData(0, "0/5", 0.001f)]
    [InlineData(3, "3/5", 0.6f)]
    [InlineData(7, "5/5", 1.4f)]
    public void Missions_show_their_progress(int value, string text, float share)
    {
        GameDataSet.Instance.dailyMissionDataDictionary[-1] = new() { MissionID = -1, TargetValue = 5 };
        var model = new DailyMissionsItemModel(new MissionMessage { MissionID = -1, CurrentValue = value });
        Assert.Equal(text, model.CurrentProgressFormatDesc);
        Assert.Equal(share, model.Progress, 0.0001f);
    }

    /// <summary>
    /// Only the largest whole unit is named, rounded down: 26 hours are one day and 90 minutes one
    /// hour. Half a minute counts as just now.
    /// </summary>
    [Theory]
    [InlineData(26 * 60 * 60, "1天前")]
    [InlineData(90 * 60, "1小时前")]
    [InlineData(30, "刚刚")]
    public void Mails_say_how_old_they_are(int seconds, string text)
    {
        var now = new DateTime(2026, 3, 1, 12, 0, 0, DateTimeKind.Utc);
        // The clock hands out local time while the mail is dated in UTC, so the age has to come
        // out right in whatever time zone the test runs.
        Clock.SetNow(() => now.ToLocalTime());
        Assert.Equal(text, new MailItemModel(new MailMessage { SendDate = now.AddSeconds(-seconds) }, 1).TimeString);
    }

    [Fact]
    public void The_tray_takes_no_more_food_than_there_is()
    {
        var food = new PetFoodItemModel(
            GameDataSet.Instance.fragmentItemDataDictionary.Values.First(row => row.Type == FragmentType.PetFood), conditionOwner: null);
        food.SetFragmentItemMsg(new FragmentItem { Count = 2 });
        var cues = 0;
        food.SelectedSuccessEvent.SetEvent += () => cues++;
        // Four presses with two in stock count to 2 and raise the event twice, so a refused press
        // gives no cue. Going down stops at 0 in the same way.
        for (var i = 0; i < 4; i++) food.AddCountCommand.Execute();
        Assert.Equal((2, 2), (food.CurrentSelectCount, cues));
        for (var i = 0; i < 4; i++) food.DecreaseCountCommand.Execute();
        Assert.Equal(0, food.CurrentSelectCount);
    }

    private static AccessoryItemModel Accessory(string id, WeaponSlot grade, string owner, bool owned)
    {
        var model = new AccessoryItemModel(new AccessoryItemData { ItemID = id, Grade = grade, OwnerItemID = owner });
        // A model counts as owned once it has been given its item message; without one it stays
        // locked.
        if (owned) model.SetAccessoryItemMsg(new AccessoryItem { ItemID = id });
        return model;
    }
}
