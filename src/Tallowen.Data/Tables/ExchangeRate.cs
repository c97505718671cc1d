namespace Tallowen.Data.Tables;

/// <summary>Turns a material into another: the whole part of the rate times the amount.</summary>
public sealed class ExchangeRate
{
    [RefersTo<FragmentItemData>]
    public string FragmentID { get; set; } = "";

    public float Rate { get; set; }
}
