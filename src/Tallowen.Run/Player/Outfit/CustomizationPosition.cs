namespace Tallowen.Run.Player.Outfit;

/// <summary>What can be changed about a hero and those beside him.</summary>
[Flags]
public enum CustomizationPosition
{
    None = 0,
    Body = 1,
    Head = 2,
    Foot = 4,
    Back = 8,
    Weapon = 16,
    PetLeft = 32,
    PetRight = 64,
    Hat = 128,
}
