namespace Tallowen.Data.Enumerations;

/// <summary>The star treasures of a chapter; combined, those that were claimed.</summary>
[Flags]
public enum ClaimLevelChapterRewardFlag
{
    None = 0,
    LevelA = 1,
    LevelB = 2,
    LevelC = 4,
    LevelD = 8,
    LevelE = 16,
    LevelF = 32,
    LevelG = 64,
    LevelH = 128,
}
