namespace Tallowen.Data.Tables;

/// <summary>Some of one material that a weapon's next stage costs.</summary>
public sealed class WeaponFragment
{
    [RefersTo<FragmentItemData>]
    public string ItemID { get; set; } = "";

    public int Price { get; set; }
}
