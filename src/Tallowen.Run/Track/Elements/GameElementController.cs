using Tallowen.Engine.Pooling;

namespace Tallowen.Run.Track.Elements;

/// <summary>Puts things on the track as the runner comes near their points: one kind of work a frame, so that none is long.</summary>
[Order(FrameOrder.Spawners)]
public sealed partial class GameElementController : Component, IEffectSpawner
{
    /// <summary>Nearer than this an enemy doesn't come any more.</summary>
    public float minDistance = 10;

    /// <summary>Metres before the runner at which things appear.</summary>
    public float visibleDistance = 100;
    public float enemyVisibleDistance = 75;
    public float normalEnemyScore = 20;
    public float defenderScore = 50;

    /// <summary>Every thing of the track comes from here and goes back here.</summary>
    public required ObjectPool pool;

    /// <summary>Ready when the run begins, and kept when the place changes.</summary>
    public List<PreloadConfig> generalTemplates = [];

    /// <summary>Ready when the run begins.</summary>
    public List<PreloadConfig> preloadTemplates = [];

    /// <summary>Points that the runner reaches stay empty: a boss holds the road.</summary>
    public bool disableSpawn;
    public float enemyHpInit = 5;

    /// <summary>What broken things and beaten enemies may leave for the pet.</summary>
    public Template? dogFood;
    public int dogFoodMin = 1;
    public int dogFoodMax = 3;
    public float dropDogFoodP;

    /// <summary>Room for the points of all pieces that lie before the runner.</summary>
    private const int PointsAhead = 256;

    private static readonly TaskName[] Turn = [TaskName.Collect, TaskName.Enemy, TaskName.GPE, TaskName.TriggerGPE, TaskName.Particle];

    private readonly Queue<GameElementPoint> gameElementQueue = new(PointsAhead);
    private readonly Queue<GameElementPoint> triggeredSpawnQueue = new(PointsAhead);
    private readonly Queue<GameElementPoint> enemySpawnQueue = new(PointsAhead);
    private readonly Queue<GameElementPoint> collectSpawnQueue = new(PointsAhead);
    private readonly Queue<Animator> enemyAnimatorContainer = new();
    private readonly List<TriggerItem> triggerItemList = new(PointsAhead);
    private readonly List<IRecyclableInstance> parts = [];
    private readonly List<EnemySpawnPoint> enemies = [];
    private readonly List<Template> kept = [];
    private int task;

    private enum TaskName
    {
        Collect,
        GPE,
        Enemy,
        Particle,
        TriggerGPE,
    }

    public static GameElementController? Instance => Scene.Find<GameElementController>();

    /// <summary>Takes over the points of a piece of track that was laid.</summary>
    public void AddGameElementPoint(List<GameElementPoint> points)
    {
        foreach (var point in points)
        {
            var queue = point.pointType switch
            {
                GameElementPoint.PointType.NormalElement => gameElementQueue,
                GameElementPoint.PointType.TriggeredElement => triggeredSpawnQueue,
                GameElementPoint.PointType.EnemyElement => enemySpawnQueue,
                _ => collectSpawnQueue,
            };
            queue.Enqueue(point);
        }
    }

    /// <summary>A thing ready for play that its taker places.</summary>
    public SceneObject? GetFreeObject(Template template)
    {
        if (Take(template) is not { } made) return null;
        Wake(made);
        return made;
    }

    /// <summary>Brings a copy from the pool into play.</summary>
    public void Wake(SceneObject made)
    {
        made.Active = true;
        FindParts(made);
        foreach (var part in parts)
        {
            if (part is CollectableItem item) item.Prepare(Rng.Run.Between(0, 1), recycleByElements: true);
            part.ActiveInstance();
        }
    }

    /// <summary>Enemies wake one a frame.</summary>
    public void RegisterEnemyAnimator(Animator animator) => enemyAnimatorContainer.Enqueue(animator);

    /// <summary>The thing of a road that the runner didn't take never goes off.</summary>
    public void RemoveTriggerItem(GameElementPoint point) => triggerItemList.RemoveAll(item => item.ElementPoint == point);

    /// <summary>Lets go of what only the last place needed.</summary>
    public void DeleteUnusedResource() => pool.ReleaseUnusedInstance(kept);

    public bool CheckContainsInGeneral(Template template) => kept.Contains(template);

    protected override void OnCreate()
    {
        TakeDogFood();
        foreach (var config in preloadTemplates) pool.RegisterTemplate(config.Template, config.Count, willGrow: true, 0);
        foreach (var config in generalTemplates)
        {
            pool.RegisterTemplate(config.Template, config.Count, willGrow: true, 0);
            kept.Add(config.Template);
        }
    }

    protected override void OnUpdate(in FrameTime time)
    {
        if (PlayerController.Instance is { IsDead: true }) return;
        if (enemyAnimatorContainer.TryDequeue(out var sleeper)) sleeper.Enabled = true;
        switch (Turn[task])
        {
            case TaskName.Enemy: SpawnEnemies(); break;
            case TaskName.GPE: SpawnElement(); break;
            case TaskName.TriggerGPE:
                SpawnTriggered();
                SetOffTriggered();
                break;
            case TaskName.Particle:
                CreateParticle();
                ServeProxy();
                RecycleOldest(time.Delta);
                break;
        }

        task = (task + 1) % Turn.Length;
        SpawnCollectable();
    }

    /// <summary>Each episode says how many bones fall; runs without end have none.</summary>
    private void TakeDogFood()
    {
        if (GameData.Instance is { UseExternalData: false } || LevelManager.IsEndless
            || GameStateManager.Instance.SelectedLevelNode is not { NestLevelData: var level })
            return;
        (dropDogFoodP, dogFoodMin, dogFoodMax) = (level.dogFoodProbability, level.dogFoodRange.MinValue, level.dogFoodRange.MaxValue);
        if (dogFood is not null && dropDogFoodP > 0) pool.RegisterTemplate(dogFood, DropController.MostCopies, willGrow: false, DropController.MostCopies);
    }

    /// <summary>The point at the head if the runner is near enough; those that can't be used any more are dropped.</summary>
    private static GameElementPoint? Reached(Queue<GameElementPoint> queue, float reach)
    {
        if (!queue.TryPeek(out var point)) return null;
        if (!point.Owner.ActiveInScene || WasLeft(point.owner))
        {
            queue.Dequeue();
            return null;
        }

        return point.Distance2Player() < reach ? point : null;
    }

    /// <summary>The runner has run through the piece; its distances are no longer counted. The first piece of a scene is never marked.</summary>
    private static bool WasLeft(Chunk chunk) => !chunk.markInUse && !chunk.autoPushSpawnPoint;

    private void SpawnElement()
    {
        if (Reached(gameElementQueue, visibleDistance) is not { } point) return;
        gameElementQueue.Dequeue();
        if (disableSpawn)
        {
            ElementReward.FreeLanes(point.Extension);
            return;
        }

        if (Put(point) is not { } made) return;
        FindParts(made);
        foreach (var part in parts)
        {
            if (part is CollectableItem item)
            {
                item.Prepare(Rng.Run.Between(0, 360) % 360, recycleByElements: true);
                item.SetEffectDuration(point.duration);
            }

            if (part is IKnockedAway thing) thing.Prepare(point);
            part.ActiveInstance();
        }

        point.elementInstance = new(made.GetBelow<IDynamicGroupElement>());
        if (point.Owner.Get<SplineBakeDataContainer>() is { } baked) made.GetBelow<SplineBumper>()?.ApplyBakedSplineData(baked.data);
        if (point.Owner.Get<MoveTerainMetadata>() is { } terrain) made.GetBelow<IMovingGround>()?.SetWay(terrain.startPosition, terrain.endPosition);
    }

    private void SpawnTriggered()
    {
        if (Reached(triggeredSpawnQueue, visibleDistance) is not { } point) return;
        triggeredSpawnQueue.Dequeue();
        if (disableSpawn || Put(point) is not { } made) return;
        var element = made.GetBelow<ITriggeredGameElement>();
        point.elementInstance = new(made.GetBelow<IDynamicGroupElement>());
        FindParts(made);
        foreach (var part in parts)
        {
            part.ActiveInstance();
            if (part is IKnockedAway thing) thing.Prepare(point);
        }

        Dress(made, point.owner);
        if (point.usePhysicsTrigger) return;

        // A thing that is its own trigger would be switched off as a whole.
        if (element?.Trigger is { } trigger && trigger != made) trigger.Active = false;
        triggerItemList.Add(new TriggerItem(point, new(element)));
    }

    private void SetOffTriggered()
    {
        for (var i = 0; i < triggerItemList.Count; i++)
        {
            var item = triggerItemList[i];
            if (item.TriggerElement.Value is { } element && !WasLeft(item.ElementPoint.owner))
            {
                if (item.ElementPoint.Distance2Player() >= item.ElementPoint.triggerDistance) continue;
                element.OnTriggered();
            }

            triggerItemList.RemoveAt(i--);
        }
    }

    private void SpawnEnemies()
    {
        if (!enemySpawnQueue.TryPeek(out var head)) return;
        if (Reached(enemySpawnQueue, head.spawnDistance ?? enemyVisibleDistance) is not { } point) return;
        enemySpawnQueue.Dequeue();
        if (disableSpawn || point.Distance2Player() < minDistance || IEnemySpawner.Instance is not { } spawner) return;
        var growth = GameData.Instance?.EnemyGrowth ?? 0;
        var hpScale = 10 * (enemyHpInit + (2 * growth * MathF.Pow(1.05f, growth)));
        var score = normalEnemyScore;
        enemies.Clear();
        point.Owner.GetAllBelow(enemies, activeOnly: true);
        foreach (var enemy in enemies)
        {
            if (enemy.enemyType == EnemyType.JumpAttack) score = defenderScore;
            if (spawner.SpawnEnemy(enemy, point, hpScale, score) is not { } made) continue;
            point.elementInstance = new(made.GetBelow<IDynamicGroupElement>());
            Dress(made, point.owner);
        }
    }

    private void SpawnCollectable()
    {
        // What a fight keeps off the road lies there again as soon as it ends.
        if (Reached(collectSpawnQueue, disableSpawn ? minDistance : enemyVisibleDistance) is not { } point) return;
        collectSpawnQueue.Dequeue();
        if (disableSpawn || point.Owner.Parent?.Get<CollectableItemSpwanPoint>() is not { } pattern) return;
        var type = point.Owner.Get<GPESpawnElement>()?.overrideType ?? pattern.gpeType;
        if (type == CollectableGPEType.Energy && LevelManager.IsEndless) return;
        if (CollectableItemSpawner.Instance?.SpawnCoin(type, point.Owner, randomAngle: true, pattern, point) is not { } made) return;
        point.elementInstance = new(made.Get<IDynamicGroupElement>());
        Dress(made, point.owner);
        if (type == CollectableGPEType.Energy && ChunkManager.Instance is { } track) made.Get<Energy>()?.SetModel(track.chunkStyle);
    }

    /// <summary>Takes a copy of what the point names and stands it there.</summary>
    private SceneObject? Put(GameElementPoint point)
    {
        if (Take(point.template!) is not { } made) return null;
        made.SetParent(point.owner.DynamicGroup, keepWorldPose: false);
        (made.WorldPosition, made.WorldRotation, made.Scale) = (point.Owner.WorldPosition, point.Owner.WorldRotation, point.Owner.Scale);
        made.Active = true;
        if (made.GetBelow<ISplineMoveItem>() is { } mover && point.Owner.Get<SplineContainer>() is { } container) mover.Spline = container.containedSpline;
        return made;
    }

    private SceneObject? Take(Template template)
    {
        if (!pool.CheckTemplateInPool(template)) pool.RegisterTemplate(template, 1, willGrow: true, 0);
        return pool.GetFreeObject(template);
    }

    private void FindParts(SceneObject made)
    {
        parts.Clear();
        made.GetAllBelow(parts);
    }

    private static void Dress(SceneObject made, Chunk chunk) => made.GetBelow<ShadowMaterialModifier>()?.ModifyMaterial(chunk.style);
}
