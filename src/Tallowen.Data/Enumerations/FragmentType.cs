namespace Tallowen.Data.Enumerations;

/// <summary>Kinds of materials: parts, footprints, pet food, printer's types and seals.</summary>
public enum FragmentType
{
    Weapon,
    PetExchange,
    Pet,
    PetFood,
    Metal,
    Wood,
    Water,
    Fire,
    Soil,
    MetalImprint,
    WoodImprint,
    WaterImprint,
    FireImprint,
    SoilImprint,
}
