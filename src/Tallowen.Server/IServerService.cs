/*
 * Names the requests that the menus and the run make of the game's rules. LocalServer hands out a
 * ServerServiceWrapper under this type; requests made there wait until its Update runs the queue,
 * after the online service's messages have been read. LocalServerService does the work, and its
 * admin calls find a request here by its name alone and convert the values to the parameter types.
 * A method name must therefore stay unique in this interface, as an overload would make that
 * lookup ambiguous. A caller should not expect changed documents when a request returns, but wait
 * for the reply event.
 */
namespace Tallowen.Server;

/// <summary>
/// All that the menus and the run can ask of the game's rules. Nothing is returned: pushes of the changed documents come first,
/// then the reply that <see cref="IClientService"/> has for the operation.
/// </summary>
public interface IServerService
{
    void CreateAccount(string username, string password);

    void Login(string username, string password);

    void Logout();

    void SetUsername(string username);

    void SetUserIcon(string icon);

    void GetPlayerData();

    void GetInventoryData();

    void GetStateData();

    void BuyShopItem(int id);

    void UsePowerUpItem(string itemID, int amount);

    void UpgradePickUpItem(string itemID);

    void BuyHeart();

    void BuyHeartContainer();

    void UseHeart(int amount);

    void SendHeart(string uid);

    void GetHeartRefillCountdown();

    void SellItem(ItemType itemType, string itemID, int amount);

    void UpgradeItemLevel(ItemType itemType, string itemID, bool finalUpgrade);

    void UpgradeItemStarLevel(ItemType itemType, string itemID);

    void UpgradeWeaponStarLevel(string itemID, bool isFinalUpgrade);

    void BuyItem(ItemType itemType, string itemID, int payment);

    void SelectCharacter(string itemID, bool isSecondCharacter);

    void UnselectCharacter(string itemID, SelectPetPosition slot);

    void SelectPet(string itemID, bool isSecondPet);

    void DischargePet(SelectPetPosition petPosition);

    void UpgradePetLevel(string itemID, PetFoodMessage message, bool finalUpgrade);

    void SelectEquipment(string itemID, WeaponSlot slot);

    void SelectWeapon(string id);

    void ExchangeItem(ItemType itemType, string itemID);

    void OpenGachabox(GachaboxType gachaboxType);

    void OpenSequenceGachaBox(GachaboxType gachaboxType);

    void GetFreeGachaboxCountdown(GachaboxType gachaboxType);

    void ClaimDailyMission(int missionID);

    void ClaimAllDailyMission();

    /// <summary>
    /// Replies with success even when no achievement had a step to claim; the reply message then
    /// has nothing added to it.
    /// </summary>
    void ClaimAllAchievementMission();

    /// <summary>
    /// Works on an achievement record, not on a daily one: an achievement with several steps needs
    /// one request for each step.
    /// </summary>
    void ClaimArrestMission(int missionID);

    void ClaimStarMission(int missionID);

    void ClaimActivityMission(int missionID);

    void ClaimAchievementActivityMission(int missionID);

    /// <summary>
    /// The level must equal the player's present VIP level; a lower one is refused as well.
    /// </summary>
    void ClaimVipReward(int vipLevel);

    void ClaimLevelChapterStarTreasure(int treasureID);

    void StartStoryLevel(int levelID);

    void EndStoryLevel(StoryLevelEndMessage message);

    void CrushStoryLevel(int levelID, int count);

    void ResetLevelChallengeCount(int levelID);

    void StartEndlessLevel();

    void EndEndlessLevel(EndlessLevelEndMessage message);

    void ClaimDailyReward();

    void ReviveCharacter();

    void GetLadderGroupUpState();

    void ClaimMailReward(int mailID);

    void ClaimLadderGroupUpReward();

    void RemoveItemNewFlag(ItemType itemType, string itemID);

    void Popup(PopupCondition condition, PackageCategoryFlag packageType);

    void VerifyPopupItem(PackageCategoryFlag popUpItem);

    void ClaimPackageShopItem(int id);

    void StartTimeGachaboxCountdown(int itemID);

    void GetFreeSlotGachaboxCountDown(int itemID);

    void GetNormalSlotGachaboxCountDown(int itemID);

    void ClaimTimeGachabox(int itemID);

    void PayTimeGachabox(int itemID);

    /// <summary>
    /// Refused when no stars are missing, since such a chapter opens without payment.
    /// </summary>
    void UnlockLevelChapter(int chapterID);

    void CancelBuyShopItem(int id);

    void SetTutorialState(int state);

    void GetTutorialState();

    void SetTriggerTutorialState(uint triggerState);

    void GetTriggerTutorialState();

    /// <summary>
    /// A refusal is answered at once, while the answer to a permitted clip waits for the end of the
    /// clip.
    /// </summary>
    void ViewAd(AdCategory category);

    void RedeemGift(string code);

    void FreeStartStoryLevel(int levelID);

    void GetQuestionItem();

    void ClaimQuestionReward(object itemModel);

    void GetQuestionOtherRewards();

    void SelectAccessory(string itemID);

    void DischargeAccessory(AccessoryType accessoryType);

    void GetLevelTutorialState();

    void SetLevelTutorialState(int state);

    void ViewAdFreeReviveCharacter();

    void ViewAdTimeGachabox(int itemID);

    void GetViewAdCountDown();
}
