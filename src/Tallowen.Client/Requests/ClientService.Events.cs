/*
 * Declares the events through which game replies, notices and data pushes reach the rest of the
 * client, with a public Raise method for each. The decoders of this class call a Raise method once
 * the fields of a message are read; it invokes its event at once, on the caller's thread, with the
 * same values. Nothing is stored, so a message raised while nobody listens is lost. Changing an
 * event's signature means changing its Raise method and its decoder as well.
 */
namespace Tallowen.Client.Requests;

// What is raised, and by whom it is heard.
public sealed partial class ClientService
{
    /// <summary>
    /// An event holds strong references to its subscribers, so an object with a shorter life than
    /// this service has to unsubscribe, or it stays in memory and goes on being called.
    /// </summary>
    public event Action<ServerError>? NotifyErrorEvent;

    public event Action<AccountResult, string>? ReplyCreateAccountEvent;

    /// <summary>
    /// The session id accompanies each result, a failed login included, so check the result before
    /// using the string.
    /// </summary>
    public event Action<LoginResult, string>? ReplyLoginEvent;

    public event Action<LoginResult>? ReplyLogoutEvent;

    public event Action<AccountResult>? ReplySetUsernameEvent;

    public event Action<AccountResult>? ReplySetUserIconEvent;

    /// <summary>
    /// Action gives its parameters no names; the Raise method shows that they are result, id and
    /// error text.
    /// </summary>
    public event Action<InventoryResult, int, string>? ReplyBuyShopItemEvent;

    public event Action<InventoryResult>? ReplyUsePowerUpItemEvent;

    /// <summary>
    /// Subscribers of this and the next two pushes read the fields themselves, in the order the
    /// sender wrote them. There is no result code to check first.
    /// </summary>
    public event Action<BitBuffer>? PushPlayerDataEvent;

    public event Action<BitBuffer>? PushInventoryDataEvent;

    public event Action<BitBuffer>? PushStateDataEvent;

    public event Action<InventoryResult>? ReplyUpgradePickUpItemEvent;

    public event Action<HeartResult>? ReplyBuyHeartEvent;

    public event Action<HeartResult>? ReplyBuyHeartContainerEvent;

    public event Action<HeartResult>? ReplyUseHeartEvent;

    /// <summary>
    /// The time is filled in whichever value the flag has, so look at the flag before using it.
    /// </summary>
    public event Action<bool, TimeSpan>? ReplyHeartRefillCountdownEvent;

    /// <summary>
    /// A signal without data: a subscriber that wants to show the number of hearts has to get it
    /// elsewhere.
    /// </summary>
    public event Action? NotifyHeartRefillDoneEvent;

    /// <summary>
    /// Reports the outcome only, not which item was upgraded or its new level. A subscriber that
    /// needs those has to know them from its own request or from other data.
    /// </summary>
    public event Action<InventoryResult>? ReplyUpgradeItemLevelEvent;

    public event Action<InventoryResult>? ReplyUpgradeItemStarLevelEvent;

    public event Action<InventoryResult>? ReplyUpgradeWeaponStarLevelEvent;

    public event Action<InventoryResult>? ReplyBuyItemEvent;

    public event Action<InventoryResult>? ReplySellItemEvent;

    /// <summary>
    /// The position lets a subscriber that shows several characters update the right one without
    /// remembering what it asked for.
    /// </summary>
    public event Action<SelectionResult, SelectPetPosition>? ReplySelectCharacterEvent;

    public event Action<SelectionResult, SelectPetPosition>? ReplyUnselectCharacterEvent;

    /// <summary>
    /// Carries no position, unlike the character events, so a handler for those doesn't fit here.
    /// </summary>
    public event Action<SelectionResult>? ReplySelectPetEvent;

    public event Action<SelectionResult>? ReplyDisChargePetEvent;

    public event Action<InventoryResult>? ReplyUpgradePetEvent;

    public event Action<SelectionResult>? ReplySelectWeaponEvent;

    public event Action<SelectionResult>? ReplySelectEquipmentEvent;

    public event Action<InventoryResult>? ReplyExchangeItemEvent;

    /// <summary>
    /// The reply is null when the decoder could read no object, so test it apart from the result
    /// before using its fields.
    /// </summary>
    public event Action<GachaboxResult, GachaboxReplyMessage?>? ReplyOpenGachaboxEvent;

    public event Action<GachaboxResult, SequenceGachaBoxReplyMessage?>? ReplyOpenSequenceGachaBoxEvent;

    public event Action<GachaboxResult, FreeGachaboxCountdownMessage?>? ReplyGetFreeGachaboxCountdownEvent;

    public event Action<MissionResult>? ReplyClaimDailyMissionEvent;

    /// <summary>
    /// A handler written for this event also fits the achievement one below, but not the mail or
    /// ladder rewards, whose result enums differ.
    /// </summary>
    public event Action<MissionResult, RewardReplyMessage?>? ReplyClaimAllDailyMissionEvent;

    public event Action<MissionResult, RewardReplyMessage?>? ReplyClaimAllAchievementMissionEvent;

    public event Action<MissionResult>? ReplyClaimArrestMissionEvent;

    public event Action<MissionResult>? ReplyClaimStarMissionEvent;

    public event Action<MissionResult>? ReplyClaimActivityMissionEvent;

    public event Action<MissionResult>? ReplayClaimAchievementActivityMissionEvent;

    public event Action<MissionResult>? ReplyClaimVipRewardEvent;

    /// <summary>
    /// The int is the id of the treasure, not a number of stars or rewards.
    /// </summary>
    public event Action<MissionResult, int>? ReplyClaimLevelChapterStarTreasureEvent;

    public event Action<LevelResult>? ReplyStartStoryLevelEvent;

    /// <summary>
    /// Has the same signature as the endless event, so one handler can serve both, but it can't
    /// tell from its arguments which kind of level ended.
    /// </summary>
    public event Action<LevelResult, LevelEndReplyMessage?>? ReplyEndStoryLevelEvent;

    public event Action<LevelResult, CrushLevelReplyMessage?>? ReplyCrushStoryLevelEvent;

    public event Action<LevelResult>? ReplyResetLevelChallengeCountEvent;

    public event Action<LevelResult>? ReplyStartEndlessLevelEvent;

    public event Action<LevelResult, LevelEndReplyMessage?>? ReplyEndEndlessLevelEvent;

    public event Action<DailyRewardResult, RewardReplyMessage?>? ReplyClaimDailyRewardEvent;

    /// <summary>
    /// The state is a raw int with no enum behind it, and comes with a result that should be tested
    /// first.
    /// </summary>
    public event Action<TutorialResult, int>? ReplySetTutorialStateEvent;

    public event Action<TutorialResult, int>? ReplyGetTutorialStateEvent;

    /// <summary>
    /// The amount is counted in the currency given before it, so neither value means much without
    /// the other.
    /// </summary>
    public event Action<CurrencyType, int>? NotifyPaymentErrorEvent;

    public event Action<string, int>? NotifyUseFragmentErrorEvent;

    public event Action<ReviveResult>? ReplyReviveCharacterEvent;

    /// <summary>
    /// Last group first, current group second. Both have one type, so a handler with its parameters
    /// swapped still compiles and shows a rise as a fall.
    /// </summary>
    public event Action<LadderTournamentGroup, LadderTournamentGroup>? ReplyGetLadderGroupUpStateEvent;

    /// <summary>
    /// ClientNetworkService has an event of this name whose reply is declared non-null. Here it can
    /// be null, so a handler moved over from there needs a null check.
    /// </summary>
    public event Action<MailResult, RewardReplyMessage?>? ReplyClaimMailRewardEvent;

    public event Action<LadderGroupUpResult, RewardReplyMessage?>? ReplyClaimLadderGroupUpRewardEvent;

    public event Action<RemoveItemNewFlagResult, string>? ReplyRemoveItemNewFlagEvent;

    public event Action<ReplyPopupResult, PopupReplyMessage?>? ReplyPopupEvent;

    public event Action<ReplyPopupResult, PopupReplyMessage?>? ReplyVerifyPopupItemEvent;

    public event Action<InventoryResult, int>? ReplyClaimPackageShopItemEvent;

    public event Action<GachaboxResult, int>? ReplyStartTimeGachaboxCountdownEvent;

    /// <summary>
    /// The flag tells whether a countdown is running and the TimeSpan how much is left: true with
    /// 00:10:00 means ten minutes to go. The normal slot event has the same signature, so the
    /// subscription alone says which slot is meant.
    /// </summary>
    public event Action<bool, TimeSpan>? ReplyGetFreeSlotGachaboxCountDownEvent;

    public event Action<bool, TimeSpan>? ReplyGetNormalSlotGachaboxCountDownEvent;

    public event Action<GachaboxResult, TimeGachaboxReplyMessage?>? ReplyClaimTimeGachaboxEvent;

    public event Action<GachaboxResult, int>? ReplyPayTimeGachaboxEvent;

    public event Action<LevelResult, int>? ReplyUnlockLevelChapterEvent;

    public event Action<InventoryResult, int>? ReplyCancelBuyShopItemEvent;

    public event Action<int, MissionState>? NotifyTutorialMissionStateEvent;

    public event Action? NotifyBeginGameEvent;

    /// <summary>
    /// The state is a uint here and an int in the other tutorial events, so their handlers can't be
    /// shared.
    /// </summary>
    public event Action<TutorialResult, uint>? ReplySetTriggerTutorialStateEvent;

    /// <summary>
    /// Brings the state alone; there is no TutorialResult to test first.
    /// </summary>
    public event Action<uint>? ReplyGetTriggerTutorialStateEvent;

    public event Action<ViewAdResult, ViewAdReplyMessage?>? ReplyViewAdEvent;

    public event Action<GiftResult, RewardReplyMessage?>? ReplyRedeemGiftEvent;

    /// <summary>
    /// The three question events have one signature, so subscribing a handler to the wrong one
    /// compiles without a warning.
    /// </summary>
    public event Action<PutQuestionResult, QuestionRewardReplyMessage?>? ReplyGetQuestionItemEvent;

    public event Action<PutQuestionResult, QuestionRewardReplyMessage?>? ReplyClaimQuestionRewardEvent;

    public event Action<PutQuestionResult, QuestionRewardReplyMessage?>? ReplyGetQuestionOtherRewardsEvent;

    public event Action<SelectionResult>? ReplySelectAccessoryEvent;

    public event Action<SelectionResult>? ReplyDischargeAccessoryEvent;

    public event Action<TutorialResult, int>? ReplySetLevelTutorialStateEvent;

    public event Action<TutorialResult, int>? ReplyGetLevelTutorialStateEvent;

    public event Action<GachaboxResult>? ReplyViewAdTimeGachaboxEvent;

    /// <summary>
    /// Gives a flag but no remaining time, unlike the other countdown events.
    /// </summary>
    public event Action<bool>? ReplyGetViewAdCountDownEvent;

    /// <summary>
    /// ?.Invoke reads the event once, so a subscriber that leaves between the null check and the
    /// call can't cause a NullReferenceException. With nobody subscribed the call does nothing.
    /// </summary>
    public void RaiseNotifyErrorEvent(ServerError error) => NotifyErrorEvent?.Invoke(error);

    public void RaiseReplyCreateAccountEvent(AccountResult result, string uid) => ReplyCreateAccountEvent?.Invoke(result, uid);

    /// <summary>
    /// An exception thrown by a subscriber passes through here to the decoder and on to whoever ran
    /// it, and the remaining subscribers aren't called.
    /// </summary>
    public void RaiseReplyLoginEvent(LoginResult result, string sessionId) => ReplyLoginEvent?.Invoke(result, sessionId);

    public void RaiseReplyLogoutEvent(LoginResult result) => ReplyLogoutEvent?.Invoke(result);

    public void RaiseReplySetUsernameEvent(AccountResult result) => ReplySetUsernameEvent?.Invoke(result);

    public void RaiseReplySetUserIconEvent(AccountResult result) => ReplySetUserIconEvent?.Invoke(result);

    /// <summary>
    /// Passes the text on whatever the result is; nothing here checks that the two agree.
    /// </summary>
    public void RaiseReplyBuyShopItemEvent(InventoryResult result, int id, string error) => ReplyBuyShopItemEvent?.Invoke(result, id, error);

    public void RaiseReplyUsePowerUpItemEvent(InventoryResult result) => ReplyUsePowerUpItemEvent?.Invoke(result);

    /// <summary>
    /// Returns only when the subscribers have returned, so they read while the caller still has the
    /// buffer in hand. A handler that leaves work for later should take the values out first.
    /// </summary>
    public void RaisePushPlayerDataEvent(BitBuffer buffer) => PushPlayerDataEvent?.Invoke(buffer);

    public void RaisePushInventoryDataEvent(BitBuffer buffer) => PushInventoryDataEvent?.Invoke(buffer);

    public void RaisePushStateDataEvent(BitBuffer buffer) => PushStateDataEvent?.Invoke(buffer);

    public void RaiseReplyUpgradePickUpItemEvent(InventoryResult result) => ReplyUpgradePickUpItemEvent?.Invoke(result);

    public void RaiseReplyBuyHeartEvent(HeartResult result) => ReplyBuyHeartEvent?.Invoke(result);

    public void RaiseReplyBuyHeartContainerEvent(HeartResult result) => ReplyBuyHeartContainerEvent?.Invoke(result);

    public void RaiseReplyUseHeartEvent(HeartResult result) => ReplyUseHeartEvent?.Invoke(result);

    public void RaiseReplyHeartRefillCountdownEvent(bool result, TimeSpan timeSpan) => ReplyHeartRefillCountdownEvent?.Invoke(result, timeSpan);

    public void RaiseNotifyHeartRefillDoneEvent() => NotifyHeartRefillDoneEvent?.Invoke();

    public void RaiseReplyUpgradeItemLevelEvent(InventoryResult result) => ReplyUpgradeItemLevelEvent?.Invoke(result);

    public void RaiseReplyUpgradeItemStarLevelEvent(InventoryResult result) => ReplyUpgradeItemStarLevelEvent?.Invoke(result);

    public void RaiseReplyUpgradeWeaponStarLevelEvent(InventoryResult result) => ReplyUpgradeWeaponStarLevelEvent?.Invoke(result);

    public void RaiseReplyBuyItemEvent(InventoryResult result) => ReplyBuyItemEvent?.Invoke(result);

    public void RaiseReplySellItemEvent(InventoryResult result) => ReplySellItemEvent?.Invoke(result);

    public void RaiseReplySelectCharacterEvent(SelectionResult result, SelectPetPosition slot) => ReplySelectCharacterEvent?.Invoke(result, slot);

    public void RaiseReplyUnselectCharacterEvent(SelectionResult result, SelectPetPosition slot) => ReplyUnselectCharacterEvent?.Invoke(result, slot);

    public void RaiseReplySelectPetEvent(SelectionResult result) => ReplySelectPetEvent?.Invoke(result);

    public void RaiseReplyDisChargePetEvent(SelectionResult result) => ReplyDisChargePetEvent?.Invoke(result);

    public void RaiseReplyUpgradePetEvent(InventoryResult result) => ReplyUpgradePetEvent?.Invoke(result);

    public void RaiseReplySelectWeaponEvent(SelectionResult result) => ReplySelectWeaponEvent?.Invoke(result);

    public void RaiseReplySelectEquipmentEvent(SelectionResult result) => ReplySelectEquipmentEvent?.Invoke(result);

    public void RaiseReplyExchangeItemEvent(InventoryResult result) => ReplyExchangeItemEvent?.Invoke(result);

    /// <summary>
    /// A null reply is allowed, so a caller can raise a failed result without making up an object
    /// for it.
    /// </summary>
    public void RaiseReplyOpenGachaboxEvent(GachaboxResult result, GachaboxReplyMessage? reply) => ReplyOpenGachaboxEvent?.Invoke(result, reply);

    public void RaiseReplyOpenSequenceGachaBoxEvent(GachaboxResult result, SequenceGachaBoxReplyMessage? reply) =>
        ReplyOpenSequenceGachaBoxEvent?.Invoke(result, reply);

    public void RaiseReplyGetFreeGachaboxCountdownEvent(GachaboxResult result, FreeGachaboxCountdownMessage? reply) =>
        ReplyGetFreeGachaboxCountdownEvent?.Invoke(result, reply);

    public void RaiseReplyClaimDailyMissionEvent(MissionResult result) => ReplyClaimDailyMissionEvent?.Invoke(result);

    public void RaiseReplyClaimAllDailyMissionEvent(MissionResult result, RewardReplyMessage? reply) => ReplyClaimAllDailyMissionEvent?.Invoke(result, reply);

    public void RaiseReplyClaimAllAchievementMissionEvent(MissionResult result, RewardReplyMessage? reply) =>
        ReplyClaimAllAchievementMissionEvent?.Invoke(result, reply);

    public void RaiseReplyClaimArrestMissionEvent(MissionResult result) => ReplyClaimArrestMissionEvent?.Invoke(result);

    public void RaiseReplyClaimStarMissionEvent(MissionResult result) => ReplyClaimStarMissionEvent?.Invoke(result);

    public void RaiseReplyClaimActivityMissionEvent(MissionResult result) => ReplyClaimActivityMissionEvent?.Invoke(result);

    public void RaiseReplayClaimAchievementActivityMissionEvent(MissionResult result) => ReplayClaimAchievementActivityMissionEvent?.Invoke(result);

    public void RaiseReplyClaimVipRewardEvent(MissionResult result) => ReplyClaimVipRewardEvent?.Invoke(result);

    /// <summary>
    /// The id is forwarded without a range or existence check; a subscriber that looks the treasure
    /// up has to cope with an unknown one.
    /// </summary>
    public void RaiseReplyClaimLevelChapterStarTreasureEvent(MissionResult result, int treasureID) =>
        ReplyClaimLevelChapterStarTreasureEvent?.Invoke(result, treasureID);

    public void RaiseReplyStartStoryLevelEvent(LevelResult result) => ReplyStartStoryLevelEvent?.Invoke(result);

    public void RaiseReplyEndStoryLevelEvent(LevelResult result, LevelEndReplyMessage? reply) => ReplyEndStoryLevelEvent?.Invoke(result, reply);

    public void RaiseReplyCrushStoryLevelEvent(LevelResult result, CrushLevelReplyMessage? reply) => ReplyCrushStoryLevelEvent?.Invoke(result, reply);

    public void RaiseReplyResetLevelChallengeCountEvent(LevelResult result) => ReplyResetLevelChallengeCountEvent?.Invoke(result);

    public void RaiseReplyStartEndlessLevelEvent(LevelResult result) => ReplyStartEndlessLevelEvent?.Invoke(result);

    public void RaiseReplyEndEndlessLevelEvent(LevelResult result, LevelEndReplyMessage? reply) => ReplyEndEndlessLevelEvent?.Invoke(result, reply);

    public void RaiseReplyClaimDailyRewardEvent(DailyRewardResult result, RewardReplyMessage? reply) => ReplyClaimDailyRewardEvent?.Invoke(result, reply);

    /// <summary>
    /// The state isn't kept in this class, so a subscriber that needs it again later has to store
    /// it.
    /// </summary>
    public void RaiseReplySetTutorialStateEvent(TutorialResult result, int state) => ReplySetTutorialStateEvent?.Invoke(result, state);

    public void RaiseReplyGetTutorialStateEvent(TutorialResult result, int state) => ReplyGetTutorialStateEvent?.Invoke(result, state);

    public void RaiseNotifyPaymentErrorEvent(CurrencyType currency, int amount) => NotifyPaymentErrorEvent?.Invoke(currency, amount);

    public void RaiseNotifyUseFragmentErrorEvent(string fragmentID, int amount) => NotifyUseFragmentErrorEvent?.Invoke(fragmentID, amount);

    public void RaiseReplyReviveCharacterEvent(ReviveResult result) => ReplyReviveCharacterEvent?.Invoke(result);

    /// <summary>
    /// The groups aren't compared, so the event is raised for last 2 and current 2 as well. It is
    /// up to the subscriber to decide whether the group has changed.
    /// </summary>
    public void RaiseReplyGetLadderGroupUpStateEvent(LadderTournamentGroup last, LadderTournamentGroup current) =>
        ReplyGetLadderGroupUpStateEvent?.Invoke(last, current);

    public void RaiseReplyClaimMailRewardEvent(MailResult result, RewardReplyMessage? reply) => ReplyClaimMailRewardEvent?.Invoke(result, reply);

    public void RaiseReplyClaimLadderGroupUpRewardEvent(LadderGroupUpResult result, RewardReplyMessage? reply) =>
        ReplyClaimLadderGroupUpRewardEvent?.Invoke(result, reply);

    public void RaiseReplyRemoveItemNewFlagEvent(RemoveItemNewFlagResult result, string itemID) => ReplyRemoveItemNewFlagEvent?.Invoke(result, itemID);

    public void RaiseReplyPopupEvent(ReplyPopupResult result, PopupReplyMessage? reply) => ReplyPopupEvent?.Invoke(result, reply);

    public void RaiseReplyVerifyPopupItemEvent(ReplyPopupResult result, PopupReplyMessage? reply) => ReplyVerifyPopupItemEvent?.Invoke(result, reply);

    public void RaiseReplyClaimPackageShopItemEvent(InventoryResult result, int id) => ReplyClaimPackageShopItemEvent?.Invoke(result, id);

    public void RaiseReplyStartTimeGachaboxCountdownEvent(GachaboxResult result, int itemID) => ReplyStartTimeGachaboxCountdownEvent?.Invoke(result, itemID);

    /// <summary>
    /// Raised once per call, not once per second. A subscriber that shows a ticking clock has to
    /// count down from remainTime itself.
    /// </summary>
    public void RaiseReplyGetFreeSlotGachaboxCountDownEvent(bool isCountDown, TimeSpan remainTime) =>
        ReplyGetFreeSlotGachaboxCountDownEvent?.Invoke(isCountDown, remainTime);

    public void RaiseReplyGetNormalSlotGachaboxCountDownEvent(bool isCountDown, TimeSpan remainTime) =>
        ReplyGetNormalSlotGachaboxCountDownEvent?.Invoke(isCountDown, remainTime);

    public void RaiseReplyClaimTimeGachaboxEvent(GachaboxResult result, TimeGachaboxReplyMessage? replyMsg) =>
        ReplyClaimTimeGachaboxEvent?.Invoke(result, replyMsg);

    public void RaiseReplyPayTimeGachaboxEvent(GachaboxResult result, int itemID) => ReplyPayTimeGachaboxEvent?.Invoke(result, itemID);

    public void RaiseReplyUnlockLevelChapterEvent(LevelResult result, int chapterID) => ReplyUnlockLevelChapterEvent?.Invoke(result, chapterID);

    public void RaiseReplyCancelBuyShopItemEvent(InventoryResult result, int id) => ReplyCancelBuyShopItemEvent?.Invoke(result, id);

    /// <summary>
    /// Keep the id before the state here, in the event and in the decoder.
    /// </summary>
    public void RaiseNotifyTutorialMissionStateEvent(int missionID, MissionState state) => NotifyTutorialMissionStateEvent?.Invoke(missionID, state);

    public void RaiseNotifyBeginGameEvent() => NotifyBeginGameEvent?.Invoke();

    /// <summary>
    /// The value goes through as it came: no bit of it is tested, set or merged with an earlier
    /// state.
    /// </summary>
    public void RaiseReplySetTriggerTutorialStateEvent(TutorialResult result, uint triggerState) =>
        ReplySetTriggerTutorialStateEvent?.Invoke(result, triggerState);

    public void RaiseReplyGetTriggerTutorialStateEvent(uint triggerState) => ReplyGetTriggerTutorialStateEvent?.Invoke(triggerState);

    public void RaiseReplyViewAdEvent(ViewAdResult result, ViewAdReplyMessage? replyMsg) => ReplyViewAdEvent?.Invoke(result, replyMsg);

    /// <summary>
    /// A separate event from the one of the same name in ClientNetworkService; raising this one
    /// doesn't reach subscribers of the other.
    /// </summary>
    public void RaiseReplyRedeemGiftEvent(GiftResult result, RewardReplyMessage? reply) => ReplyRedeemGiftEvent?.Invoke(result, reply);

    public void RaiseReplyGetQuestionItemEvent(PutQuestionResult result, QuestionRewardReplyMessage? reply) => ReplyGetQuestionItemEvent?.Invoke(result, reply);

    public void RaiseReplyClaimQuestionRewardEvent(PutQuestionResult result, QuestionRewardReplyMessage? reply) =>
        ReplyClaimQuestionRewardEvent?.Invoke(result, reply);

    public void RaiseReplyGetQuestionOtherRewardsEvent(PutQuestionResult result, QuestionRewardReplyMessage? reply) =>
        ReplyGetQuestionOtherRewardsEvent?.Invoke(result, reply);

    public void RaiseReplySelectAccessoryEvent(SelectionResult result) => ReplySelectAccessoryEvent?.Invoke(result);

    public void RaiseReplyDischargeAccessoryEvent(SelectionResult result) => ReplyDischargeAccessoryEvent?.Invoke(result);

    /// <summary>
    /// The level tutorial has its own pair of events with the same types as the general tutorial
    /// state, so passing this state to the wrong Raise method would go unnoticed by the compiler.
    /// </summary>
    public void RaiseReplySetLevelTutorialStateEvent(TutorialResult result, int state) => ReplySetLevelTutorialStateEvent?.Invoke(result, state);

    public void RaiseReplyGetLevelTutorialStateEvent(TutorialResult result, int state) => ReplyGetLevelTutorialStateEvent?.Invoke(result, state);

    public void RaiseReplyViewAdTimeGachaboxEvent(GachaboxResult result) => ReplyViewAdTimeGachaboxEvent?.Invoke(result);

    /// <summary>
    /// False raises the event just as true does, so subscribers have to look at the value and not
    /// take the call itself for a yes.
    /// </summary>
    public void RaiseReplyGetViewAdCountDownEvent(bool result) => ReplyGetViewAdCountDownEvent?.Invoke(result);
}
