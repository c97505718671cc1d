namespace Tallowen.Data.Messages;

/// <summary>Report of a ladder run to the online service.</summary>
public sealed class LadderTournamentEndMessage
{
    public string? token;
    public Dictionary<KPIType, int> valueDictionary = [];
}
