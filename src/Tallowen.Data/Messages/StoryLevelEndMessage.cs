namespace Tallowen.Data.Messages;

/// <summary>Report of a story run: cleared or not, and what was counted.</summary>
public sealed class StoryLevelEndMessage
{
    public bool isClearLevel;
    public Dictionary<KPIType, int> valueDictionary = [];
}
