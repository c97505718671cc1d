namespace Tallowen.Data.Messages;

/// <summary>Best scores of several levels.</summary>
public sealed class LevelScoreMessage
{
    public List<LevelScore> list = [];
}
