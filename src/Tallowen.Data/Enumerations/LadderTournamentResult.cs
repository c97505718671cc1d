namespace Tallowen.Data.Enumerations;

/// <summary>Outcome of an online ladder run.</summary>
public enum LadderTournamentResult
{
    Success,
    Failed,
    InvalidToken,
    NoScore,
}
