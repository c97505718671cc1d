namespace Tallowen.Data.Enumerations;

/// <summary>Outcome of writing to the owners.</summary>
public enum ServiceMailResult
{
    Success,
    InvalidMessage,
    InvalidContent,
}
