/*
 * Changes gold, diamonds and fragments in the player and inventory documents and chooses the
 * refusal when a price can't be met. A purchase asks CanAfford and then calls either Spend or an
 * out-of-money method, which tells the client what is missing and returns the result code of that
 * kind of request. Nothing here saves, so callers do it after their last change. For reports they
 * take a Purse with CountMoney before the change and hand it to ReportMoney afterwards.
 */
namespace Tallowen.Server;

// Gold, diamonds and materials: what the player can pay, and what he hears when he can't.
public sealed partial class LocalServerService
{
    /// <summary>
    /// Cuts at the limits where a plain cast could wrap: 3000000000 becomes 2147483647.
    /// </summary>
    private static int ToInt(long value) => (int)Math.Clamp(value, int.MinValue, int.MaxValue);

    private void AddCurrency(CurrencyType currency, long amount)
    {
        switch (currency)
        {
            case CurrencyType.Gold:
                // Gold that comes this way posts two statistics, PlayerCoinCount inside AddGold
                // and Coin here; a direct call of AddGold posts only the first. Diamonds post
                // none.
                AddGold(amount);
                PostEvent(KPIType.Coin, ToInt(amount));
                break;
            case CurrencyType.Diamond:
                AddRuble(amount);
                break;
            default:
                Logger.Warn("Invalid currency type {0}", currency);
                break;
        }
    }

    private void AddGold(long amount)
    {
        player.Gold = Add(player.Gold, amount);
        PostEvent(KPIType.PlayerCoinCount, ToInt(amount));
    }

    private void AddRuble(long amount) => player.Diamond = Add(player.Diamond, amount);

    /// <summary>
    /// Adds no more than the room left below long.MaxValue, so the sum can't overflow: with 5 left,
    /// adding 10 adds 5. This needs a balance of zero or more, or the subtraction itself would
    /// overflow.
    /// </summary>
    private static long Add(long balance, long amount) => balance + Math.Min(CheckCurrencyAmount(amount), long.MaxValue - balance);

    /// <summary>
    /// A negative amount becomes 0, so adding can't take money away and spending can't bring any.
    /// </summary>
    private static long CheckCurrencyAmount(long amount)
    {
        if (amount < 0) Logger.Warn("Value is negative");
        return Math.Max(amount, 0);
    }

    private bool CanAfford(Payment payment) => CanAfford(payment.Currency, payment.Price);

    /// <summary>
    /// IsMoney has to be asked first, because BalanceOf takes whatever is not gold for diamonds.
    /// </summary>
    private bool CanAfford(CurrencyType currency, long price) => IsMoney(currency) && BalanceOf(currency) >= price;

    private void Spend(Payment payment) => Spend(payment.Currency, payment.Price);

    /// <summary>Only after <see cref="CanAfford(CurrencyType, long)"/> with the same price.</summary>
    private void Spend(CurrencyType currency, long price)
    {
        var amount = CheckCurrencyAmount(price);
        Log.Debug($"Paid: {currency} {amount}");
        if (currency == CurrencyType.Gold) player.Gold -= amount;
        if (currency != CurrencyType.Diamond) return;
        player.Diamond -= amount;
        // Bought diamonds are used up last. Of 100 with 30 bought, paying 50 leaves 50 and still
        // 30 bought; paying 80 leaves 20, and the bought count drops to 20.
        player.BoughtDiamonds = Math.Min(player.BoughtDiamonds, player.Diamond);
    }

    private static bool IsMoney(CurrencyType currency)
    {
        if (currency is CurrencyType.Gold or CurrencyType.Diamond) return true;
        Logger.Error("Invalid currency type {0}", currency);
        return false;
    }

    private long BalanceOf(CurrencyType currency) => currency == CurrencyType.Gold ? player.Gold : player.Diamond;

    private void NotifyPaymenError(CurrencyType currency, long price)
    {
        // The shortfall is worked out inside the callback, from the balance at the moment it runs:
        // a price of 500 against 320 reports 180.
        if (IsMoney(currency)) Tell(() => Client.RaiseNotifyPaymentErrorEvent(currency, ToInt(price - BalanceOf(currency))));
    }

    /// <summary>Tells the player how much is missing and picks the refusal for the currency.</summary>
    private TResult GetOutOfMoneyError<TResult>(CurrencyType currency, long price, TResult notEnoughGold, TResult notEnoughRuble)
    {
        NotifyPaymenError(currency, price);
        if (currency is not (CurrencyType.Gold or CurrencyType.Diamond)) Logger.Error("Unsupported currency type {0}", currency);
        // A currency that is neither gold nor diamonds ends in the gold refusal, and the client
        // hears no shortfall for it.
        return currency == CurrencyType.Diamond ? notEnoughRuble : notEnoughGold;
    }

    private InventoryResult GetInventoryOutOfMoneyError(Payment payment) => GetInventoryOutOfMoneyError(payment.Currency, payment.Price);

    private InventoryResult GetInventoryOutOfMoneyError(CurrencyType currency, long price) =>
        GetOutOfMoneyError(currency, price, InventoryResult.NotEnoughGold, InventoryResult.NotEnoughRuble);

    private GachaboxResult GetGachaboxOutOfMoneyError(CurrencyType currency, long price) =>
        GetOutOfMoneyError(currency, price, GachaboxResult.NotEnoughGold, GachaboxResult.NotEnoughRuble);

    private LevelResult GetLevelOutOfMoneyError(CurrencyType currency, long price) =>
        GetOutOfMoneyError(currency, price, LevelResult.NotEnoughGold, LevelResult.NotEnoughRuble);

    /// <summary>Names the material to the player when there is too little of it.</summary>
    private bool CanAffordFragment(string itemID, long amount)
    {
        // Has to be refused before the comparison below, which any count would pass against a
        // negative amount.
        if (amount < 0)
        {
            Logger.Warn("Invalid amount {0}", amount);
            return false;
        }

        if (inventory.GetFragmentItem(itemID) is { } item && item.Count >= amount) return true;
        NotifyFragmentError(itemID, amount);
        return false;
    }

    private void NotifyFragmentError(string itemID, long amount)
    {
        // Sends the whole amount needed, not the missing part as with money.
        if (!string.IsNullOrEmpty(itemID)) Tell(() => Client.RaiseNotifyUseFragmentErrorEvent(itemID, ToInt(amount)));
    }

    private void SpendFragment(string itemID, long amount)
    {
        if (inventory.GetFragmentItem(itemID) is not { } item)
        {
            Logger.Error("Invalid fragment itemID {0}", itemID);
            return;
        }

        // Doesn't check the price: callers ask CanAffordFragment first. The count stops at 0, and
        // a negative amount takes nothing.
        item.Count = (int)Math.Max(item.Count - Math.Max(amount, 0), 0);
        // An emptied entry leaves the inventory, so the lookup then finds no item instead of one
        // with a count of 0.
        if (item.Count < 1) inventory.RemoveFragmentItem(itemID);
    }

    private Purse CountMoney() => new(player.Gold, player.Diamond);

    /// <summary>Reports what a request has cost or brought since its beginning.</summary>
    /// <param name="before">What the player had then.</param>
    /// <param name="rewardName">What it was for.</param>
    /// <param name="reason">Why it changed.</param>
    /// <param name="isAdd">Only a gain is reported.</param>
    private void ReportMoney(Purse before, string rewardName, string reason, bool isAdd)
    {
        if (Analytics is null) return;
        // The change over the whole request, negative for a cost: 500 before and 200 now gives
        // -300. Without isAdd both directions are reported, with it only a rise.
        var gold = player.Gold - before.Gold;
        var diamonds = player.Diamond - before.Diamond;
        if (isAdd ? gold > 0 : gold != 0) Analytics.CurrencyRecord("Gold", gold, player.Gold, isAdd);
        if (isAdd ? diamonds <= 0 : diamonds == 0) return;
        Analytics.SetCurrencyReward(rewardName, diamonds, reason, player.Diamond);
        Analytics.CurrencyRecord("Diamond", diamonds, player.Diamond, isAdd);
    }

    /// <summary>
    /// Holds copies of the two balances, so later changes to the player don't alter what was noted.
    /// </summary>
    private readonly record struct Purse(long Gold, long Diamond);
}
