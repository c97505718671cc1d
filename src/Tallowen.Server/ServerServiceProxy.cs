/*
 * Serialises the game's requests for a server outside this process; RemoteServer offers it as its
 * Requests. A public method does no work of its own: it passes its message id and arguments to
 * Send, which fills a new BitBuffer through Write and gives it to the send delegate before the
 * method returns. No state is kept between calls, and no answer comes back this way, as the
 * methods are void. The ids and the order and types of the arguments are the wire format, so a
 * change to them has to be made on the reading side too.
 */
namespace Tallowen.Server;

/// <summary>Turns each request into one message for a remote server: its id, then its arguments in order.</summary>
/// <param name="send">Takes the finished message; reliable and in order.</param>
public sealed class ServerServiceProxy(Action<BitBuffer> send) : IServerService
{
    public void CreateAccount(string username, string password) => Send(ServerServiceMsgType.CreateAccount, username, password);

    /// <summary>
    /// Has the same layout as CreateAccount, two texts, so the id alone tells the two messages
    /// apart.
    /// </summary>
    public void Login(string username, string password) => Send(ServerServiceMsgType.Login, username, password);

    /// <summary>
    /// Without arguments the message consists of the id alone.
    /// </summary>
    public void Logout() => Send(ServerServiceMsgType.Logout);

    public void SetUsername(string username) => Send(ServerServiceMsgType.SetUsername, username);

    public void SetUserIcon(string icon) => Send(ServerServiceMsgType.SetUserIcon, icon);

    public void GetPlayerData() => Send(ServerServiceMsgType.GetPlayerData);

    public void GetInventoryData() => Send(ServerServiceMsgType.GetInventoryData);

    public void GetStateData() => Send(ServerServiceMsgType.GetStateData);

    public void BuyShopItem(int id) => Send(ServerServiceMsgType.BuyShopItem, id);

    public void UsePowerUpItem(string itemID, int amount) => Send(ServerServiceMsgType.UsePowerUpItem, itemID, amount);

    public void UpgradePickUpItem(string itemID) => Send(ServerServiceMsgType.UpgradePickUpItem, itemID);

    public void BuyHeart() => Send(ServerServiceMsgType.BuyHeart);

    public void BuyHeartContainer() => Send(ServerServiceMsgType.BuyHeartContainer);

    public void UseHeart(int amount) => Send(ServerServiceMsgType.UseHeart, amount);

    public void SendHeart(string uid) => Send(ServerServiceMsgType.SendHeart, uid);

    public void GetHeartRefillCountdown() => Send(ServerServiceMsgType.GetHeartRefillCountdown);

    /// <summary>
    /// For an item type with the number 2, the item "a" and the amount 5, the buffer gets the
    /// message id, then 2, "a" and 5.
    /// </summary>
    public void SellItem(ItemType itemType, string itemID, int amount) => Send(ServerServiceMsgType.SellItem, itemType, itemID, amount);

    /// <summary>
    /// The flag goes last and as a bool, not as a number, so the reader has to take it with the
    /// matching call.
    /// </summary>
    public void UpgradeItemLevel(ItemType itemType, string itemID, bool finalUpgrade) =>
        Send(ServerServiceMsgType.UpgradeItemLevel, itemType, itemID, finalUpgrade);

    public void UpgradeItemStarLevel(ItemType itemType, string itemID) => Send(ServerServiceMsgType.UpgradeItemStarLevel, itemType, itemID);

    public void UpgradeWeaponStarLevel(string itemID, bool isFinalUpgrade) => Send(ServerServiceMsgType.UpgradeWeaponStarLevel, itemID, isFinalUpgrade);

    public void BuyItem(ItemType itemType, string itemID, int payment) => Send(ServerServiceMsgType.BuyItem, itemType, itemID, payment);

    public void SelectCharacter(string itemID, bool isSecondCharacter) => Send(ServerServiceMsgType.SelectCharacter, itemID, isSecondCharacter);

    /// <summary>
    /// The character's slot is a SelectPetPosition here and travels as that enum's number, while
    /// SelectCharacter marks the second character with a bool.
    /// </summary>
    public void UnselectCharacter(string itemID, SelectPetPosition slot) => Send(ServerServiceMsgType.UnselectCharacter, itemID, slot);

    public void SelectPet(string itemID, bool isSecondPet) => Send(ServerServiceMsgType.SelectPet, itemID, isSecondPet);

    public void DischargePet(SelectPetPosition petPosition) => Send(ServerServiceMsgType.DischargePet, petPosition);

    /// <summary>
    /// The record stands between the text and the flag: the reader has to consume all of it before
    /// it can read finalUpgrade.
    /// </summary>
    public void UpgradePetLevel(string itemID, PetFoodMessage message, bool finalUpgrade) =>
        Send(ServerServiceMsgType.UpgradePetLevel, itemID, new Record(message), finalUpgrade);

    public void SelectEquipment(string itemID, WeaponSlot slot) => Send(ServerServiceMsgType.SelectEquipment, itemID, slot);

    public void SelectWeapon(string id) => Send(ServerServiceMsgType.SelectWeapon, id);

    public void ExchangeItem(ItemType itemType, string itemID) => Send(ServerServiceMsgType.ExchangeItem, itemType, itemID);

    public void OpenGachabox(GachaboxType gachaboxType) => Send(ServerServiceMsgType.OpenGachabox, gachaboxType);

    public void OpenSequenceGachaBox(GachaboxType gachaboxType) => Send(ServerServiceMsgType.OpenSequenceGachaBox, gachaboxType);

    public void GetFreeGachaboxCountdown(GachaboxType gachaboxType) => Send(ServerServiceMsgType.GetFreeGachaboxCountdown, gachaboxType);

    public void ClaimDailyMission(int missionID) => Send(ServerServiceMsgType.ClaimDailyMission, missionID);

    public void ClaimAllDailyMission() => Send(ServerServiceMsgType.ClaimAllDailyMission);

    public void ClaimAllAchievementMission() => Send(ServerServiceMsgType.ClaimAllAchievementMission);

    public void ClaimArrestMission(int missionID) => Send(ServerServiceMsgType.ClaimArrestMission, missionID);

    public void ClaimStarMission(int missionID) => Send(ServerServiceMsgType.ClaimStarMission, missionID);

    public void ClaimActivityMission(int missionID) => Send(ServerServiceMsgType.ClaimActivityMission, missionID);

    public void ClaimAchievementActivityMission(int missionID) => Send(ServerServiceMsgType.ClaimAchievementActivityMission, missionID);

    public void ClaimVipReward(int vipLevel) => Send(ServerServiceMsgType.ClaimVipReward, vipLevel);

    public void ClaimLevelChapterStarTreasure(int treasureID) => Send(ServerServiceMsgType.ClaimLevelChapterStarTreasure, treasureID);

    public void StartStoryLevel(int levelID) => Send(ServerServiceMsgType.StartStoryLevel, levelID);

    /// <summary>
    /// The message is wrapped even when it is null, so that WriteObject receives the null; a bare
    /// null would go out as an empty text.
    /// </summary>
    public void EndStoryLevel(StoryLevelEndMessage message) => Send(ServerServiceMsgType.EndStoryLevel, new Record(message));

    public void CrushStoryLevel(int levelID, int count) => Send(ServerServiceMsgType.CrushStoryLevel, levelID, count);

    public void ResetLevelChallengeCount(int levelID) => Send(ServerServiceMsgType.ResetLevelChallengeCount, levelID);

    public void StartEndlessLevel() => Send(ServerServiceMsgType.StartEndlessLevel);

    public void EndEndlessLevel(EndlessLevelEndMessage message) => Send(ServerServiceMsgType.EndEndlessLevel, new Record(message));

    public void ClaimDailyReward() => Send(ServerServiceMsgType.ClaimDailyReward);

    public void ReviveCharacter() => Send(ServerServiceMsgType.ReviveCharacter);

    public void GetLadderGroupUpState() => Send(ServerServiceMsgType.GetLadderGroupUpState);

    public void ClaimMailReward(int mailID) => Send(ServerServiceMsgType.ClaimMailReward, mailID);

    public void ClaimLadderGroupUpReward() => Send(ServerServiceMsgType.ClaimLadderGroupUpReward);

    public void RemoveItemNewFlag(ItemType itemType, string itemID) => Send(ServerServiceMsgType.RemoveItemNewFlag, itemType, itemID);

    /// <summary>
    /// Flags joined into one value travel as one number: 1 and 4 together arrive as 5.
    /// </summary>
    public void Popup(PopupCondition condition, PackageCategoryFlag packageType) => Send(ServerServiceMsgType.Popup, condition, packageType);

    public void VerifyPopupItem(PackageCategoryFlag popUpItem) => Send(ServerServiceMsgType.VerifyPopupItem, popUpItem);

    public void ClaimPackageShopItem(int id) => Send(ServerServiceMsgType.ClaimPackageShopItem, id);

    public void StartTimeGachaboxCountdown(int itemID) => Send(ServerServiceMsgType.StartTimeGachaboxCountdown, itemID);

    public void GetFreeSlotGachaboxCountDown(int itemID) => Send(ServerServiceMsgType.GetFreeSlotGachaboxCountDown, itemID);

    public void GetNormalSlotGachaboxCountDown(int itemID) => Send(ServerServiceMsgType.GetNormalSlotGachaboxCountDown, itemID);

    public void ClaimTimeGachabox(int itemID) => Send(ServerServiceMsgType.ClaimTimeGachabox, itemID);

    public void PayTimeGachabox(int itemID) => Send(ServerServiceMsgType.PayTimeGachabox, itemID);

    public void UnlockLevelChapter(int chapterID) => Send(ServerServiceMsgType.UnlockLevelChapter, chapterID);

    public void CancelBuyShopItem(int id) => Send(ServerServiceMsgType.CancelBuyShopItem, id);

    public void SetTutorialState(int state) => Send(ServerServiceMsgType.SetTutorialState, state);

    public void GetTutorialState() => Send(ServerServiceMsgType.GetTutorialState);

    /// <summary>
    /// Takes the uint case of Write, unlike SetTutorialState with its int. With the highest bit
    /// set, as in 0x80000000, the value would not fit an int.
    /// </summary>
    public void SetTriggerTutorialState(uint triggerState) => Send(ServerServiceMsgType.SetTriggerTutorialState, triggerState);

    public void GetTriggerTutorialState() => Send(ServerServiceMsgType.GetTriggerTutorialState);

    public void ViewAd(AdCategory category) => Send(ServerServiceMsgType.ViewAd, category);

    public void RedeemGift(string code) => Send(ServerServiceMsgType.RedeemGift, code);

    public void FreeStartStoryLevel(int levelID) => Send(ServerServiceMsgType.FreeStartStoryLevel, levelID);

    public void GetQuestionItem() => Send(ServerServiceMsgType.GetQuestionItem);

    /// <summary>
    /// The parameter is a plain object, so the wrapper decides how it is written: a bare string
    /// would take the text case, and a type without a case would throw. Wrapped, it goes to
    /// WriteObject whatever it is.
    /// </summary>
    public void ClaimQuestionReward(object itemModel) => Send(ServerServiceMsgType.ClaimQuestionReward, new Record(itemModel));

    public void GetQuestionOtherRewards() => Send(ServerServiceMsgType.GetQuestionOtherRewards);

    public void SelectAccessory(string itemID) => Send(ServerServiceMsgType.SelectAccessory, itemID);

    public void DischargeAccessory(AccessoryType accessoryType) => Send(ServerServiceMsgType.DischargeAccessory, accessoryType);

    public void GetLevelTutorialState() => Send(ServerServiceMsgType.GetLevelTutorialState);

    public void SetLevelTutorialState(int state) => Send(ServerServiceMsgType.SetLevelTutorialState, state);

    public void ViewAdFreeReviveCharacter() => Send(ServerServiceMsgType.ViewAdFreeReviveCharacter);

    public void ViewAdTimeGachabox(int itemID) => Send(ServerServiceMsgType.ViewAdTimeGachabox, itemID);

    public void GetViewAdCountDown() => Send(ServerServiceMsgType.GetViewAdCountDown);

    /// <summary>
    /// The arguments are gathered as objects, with numbers, flags and enums boxed, which lets Write
    /// choose by the type at run time. A request without arguments gives an empty span.
    /// </summary>
    private void Send(ServerServiceMsgType type, params ReadOnlySpan<object?> arguments)
    {
        // Each request has a buffer of its own, so send may hold on to one without the next
        // request writing into it.
        var message = new BitBuffer();
        // The id leads because it tells the reader what follows: neither a count nor type tags are
        // added here. The cast keeps 16 bits, so ids have to stay within 0 to 65535.
        message.Write((ushort)type);
        foreach (var argument in arguments) Write(message, argument);
        // Reached when all arguments are written. If Write throws, the half-filled buffer is
        // dropped, nothing is sent and the exception goes to whoever made the request.
        send(message);
    }

    private static void Write(BitBuffer message, object? argument)
    {
        switch (argument)
        {
            // A null carries no type at run time, so it is written as a text, and the reader can't
            // tell it from an empty one.
            case null: message.Write(""); break;
            case string text: message.Write(text); break;
            case bool flag: message.Write(flag); break;
            case int number: message.Write(number); break;
            case uint bits: message.Write(bits); break;
            // A boxed enum doesn't match the int or uint case, even if that is its underlying
            // type. Convert.ToInt32 gives the enums one width on the wire, whatever their own
            // size, and throws an OverflowException for a value outside the range of int.
            case Enum value: message.Write(Convert.ToInt32(value)); break;
            case Record record: message.WriteObject(record.Content); break;
            // A long or a float, for instance, ends here. A request with a new type of argument
            // needs a case above and the matching read on the other side.
            default: throw new ArgumentException($"{argument.GetType()} can't be sent", nameof(argument));
        }
    }

    /// <summary>Tells an absent record from an absent text.</summary>
    private sealed record Record(object? Content);
}
