/*
 * Fills spawn points with pooled coins when they touch this object's trigger. OnCreate registers a
 * template for each configured kind, which has to be done before the first point arrives.
 * OnTriggerEnter picks the template by the point's kind and calls Put once for a lone point, or
 * once for each child of its group. Collected coins come back through RecycleCoin.
 */
using Tallowen.Engine.Pooling;

namespace Tallowen.Run.Track.Collectables.Coins;

/// <summary>Puts rows of simple coins on a hand-built track, each row at once.</summary>
public sealed class CoinSpawner : Component
{
    public required ObjectPool coinPool;
    public CoinConfig[] configs = [];

    /// <summary>Degrees from one coin of a row to the next.</summary>
    public float rotationAngle = 30;
    public bool enableDebug;

    private static readonly Log Log = new(typeof(CoinSpawner));
    private readonly Dictionary<CoinType, Template> coinTypeDictionary = [];

    /// <summary>The kinds of simple coins.</summary>
    public enum CoinType
    {
        CoinIron,
        CoinSilver,
        CoinGold,
        CoinBig,
    }

    public static CoinSpawner? Instance => Scene.Find<CoinSpawner>(Log, "Can not find CoinSpawner instance");

    public void RecycleCoin(SceneObject instance)
    {
        if (enableDebug) Log.Debug($"RecycleCoin {instance}");
        coinPool.SetFreeObject(instance);
    }

    protected override void OnCreate()
    {
        foreach (var config in configs)
        {
            // Add throws on a key that is already there, so a kind may stand in configs only once.
            coinTypeDictionary.Add(config.type, config.template);
            coinPool.RegisterTemplate(config.template, config.preloadNumber, willGrow: true, config.preloadNumber);
        }
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Owner.Tag != Tags.CoinSpawnPoint || other.Owner.Get<CoinSpawnPoint>() is not { } point) return;
        if (enableDebug) Log.Debug($"SpawnCoin {point.Owner}");
        if (!coinTypeDictionary.TryGetValue(point.coinType, out var template))
        {
            Log.Warning($"Unknown coin type {point.coinType}");
            return;
        }

        if (point.groupNode is not { } group)
        {
            Put(template, point.Owner.WorldPosition, 0);
            return;
        }

        // Counting from 1 gives the first coin of a row one full step, while a lone coin gets 0.
        for (var i = 0; i < group.Children.Count; i++) Put(template, group.Children[i].WorldPosition, rotationAngle * (i + 1));
    }

    private void Put(Template template, Vector3 position, float angle)
    {
        // When the pool hands out nothing, this place stays empty and the rest of the row is still
        // laid.
        if (coinPool.GetFreeObject(template) is not { } made) return;
        made.WorldPosition = position;
        made.Active = true;
        if (made.Get<Coin>() is not { } coin) return;
        // Degrees become a share of a full turn: at 30 degrees a step the third coin gets 90 / 360
        // = 0.25, and the twelfth gets 360 % 360 = 0. Init must follow, as it starts the animation
        // from this offset.
        coin.loopOffset = angle % 360 / 360;
        coin.Init();
    }

    /// <summary>What stands for a kind, and how many are ready.</summary>
    public sealed record CoinConfig(CoinType type, Template template, int preloadNumber = 10);
}
