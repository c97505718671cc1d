namespace Tallowen.Client.Items.Shop;

/// <summary>Base of all that the shop sells.</summary>
public abstract class GameShopItemModel(int shopItemID, ShopItemData nestedShopItemData) : BindableObject
{
    private const float Tolerance = 0.0001f;

    private readonly string paymentFormatText = GameDataSet.GetHintText("Payment_Format");
    private readonly string emojiFormatNoText = GameDataSet.GetHintText("Payment_Format_NoText");

    /// <summary>What a purchase names.</summary>
    public int ShopItemID => shopItemID;

    public ShopItemData NestedShopItemData => nestedShopItemData;

    public ShopType ItemShopType => nestedShopItemData.Type;

    public string CostCurrencyName => PlayerCharacter.ConvertMoneyTypeToIconName(nestedShopItemData.Currency);

    public virtual string CostCurrencyCount => $"{nestedShopItemData.IntPrice}";

    public virtual bool IsDiscount => false;

    /// <summary>Tenths of the price: 8 is 20 % off.</summary>
    public virtual float Discount => 1;

    public virtual string PaymentFormat => FormatPrice(nestedShopItemData.Price);

    /// <summary>Its place on the shelf, from 0: goods get larger to the right.</summary>
    public int ShelfPlace { get; set; }

    public ICommand? BuyCommand { get; set => SetProperty(ref field, value); }

    protected static PaymentStateMessage PaymentState => PlayerCharacter.Instance.PlayerMsg?.PaymentState ?? new();

    protected static bool IsSale(float factor) => !MathUtility.Approximately(factor, 1, Tolerance);

    protected string FormatPrice(object price) => Format.Safe(paymentFormatText, CostCurrencyName, price);

    protected string FormatSalePrice(float factor) => FormatPrice((int)MathF.Ceiling(factor * nestedShopItemData.IntPrice));

    protected string FormatAmount(string iconName, int amount) => Format.Safe(emojiFormatNoText, iconName, amount);
}
