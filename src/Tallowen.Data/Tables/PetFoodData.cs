namespace Tallowen.Data.Tables;

/// <summary>Some of one kind of food, given to a pet.</summary>
public sealed class PetFoodData
{
    public string ItemID { get; set; } = "";

    public int Amount { get; set; }
}
