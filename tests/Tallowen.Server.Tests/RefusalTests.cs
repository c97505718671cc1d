namespace Tallowen.Server.Tests;

public sealed class RefusalTests : ServerTest
{
    [Fact]
    public void A_refused_request_says_why_and_changes_nothing()
    {
        Win(1);
        Game.Player.Gold = Game.Player.Diamond = 0;
        SetHearts(3);
        Game.Inventory.AddPet(Tables.GetPetItemData("PET_Duck")!);
        Game.Ask(s => s.SelectPet("PET_Duck", false));
        Game.Inventory.AddAccesoryItem(Tables.GetAccessoryData("FA_REN")!);
        Game.Inventory.GetPickUpItem("PU_MAGNET")!.Level = Tables.GetPickUpItemUpgradeData("PU_MAGNET")!.MaxLevel;
        Game.Frame();

        (object Why, Action<IServerService> Request)[] refusals =
        [
            (AccountResult.NeedOnline, s => s.SetUserIcon("Icon")),
            (GiftResult.NeedOnline, s => s.RedeemGift("code")),
            (HeartResult.InvalidAmount, s => s.UseHeart(0)),
            (HeartResult.NotEnoughHeart, s => s.UseHeart(6)),

            (LevelResult.InvalidLevelID, s => s.StartStoryLevel(99)),
            (LevelResult.LockedLevelChapter, s => s.StartStoryLevel(13)),
            (LevelResult.LockedLevel, s => s.StartStoryLevel(3)),
            (LevelResult.NotEnoughHeart, s => s.StartStoryLevel(1)),
            (LevelResult.NotStarted, s => s.EndStoryLevel(new())),
            (LevelResult.NotEnoughHeart, s => s.StartEndlessLevel()),
            (LevelResult.NotStarted, s => s.EndEndlessLevel(new())),
            (LevelResult.InvalidCount, s => s.CrushStoryLevel(1, 0)),
            (LevelResult.NotEnoughStarNumber, s => s.CrushStoryLevel(2, 1)),
            (LevelResult.NotEnoughChallengeCount, s => s.CrushStoryLevel(1, 8)),
            (LevelResult.NotEnoughHeart, s => s.CrushStoryLevel(1, 1)),
            (LevelResult.ChallengeCountReachMax, s => s.ResetLevelChallengeCount(2)),
            (LevelResult.InvalidChapterID, s => s.UnlockLevelChapter(9)),
            (LevelResult.ALreadyUnlockChapter, s => s.UnlockLevelChapter(1)),
            (LevelResult.NotUsePayForUnlock, s => s.UnlockLevelChapter(2)),
            (ReviveResult.NotEnoughRuble, s => s.ReviveCharacter()),
            (TutorialResult.Fail, s => s.SetLevelTutorialState(-1)),

            (MissionResult.InvalidMissionID, s => s.ClaimDailyMission(99)),
            (MissionResult.UncompletedMission, s => s.ClaimActivityMission(1)),
            (MissionResult.UncompletedMission, s => s.ClaimLevelChapterStarTreasure(1)),
            (MissionResult.InvalidMissionID, s => s.ClaimVipReward(9)),

            (InventoryResult.InvalidItemID, s => s.BuyItem(ItemType.Weapon, "nothing", 0)),
            (InventoryResult.InvalidPayment, s => s.BuyItem(ItemType.Weapon, "WP_Broom", 1)),
            (InventoryResult.AlreadyBought, s => s.BuyItem(ItemType.Pet, "PET_Duck", 0)),
            (InventoryResult.NotEnoughGold, s => s.BuyItem(ItemType.Character, "MC_REN", 0)),
            (InventoryResult.NotEnoughRuble, s => s.BuyShopItem(101)),
            (InventoryResult.InvalidItemID, s => s.ClaimPackageShopItem(9999)),
            (InventoryResult.InvalidItemType, s => s.SellItem(ItemType.Character, "MC_PAV", 1)),
            (InventoryResult.InvalidAmount, s => s.SellItem(ItemType.Fragment, "PetFood_Small", 9999)),
            (InventoryResult.InvalidAmount, s => s.SellItem(ItemType.Accessory, "FA_PAV", 1)),
            (InventoryResult.InvalidInstanceID, s => s.UpgradeItemLevel(ItemType.Weapon, "WP_Broom", true)),
            (InventoryResult.InvalidItemType, s => s.UpgradeItemLevel(ItemType.Pet, "PET_Duck", true)),
            (InventoryResult.NotEnoughGold, s => s.UpgradeItemLevel(ItemType.Character, "MC_PAV", true)),
            (InventoryResult.NotEnoughFragment, s => s.UpgradeWeaponStarLevel("WP_Page", true)),
            (InventoryResult.ReachMaxLevel, s => s.UpgradePickUpItem("PU_MAGNET")),
            (InventoryResult.NotEnoughFragment, s => s.ExchangeItem(ItemType.Pet, "PET_Crab")),

            (SelectionResult.AlreadySelected, s => s.SelectCharacter("MC_PAV", true)),
            (SelectionResult.InvalidSlot, s => s.UnselectCharacter("MC_PAV", SelectPetPosition.MainPosition)),
            (SelectionResult.AlreadySelected, s => s.SelectPet("PET_Duck", false)),
            (SelectionResult.InvalidInstanceID, s => s.DischargePet(SelectPetPosition.SecondPosition)),
            (SelectionResult.NotMatch, s => s.SelectAccessory("FA_REN")),
            (SelectionResult.InvalidType, s => s.DischargeAccessory(AccessoryType.Fashion)),

            (GachaboxResult.NotEnoughRuble, s => s.OpenSequenceGachaBox(GachaboxType.AdvancePet)),
            (GachaboxResult.InvalidGachaboxType, s => s.OpenGachabox(GachaboxType.TutorialPet)),
            (GachaboxResult.InvalidItemID, s => s.StartTimeGachaboxCountdown(2)),
            (GachaboxResult.InvalidItemType, s => s.StartTimeGachaboxCountdown(6)),
            (GachaboxResult.NotEnoughGold, s => s.PayTimeGachabox(6)),
            (GachaboxResult.AlreadyCountdownComplete, s => s.PayTimeGachabox(1)),
            (GachaboxResult.InvalidItemID, s => s.ClaimTimeGachabox(6)),
        ];

        var documents = Game.Documents;
        foreach (var (why, request) in refusals)
        {
            Assert.Equal(why, Game.ResultOf(request));
            Assert.Equal(documents, Game.Documents);
        }
    }

    [Fact]
    public void An_empty_report_is_refused_and_the_run_can_still_end()
    {
        Game.Inventory.AddPet(Tables.GetPetItemData("PET_Duck")!);
        Assert.Equal(InventoryResult.InvalidAmount, Game.ResultOf(s => s.UpgradePetLevel("PET_Duck", null!, true)));
        Assert.Equal(InventoryResult.InvalidAmount, Game.ResultOf(s => s.UpgradePetLevel("PET_Duck", new() { FoodDataList = [null!] }, true)));

        Game.Ask(s => s.StartStoryLevel(1));
        Assert.Equal(LevelResult.InvalidCount, Game.ResultOf(s => s.EndStoryLevel(null!)));
        Assert.Equal(LevelResult.Success, Game.ResultOf(s => s.EndStoryLevel(new())));

        Game.Ask(s => s.StartEndlessLevel());
        Assert.Equal(LevelResult.InvalidCount, Game.ResultOf(s => s.EndEndlessLevel(new() { valueDictionary = null! })));
        Assert.Equal(LevelResult.Success, Game.ResultOf(s => s.EndEndlessLevel(new())));
    }

    [Fact]
    public void A_price_out_of_reach_is_told_with_what_is_missing()
    {
        var price = Tables.GetCharacterItemData("MC_REN")!.Payments[0].Price;
        Game.Player.Gold = price - 1;
        var answers = Game.Ask(s => s.BuyItem(ItemType.Character, "MC_REN", 0));
        Assert.Equal(["NotifyPaymentError Gold 1", "ReplyBuyItem NotEnoughGold"], answers.Select(answer => answer.ToString()));
        Game.Player.Gold = price;
        Assert.Equal(InventoryResult.Success, Game.ResultOf(s => s.BuyItem(ItemType.Character, "MC_REN", 0)));
    }
}
