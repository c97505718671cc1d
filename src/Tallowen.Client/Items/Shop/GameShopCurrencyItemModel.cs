namespace Tallowen.Client.Items.Shop;

/// <summary>Gold or diamonds for sale; gold may be reduced.</summary>
public sealed class GameShopCurrencyItemModel : GameShopItemModel
{
    public GameShopCurrencyItemModel(int shopItemID, ShopItemData nestedShopItemData, CurrencyItemData nestedCurrencyItemData)
        : base(shopItemID, nestedShopItemData)
    {
        NestedCurrencyItemData = nestedCurrencyItemData;
        PaymentState.PropertyChanged += OnPaymentChanged;
    }

    public CurrencyItemData NestedCurrencyItemData { get; }

    public string IconName => NestedCurrencyItemData.IconName;

    public string Name => NestedCurrencyItemData.Name;

    public string Description => NestedCurrencyItemData.Description;

    public int SellAmount => NestedCurrencyItemData.Amount;

    public bool IsExtra => NestedCurrencyItemData.Extra is not null;

    public int ExtraAmount =>
        string.IsNullOrEmpty(NestedCurrencyItemData.Extra) ? 0 : GameDataSet.Instance.GetCurrencyItemData(NestedCurrencyItemData.Extra)?.Amount ?? 0;

    public int AllAmount => SellAmount + ExtraAmount;

    public bool IsVip => PaymentState.CoinSaleDiscount < 1;

    public string SellIconName => PlayerCharacter.ConvertMoneyTypeToIconName(NestedCurrencyItemData.CurrencyType);

    public string SellAmountDesc => FormatAmount(SellIconName, SellAmount);

    public override bool IsDiscount => !IsDiamond && IsSale(PaymentState.CoinSaleDiscount);

    public override float Discount => PaymentState.CoinSaleDiscount * 10;

    public override string PaymentFormat => IsDiamond ? base.PaymentFormat : FormatSalePrice(PaymentState.CoinSaleDiscount);

    private bool IsDiamond => NestedCurrencyItemData.CurrencyType == CurrencyType.Diamond;

    /// <summary>It is taken off the shelf; the player's sales go on.</summary>
    public void Leave() => PaymentState.PropertyChanged -= OnPaymentChanged;

    private void OnPaymentChanged(object sender, string? property)
    {
        if (property != nameof(PaymentStateMessage.CoinSaleDiscount)) return;
        NotifyPropertyChanged(nameof(PaymentFormat));
        NotifyPropertyChanged(nameof(IsDiscount));
        NotifyPropertyChanged(nameof(Discount));
        NotifyPropertyChanged(nameof(IsVip));
    }
}
