namespace Tallowen.Server;

// Treasure boxes in their slots: they open after a while, or at once for money.
public sealed partial class LocalServerService
{
    /// <summary>The next box for diamonds is a gift for a clip that was watched.</summary>
    private bool freePurchaseGachaboxB;

    public void StartTimeGachaboxCountdown(int itemID) => Client.RaiseReplyStartTimeGachaboxCountdownEvent(StartCountdown(itemID), itemID);

    public void GetFreeSlotGachaboxCountDown(int itemID)
    {
        var remaining = GetCountdown(itemID, slot => slot == TimeGachaboxSlot.FreeSlot);
        Client.RaiseReplyGetFreeSlotGachaboxCountDownEvent(remaining > TimeSpan.Zero, remaining);
    }

    public void GetNormalSlotGachaboxCountDown(int itemID)
    {
        var remaining = GetCountdown(itemID, slot => slot is >= TimeGachaboxSlot.NormalASlot and <= TimeGachaboxSlot.NormalDSlot);
        Client.RaiseReplyGetNormalSlotGachaboxCountDownEvent(remaining > TimeSpan.Zero, remaining);
    }

    public void PayTimeGachabox(int itemID)
    {
        var before = CountMoney();
        var result = PayForBox(itemID);
        ReportMoney(before, "PayTimeGachabox", "PayTimeGachaboxCost", isAdd: false);
        Client.RaiseReplyPayTimeGachaboxEvent(result, itemID);
    }

    public void ClaimTimeGachabox(int itemID)
    {
        var reply = OpenBox(itemID);
        Client.RaiseReplyClaimTimeGachaboxEvent(reply is null ? GachaboxResult.InvalidItemID : GachaboxResult.Success, reply);
    }

    private void BeginTimeGachabox()
    {
        foreach (var slot in state.GachaboxSlotStates.Values)
        {
            if (slot is { IsOccupy: true, State: GachaboxOpenState.Countdown } && RemainingTime(slot) == TimeSpan.Zero) slot.State = GachaboxOpenState.Complete;
        }
    }

    /// <summary>Boxes found on the road go into the free slots; those that find none are lost.</summary>
    private void CollectTimeGachbox(int amount)
    {
        foreach (var slot in state.GachaboxSlotStates.Values.Where(slot => !slot.IsOccupy).Take(amount))
        {
            slot.IsOccupy = true;
            slot.GachaboxType = TimeGachaboxType.CollectGachabox;
        }
    }

    private GachaboxSlotState? GetSlot(int itemID) => state.GachaboxSlotStates.GetValueOrDefault(itemID);

    private TimeSpan RemainingTime(GachaboxSlotState slot) =>
        gameData.GetTimeGachaboxConfig(slot.GachaboxType) is { } config ? RemainingTime(slot.StartTime, config.countDown) : TimeSpan.Zero;

    /// <summary>The free box has a clock of its own; of all others only one may count down or wait to be opened.</summary>
    private GachaboxResult StartCountdown(int itemID)
    {
        if (GetSlot(itemID) is not { } slot) return GachaboxResult.InvalidItemID;
        if (slot.GachaboxType != TimeGachaboxType.FreeGachabox && state.GachaboxSlotStates.Values.Any(IsOtherBoxBusy)) return GachaboxResult.OtherItemCountdown;
        if (!slot.IsOccupy) return GachaboxResult.InvalidItemID;
        if (slot.Slot is TimeGachaboxSlot.PurchaseASlot or TimeGachaboxSlot.PurchaseBSlot) return GachaboxResult.InvalidItemType;
        if (slot.State != GachaboxOpenState.Pending) return GachaboxResult.AlreadyCountdown;

        slot.State = GachaboxOpenState.Countdown;
        slot.StartTime = Now;
        slot.IsViewAd = false;
        SaveAndPush(DocumentKind.State);
        return GachaboxResult.Success;
    }

    private static bool IsOtherBoxBusy(GachaboxSlotState slot) =>
        slot.IsOccupy && slot.GachaboxType != TimeGachaboxType.FreeGachabox && slot.State != GachaboxOpenState.Pending;

    private TimeSpan GetCountdown(int itemID, Func<TimeGachaboxSlot, bool> isAsked)
    {
        if (GetSlot(itemID) is not { IsOccupy: true, State: GachaboxOpenState.Countdown } slot || !isAsked(slot.Slot)) return TimeSpan.Zero;
        var remaining = RemainingTime(slot);
        if (remaining > TimeSpan.Zero) return remaining;

        slot.State = GachaboxOpenState.Complete;
        SaveAndPush(DocumentKind.State);
        return TimeSpan.Zero;
    }

    private GachaboxResult PayForBox(int itemID)
    {
        if (GetSlot(itemID) is not { IsOccupy: true } slot) return GachaboxResult.InvalidItemID;
        if (slot.State == GachaboxOpenState.Complete) return GachaboxResult.AlreadyCountdownComplete;
        if (gameData.GetTimeGachaboxConfig(slot.GachaboxType) is not { } config) return GachaboxResult.InvalidGachaboxType;

        var isDiamondBox = slot.GachaboxType == TimeGachaboxType.PurchaseGachaboxB;
        if (isDiamondBox && freePurchaseGachaboxB)
        {
            freePurchaseGachaboxB = false;
        }
        else
        {
            var (currency, price) = PriceOf(slot, config);
            if (!CanAfford(currency, price)) return GetGachaboxOutOfMoneyError(currency, price);
            if (isDiamondBox) PostEvent(KPIType.DailyDiamonDrawTimes);
            Spend(currency, price);
        }

        slot.State = GachaboxOpenState.Complete;
        SaveAndPush(DocumentKind.Player, DocumentKind.Inventory, DocumentKind.State);
        return GachaboxResult.Success;
    }

    /// <summary>A bought box has its price; any other costs the minutes that are left.</summary>
    private (CurrencyType Currency, int Price) PriceOf(GachaboxSlotState slot, TimeGachaboxConfig config)
    {
        if (slot.GachaboxType is TimeGachaboxType.PurchaseGachaboxA or TimeGachaboxType.PurchaseGachaboxB)
            return (config.payment.Currency, config.payment.Price);
        var wait = slot.State == GachaboxOpenState.Countdown ? RemainingTime(slot) : config.countDown;
        return (config.unitPayment.Currency, (int)MathF.Ceiling((float)wait.TotalMinutes * config.unitPayment.Price));
    }

    private TimeGachaboxReplyMessage? OpenBox(int itemID)
    {
        if (GetSlot(itemID) is not { IsOccupy: true, State: GachaboxOpenState.Complete } slot) return null;
        if (gameData.GetTimeGachabox(slot.GachaboxType) is not { } box) return null;

        // Free at once: a prize may be another box.
        var reply = new TimeGachaboxReplyMessage { Type = slot.GachaboxType };
        if (slot.GachaboxType == TimeGachaboxType.CollectGachabox) slot.IsOccupy = false;
        slot.State = GachaboxOpenState.Pending;
        for (var i = 0; i < box.Config.normalRandom + box.Config.specialRandom; i++)
        {
            var isSpecial = i >= box.Config.normalRandom;
            if (box.DrawItem(Random.Next(isSpecial ? box.SpecialTotalWeight : box.TotalWeight), isSpecial) is not { } entry) continue;
            var reward = ToGive(new(entry.ItemType, entry.ItemID, entry.Amount));
            AddItem(reward);
            reply.EntryList.Add(reward);
        }

        SaveAndPush(DocumentKind.Player, DocumentKind.Inventory, DocumentKind.State);
        return reply;
    }
}
