namespace Tallowen.Data.Tables;

/// <summary>A treasure for the stars of a chapter.</summary>
public sealed class LevelChapterStarItemData
{
    public int MissionID { get; init; }

    [RefersTo<LevelChapterData>]
    public int ChapterID { get; init; }

    public int TargetStarNumber { get; init; }

    public ClaimLevelChapterRewardFlag ClaimLevel { get; init; }

    public List<Reward> Rewards { get; init; } = [];
}
