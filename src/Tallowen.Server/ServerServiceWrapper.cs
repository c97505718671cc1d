/*
 * Puts the game's requests off until RunQueue is called, so that they run at one point of the
 * frame and not in the middle of the asker's code. Each request wraps its call to serverService in
 * a lambda and gives it to Defer, which lets follow wrap it in turn and stores it in writeQueue.
 * RunQueue swaps the two queues and empties the one that was filled, logging what a call throws.
 * Nothing runs without RunQueue, and when a request method returns, its work is still to be done.
 */
using System.Runtime.CompilerServices;

namespace Tallowen.Server;

/// <summary>Keeps the game's requests for the next frame. What is asked while they run waits for the one after it.</summary>
/// <param name="serverService">Answers them.</param>
/// <param name="follow">Accompanies a request to its answer.</param>
public sealed class ServerServiceWrapper(IServerService serverService, Func<Action, Action>? follow = null) : IServerService
{
    private static readonly Log Log = new(typeof(ServerServiceWrapper));

    /// <summary>
    /// Defer adds here, even while RunQueue is at work. The field isn't readonly because RunQueue
    /// swaps it with readQueue. Neither queue is locked, so asking and running belong on one
    /// thread.
    /// </summary>
    private Queue<DeferredCall> writeQueue = new();
    /// <summary>
    /// Empty between two runs, since a failing call doesn't end the loop that drains it. The swap
    /// can therefore hand it to Defer without a Clear, and its storage is used again.
    /// </summary>
    private Queue<DeferredCall> readQueue = new();

    /// <summary>Runs what was asked so far, in that order. A request that fails costs no other.</summary>
    public void RunQueue()
    {
        (writeQueue, readQueue) = (readQueue, writeQueue);
        // New requests land in the other queue, so the loop ends even if a request asks for itself
        // again. With A and B waiting and A asking for C, this run does A and B, and the next does
        // C. A request must not call RunQueue itself: the nested swap would run C at once and
        // leave B for the next run.
        while (readQueue.TryDequeue(out var call))
        {
            // The try has to stay inside the loop. Around it, an exception would leave the rest in
            // readQueue, and the next swap would turn that into the queue for writing, so the
            // leftovers would run a frame late and after newer requests.
            try
            {
                call.Run();
            }
            catch (Exception exception)
            {
                // The asker returned long ago, so the exception can't reach him and ends here. The
                // name is the one that Defer recorded, as in "BuyHeart failed"; the arguments are
                // not part of the text.
                Log.Error($"{call.Operation} failed", exception);
            }
        }
    }

    /// <summary>
    /// The lambda carries the arguments until the request runs; strings can't change in the
    /// meantime.
    /// </summary>
    public void CreateAccount(string username, string password) => Defer(() => serverService.CreateAccount(username, password));

    public void Login(string username, string password) => Defer(() => serverService.Login(username, password));

    public void Logout() => Defer(() => serverService.Logout());

    public void SetUsername(string username) => Defer(() => serverService.SetUsername(username));

    public void SetUserIcon(string icon) => Defer(() => serverService.SetUserIcon(icon));

    /// <summary>
    /// Runs in its turn: with LocalServerService behind it, it pushes the player's document as the
    /// requests ahead of it have left it.
    /// </summary>
    public void GetPlayerData() => Defer(() => serverService.GetPlayerData());

    public void GetInventoryData() => Defer(() => serverService.GetInventoryData());

    public void GetStateData() => Defer(() => serverService.GetStateData());

    public void BuyShopItem(int id) => Defer(() => serverService.BuyShopItem(id));

    /// <summary>
    /// Arguments aren't tested when the request is asked. If serverService throws because of one,
    /// that happens in RunQueue and not at the asker's call.
    /// </summary>
    public void UsePowerUpItem(string itemID, int amount) => Defer(() => serverService.UsePowerUpItem(itemID, amount));

    public void UpgradePickUpItem(string itemID) => Defer(() => serverService.UpgradePickUpItem(itemID));

    /// <summary>
    /// Nothing is merged: two calls in one frame make two entries, and serverService gets both.
    /// </summary>
    public void BuyHeart() => Defer(() => serverService.BuyHeart());

    public void BuyHeartContainer() => Defer(() => serverService.BuyHeartContainer());

    public void UseHeart(int amount) => Defer(() => serverService.UseHeart(amount));

    public void SendHeart(string uid) => Defer(() => serverService.SendHeart(uid));

    public void GetHeartRefillCountdown() => Defer(() => serverService.GetHeartRefillCountdown());

    /// <summary>
    /// The lambda holds this method's own parameters, so a variable that the asker changes after
    /// the call doesn't alter the type or amount already queued.
    /// </summary>
    public void SellItem(ItemType itemType, string itemID, int amount) => Defer(() => serverService.SellItem(itemType, itemID, amount));

    public void UpgradeItemLevel(ItemType itemType, string itemID, bool finalUpgrade) =>
        Defer(() => serverService.UpgradeItemLevel(itemType, itemID, finalUpgrade));

    public void UpgradeItemStarLevel(ItemType itemType, string itemID) => Defer(() => serverService.UpgradeItemStarLevel(itemType, itemID));

    public void UpgradeWeaponStarLevel(string itemID, bool isFinalUpgrade) => Defer(() => serverService.UpgradeWeaponStarLevel(itemID, isFinalUpgrade));

    public void BuyItem(ItemType itemType, string itemID, int payment) => Defer(() => serverService.BuyItem(itemType, itemID, payment));

    public void SelectCharacter(string itemID, bool isSecondCharacter) => Defer(() => serverService.SelectCharacter(itemID, isSecondCharacter));

    public void UnselectCharacter(string itemID, SelectPetPosition slot) => Defer(() => serverService.UnselectCharacter(itemID, slot));

    public void SelectPet(string itemID, bool isSecondPet) => Defer(() => serverService.SelectPet(itemID, isSecondPet));

    public void DischargePet(SelectPetPosition petPosition) => Defer(() => serverService.DischargePet(petPosition));

    public void UpgradePetLevel(string itemID, PetFoodMessage message, bool finalUpgrade) =>
        Defer(() => serverService.UpgradePetLevel(itemID, message, finalUpgrade));

    public void SelectEquipment(string itemID, WeaponSlot slot) => Defer(() => serverService.SelectEquipment(itemID, slot));

    public void SelectWeapon(string id) => Defer(() => serverService.SelectWeapon(id));

    public void ExchangeItem(ItemType itemType, string itemID) => Defer(() => serverService.ExchangeItem(itemType, itemID));

    public void OpenGachabox(GachaboxType gachaboxType) => Defer(() => serverService.OpenGachabox(gachaboxType));

    public void OpenSequenceGachaBox(GachaboxType gachaboxType) => Defer(() => serverService.OpenSequenceGachaBox(gachaboxType));

    public void GetFreeGachaboxCountdown(GachaboxType gachaboxType) => Defer(() => serverService.GetFreeGachaboxCountdown(gachaboxType));

    public void ClaimDailyMission(int missionID) => Defer(() => serverService.ClaimDailyMission(missionID));

    public void ClaimAllDailyMission() => Defer(() => serverService.ClaimAllDailyMission());

    public void ClaimAllAchievementMission() => Defer(() => serverService.ClaimAllAchievementMission());

    public void ClaimArrestMission(int missionID) => Defer(() => serverService.ClaimArrestMission(missionID));

    public void ClaimStarMission(int missionID) => Defer(() => serverService.ClaimStarMission(missionID));

    public void ClaimActivityMission(int missionID) => Defer(() => serverService.ClaimActivityMission(missionID));

    public void ClaimAchievementActivityMission(int missionID) => Defer(() => serverService.ClaimAchievementActivityMission(missionID));

    public void ClaimVipReward(int vipLevel) => Defer(() => serverService.ClaimVipReward(vipLevel));

    public void ClaimLevelChapterStarTreasure(int treasureID) => Defer(() => serverService.ClaimLevelChapterStarTreasure(treasureID));

    public void StartStoryLevel(int levelID) => Defer(() => serverService.StartStoryLevel(levelID));

    /// <summary>
    /// Can't overtake a StartStoryLevel asked before it: in the same frame the queue keeps their
    /// order, and an earlier frame's queue is emptied first.
    /// </summary>
    public void EndStoryLevel(StoryLevelEndMessage message) => Defer(() => serverService.EndStoryLevel(message));

    public void CrushStoryLevel(int levelID, int count) => Defer(() => serverService.CrushStoryLevel(levelID, count));

    public void ResetLevelChallengeCount(int levelID) => Defer(() => serverService.ResetLevelChallengeCount(levelID));

    public void StartEndlessLevel() => Defer(() => serverService.StartEndlessLevel());

    public void EndEndlessLevel(EndlessLevelEndMessage message) => Defer(() => serverService.EndEndlessLevel(message));

    public void ClaimDailyReward() => Defer(() => serverService.ClaimDailyReward());

    public void ReviveCharacter() => Defer(() => serverService.ReviveCharacter());

    public void GetLadderGroupUpState() => Defer(() => serverService.GetLadderGroupUpState());

    public void ClaimMailReward(int mailID) => Defer(() => serverService.ClaimMailReward(mailID));

    public void ClaimLadderGroupUpReward() => Defer(() => serverService.ClaimLadderGroupUpReward());

    public void RemoveItemNewFlag(ItemType itemType, string itemID) => Defer(() => serverService.RemoveItemNewFlag(itemType, itemID));

    public void Popup(PopupCondition condition, PackageCategoryFlag packageType) => Defer(() => serverService.Popup(condition, packageType));

    public void VerifyPopupItem(PackageCategoryFlag popUpItem) => Defer(() => serverService.VerifyPopupItem(popUpItem));

    public void ClaimPackageShopItem(int id) => Defer(() => serverService.ClaimPackageShopItem(id));

    public void StartTimeGachaboxCountdown(int itemID) => Defer(() => serverService.StartTimeGachaboxCountdown(itemID));

    public void GetFreeSlotGachaboxCountDown(int itemID) => Defer(() => serverService.GetFreeSlotGachaboxCountDown(itemID));

    public void GetNormalSlotGachaboxCountDown(int itemID) => Defer(() => serverService.GetNormalSlotGachaboxCountDown(itemID));

    public void ClaimTimeGachabox(int itemID) => Defer(() => serverService.ClaimTimeGachabox(itemID));

    public void PayTimeGachabox(int itemID) => Defer(() => serverService.PayTimeGachabox(itemID));

    public void UnlockLevelChapter(int chapterID) => Defer(() => serverService.UnlockLevelChapter(chapterID));

    public void CancelBuyShopItem(int id) => Defer(() => serverService.CancelBuyShopItem(id));

    /// <summary>
    /// Asked with 3 and then with 4 in one frame, both calls run in that order, so 4 is the last
    /// state handed over.
    /// </summary>
    public void SetTutorialState(int state) => Defer(() => serverService.SetTutorialState(state));

    public void GetTutorialState() => Defer(() => serverService.GetTutorialState());

    public void SetTriggerTutorialState(uint triggerState) => Defer(() => serverService.SetTriggerTutorialState(triggerState));

    public void GetTriggerTutorialState() => Defer(() => serverService.GetTriggerTutorialState());

    public void ViewAd(AdCategory category) => Defer(() => serverService.ViewAd(category));

    public void RedeemGift(string code) => Defer(() => serverService.RedeemGift(code));

    public void FreeStartStoryLevel(int levelID) => Defer(() => serverService.FreeStartStoryLevel(levelID));

    public void GetQuestionItem() => Defer(() => serverService.GetQuestionItem());

    /// <summary>
    /// The lambda holds a reference to itemModel and no copy: what the asker changes in that object
    /// before RunQueue is what serverService sees.
    /// </summary>
    public void ClaimQuestionReward(object itemModel) => Defer(() => serverService.ClaimQuestionReward(itemModel));

    public void GetQuestionOtherRewards() => Defer(() => serverService.GetQuestionOtherRewards());

    public void SelectAccessory(string itemID) => Defer(() => serverService.SelectAccessory(itemID));

    public void DischargeAccessory(AccessoryType accessoryType) => Defer(() => serverService.DischargeAccessory(accessoryType));

    public void GetLevelTutorialState() => Defer(() => serverService.GetLevelTutorialState());

    public void SetLevelTutorialState(int state) => Defer(() => serverService.SetLevelTutorialState(state));

    public void ViewAdFreeReviveCharacter() => Defer(() => serverService.ViewAdFreeReviveCharacter());

    public void ViewAdTimeGachabox(int itemID) => Defer(() => serverService.ViewAdTimeGachabox(itemID));

    public void GetViewAdCountDown() => Defer(() => serverService.GetViewAdCountDown());

    /// <summary>
    /// follow is called at once, when the request is asked, and what it returns is queued in place
    /// of run; that action has to call run itself, or the request never reaches serverService.
    /// Without follow, or when it returns null, run is queued as it is. If follow throws, the asker
    /// gets the exception and nothing is queued. The compiler fills in operation with the calling
    /// method's name, so a request should call Defer directly and leave that argument out.
    /// </summary>
    private void Defer(Action run, [CallerMemberName] string operation = "") => writeQueue.Enqueue(new(operation, follow?.Invoke(run) ?? run));

    /// <summary>
    /// A struct, so an entry lies in the queue's own storage and needs no object besides its
    /// delegates. Run is already the action that follow gave, if it gave one.
    /// </summary>
    private readonly record struct DeferredCall(string Operation, Action Run);
}
