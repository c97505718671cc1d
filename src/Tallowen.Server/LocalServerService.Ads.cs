/*
 * Decides whether a rewarded clip may be watched, and pays for it afterwards. ViewAd asks CheckAd;
 * a refusal is answered at once, otherwise the provider gets a callback to FinishAd, which starts
 * the next wait, gives the rewards, saves and replies. The records in state.AdItemStates carry the
 * view count and the wait, and UpdateAdStates moves them out of CountDown when the wait or the
 * daily count is over.
 */
namespace Tallowen.Server;

// Rewarded clips. A clip that may be watched is answered when it has been; without a provider that is never.
public sealed partial class LocalServerService
{
    public void GetViewAdCountDown()
    {
        if (UpdateAdStates(checkCount: true)) SaveAndPush(DocumentKind.State);
        Client.RaiseReplyGetViewAdCountDownEvent(true);
    }

    public void ViewAd(AdCategory category)
    {
        var result = CheckAd(category);
        if (result != ViewAdResult.Finished) Client.RaiseReplyViewAdEvent(result, new() { Category = category });
        else links.Ads?.Show(category, () => FinishAd(category));
    }

    /// <summary>Would shorten the wait for a box found on the road.</summary>
    public void ViewAdTimeGachabox(int itemID)
    {
        if (CheckBoxAd(itemID) is { } refusal) Client.RaiseReplyViewAdTimeGachaboxEvent(refusal);
    }

    public void ViewAdFreeReviveCharacter()
    {
        if (gameData.GetAdvertisementItemData(AdCategory.FreeRevive) is { } row) GetAdState(row);
        else Client.RaiseReplyReviveCharacterEvent(ReviveResult.Fail);
    }

    private void BeginInitAd()
    {
        freePurchaseGachaboxB = false;
        // TryAdd leaves saved waits and counts alone; an item new in the table begins ready, with
        // no first wait.
        foreach (var itemID in gameData.advertisementItemDictionary.Keys)
            state.AdItemStates.TryAdd(itemID, new() { ItemID = itemID, ItemState = AdsItemSate.CountDownComplete });
        // Without the count check, a record ends its wait by time alone and does not become Finish
        // here.
        UpdateAdStates(checkCount: false);
    }

    /// <summary>Ends the waits that are over.</summary>
    private bool UpdateAdStates(bool checkCount)
    {
        var hasChanged = false;
        foreach (var ad in state.AdItemStates.Values)
        {
            if (ad.ItemState != AdsItemSate.CountDown || gameData.GetAdvertisementItemData(ad.ItemID) is not { EnableInterval: true } row) continue;
            // The count goes first: with 5 of 5 views the record is finished even while its wait
            // still runs. RemainingTime stops at zero, so the equality also holds for a wait long
            // over.
            if (checkCount && ad.ViewCount >= row.DailyCount) ad.ItemState = AdsItemSate.Finish;
            else if (RemainingTime(ad.StartTime, row.CDTime) == TimeSpan.Zero) ad.ItemState = AdsItemSate.CountDownComplete;
            hasChanged |= ad.ItemState != AdsItemSate.CountDown;
        }

        return hasChanged;
    }

    private AdvertisementItemState GetAdState(AdvertisementItem row)
    {
        // A missing record is stored as well as returned, so that changes made by the caller stay
        // in the state.
        if (state.AdItemStates.TryGetValue(row.ItemID, out var ad)) return ad;
        return state.AdItemStates[row.ItemID] = new() { ItemID = row.ItemID };
    }

    /// <summary>Finished when the clip may be shown.</summary>
    private ViewAdResult CheckAd(AdCategory category)
    {
        if (gameData.GetAdvertisementItemData(category) is not { } row) return ViewAdResult.Failed;
        var ad = GetAdState(row);
        var isReady = ad.ItemState == AdsItemSate.CountDownComplete;
        switch (category)
        {
            case AdCategory.FreeHeart or AdCategory.FreeGold:
                // Tested before readiness, so that a player who has used up the day's views is not
                // told merely to wait.
                if (row.EnableDailyCount && ad.ViewCount >= row.DailyCount) return ViewAdResult.AlreadyMaxViewCount;
                return isReady ? ViewAdResult.Finished : ViewAdResult.NotReady;
            case AdCategory.FreeAdvancedGachabox:
                // Takes back an unused free opening before the new clip; FinishAd grants it again
                // only after the clip was watched.
                if (isReady) freePurchaseGachaboxB = false;
                return isReady ? ViewAdResult.Finished : ViewAdResult.NotReady;
            case AdCategory.ClearLevelFailed:
                return isReady ? ViewAdResult.Finished : ViewAdResult.NotReady;
            default:
                return ViewAdResult.Finished;
        }
    }

    private void FinishAd(AdCategory category)
    {
        // Cannot be null here, as CheckAd refuses a category without a row before the clip is
        // shown.
        var row = gameData.GetAdvertisementItemData(category)!;
        var ad = GetAdState(row);
        if (category is AdCategory.FreeHeart or AdCategory.FreeGold) ad.ViewCount++;
        // These are the categories whose readiness CheckAd tests; one added there without a wait
        // here could be watched again at once.
        if (category is AdCategory.FreeHeart or AdCategory.FreeGold or AdCategory.FreeAdvancedGachabox or AdCategory.ClearLevelFailed)
        {
            ad.StartTime = Now;
            ad.ItemState = AdsItemSate.CountDown;
        }

        if (category == AdCategory.FreeAdvancedGachabox) freePurchaseGachaboxB = true;
        // Built once, so that the reply lists the same rewards that were added.
        List<Reward> rewards = [.. row.RewardItems.Select(ToGive)];
        AddItems(rewards);
        SaveAndPush(DocumentKind.Player, DocumentKind.State, DocumentKind.Inventory);
        Client.RaiseReplyViewAdEvent(ViewAdResult.Finished, new() { Category = category, EntryList = rewards });
    }

    /// <summary>
    /// Null means that nothing speaks against the clip.
    /// </summary>
    private GachaboxResult? CheckBoxAd(int itemID)
    {
        if (GetSlot(itemID) is not { } slot) return GachaboxResult.InvalidItemID;
        if (slot.GachaboxType != TimeGachaboxType.CollectGachabox) return GachaboxResult.InvalidGachaboxType;
        if (!slot.IsOccupy) return GachaboxResult.InvalidItemID;
        if (slot.State != GachaboxOpenState.Countdown) return GachaboxResult.AlreadyCountdownComplete;
        return slot.IsViewAd || gameData.GetAdvertisementItemData(AdCategory.CutdownEndlessBoxCountdown) is null ? GachaboxResult.InvalidItemID : null;
    }
}
