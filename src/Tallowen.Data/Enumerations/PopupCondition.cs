namespace Tallowen.Data.Enumerations;

/// <summary>When an offer may pop up.</summary>
public enum PopupCondition
{
    None,
    ClearLevelSuccess,
    Other,
}
