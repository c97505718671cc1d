namespace Tallowen.Data.Enumerations;

/// <summary>Kinds of items that a reward, a price or a table row names; Character is a hero.</summary>
public enum ItemType
{
    None,
    Currency,
    Heart,
    Character,
    PowerUpItem,
    PickUpItem,
    Weapon,
    Pet,
    Fragment,
    Gachabox,
    Package,
    FeatureUnlock,
    SpecialItem,
    Accessory,
}
