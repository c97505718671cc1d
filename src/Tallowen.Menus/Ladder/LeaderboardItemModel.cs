namespace Tallowen.Menus.Ladder;

/// <summary>Somebody on the leaderboard; the first three have a cup instead of a number.</summary>
public sealed class LeaderboardItemModel(LeaderboardEntry entry) : BindableObject
{
    private const int LastCup = 3;

    public string UserID => entry.userID ?? "";

    public string UserName => entry.userName ?? "";

    public string UserIcon => PlayerCharacter.IconOrDefault(entry.icon);

    public long Score => entry.score;

    /// <summary>A number, or the name of a cup's picture.</summary>
    public string Rank => UseRankCrown ? $"Icon_jiangbei_{LastCup + 1 - entry.rank}" : LadderViewModel.RankText(entry.rank);

    public bool UseRankCrown => entry.rank is > 0 and <= LastCup;

    public string RankAndUserName => $"{LadderViewModel.RankText(entry.rank)}.{PlayerCharacter.DisplayName(UserName, UserID)}";

    public bool IsSelf => UserID == PlayerCharacter.Instance.PlayerId;

    public void SetLeaderboardEntry(LeaderboardEntry next)
    {
        entry = next;
        NotifyAllPropertiesChanged();
    }
}
