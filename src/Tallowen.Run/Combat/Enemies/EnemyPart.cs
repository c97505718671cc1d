/*
 * Builds the scene object that serves a run's enemies: an object pool, a stock of coins, sandbags
 * and track effects, and a spawner whose configs come from the kinds the run plan lets in.
 */
using Tallowen.Engine.Pooling;

namespace Tallowen.Run.Combat.Enemies;

/// <summary>Has those ready whom the runner can meet on this road.</summary>
public sealed class EnemyPart : IRunPart
{
    public IEnumerable<SceneObject> Build(RunPlan run)
    {
        // A kind for which BossFigures.Of gives null passes at once; the others pass only if
        // run.BossTypes names them.
        var kinds = EnemyKind.All.Where(kind => BossFigures.Of(kind.Type) is null || run.BossTypes.Contains(kind.Type));
        yield return Build([.. kinds, .. run.HasBowEpisode ? BowTargets.Kinds : []]);
    }

    /// <summary>A spawner with these kinds.</summary>
    public static SceneObject Build(IReadOnlyList<EnemyKind> kinds)
    {
        // The spawner takes its enemies from this same instance, so it is made once and used in
        // both places.
        var pool = new ObjectPool();
        return new SceneObject("Enemies")
        {
            Components =
            [
                pool,
                new ElementStock
                {
                    templates =
                    [
                        new(TossedCoin.Template, DropController.MostCopies), new(Wire.Sandbag, 6),
                        .. TrackEffects.All.Select(static effect => new PreloadConfig(effect, GameElementController.ParticleSystemCapacity)),
                    ],
                },
                new EnemySpawner
                {
                    enemyPool = pool,
                    configs = [.. kinds.Select(static kind => new EnemySpawner.EnemyConfig
                    {
                        type = kind.Type, template = kind.Template, preloadNumber = kind.Copies,
                    })],
                },
            ],
        };
    }
}
