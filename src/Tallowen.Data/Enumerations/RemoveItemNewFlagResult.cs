namespace Tallowen.Data.Enumerations;

/// <summary>Outcome of marking an item as seen.</summary>
public enum RemoveItemNewFlagResult
{
    Success,
    InvalidID,
    InvalidType,
}
