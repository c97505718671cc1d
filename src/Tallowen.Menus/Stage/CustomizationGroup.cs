namespace Tallowen.Menus.Stage;

/// <summary>For which menu the hero stands there.</summary>
public enum CustomizationGroup
{
    All,
    WeaponPanel,
    PetPanel,
    WeaponEvolve,
    RolePanel,
    AccessoryPanel,
    CollectionPanel,
}
