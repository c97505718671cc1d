namespace Tallowen.Client.Items.Shop;

/// <summary>Hearts for sale, now and then reduced.</summary>
public sealed class HeartShopItemModel : GameShopItemModel
{
    public HeartShopItemModel(int shopItemID, ShopItemData nestedShopItemData, string heartItemID)
        : base(shopItemID, nestedShopItemData)
    {
        NestedHeartItemData = GameDataSet.Instance.GetHeartItemData(heartItemID) ?? new() { ItemID = heartItemID };
        PaymentState.PropertyChanged += OnPaymentChanged;
    }

    public HeartItemData NestedHeartItemData { get; }

    public string IconName => NestedHeartItemData.IconName;

    public string Name => NestedHeartItemData.Name;

    public string Description => NestedHeartItemData.Description;

    public int SellAmount => NestedHeartItemData.Amount;

    public bool IsExtra => !string.IsNullOrEmpty(NestedHeartItemData.Extra);

    public int ExtraAmount => IsExtra ? GameDataSet.Instance.GetHeartItemData(NestedHeartItemData.Extra)?.Amount ?? 0 : 0;

    public int AllAmount => SellAmount + ExtraAmount;

    public bool IsVip => PaymentState.HeartSaleDiscount < 1;

    public string SellAmountDesc => FormatAmount("Icon_shangcheng_tili_1", SellAmount);

    public override bool IsDiscount => IsSale(PaymentState.HeartSaleDiscount);

    public override float Discount => PaymentState.HeartSaleDiscount * 10;

    public override string PaymentFormat => FormatSalePrice(PaymentState.HeartSaleDiscount);

    /// <summary>It is taken off the shelf; the player's sales go on.</summary>
    public void Leave() => PaymentState.PropertyChanged -= OnPaymentChanged;

    private void OnPaymentChanged(object sender, string? property)
    {
        if (property != nameof(PaymentStateMessage.HeartSaleDiscount)) return;
        NotifyPropertyChanged(nameof(PaymentFormat));
        NotifyPropertyChanged(nameof(IsDiscount));
        NotifyPropertyChanged(nameof(Discount));
        NotifyPropertyChanged(nameof(IsVip));
    }
}
