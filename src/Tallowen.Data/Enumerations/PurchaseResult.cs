namespace Tallowen.Data.Enumerations;

/// <summary>Outcome of a purchase outside the game.</summary>
public enum PurchaseResult
{
    Success,
    Failed,
}
