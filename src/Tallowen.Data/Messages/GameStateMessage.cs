namespace Tallowen.Data.Messages;

/// <summary>Ladder standing and level as the online service knows them.</summary>
public sealed class GameStateMessage : Message<GameStateMessage>
{
    public LadderTournamentGroup LadderGroup { get; set => Set(ref field, value, 0); }
    public long LadderScore { get; set => Set(ref field, value, 1); }
    public int PlayerLevel { get; set => Set(ref field, value, 2); }
}
