using Tallowen.Engine.Pooling;

namespace Tallowen.Run.Track.Collectables;

/// <summary>Puts things to collect on the track, from a pool for each kind.</summary>
[Order(FrameOrder.Spawners)]
public sealed class CollectableItemSpawner : Component
{
    public required ObjectPool colletableItemPool;
    public CollectableItemConfig[] configs = [];

    /// <summary>Degrees from one thing of a pattern to the next.</summary>
    public float rotationAngle = 30;
    public bool enableDebug;

    private static readonly Log Log = new(typeof(CollectableItemSpawner));
    private readonly Dictionary<CollectableGPEType, Template> itemTypeDictionary = [];

    public static CollectableItemSpawner? Instance => Scene.Find<CollectableItemSpawner>(Log, "Can not find CoinSpawner instance");

    public bool CheckCollcectTypeValid(CollectableGPEType type) => itemTypeDictionary.ContainsKey(type);

    /// <summary>One thing at a place of the track; null when there is none of that kind.</summary>
    public SceneObject? SpawnCoin(
        CollectableGPEType type, SceneObject node, bool randomAngle, CollectableItemSpwanPoint? spwanPoint, GameElementPoint? elementPoint)
    {
        if (!itemTypeDictionary.TryGetValue(type, out var template)) return null;
        return Put(template, elementPoint?.owner.DynamicGroup, node.WorldPosition, node.Rotation, randomAngle ? Rng.Run.Between(0, 360) : 0, spwanPoint);
    }

    /// <summary>One thing anywhere, such as what an effect has turned an enemy into.</summary>
    public void SpawnCoin(Template template, Vector3 position, bool randomAngle) =>
        Put(template, ChunkManager.Instance?.GroupAt(position), position, Quaternion.Identity, randomAngle ? Rng.Run.Between(0, 360) : 0, null);

    public void RecycleCoin(SceneObject instance)
    {
        if (enableDebug) Log.Debug($"RecycleCoin {instance}");
        colletableItemPool.SetFreeObject(instance);
    }

    public override IEnumerable<string> Problems()
    {
        foreach (var twice in configs.GroupBy(static config => config.Type).Where(static group => group.Count() > 1))
            yield return $"{twice.Key} is configured twice";
    }

    protected override void OnCreate()
    {
        foreach (var config in configs)
        {
            colletableItemPool.RegisterTemplate(config.Template, config.PreloadNumber, willGrow: true, config.Capacity);
            itemTypeDictionary.Add(config.Type, config.Template);
        }
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Owner.Tag != Tags.CoinSpawnPoint || other.Owner.Get<CollectableItemSpwanPoint>() is not { triggered: false } pattern) return;
        pattern.triggered = true;
        StartRoutine(Fill(pattern));
    }

    private IEnumerator<Wait> Fill(CollectableItemSpwanPoint pattern)
    {
        if (enableDebug) Log.Debug($"SpawnCoin {pattern.Owner}");
        if (!itemTypeDictionary.TryGetValue(pattern.gpeType, out var template))
        {
            Log.Warning($"Unknown coin type {pattern.gpeType}");
            yield break;
        }

        pattern.ResetSectionParam();
        if (pattern.groupNode is not { } group)
        {
            Put(template, ChunkManager.Instance?.GroupAt(pattern.Owner.WorldPosition), pattern.Owner.WorldPosition, pattern.Owner.Rotation, 0, null);
            yield break;
        }

        var angle = 0f;
        for (var i = 0; i < group.Children.Count; i++)
        {
            var place = group.Children[i];
            angle += rotationAngle;
            var kind = template;
            if (place.Get<GPESpawnElement>() is { } other && !itemTypeDictionary.TryGetValue(other.overrideType, out kind))
            {
                Log.Warning($"Unknown GPE type {other.overrideType}");
                continue;
            }

            Put(kind!, ChunkManager.Instance?.GroupAt(place.WorldPosition), place.WorldPosition, place.Rotation, angle, pattern);
            yield return Wait.Seconds(0.2f);
        }
    }

    private SceneObject? Put(Template template, SceneObject? parent, Vector3 position, Quaternion rotation, float angle, CollectableItemSpwanPoint? pattern)
    {
        if (colletableItemPool.GetFreeObject(template) is not { } made || made.Get<CollectableItem>() is not { } item) return null;
        if (parent is not null) made.SetParent(parent, keepWorldPose: false);
        (made.WorldPosition, made.Rotation) = (position, rotation);
        item.spwanPointParent = pattern;
        if (pattern is not null) pattern.spwanItemCount++;
        made.Active = true;

        // Nearly the same for all: so a row of them turns like a wave, in the order they came.
        item.Prepare(angle % 360 / 360, recycleByElements: false);
        return made;
    }

    /// <summary>What stands for a kind, and how many are ready.</summary>
    public sealed record CollectableItemConfig(CollectableGPEType Type, Template Template, int PreloadNumber = 10, int Capacity = 0);
}
