namespace Tallowen.Run;

/// <summary>What the rules call the things of a run.</summary>
public static class Tags
{
    public const string Player = "Player";
    public const string Enemy = "Enemy";
    public const string FlyingEnemy = "FlyingEnemy";
    public const string CoinSpawnPoint = "CoinSpawnPoint";
    public const string EnemySpawnPoint = "EnemySpawnPoint";
    public const string Collectable = "Collectable";
    public const string CollectableDetect = "CollectableDetect";
    public const string Environment = "Environment";

    /// <summary>What the runner bumps into.</summary>
    public const string Block = "Block";

    /// <summary>What he falls into, or jumps.</summary>
    public const string Hole = "Hole";
    public const string Ground = "Ground";
    public const string MainCamera = Camera.MainTag;
}
