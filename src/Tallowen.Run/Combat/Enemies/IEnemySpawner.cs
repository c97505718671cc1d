namespace Tallowen.Run.Combat.Enemies;

/// <summary>Lets enemies come out of their points on the track.</summary>
public interface IEnemySpawner
{
    static IEnemySpawner? Instance => Scene.Find<IEnemySpawner>();

    /// <summary>Null when he has no lane or nobody of his kind is free.</summary>
    SceneObject? SpawnEnemy(EnemySpawnPoint spawnPoint, GameElementPoint point, float hpScale, float score);

    /// <summary>All who wait below an object and have not come yet.</summary>
    void SpawnEnemy(SceneObject spawnPoints);
}
