namespace Tallowen.Data.Messages;

/// <summary>The best score of one level.</summary>
public sealed class LevelScore : Message<LevelScore>
{
    public int LevelID { get; set => Set(ref field, value, 0); }
    public int BestScore { get; set => Set(ref field, value, 1); }
}
