namespace Tallowen.Data.Enumerations;

/// <summary>Grades of heroes, weapons, pets, accessories and fragments, best first; also the slot of a selected item.</summary>
public enum WeaponSlot
{
    SS,
    S,
    A,
    B,
    C,
}
