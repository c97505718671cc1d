namespace Tallowen.Data.Enumerations;

/// <summary>Outcome of noting a step of the menu guide.</summary>
public enum TutorialResult
{
    Success,
    Fail,
}
