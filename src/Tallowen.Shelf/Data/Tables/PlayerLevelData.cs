namespace Tallowen.Data.Tables;

/// <summary>What the player needs for a level of his own, and what it brings.</summary>
public sealed class PlayerLevelData
{
    public int Level { get; init; }

    public int Experience { get; init; }

    public float ScoreScale { get; init; }

    public float CoinScale { get; init; }

    public string Description { get; init; } = "";

    public List<Reward> Rewards { get; init; } = [];
}
