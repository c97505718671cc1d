namespace Tallowen.Menus.Shop;

/// <summary>Too little money for something: offers the one thing that covers what is missing.</summary>
public sealed class QuickPaymentViewModel : ScreenModel, IQuickPayment
{
    private readonly Dictionary<int, ShopItemData> shopCurrencyItemDic = [];
    private int targetShopID = -1;
    private CurrencyItemData? currencyItemData;
    private int needAmount;
    private CurrencyType needCurrency;
    private Action? buyCurrencySuccess;
    private bool isWaiting;

    /// <summary>A run stands still only because of this box.</summary>
    private bool paused;

    public QuickPaymentViewModel()
    {
        BuyCommand = new RelayCommand(ConfirmBuyItem, () => targetShopID > 0);
        CloseCommand = new RelayCommand(CloseBuyItem);
    }

    public event Action? ExitDialog;

    public ICommand BuyCommand { get; }

    public ICommand CloseCommand { get; }

    public string IconName => currencyItemData?.IconName ?? "";

    public string ItemName => currencyItemData?.Name ?? "";

    public string ItemDesc => currencyItemData?.Description ?? "";

    public int ItemAmount => currencyItemData is null ? 0 : GetCurrencyItemAmount(currencyItemData);

    public string NeedIconName => PlayerCharacter.ConvertMoneyTypeToIconName(needCurrency);

    public string TitleName => TextFor("QuickPayment_DiamondTitle", "QuickPayment_CoinTitle");

    public string CostDesc => Offer is null
        ? "货架上没这个"
        : Format.Safe(GameDataSet.GetHintText("QuickPayment_CostDesc"), PlayerCharacter.ConvertMoneyTypeToIconName(Offer.Currency), Offer.IntPrice);

    public string BuyItemDesc => Format.Safe(TextFor("QuickPayment_DiamondNotEnough", "QuickPayment_CoinNotEnough"), NeedIconName, needAmount);

    private ShopItemData? Offer => shopCurrencyItemDic.GetValueOrDefault(targetShopID);

    /// <summary>The first goods that bring enough; if none do, the last of that currency; -1 without any.</summary>
    public int FindCurrencyShopItem(CurrencyType currency, long amount)
    {
        var found = -1;
        foreach (var (id, row) in shopCurrencyItemDic)
        {
            if (GameDataSet.Instance.GetCurrencyItemData(row.ItemRef.ItemID) is not { } money || money.CurrencyType != currency) continue;
            found = id;
            if (GetCurrencyItemAmount(money) >= amount) break;
        }

        return found;
    }

    public int GetCurrencyItemAmount(CurrencyItemData row) =>
        row.Amount + (string.IsNullOrEmpty(row.Extra) ? 0 : GameDataSet.Instance.GetCurrencyItemData(row.Extra)?.Amount ?? 0);

    public void Open(CurrencyType currency, int amount, Action? bought = null)
    {
        (needCurrency, needAmount, buyCurrencySuccess, isWaiting) = (currency, amount, bought, false);
        targetShopID = FindCurrencyShopItem(currency, amount);
        currencyItemData = Offer is null ? null : GameDataSet.Instance.GetCurrencyItemData(Offer.ItemRef.ItemID);
        NotifyAllPropertiesChanged();
        if (Scene.Find<LevelStateMachine>() is { IsPaused: false } run)
        {
            run.ChangeState(LevelStateMachine.Pause);
            paused = true;
        }

        MessageBoxManager.Instance?.Open(ScreenStates.CurrencyMessagebox, new()
        {
            resultCallback = _ =>
            {
                (targetShopID, isWaiting) = (-1, false);
                if (paused) Scene.Find<LevelStateMachine>()?.ChangeState(LevelStateMachine.Normal);
                paused = false;
                ExitDialog?.Invoke();
            },
        });
    }

    protected override void OnBegin()
    {
        foreach (var (id, row) in GameDataSet.Instance.shopItemDataDictionary)
            if (row.Category == ShopCategory.Currency) shopCurrencyItemDic.Add(id, row);
        Follow(nameof(ClientService.NotifyPaymentErrorEvent), OnTooLittle);
        Follow(nameof(ClientService.ReplyBuyShopItemEvent), OnBought);
    }

    private string TextFor(string diamonds, string gold) => GameDataSet.GetHintText(needCurrency == CurrencyType.Diamond ? diamonds : gold);

    private void ConfirmBuyItem()
    {
        GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Confirm_Click);
        if (targetShopID <= 0 || isWaiting) return;
        isWaiting = true;
        ClientService.Instance.ServerService.BuyShopItem(targetShopID);
    }

    private void CloseBuyItem()
    {
        GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Exit_Click);
        MessageBoxManager.Instance?.Close(ScreenStates.CurrencyMessagebox, isCallback: true);
    }

    /// <summary>Whatever lacks money, anywhere in the menus, leads here; the offer itself isn't covered by another offer.</summary>
    private void OnTooLittle(CurrencyType currency, int amount)
    {
        if (isWaiting || ChangesMoney()) IToast.Instance?.ShowGeneralText(TextForMissing(currency));
        else Open(currency, amount);
    }

    /// <summary>Who buys one money with the other in the shop would only lose if he first bought that one with this.</summary>
    private static bool ChangesMoney() => ScreenManagerEx.Instance?.GetPeekStateName() == ScreenStates.ShopPanel
        && Scene.Find<ShopViewModel>() is { PageType: ShopViewModel.ShopPageType.ShopGold or ShopViewModel.ShopPageType.ShopDiamond };

    private static string TextForMissing(CurrencyType currency) =>
        GameDataSet.GetHintText(currency == CurrencyType.Diamond ? "QuickPayment_DiamondTitle" : "QuickPayment_CoinTitle");

    private void OnBought(InventoryResult result, int shopItemID, string error)
    {
        if (!isWaiting || shopItemID != targetShopID) return;
        isWaiting = false;

        // A refusal keeps the box. Too little money is said by whoever misses it.
        if (result != InventoryResult.Success)
        {
            if (result is not (InventoryResult.NotEnoughGold or InventoryResult.NotEnoughRuble))
                IToast.Instance?.ShowGeneralText(GameDataSet.Instance.GetInventoryResultHintText(result));
            return;
        }

        CloseBuyItem();
        var bought = buyCurrencySuccess;
        buyCurrencySuccess = null;
        bought?.Invoke();
    }
}
