namespace Tallowen.Data.Messages;

/// <summary>Report of an endless run: treasure boxes found, and what was counted.</summary>
public sealed class EndlessLevelEndMessage
{
    public int treasureboxCount;
    public Dictionary<KPIType, int> valueDictionary = [];
}
