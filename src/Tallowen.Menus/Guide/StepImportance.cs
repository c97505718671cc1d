namespace Tallowen.Menus.Guide;

/// <summary>Whether a stage can end without the step.</summary>
public enum StepImportance
{
    Normal,
    Important,

    /// <summary>Shown if the player stays, but the stage counts as done before it.</summary>
    Low,
}
