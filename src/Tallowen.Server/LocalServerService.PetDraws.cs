/*
 * Runs single and serial draws from the pet boxes and tells how long the next free one is away.
 * The public draws note the player's money, leave checks, payment, prizes and saving to DrawOnce
 * or DrawSeries, then report the cost and reply. Each prize comes from Draw, which moves the
 * special counter, picks an entry by weight, grants it with the box's fixed reward and posts the
 * statistics. Free times and counters stand in the player document, one set for NormalPet and one
 * for the other types.
 */
namespace Tallowen.Server;

// Pet draws: for money, now and then free, and after a number of ordinary draws one from the good list.
public sealed partial class LocalServerService
{
    public void OpenGachabox(GachaboxType gachaboxType)
    {
        var before = CountMoney();
        var (result, reply) = DrawOnce(gachaboxType);
        // The report is the net change: if a draw costs 100 and its prizes bring 30 of the same
        // currency, it shows -70. A refused draw changes nothing and so reports nothing.
        ReportMoney(before, "OpenTimeGachabox", "OpenTimeGachaboxCost", isAdd: false);
        Client.RaiseReplyOpenGachaboxEvent(result, reply);
    }

    public void OpenSequenceGachaBox(GachaboxType gachaboxType)
    {
        var before = CountMoney();
        var (result, reply) = DrawSeries(gachaboxType);
        ReportMoney(before, "OpenSequenceGachabox", "OpenSequenceGachaboxCost", isAdd: false);
        Client.RaiseReplyOpenSequenceGachaBoxEvent(result, reply);
    }

    public void GetFreeGachaboxCountdown(GachaboxType gachaboxType)
    {
        if (gameData.GetGachabox(gachaboxType) is not { } box)
        {
            Client.RaiseReplyGetFreeGachaboxCountdownEvent(GachaboxResult.InvalidGachaboxType, null);
            return;
        }

        // A remaining time of zero means that a free draw is ready, the same test that DrawOnce
        // makes.
        var remaining = LocalGetFreeGachaboxCountdown(gachaboxType, box);
        Client.RaiseReplyGetFreeGachaboxCountdownEvent(GachaboxResult.Success, new()
        {
            FreeType = gachaboxType,
            HasCountdown = remaining > TimeSpan.Zero,
            Countdown = remaining,
        });
    }

    private (GachaboxResult Result, GachaboxReplyMessage? Reply) DrawOnce(GachaboxType type)
    {
        // FindDraw lets through only boxes whose two weight totals are above zero, because Draw
        // rolls a number below one of them and counts on getting an entry.
        if (FindDraw(type) is not { } box) return (GachaboxResult.InvalidGachaboxType, null);
        var price = box.Config.OncePrice;
        // Asked before the price, so a ready free draw is used up first and needs no money.
        var isFree = LocalGetFreeGachaboxCountdown(type, box) == TimeSpan.Zero;
        if (!isFree && !CanAfford(price)) return (GetGachaboxOutOfMoneyError(price.Currency, price.Price), null);

        // Only a free draw stores the present time and so starts the wait anew; a paid one leaves
        // it running.
        if (!isFree) Spend(price);
        else if (type == GachaboxType.NormalPet) player.FreeNormalPetDateTime = Now;
        else player.FreeAdvancePetDateTime = Now;

        var isFirst = type == GachaboxType.NormalPet && !player.OpenTutorialPetGachabox;
        if (isFirst) player.OpenTutorialPetGachabox = true;
        // Only the entry comes from the tutorial box; the special count and fixed reward are still
        // those of the normal one. If there is no tutorial box, this is an ordinary draw.
        var reply = Draw(type, box, isFirst ? gameData.GetGachabox(GachaboxType.TutorialPet) : null);
        if (type == GachaboxType.AdvancePet) PostEvent(KPIType.DailyDiamonDrawTimes);
        SaveAndPush(DocumentKind.Player, DocumentKind.Inventory, DocumentKind.State);
        return (GachaboxResult.Success, reply);
    }

    /// <summary>Neither free draws nor the one for newcomers count here.</summary>
    private (GachaboxResult Result, SequenceGachaBoxReplyMessage? Reply) DrawSeries(GachaboxType type)
    {
        if (FindDraw(type) is not { } box) return (GachaboxResult.InvalidGachaboxType, null);
        var price = box.Config.MultiplePrice;
        if (!CanAfford(price)) return (GetGachaboxOutOfMoneyError(price.Currency, price.Price), null);

        // The whole price is taken once, before the first draw, so prizes won in the series can't
        // help to pay for it.
        Spend(price);
        var reply = new SequenceGachaBoxReplyMessage { Type = type };
        // Each pass moves the same counter as a single draw, so a draw from the good list can fall
        // in the middle of a series.
        for (var i = 0; i < box.Config.MultipleCount; i++) reply.RewardList.Add(Draw(type, box));
        if (type == GachaboxType.AdvancePet) PostEvent(KPIType.DailyDiamonDrawTimes, box.Config.MultipleCount);
        SaveAndPush(DocumentKind.Player, DocumentKind.Inventory, DocumentKind.State);
        return (GachaboxResult.Success, reply);
    }

    /// <summary>The newcomers' draw can't be asked for: the first normal one takes its place.</summary>
    private Gachabox? FindDraw(GachaboxType type) =>
        type != GachaboxType.TutorialPet && gameData.GetGachabox(type) is { TotalWeight: > 0, SpecialTotalWeight: > 0 } box ? box : null;

    private TimeSpan LocalGetFreeGachaboxCountdown(GachaboxType type, Gachabox box) =>
        RemainingTime(type == GachaboxType.NormalPet ? player.FreeNormalPetDateTime : player.FreeAdvancePetDateTime, box.Config.FreeInterval);

    private GachaboxReplyMessage Draw(GachaboxType type, Gachabox box, Gachabox? firstBox = null)
    {
        // Moves the counter even when firstBox supplies the entry, which then comes from that
        // box's normal list whatever the answer here.
        var isSpecial = UpdateGachaboxSpecialCount(type, box.Config.SpecialCount);
        var entry = firstBox is null
            ? box.DrawItem(Random.Next(isSpecial ? box.SpecialTotalWeight : box.TotalWeight), isSpecial)!
            : firstBox.DrawNormalItem(Random.Next(firstBox.TotalWeight))!;
        // Must be asked before AddItem: afterwards the player would own the prize and it could no
        // longer be told from an old one.
        var isNewItem = IsNewItem(entry.ItemType, entry.ItemID);
        AddItem(entry.ItemType, entry.ItemID, entry.Amount);
        AddItem(box.Config.FixedReward);

        if (entry.ItemType == ItemType.Pet) PostEvent(KPIType.LotteryOnePet);
        else if (entry.ItemType == ItemType.Weapon) PostEvent(KPIType.LotteryOneEquipment);
        PostEvent(KPIType.OpenAnyLottery);

        var exchange = ExchangeEntry(entry, isNewItem);
        return new()
        {
            Type = type,
            ItemType = entry.ItemType,
            ItemID = entry.ItemID,
            Amount = entry.Amount,
            IsNewItem = isNewItem,
            ExchangeItemType = exchange?.ItemType ?? ItemType.None,
            ExchangeItemID = exchange?.ItemID,
            ExchangeAmount = exchange?.Amount ?? 0,
        };
    }

    /// <summary>Whether this draw is from the good list; the count begins again after it.</summary>
    private bool UpdateGachaboxSpecialCount(GachaboxType type, int specialCount)
    {
        var isNormal = type == GachaboxType.NormalPet;
        var count = isNormal ? player.SpecialNormalPetCounter : player.SpecialAdvancePetCounter;
        // With a special count of 10 the counter runs from 0 to 10 over ten ordinary draws; the
        // eleventh finds 10, is special and sets it back to 0.
        var isSpecial = count >= specialCount;
        var next = isSpecial ? 0 : count + 1;
        if (isNormal) player.SpecialNormalPetCounter = next;
        else player.SpecialAdvancePetCounter = next;
        return isSpecial;
    }

    /// <summary>What the screen shows a prize turning into. It grants nothing.</summary>
    private Reward? ExchangeEntry(GachaboxEntry entry, bool isNewItem)
    {
        // A prize already owned shows its substitute, if it has one. Otherwise only fragments of a
        // pet the player already has are shown as exchanged; anything else gives null, which Draw
        // turns into None and an amount of 0.
        if (!isNewItem && gameData.GetSubstitute(entry.ItemType, entry.ItemID) is { } parts) return parts;
        if (entry.ItemType != ItemType.Fragment || !BuysOwnedPet(entry.ItemID)) return null;
        // The cast drops the fraction: a rate of 0.5 on 5 fragments shows 2.
        return gameData.GetFragmentItemData(entry.ItemID)?.FragmentExchangeRate is { } rate
            ? new(ItemType.Fragment, rate.FragmentID, (int)(rate.Rate * entry.Amount))
            : null;
    }

    /// <summary>
    /// Goes from fragment to pet by the pet's price: true when an owned pet is one that is bought
    /// with this fragment.
    /// </summary>
    private bool BuysOwnedPet(string fragmentID) =>
        gameData.petItemDataDictionary.Values.Any(pet => pet.FragmentPayment.ItemID == fragmentID && inventory.GetPetItem(pet.ItemID) is not null);
}
