/*
 * Fills the decoder table for game messages such as shop, heart, gachabox, mission, level and
 * tutorial replies. RegisterHandlers pairs each message type with a lambda that reads the fields
 * from the buffer and passes them to a Raise method of this class, which invokes the event. The
 * reads are the message format: the sender has to write the same types in the same order. The
 * table must be filled before messages are handled, since an id has no decoder until then.
 */
namespace Tallowen.Client.Requests;

// How each of them is read when it comes over the network: its arguments in order.
public sealed partial class ClientService
{
    /// <summary>
    /// The order of the entries carries no meaning, as each belongs to its own id, but the order of
    /// the reads inside a lambda does. Nothing is read now; the lambdas run when a message arrives.
    /// </summary>
    private void RegisterHandlers()
    {
        // Enums travel as 32-bit ints. The cast accepts any number, so a value the client's enum
        // doesn't define arrives at subscribers unnamed, and a switch over it needs a default
        // case.
        RegisterHandler(ClientServiceMsgType.NotifyError, m => RaiseNotifyErrorEvent((ServerError)m.ReadInt32()));
        RegisterHandler(ClientServiceMsgType.ReplyCreateAccount, m => RaiseReplyCreateAccountEvent((AccountResult)m.ReadInt32(), m.ReadString()));
        // Unlike the login reply of ClientNetworkService, this one has a string after the result,
        // passed on as the session id. The two services have their own message enums and tables,
        // so equal names don't mean equal layouts.
        RegisterHandler(ClientServiceMsgType.ReplyLogin, m => RaiseReplyLoginEvent((LoginResult)m.ReadInt32(), m.ReadString()));
        RegisterHandler(ClientServiceMsgType.ReplyLogout, m => RaiseReplyLogoutEvent((LoginResult)m.ReadInt32()));
        RegisterHandler(ClientServiceMsgType.ReplySetUsername, m => RaiseReplySetUsernameEvent((AccountResult)m.ReadInt32()));
        RegisterHandler(ClientServiceMsgType.ReplySetUserIcon, m => RaiseReplySetUserIconEvent((AccountResult)m.ReadInt32()));
        // Three fields: result, id and error text. A message holding 1, 25 and a text is raised as
        // (InventoryResult)1, 25 and that text. The string is read whatever the result, so the
        // sender has to write it on success too.
        RegisterHandler(ClientServiceMsgType.ReplyBuyShopItem, m => RaiseReplyBuyShopItemEvent((InventoryResult)m.ReadInt32(), m.ReadInt32(), m.ReadString()));
        RegisterHandler(ClientServiceMsgType.ReplyUsePowerUpItem, m => RaiseReplyUsePowerUpItemEvent((InventoryResult)m.ReadInt32()));
        // Player, inventory and state pushes are handed on as they came, and the event's
        // subscriber does the reads. With no subscriber the contents are dropped.
        RegisterHandler(ClientServiceMsgType.PushPlayerData, m => RaisePushPlayerDataEvent(m));
        RegisterHandler(ClientServiceMsgType.PushInventoryData, m => RaisePushInventoryDataEvent(m));
        RegisterHandler(ClientServiceMsgType.PushStateData, m => RaisePushStateDataEvent(m));
        RegisterHandler(ClientServiceMsgType.ReplyUpgradePickUpItem, m => RaiseReplyUpgradePickUpItemEvent((InventoryResult)m.ReadInt32()));
        RegisterHandler(ClientServiceMsgType.ReplyBuyHeart, m => RaiseReplyBuyHeartEvent((HeartResult)m.ReadInt32()));
        RegisterHandler(ClientServiceMsgType.ReplyBuyHeartContainer, m => RaiseReplyBuyHeartContainerEvent((HeartResult)m.ReadInt32()));
        RegisterHandler(ClientServiceMsgType.ReplyUseHeart, m => RaiseReplyUseHeartEvent((HeartResult)m.ReadInt32()));
        // A flag and then a TimeSpan, with no result enum. The time is read even if the flag is
        // false, so it has to be in the message either way.
        RegisterHandler(ClientServiceMsgType.ReplyHeartRefillCountdown, m => RaiseReplyHeartRefillCountdownEvent(m.ReadBoolean(), m.ReadTimeSpan()));
        RegisterHandler(ClientServiceMsgType.NotifyHeartRefillDone, _ => RaiseNotifyHeartRefillDoneEvent());
        RegisterHandler(ClientServiceMsgType.ReplyUpgradeItemLevel, m => RaiseReplyUpgradeItemLevelEvent((InventoryResult)m.ReadInt32()));
        RegisterHandler(ClientServiceMsgType.ReplyUpgradeItemStarLevel, m => RaiseReplyUpgradeItemStarLevelEvent((InventoryResult)m.ReadInt32()));
        RegisterHandler(ClientServiceMsgType.ReplyUpgradeWeaponStarLevel, m => RaiseReplyUpgradeWeaponStarLevelEvent((InventoryResult)m.ReadInt32()));
        RegisterHandler(ClientServiceMsgType.ReplyBuyItem, m => RaiseReplyBuyItemEvent((InventoryResult)m.ReadInt32()));
        RegisterHandler(ClientServiceMsgType.ReplySellItem, m => RaiseReplySellItemEvent((InventoryResult)m.ReadInt32()));
        // The second int is the position the answer concerns. Both fields are plain ints in the
        // buffer, so a sender that wrote the position first would cause no read error, only wrong
        // values.
        RegisterHandler(
            ClientServiceMsgType.ReplySelectCharacter,
            m => RaiseReplySelectCharacterEvent((SelectionResult)m.ReadInt32(), (SelectPetPosition)m.ReadInt32()));
        RegisterHandler(
            ClientServiceMsgType.ReplyUnselectCharacter,
            m => RaiseReplyUnselectCharacterEvent((SelectionResult)m.ReadInt32(), (SelectPetPosition)m.ReadInt32()));
        RegisterHandler(ClientServiceMsgType.ReplySelectPet, m => RaiseReplySelectPetEvent((SelectionResult)m.ReadInt32()));
        RegisterHandler(ClientServiceMsgType.ReplyDisChargePet, m => RaiseReplyDisChargePetEvent((SelectionResult)m.ReadInt32()));
        RegisterHandler(ClientServiceMsgType.ReplyUpgradePet, m => RaiseReplyUpgradePetEvent((InventoryResult)m.ReadInt32()));
        RegisterHandler(ClientServiceMsgType.ReplySelectWeapon, m => RaiseReplySelectWeaponEvent((SelectionResult)m.ReadInt32()));
        RegisterHandler(ClientServiceMsgType.ReplySelectEquipment, m => RaiseReplySelectEquipmentEvent((SelectionResult)m.ReadInt32()));
        RegisterHandler(ClientServiceMsgType.ReplyExchangeItem, m => RaiseReplyExchangeItemEvent((InventoryResult)m.ReadInt32()));
        // ReadObject may return null, and here the null is passed on, whereas ClientNetworkService
        // puts a new message in its place. The events of such replies declare the object nullable
        // for this reason.
        RegisterHandler(
            ClientServiceMsgType.ReplyOpenGachabox,
            m => RaiseReplyOpenGachaboxEvent((GachaboxResult)m.ReadInt32(), m.ReadObject<GachaboxReplyMessage>()));
        RegisterHandler(
            ClientServiceMsgType.ReplyOpenSequenceGachaBox,
            m => RaiseReplyOpenSequenceGachaBoxEvent((GachaboxResult)m.ReadInt32(), m.ReadObject<SequenceGachaBoxReplyMessage>()));
        RegisterHandler(
            ClientServiceMsgType.ReplyGetFreeGachaboxCountdown,
            m => RaiseReplyGetFreeGachaboxCountdownEvent((GachaboxResult)m.ReadInt32(), m.ReadObject<FreeGachaboxCountdownMessage>()));
        RegisterHandler(ClientServiceMsgType.ReplyClaimDailyMission, m => RaiseReplyClaimDailyMissionEvent((MissionResult)m.ReadInt32()));
        // Claiming one daily mission is answered with a result alone; claiming all of them adds an
        // object with the rewards, so the two messages can't share a decoder.
        RegisterHandler(
            ClientServiceMsgType.ReplyClaimAllDailyMission,
            m => RaiseReplyClaimAllDailyMissionEvent((MissionResult)m.ReadInt32(), m.ReadObject<RewardReplyMessage>()));
        RegisterHandler(
            ClientServiceMsgType.ReplyClaimAllAchievementMission,
            m => RaiseReplyClaimAllAchievementMissionEvent((MissionResult)m.ReadInt32(), m.ReadObject<RewardReplyMessage>()));
        RegisterHandler(ClientServiceMsgType.ReplyClaimArrestMission, m => RaiseReplyClaimArrestMissionEvent((MissionResult)m.ReadInt32()));
        RegisterHandler(ClientServiceMsgType.ReplyClaimStarMission, m => RaiseReplyClaimStarMissionEvent((MissionResult)m.ReadInt32()));
        RegisterHandler(ClientServiceMsgType.ReplyClaimActivityMission, m => RaiseReplyClaimActivityMissionEvent((MissionResult)m.ReadInt32()));
        // This id begins with Replay, and so do its Raise method and its event; a search for Reply
        // won't find them.
        RegisterHandler(
            ClientServiceMsgType.ReplayClaimAchievementActivityMission,
            m => RaiseReplayClaimAchievementActivityMissionEvent((MissionResult)m.ReadInt32()));
        RegisterHandler(ClientServiceMsgType.ReplyClaimVipReward, m => RaiseReplyClaimVipRewardEvent((MissionResult)m.ReadInt32()));
        // The int after the result is the treasure id, which tells the subscriber which claim was
        // answered.
        RegisterHandler(
            ClientServiceMsgType.ReplyClaimLevelChapterStarTreasure,
            m => RaiseReplyClaimLevelChapterStarTreasureEvent((MissionResult)m.ReadInt32(), m.ReadInt32()));
        RegisterHandler(ClientServiceMsgType.ReplyStartStoryLevel, m => RaiseReplyStartStoryLevelEvent((LevelResult)m.ReadInt32()));
        // Story and endless levels end with the same LevelEndReplyMessage under separate ids, so a
        // change to how that message is written affects both.
        RegisterHandler(
            ClientServiceMsgType.ReplyEndStoryLevel,
            m => RaiseReplyEndStoryLevelEvent((LevelResult)m.ReadInt32(), m.ReadObject<LevelEndReplyMessage>()));
        RegisterHandler(
            ClientServiceMsgType.ReplyCrushStoryLevel,
            m => RaiseReplyCrushStoryLevelEvent((LevelResult)m.ReadInt32(), m.ReadObject<CrushLevelReplyMessage>()));
        RegisterHandler(ClientServiceMsgType.ReplyResetLevelChallengeCount, m => RaiseReplyResetLevelChallengeCountEvent((LevelResult)m.ReadInt32()));
        RegisterHandler(ClientServiceMsgType.ReplyStartEndlessLevel, m => RaiseReplyStartEndlessLevelEvent((LevelResult)m.ReadInt32()));
        RegisterHandler(
            ClientServiceMsgType.ReplyEndEndlessLevel,
            m => RaiseReplyEndEndlessLevelEvent((LevelResult)m.ReadInt32(), m.ReadObject<LevelEndReplyMessage>()));
        // RewardReplyMessage is also the payload of the mail, ladder, gift and claim-all replies.
        // A new field in it changes those messages together.
        RegisterHandler(
            ClientServiceMsgType.ReplyClaimDailyReward,
            m => RaiseReplyClaimDailyRewardEvent((DailyRewardResult)m.ReadInt32(), m.ReadObject<RewardReplyMessage>()));
        // The Set and Get replies have the same layout, a result and a 32-bit state, so the id
        // alone decides which event is raised.
        RegisterHandler(ClientServiceMsgType.ReplySetTutorialState, m => RaiseReplySetTutorialStateEvent((TutorialResult)m.ReadInt32(), m.ReadInt32()));
        RegisterHandler(ClientServiceMsgType.ReplyGetTutorialState, m => RaiseReplyGetTutorialStateEvent((TutorialResult)m.ReadInt32(), m.ReadInt32()));
        // No result comes first here. The first int is the currency and the second an amount: 2
        // and then 300 is raised as (CurrencyType)2 and 300.
        RegisterHandler(ClientServiceMsgType.NotifyPaymentError, m => RaiseNotifyPaymentErrorEvent((CurrencyType)m.ReadInt32(), m.ReadInt32()));
        // Here the string, a fragment id, leads and the amount follows. Reading the int first
        // would take bytes of the string for a number.
        RegisterHandler(ClientServiceMsgType.NotifyUseFragmentError, m => RaiseNotifyUseFragmentErrorEvent(m.ReadString(), m.ReadInt32()));
        RegisterHandler(ClientServiceMsgType.ReplyReviveCharacter, m => RaiseReplyReviveCharacterEvent((ReviveResult)m.ReadInt32()));
        // Both ints become the same enum, so the compiler can't catch a swap. The first is the
        // last group and the second the current one: 3 and then 4 is raised as last 3, current 4.
        RegisterHandler(
            ClientServiceMsgType.ReplyGetLadderGroupUpState,
            m => RaiseReplyGetLadderGroupUpStateEvent((LadderTournamentGroup)m.ReadInt32(), (LadderTournamentGroup)m.ReadInt32()));
        RegisterHandler(
            ClientServiceMsgType.ReplyClaimMailReward,
            m => RaiseReplyClaimMailRewardEvent((MailResult)m.ReadInt32(), m.ReadObject<RewardReplyMessage>()));
        RegisterHandler(
            ClientServiceMsgType.ReplyClaimLadderGroupUpReward,
            m => RaiseReplyClaimLadderGroupUpRewardEvent((LadderGroupUpResult)m.ReadInt32(), m.ReadObject<RewardReplyMessage>()));
        RegisterHandler(
            ClientServiceMsgType.ReplyRemoveItemNewFlag,
            m => RaiseReplyRemoveItemNewFlagEvent((RemoveItemNewFlagResult)m.ReadInt32(), m.ReadString()));
        RegisterHandler(ClientServiceMsgType.ReplyPopup, m => RaiseReplyPopupEvent((ReplyPopupResult)m.ReadInt32(), m.ReadObject<PopupReplyMessage>()));
        RegisterHandler(
            ClientServiceMsgType.ReplyVerifyPopupItem,
            m => RaiseReplyVerifyPopupItemEvent((ReplyPopupResult)m.ReadInt32(), m.ReadObject<PopupReplyMessage>()));
        RegisterHandler(
            ClientServiceMsgType.ReplyClaimPackageShopItem,
            m => RaiseReplyClaimPackageShopItemEvent((InventoryResult)m.ReadInt32(), m.ReadInt32()));
        RegisterHandler(
            ClientServiceMsgType.ReplyStartTimeGachaboxCountdown,
            m => RaiseReplyStartTimeGachaboxCountdownEvent((GachaboxResult)m.ReadInt32(), m.ReadInt32()));
        // The message has no slot number. Free and normal slots are told apart by the message id,
        // though both send a flag and the remaining time.
        RegisterHandler(
            ClientServiceMsgType.ReplyGetFreeSlotGachaboxCountDown,
            m => RaiseReplyGetFreeSlotGachaboxCountDownEvent(m.ReadBoolean(), m.ReadTimeSpan()));
        RegisterHandler(
            ClientServiceMsgType.ReplyGetNormalSlotGachaboxCountDown,
            m => RaiseReplyGetNormalSlotGachaboxCountDownEvent(m.ReadBoolean(), m.ReadTimeSpan()));
        RegisterHandler(
            ClientServiceMsgType.ReplyClaimTimeGachabox,
            m => RaiseReplyClaimTimeGachaboxEvent((GachaboxResult)m.ReadInt32(), m.ReadObject<TimeGachaboxReplyMessage>()));
        RegisterHandler(ClientServiceMsgType.ReplyPayTimeGachabox, m => RaiseReplyPayTimeGachaboxEvent((GachaboxResult)m.ReadInt32(), m.ReadInt32()));
        RegisterHandler(ClientServiceMsgType.ReplyUnlockLevelChapter, m => RaiseReplyUnlockLevelChapterEvent((LevelResult)m.ReadInt32(), m.ReadInt32()));
        RegisterHandler(ClientServiceMsgType.ReplyCancelBuyShopItem, m => RaiseReplyCancelBuyShopItemEvent((InventoryResult)m.ReadInt32(), m.ReadInt32()));
        // The mission id comes first and the enum second, the reverse of the replies that lead
        // with a result. Reading 7 and then 2 gives mission 7 in (MissionState)2.
        RegisterHandler(ClientServiceMsgType.NotifyTutorialMissionState, m => RaiseNotifyTutorialMissionStateEvent(m.ReadInt32(), (MissionState)m.ReadInt32()));
        RegisterHandler(ClientServiceMsgType.NotifyBeginGame, _ => RaiseNotifyBeginGameEvent());
        // The trigger state is read unsigned, unlike the int state of the other tutorial replies.
        // With the top bit set, 0x80000000 stays 2147483648 instead of turning negative.
        RegisterHandler(
            ClientServiceMsgType.ReplySetTriggerTutorialState,
            m => RaiseReplySetTriggerTutorialStateEvent((TutorialResult)m.ReadInt32(), m.ReadUInt32()));
        // The state is the only field. Reading a result first, as the Set reply does, would take
        // the state for the result and then read past it.
        RegisterHandler(ClientServiceMsgType.ReplyGetTriggerTutorialState, m => RaiseReplyGetTriggerTutorialStateEvent(m.ReadUInt32()));
        RegisterHandler(ClientServiceMsgType.ReplyViewAd, m => RaiseReplyViewAdEvent((ViewAdResult)m.ReadInt32(), m.ReadObject<ViewAdReplyMessage>()));
        RegisterHandler(ClientServiceMsgType.ReplyRedeemGift, m => RaiseReplyRedeemGiftEvent((GiftResult)m.ReadInt32(), m.ReadObject<RewardReplyMessage>()));
        // This and the next two question replies share one result enum and one message class, so
        // only the id keeps them apart.
        RegisterHandler(
            ClientServiceMsgType.ReplyGetQuestionItem,
            m => RaiseReplyGetQuestionItemEvent((PutQuestionResult)m.ReadInt32(), m.ReadObject<QuestionRewardReplyMessage>()));
        RegisterHandler(
            ClientServiceMsgType.ReplyClaimQuestionReward,
            m => RaiseReplyClaimQuestionRewardEvent((PutQuestionResult)m.ReadInt32(), m.ReadObject<QuestionRewardReplyMessage>()));
        RegisterHandler(
            ClientServiceMsgType.ReplyGetQuestionOtherRewards,
            m => RaiseReplyGetQuestionOtherRewardsEvent((PutQuestionResult)m.ReadInt32(), m.ReadObject<QuestionRewardReplyMessage>()));
        RegisterHandler(ClientServiceMsgType.ReplySelectAccessory, m => RaiseReplySelectAccessoryEvent((SelectionResult)m.ReadInt32()));
        RegisterHandler(ClientServiceMsgType.ReplyDischargeAccessory, m => RaiseReplyDischargeAccessoryEvent((SelectionResult)m.ReadInt32()));
        RegisterHandler(
            ClientServiceMsgType.ReplySetLevelTutorialState,
            m => RaiseReplySetLevelTutorialStateEvent((TutorialResult)m.ReadInt32(), m.ReadInt32()));
        RegisterHandler(
            ClientServiceMsgType.ReplyGetLevelTutorialState,
            m => RaiseReplyGetLevelTutorialStateEvent((TutorialResult)m.ReadInt32(), m.ReadInt32()));
        RegisterHandler(ClientServiceMsgType.ReplyViewAdTimeGachabox, m => RaiseReplyViewAdTimeGachaboxEvent((GachaboxResult)m.ReadInt32()));
        // Only a flag is sent; unlike the heart and gachabox countdowns, no TimeSpan follows it.
        RegisterHandler(ClientServiceMsgType.ReplyGetViewAdCountDown, m => RaiseReplyGetViewAdCountDownEvent(m.ReadBoolean()));
    }

    /// <summary>
    /// Hides the cast to the ushort key of Handlers. Taking ClientServiceMsgType keeps ids of
    /// another enum, such as ClientNetworkServiceMsgType, out of this table at compile time.
    /// </summary>
    private void RegisterHandler(ClientServiceMsgType type, NetworkMessageDelegate handler) => Handlers.RegisterHandler((ushort)type, handler);
}
