namespace Tallowen.Data.Enumerations;

/// <summary>Outcome of reporting the player's level online.</summary>
public enum GameStateResult
{
    Success,
    Failed,
    InvalidPlayerLevel,
}
