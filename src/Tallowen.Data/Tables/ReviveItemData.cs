namespace Tallowen.Data.Tables;

/// <summary>The price of getting up after a fall; the first row counts.</summary>
public sealed class ReviveItemData
{
    public int ItemID { get; init; }

    public Payment GeneralItemPayment { get; init; } = new();

    public Payment ItemPayment => GeneralItemPayment;
}
