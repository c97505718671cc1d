namespace Tallowen.Client.Stats;

/// <summary>What a run ends with.</summary>
public enum RunEndCause
{
    Goal,
    Obstacle,
    Pit,
    Extra,
    Boss,
}
