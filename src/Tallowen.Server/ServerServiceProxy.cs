namespace Tallowen.Server;

/// <summary>Turns each request into one message for a remote server: its id, then its arguments in order.</summary>
/// <param name="send">Takes the finished message; reliable and in order.</param>
public sealed class ServerServiceProxy(Action<BitBuffer> send) : IServerService
{
    public void CreateAccount(string username, string password) => Send(ServerServiceMsgType.CreateAccount, b => b.Write(username), b => b.Write(password));

    public void Login(string username, string password) => Send(ServerServiceMsgType.Login, b => b.Write(username), b => b.Write(password));

    public void Logout() => Send(ServerServiceMsgType.Logout);

    public void SetUsername(string username) => Send(ServerServiceMsgType.SetUsername, b => b.Write(username));

    public void SetUserIcon(string icon) => Send(ServerServiceMsgType.SetUserIcon, b => b.Write(icon));

    public void GetPlayerData() => Send(ServerServiceMsgType.GetPlayerData);

    public void GetInventoryData() => Send(ServerServiceMsgType.GetInventoryData);

    public void GetStateData() => Send(ServerServiceMsgType.GetStateData);

    public void BuyShopItem(int id) => Send(ServerServiceMsgType.BuyShopItem, b => b.Write(id));

    public void UsePowerUpItem(string itemID, int amount) => Send(ServerServiceMsgType.UsePowerUpItem, b => b.Write(itemID), b => b.Write(amount));

    public void UpgradePickUpItem(string itemID) => Send(ServerServiceMsgType.UpgradePickUpItem, b => b.Write(itemID));

    public void BuyHeart() => Send(ServerServiceMsgType.BuyHeart);

    public void BuyHeartContainer() => Send(ServerServiceMsgType.BuyHeartContainer);

    public void UseHeart(int amount) => Send(ServerServiceMsgType.UseHeart, b => b.Write(amount));

    public void SendHeart(string uid) => Send(ServerServiceMsgType.SendHeart, b => b.Write(uid));

    public void GetHeartRefillCountdown() => Send(ServerServiceMsgType.GetHeartRefillCountdown);

    public void SellItem(ItemType itemType, string itemID, int amount) => Send(ServerServiceMsgType.SellItem, b => b.Write((int)itemType), b => b.Write(itemID), b => b.Write(amount));

    public void UpgradeItemLevel(ItemType itemType, string itemID, bool finalUpgrade) => Send(ServerServiceMsgType.UpgradeItemLevel, b => b.Write((int)itemType), b => b.Write(itemID), b => b.Write(finalUpgrade));

    public void UpgradeItemStarLevel(ItemType itemType, string itemID) => Send(ServerServiceMsgType.UpgradeItemStarLevel, b => b.Write((int)itemType), b => b.Write(itemID));

    public void UpgradeWeaponStarLevel(string itemID, bool isFinalUpgrade) => Send(ServerServiceMsgType.UpgradeWeaponStarLevel, b => b.Write(itemID), b => b.Write(isFinalUpgrade));

    public void BuyItem(ItemType itemType, string itemID, int payment) => Send(ServerServiceMsgType.BuyItem, b => b.Write((int)itemType), b => b.Write(itemID), b => b.Write(payment));

    public void SelectCharacter(string itemID, bool isSecondCharacter) => Send(ServerServiceMsgType.SelectCharacter, b => b.Write(itemID), b => b.Write(isSecondCharacter));

    public void UnselectCharacter(string itemID, SelectPetPosition slot) => Send(ServerServiceMsgType.UnselectCharacter, b => b.Write(itemID), b => b.Write((int)slot));

    public void SelectPet(string itemID, bool isSecondPet) => Send(ServerServiceMsgType.SelectPet, b => b.Write(itemID), b => b.Write(isSecondPet));

    public void DischargePet(SelectPetPosition petPosition) => Send(ServerServiceMsgType.DischargePet, b => b.Write((int)petPosition));

    public void UpgradePetLevel(string itemID, PetFoodMessage message, bool finalUpgrade) => Send(ServerServiceMsgType.UpgradePetLevel, b => b.Write(itemID), b => b.WriteObject(message), b => b.Write(finalUpgrade));

    public void SelectEquipment(string itemID, WeaponSlot slot) => Send(ServerServiceMsgType.SelectEquipment, b => b.Write(itemID), b => b.Write((int)slot));

    public void SelectWeapon(string id) => Send(ServerServiceMsgType.SelectWeapon, b => b.Write(id));

    public void ExchangeItem(ItemType itemType, string itemID) => Send(ServerServiceMsgType.ExchangeItem, b => b.Write((int)itemType), b => b.Write(itemID));

    public void OpenGachabox(GachaboxType gachaboxType) => Send(ServerServiceMsgType.OpenGachabox, b => b.Write((int)gachaboxType));

    public void OpenSequenceGachaBox(GachaboxType gachaboxType) => Send(ServerServiceMsgType.OpenSequenceGachaBox, b => b.Write((int)gachaboxType));

    public void GetFreeGachaboxCountdown(GachaboxType gachaboxType) => Send(ServerServiceMsgType.GetFreeGachaboxCountdown, b => b.Write((int)gachaboxType));

    public void ClaimDailyMission(int missionID) => Send(ServerServiceMsgType.ClaimDailyMission, b => b.Write(missionID));

    public void ClaimAllDailyMission() => Send(ServerServiceMsgType.ClaimAllDailyMission);

    public void ClaimAllAchievementMission() => Send(ServerServiceMsgType.ClaimAllAchievementMission);

    public void ClaimArrestMission(int missionID) => Send(ServerServiceMsgType.ClaimArrestMission, b => b.Write(missionID));

    public void ClaimStarMission(int missionID) => Send(ServerServiceMsgType.ClaimStarMission, b => b.Write(missionID));

    public void ClaimActivityMission(int missionID) => Send(ServerServiceMsgType.ClaimActivityMission, b => b.Write(missionID));

    public void ClaimAchievementActivityMission(int missionID) => Send(ServerServiceMsgType.ClaimAchievementActivityMission, b => b.Write(missionID));

    public void ClaimVipReward(int vipLevel) => Send(ServerServiceMsgType.ClaimVipReward, b => b.Write(vipLevel));

    public void ClaimLevelChapterStarTreasure(int treasureID) => Send(ServerServiceMsgType.ClaimLevelChapterStarTreasure, b => b.Write(treasureID));

    public void StartStoryLevel(int levelID) => Send(ServerServiceMsgType.StartStoryLevel, b => b.Write(levelID));

    public void EndStoryLevel(StoryLevelEndMessage message) => Send(ServerServiceMsgType.EndStoryLevel, b => b.WriteObject(message));

    public void CrushStoryLevel(int levelID, int count) => Send(ServerServiceMsgType.CrushStoryLevel, b => b.Write(levelID), b => b.Write(count));

    public void ResetLevelChallengeCount(int levelID) => Send(ServerServiceMsgType.ResetLevelChallengeCount, b => b.Write(levelID));

    public void StartEndlessLevel() => Send(ServerServiceMsgType.StartEndlessLevel);

    public void EndEndlessLevel(EndlessLevelEndMessage message) => Send(ServerServiceMsgType.EndEndlessLevel, b => b.WriteObject(message));

    public void ClaimDailyReward() => Send(ServerServiceMsgType.ClaimDailyReward);

    public void ReviveCharacter() => Send(ServerServiceMsgType.ReviveCharacter);

    public void GetLadderGroupUpState() => Send(ServerServiceMsgType.GetLadderGroupUpState);

    public void ClaimMailReward(int mailID) => Send(ServerServiceMsgType.ClaimMailReward, b => b.Write(mailID));

    public void ClaimLadderGroupUpReward() => Send(ServerServiceMsgType.ClaimLadderGroupUpReward);

    public void RemoveItemNewFlag(ItemType itemType, string itemID) => Send(ServerServiceMsgType.RemoveItemNewFlag, b => b.Write((int)itemType), b => b.Write(itemID));

    public void Popup(PopupCondition condition, PackageCategoryFlag packageType) => Send(ServerServiceMsgType.Popup, b => b.Write((int)condition), b => b.Write((int)packageType));

    public void VerifyPopupItem(PackageCategoryFlag popUpItem) => Send(ServerServiceMsgType.VerifyPopupItem, b => b.Write((int)popUpItem));

    public void ClaimPackageShopItem(int id) => Send(ServerServiceMsgType.ClaimPackageShopItem, b => b.Write(id));

    public void StartTimeGachaboxCountdown(int itemID) => Send(ServerServiceMsgType.StartTimeGachaboxCountdown, b => b.Write(itemID));

    public void GetFreeSlotGachaboxCountDown(int itemID) => Send(ServerServiceMsgType.GetFreeSlotGachaboxCountDown, b => b.Write(itemID));

    public void GetNormalSlotGachaboxCountDown(int itemID) => Send(ServerServiceMsgType.GetNormalSlotGachaboxCountDown, b => b.Write(itemID));

    public void ClaimTimeGachabox(int itemID) => Send(ServerServiceMsgType.ClaimTimeGachabox, b => b.Write(itemID));

    public void PayTimeGachabox(int itemID) => Send(ServerServiceMsgType.PayTimeGachabox, b => b.Write(itemID));

    public void UnlockLevelChapter(int chapterID) => Send(ServerServiceMsgType.UnlockLevelChapter, b => b.Write(chapterID));

    public void CancelBuyShopItem(int id) => Send(ServerServiceMsgType.CancelBuyShopItem, b => b.Write(id));

    public void SetTutorialState(int state) => Send(ServerServiceMsgType.SetTutorialState, b => b.Write(state));

    public void GetTutorialState() => Send(ServerServiceMsgType.GetTutorialState);

    public void SetTriggerTutorialState(uint triggerState) => Send(ServerServiceMsgType.SetTriggerTutorialState, b => b.Write(triggerState));

    public void GetTriggerTutorialState() => Send(ServerServiceMsgType.GetTriggerTutorialState);

    public void ViewAd(AdCategory category) => Send(ServerServiceMsgType.ViewAd, b => b.Write((int)category));

    public void RedeemGift(string code) => Send(ServerServiceMsgType.RedeemGift, b => b.Write(code));

    public void FreeStartStoryLevel(int levelID) => Send(ServerServiceMsgType.FreeStartStoryLevel, b => b.Write(levelID));

    public void GetQuestionItem() => Send(ServerServiceMsgType.GetQuestionItem);

    public void ClaimQuestionReward(object itemModel) => Send(ServerServiceMsgType.ClaimQuestionReward, b => b.WriteObject(itemModel));

    public void GetQuestionOtherRewards() => Send(ServerServiceMsgType.GetQuestionOtherRewards);

    public void SelectAccessory(string itemID) => Send(ServerServiceMsgType.SelectAccessory, b => b.Write(itemID));

    public void DischargeAccessory(AccessoryType accessoryType) => Send(ServerServiceMsgType.DischargeAccessory, b => b.Write((int)accessoryType));

    public void GetLevelTutorialState() => Send(ServerServiceMsgType.GetLevelTutorialState);

    public void SetLevelTutorialState(int state) => Send(ServerServiceMsgType.SetLevelTutorialState, b => b.Write(state));

    public void ViewAdFreeReviveCharacter() => Send(ServerServiceMsgType.ViewAdFreeReviveCharacter);

    public void ViewAdTimeGachabox(int itemID) => Send(ServerServiceMsgType.ViewAdTimeGachabox, b => b.Write(itemID));

    public void GetViewAdCountDown() => Send(ServerServiceMsgType.GetViewAdCountDown);

    private void Send(ServerServiceMsgType type, params ReadOnlySpan<Action<BitBuffer>> arguments)
    {
        var message = new BitBuffer();
        message.Write((ushort)type);
        foreach (var write in arguments) write(message);
        send(message);
    }
}
