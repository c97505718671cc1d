/*
 * Forms the outgoing side of the rules: each method reports one outcome and returns nothing, so
 * the caller learns nothing back from the game. Replies mostly start with a result code, followed
 * by an id or a message where the code is not enough. Pushes hand over a document as a buffer, and
 * notifications carry no result code because they answer no particular request. Many methods have
 * the same parameter types, so the method called is what tells the requests apart.
 */
namespace Tallowen.Server;

/// <summary>
/// Where the rules tell the game what came of its requests: replies, pushes of changed documents and notifications.
/// A reply message is null when the request was refused.
/// </summary>
public interface IClientService
{
    /// <summary>
    /// Carries just the error, so a listener cannot tell from it which request was concerned.
    /// </summary>
    void RaiseNotifyErrorEvent(ServerError error);

    void RaiseReplyCreateAccountEvent(AccountResult result, string uid);

    /// <summary>
    /// The session id is not nullable, so a refused login has to pass a string as well; go by the
    /// result.
    /// </summary>
    void RaiseReplyLoginEvent(LoginResult result, string sessionId);

    void RaiseReplyLogoutEvent(LoginResult result);

    void RaiseReplySetUsernameEvent(AccountResult result);

    void RaiseReplySetUserIconEvent(AccountResult result);

    /// <summary>
    /// The id says which shop item is meant, so replies to several purchases can be matched.
    /// Claiming and cancelling report the same kind of id.
    /// </summary>
    void RaiseReplyBuyShopItemEvent(InventoryResult result, int id, string error);

    void RaiseReplyUsePowerUpItemEvent(InventoryResult result);

    /// <summary>
    /// The three pushes match the three values of DocumentKind, one method for each document.
    /// </summary>
    void RaisePushPlayerDataEvent(BitBuffer buffer);

    void RaisePushInventoryDataEvent(BitBuffer buffer);

    void RaisePushStateDataEvent(BitBuffer buffer);

    void RaiseReplyUpgradePickUpItemEvent(InventoryResult result);

    void RaiseReplyBuyHeartEvent(HeartResult result);

    void RaiseReplyBuyHeartContainerEvent(HeartResult result);

    void RaiseReplyUseHeartEvent(HeartResult result);

    /// <summary>
    /// A bool and a time take the place of a result code here; look at the bool before using the
    /// time.
    /// </summary>
    void RaiseReplyHeartRefillCountdownEvent(bool result, TimeSpan timeSpan);

    void RaiseNotifyHeartRefillDoneEvent();

    void RaiseReplyUpgradeItemLevelEvent(InventoryResult result);

    void RaiseReplyUpgradeItemStarLevelEvent(InventoryResult result);

    void RaiseReplyUpgradeWeaponStarLevelEvent(InventoryResult result);

    void RaiseReplyBuyItemEvent(InventoryResult result);

    void RaiseReplySellItemEvent(InventoryResult result);

    /// <summary>
    /// The slot is passed back so that the game knows which position the answer is for; the pet
    /// replies have none.
    /// </summary>
    void RaiseReplySelectCharacterEvent(SelectionResult result, SelectPetPosition slot);

    void RaiseReplyUnselectCharacterEvent(SelectionResult result, SelectPetPosition slot);

    void RaiseReplySelectPetEvent(SelectionResult result);

    void RaiseReplyDisChargePetEvent(SelectionResult result);

    void RaiseReplyUpgradePetEvent(InventoryResult result);

    void RaiseReplySelectWeaponEvent(SelectionResult result);

    void RaiseReplySelectEquipmentEvent(SelectionResult result);

    void RaiseReplyExchangeItemEvent(InventoryResult result);

    /// <summary>
    /// Check the reply for null before reading it; the same holds for every nullable message below.
    /// </summary>
    void RaiseReplyOpenGachaboxEvent(GachaboxResult result, GachaboxReplyMessage? reply);

    void RaiseReplyOpenSequenceGachaBoxEvent(GachaboxResult result, SequenceGachaBoxReplyMessage? reply);

    void RaiseReplyGetFreeGachaboxCountdownEvent(GachaboxResult result, FreeGachaboxCountdownMessage? reply);

    /// <summary>
    /// Claiming one mission reports just the result, while claiming all of them also brings a
    /// message with the rewards.
    /// </summary>
    void RaiseReplyClaimDailyMissionEvent(MissionResult result);

    void RaiseReplyClaimAllDailyMissionEvent(MissionResult result, RewardReplyMessage? reply);

    void RaiseReplyClaimAllAchievementMissionEvent(MissionResult result, RewardReplyMessage? reply);

    void RaiseReplyClaimArrestMissionEvent(MissionResult result);

    void RaiseReplyClaimStarMissionEvent(MissionResult result);

    void RaiseReplyClaimActivityMissionEvent(MissionResult result);

    void RaiseReplayClaimAchievementActivityMissionEvent(MissionResult result);

    void RaiseReplyClaimVipRewardEvent(MissionResult result);

    void RaiseReplyClaimLevelChapterStarTreasureEvent(MissionResult result, int treasureID);

    void RaiseReplyStartStoryLevelEvent(LevelResult result);

    /// <summary>
    /// Start and end are separate replies: the start has a result alone, the end adds the message
    /// about the finished level.
    /// </summary>
    void RaiseReplyEndStoryLevelEvent(LevelResult result, LevelEndReplyMessage? reply);

    void RaiseReplyCrushStoryLevelEvent(LevelResult result, CrushLevelReplyMessage? reply);

    void RaiseReplyResetLevelChallengeCountEvent(LevelResult result);

    void RaiseReplyStartEndlessLevelEvent(LevelResult result);

    void RaiseReplyEndEndlessLevelEvent(LevelResult result, LevelEndReplyMessage? reply);

    void RaiseReplyClaimDailyRewardEvent(DailyRewardResult result, RewardReplyMessage? reply);

    /// <summary>
    /// The tutorial state is a plain int that travels with a result. Level tutorials use the same
    /// shape through methods of their own, so the two must not be mixed up.
    /// </summary>
    void RaiseReplySetTutorialStateEvent(TutorialResult result, int state);

    void RaiseReplyGetTutorialStateEvent(TutorialResult result, int state);

    /// <summary>
    /// Names the currency and amount concerned, which a bare result code could not tell.
    /// </summary>
    void RaiseNotifyPaymentErrorEvent(CurrencyType currency, int amount);

    void RaiseNotifyUseFragmentErrorEvent(string fragmentID, int amount);

    void RaiseReplyReviveCharacterEvent(ReviveResult result);

    /// <summary>
    /// There is no result; a listener has to compare the last group with the current one to see
    /// whether it changed.
    /// </summary>
    void RaiseReplyGetLadderGroupUpStateEvent(LadderTournamentGroup last, LadderTournamentGroup current);

    void RaiseReplyClaimMailRewardEvent(MailResult result, RewardReplyMessage? reply);

    void RaiseReplyClaimLadderGroupUpRewardEvent(LadderGroupUpResult result, RewardReplyMessage? reply);

    void RaiseReplyRemoveItemNewFlagEvent(RemoveItemNewFlagResult result, string itemID);

    void RaiseReplyPopupEvent(ReplyPopupResult result, PopupReplyMessage? reply);

    /// <summary>
    /// Has the same parameters as the popup reply above, so a mix-up of the two would still
    /// compile.
    /// </summary>
    void RaiseReplyVerifyPopupItemEvent(ReplyPopupResult result, PopupReplyMessage? reply);

    void RaiseReplyClaimPackageShopItemEvent(InventoryResult result, int id);

    void RaiseReplyStartTimeGachaboxCountdownEvent(GachaboxResult result, int itemID);

    /// <summary>
    /// The free and the normal slot have a method each, because the parameters do not say which
    /// slot is meant.
    /// </summary>
    void RaiseReplyGetFreeSlotGachaboxCountDownEvent(bool isCountDown, TimeSpan remainTime);

    void RaiseReplyGetNormalSlotGachaboxCountDownEvent(bool isCountDown, TimeSpan remainTime);

    void RaiseReplyClaimTimeGachaboxEvent(GachaboxResult result, TimeGachaboxReplyMessage? replyMsg);

    void RaiseReplyPayTimeGachaboxEvent(GachaboxResult result, int itemID);

    void RaiseReplyUnlockLevelChapterEvent(LevelResult result, int chapterID);

    void RaiseReplyCancelBuyShopItemEvent(InventoryResult result, int id);

    void RaiseNotifyTutorialMissionStateEvent(int missionID, MissionState state);

    void RaiseNotifyBeginGameEvent();

    /// <summary>
    /// The trigger state is a uint, unlike the int of the other tutorial states, and its getter
    /// below reports no result.
    /// </summary>
    void RaiseReplySetTriggerTutorialStateEvent(TutorialResult result, uint triggerState);

    void RaiseReplyGetTriggerTutorialStateEvent(uint triggerState);

    void RaiseReplyViewAdEvent(ViewAdResult result, ViewAdReplyMessage? replyMsg);

    void RaiseReplyRedeemGiftEvent(GiftResult result, RewardReplyMessage? reply);

    /// <summary>
    /// The three question replies share their result and message types; only the method shows
    /// whether an item, its reward or the other rewards are meant.
    /// </summary>
    void RaiseReplyGetQuestionItemEvent(PutQuestionResult result, QuestionRewardReplyMessage? reply);

    void RaiseReplyClaimQuestionRewardEvent(PutQuestionResult result, QuestionRewardReplyMessage? reply);

    void RaiseReplyGetQuestionOtherRewardsEvent(PutQuestionResult result, QuestionRewardReplyMessage? reply);

    void RaiseReplySelectAccessoryEvent(SelectionResult result);

    void RaiseReplyDischargeAccessoryEvent(SelectionResult result);

    void RaiseReplySetLevelTutorialStateEvent(TutorialResult result, int state);

    void RaiseReplyGetLevelTutorialStateEvent(TutorialResult result, int state);

    void RaiseReplyViewAdTimeGachaboxEvent(GachaboxResult result);

    /// <summary>
    /// Brings a bool but no remaining time, unlike the countdowns of the gachabox slots.
    /// </summary>
    void RaiseReplyGetViewAdCountDownEvent(bool result);
}
