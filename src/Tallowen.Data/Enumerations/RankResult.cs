namespace Tallowen.Data.Enumerations;

/// <summary>Outcome of asking for an online leaderboard.</summary>
public enum RankResult
{
    Success,
    InvalidScore,
    InvalidRankIndex,
    InvalidLevelScore,
    InvalidLevelScoreMessage,
}
