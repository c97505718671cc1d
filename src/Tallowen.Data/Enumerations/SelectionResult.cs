namespace Tallowen.Data.Enumerations;

/// <summary>Outcome of choosing a hero, weapon, pet or accessory.</summary>
public enum SelectionResult
{
    Success,
    InvalidInstanceID,
    InvalidSlot,
    InvalidWeapon,
    FeatureLocked,
    AlreadySelected,
    InvalidType,
    NotMatch,
    CountNotEnough,
}
