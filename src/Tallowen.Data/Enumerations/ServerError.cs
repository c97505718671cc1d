namespace Tallowen.Data.Enumerations;

/// <summary>Faults that the online service reports by itself.</summary>
public enum ServerError
{
    None,
    InvalidSession,
}
