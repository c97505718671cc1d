namespace Tallowen.Data.Enumerations;

/// <summary>Whether a power-up works by itself or waits for the player.</summary>
public enum UseMode
{
    AutoUse,
    ManualUse,
}
