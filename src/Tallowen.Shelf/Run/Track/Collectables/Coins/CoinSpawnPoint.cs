namespace Tallowen.Run.Track.Collectables.Coins;

/// <summary>A place for one simple coin, or for a row of them.</summary>
public sealed class CoinSpawnPoint : Component
{
    public CoinSpawner.CoinType coinType;

    /// <summary>Each child is the place of a coin; without it there is one, right here.</summary>
    public SceneObject? groupNode;
}
