/*
 * Checks the way of a coin from its pool to the player's gold. A spawner meets a spawn point, lays
 * one coin for each child of the point's row, and the runner collects them by running through.
 */
using Tallowen.Engine.Pooling;

namespace Tallowen.Shelf.Tests.Run;

public sealed class CoinTests
{
    private static readonly Template Simple = new("Test/SimpleCoin", static () => new SceneObject("Coin")
    {
        Layer = Layers.Zones, Components = [new Coin { value = 3 }, new Collider { shape = Volume.Box(2, 2, 0.5f), center = new(0, 1, 0), isTrigger = true }],
    });

    [Fact]
    public void A_row_of_simple_coins_is_laid_at_once_and_pays_as_he_runs_through()
    {
        using var run = HeadlessRun.On();
        var pool = new ObjectPool();
        var at = run.Runner.Owner.WorldPosition;
        // Spawner and point both stand 10 ahead of the runner, so they touch within the first
        // frames and the coins lie there before he arrives.
        run.Add(new SceneObject("Coins")
        {
            Layer = Layers.Player, Position = at with { Z = at.Z + 10 },
            Components =
            [
                pool, new CoinSpawner { coinPool = pool, configs = [new(CoinSpawner.CoinType.CoinIron, Simple, 2)] },
                new Body(), new Collider { shape = Volume.Box(4, 4, 4), isTrigger = true },
            ],
        });
        // The children set the places: 10, 12 and 14 ahead.
        var row = new SceneObject("Row") { Children = [new("A"), new("B") { Position = new(0, 0, 2) }, new("C") { Position = new(0, 0, 4) }] };
        run.Add(new SceneObject("Point")
        {
            Layer = Layers.Zones, Tag = Tags.CoinSpawnPoint, Position = at with { Z = at.Z + 10 },
            Components = [new CoinSpawnPoint { groupNode = row }, new Collider { shape = Volume.Box(1, 1, 1), isTrigger = true }], Children = [row],
        });
        run.Frames(3);
        Assert.Equal(3, pool.Instances.Count);
        var gold = GameData.Instance!.GoldNumber;
        run.Seconds(3);
        // Three coins of value 3 are converted one by one and compared to three decimals.
        // Collected coins also have to leave the pool's list of instances.
        Assert.Equal(gold + (3 * GameData.CalculateFloatGold(3)), GameData.Instance.GoldNumber, 3);
        Assert.Empty(pool.Instances);
    }
}
