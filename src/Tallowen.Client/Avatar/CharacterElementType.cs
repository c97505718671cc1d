namespace Tallowen.Client.Avatar;

/// <summary>The parts that a hero's figure is put together from.</summary>
public enum CharacterElementType
{
    Head,
    Body,
    Feet,
    Hat,
    Bag,
    WeaponSR,
    WeaponSL,
    WeaponDR,
}
