/*
 * Carries the leaderboard's rows in a list that starts out empty.
 */
namespace Tallowen.Data.Messages;

/// <summary>The ladder leaderboard.</summary>
public sealed class LeaderboardReplyMessage
{
    public List<LeaderboardEntry> entryList = [];
}
