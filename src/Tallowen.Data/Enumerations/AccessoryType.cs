namespace Tallowen.Data.Enumerations;

/// <summary>Where an accessory is worn. None is not 0 here.</summary>
public enum AccessoryType
{
    Fashion,
    Head,
    Back,
    Shoes,
    None,
}
