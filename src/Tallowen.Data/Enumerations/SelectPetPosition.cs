namespace Tallowen.Data.Enumerations;

/// <summary>Which of the two companions a pet becomes.</summary>
public enum SelectPetPosition
{
    None,
    MainPosition,
    SecondPosition,
}
