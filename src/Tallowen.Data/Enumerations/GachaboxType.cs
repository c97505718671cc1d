namespace Tallowen.Data.Enumerations;

/// <summary>The three pet draws.</summary>
public enum GachaboxType
{
    NormalPet,
    AdvancePet,
    TutorialPet,
}
