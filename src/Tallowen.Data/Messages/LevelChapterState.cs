namespace Tallowen.Data.Messages;

/// <summary>Stars collected in one chapter and the treasures claimed for them.</summary>
public sealed class LevelChapterState : Message<LevelChapterState>
{
    public int LevelChapterID { get; set => Set(ref field, value, 0); }
    public int LevelChapterStarNumber { get; set => Set(ref field, value, 1); }
    public ClaimLevelChapterRewardFlag ClaimState { get; set => Set(ref field, value, 2); }
}
