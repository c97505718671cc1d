namespace Tallowen.Data.Messages;

/// <summary>How the player has done in one story level, and what is left of its challenges today.</summary>
public sealed class LevelState : Message<LevelState>
{
    public int LevelID { get; set => Set(ref field, value, 0); }
    public LevelStarNumber BestStarLevel { get; set => Set(ref field, value, 1); }
    public LevelStarNumber LastStarLevel { get; set => Set(ref field, value, 2); }
    public int ChallengeCount { get; set => Set(ref field, value, 3); }
    public int DailyResetCount { get; set => Set(ref field, value, 4); }
    public int BestScore { get; set => Set(ref field, value, 5); }
    public int FreeAdCount { get; set => Set(ref field, value, 6); }
}
