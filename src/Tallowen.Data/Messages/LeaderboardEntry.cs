namespace Tallowen.Data.Messages;

/// <summary>One row of the ladder leaderboard.</summary>
public sealed class LeaderboardEntry
{
    public string? userID;
    public string? userName;
    public string? icon;
    public long rank;
    public long score;
}
