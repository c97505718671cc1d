namespace Tallowen.Data.Enumerations;

/// <summary>What a reported value does to a counter: it is added, replaces it, or replaces it only when larger.</summary>
public enum KPIValueOperation
{
    Add,
    Overwrite,
    OverTop,
}
