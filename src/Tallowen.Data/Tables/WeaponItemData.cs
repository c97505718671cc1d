namespace Tallowen.Data.Tables;

/// <summary>A weapon.</summary>
public sealed class WeaponItemData : IItemData
{
    public ItemType ItemType { get; init; }

    public required string ItemID { get; init; }

    public string IconName { get; init; } = "";

    public string Name { get; init; } = "";

    public CharacterEnum CharacterItem { get; init; }

    /// <summary>Icon of the hero it belongs to; empty hides it.</summary>
    public string RoleIconName { get; init; } = "";

    /// <summary>The weapon's level from which it can reach the next stage.</summary>
    public int UnlockEvoleLevel { get; init; }

    public bool IsDoubleHand { get; init; }

    public string Description { get; init; } = "";

    public string BagDescription { get; init; } = "";

    public int InitLevel { get; init; }

    public int InitStarLevel { get; init; }

    public WeaponSlot Grade { get; init; }

    public List<Payment> Payments { get; init; } = [];
}
