using Tallowen.Engine.Pooling;

namespace Tallowen.Run.Combat.Enemies;

/// <summary>Owns everybody whom the runner can meet in a scene, lets them come out of their places and takes them back.</summary>
[Order(FrameOrder.Spawners)]
public sealed class EnemySpawner : Component, IEnemySpawner
{
    public float globalEnemyScore = 50;
    public float bossEnemyScore = 100;

    /// <summary>Who jumps in begins where the player sees that place.</summary>
    public BendController? bendController;

    /// <summary>Height over the share of a jump onto the road, for places without a curve of their own.</summary>
    public Curve gloabalJumpCurve = new(new(0, 1, 1.6f, 1.6f), new(0.35f, 1.3f), new(1, 0, -3.4f, -3.4f));
    public required ObjectPool enemyPool;
    public List<EnemyConfig> configs = [];
    public bool enableDebug;

    private static readonly Log Log = new(typeof(EnemySpawner));

    private readonly Dictionary<EnemyType, EnemyConfig> types = [];
    private readonly List<EnemySpawnPoint> found = [];

    /// <summary>Read while somebody enters, and free again afterwards: bosses call many.</summary>
    private readonly InitConfig summoned = new();

    public static EnemySpawner? Instance => Scene.Find<EnemySpawner>(Log, "Can not find EnemySpawner instance");

    /// <summary>A story level with the player's own hero: its enemies are as strong as its row says.</summary>
    private static float? AttackFactor =>
        GameStateManager.Instance.SelectedLevelNode is { } node
            && LevelManager.Instance is { levelType: not LevelManager.LevelType.EndlessLevel } && GameData.Instance is { UseExternalData: true }
            ? node.NestLevelData.attackFactor
            : null;

    public bool CheckEnemyTypeValid(EnemyType type) => configs.Exists(config => config.type == type);

    /// <summary>Anybody, by weight; null without valid weights.</summary>
    public EnemyConfig? GetRandomEnemyConfig()
    {
        var chance = Rng.Run.Between(0, 1);
        foreach (var config in configs)
            if (config.normalizedProbability > chance) return config;
        return null;
    }

    /// <summary>Where a point of the track is seen.</summary>
    public Vector3 BendSpawnPoint(Vector3 point) => bendController?.TransformPoint(point) ?? point;

    /// <remarks>The score that the track has reckoned is not used: all carry the same.</remarks>
    public SceneObject? SpawnEnemy(EnemySpawnPoint spawnPoint, GameElementPoint? point, float hpScale, float score)
    {
        var config = spawnPoint.initConfig;
        if (config.spline is null)
        {
            Log.Error($"Spline not Set yet on node {spawnPoint.Owner.Name}");
            return null;
        }

        if (!types.TryGetValue(spawnPoint.enemyType, out var kind)) return null;
        Arrive(spawnPoint);
        if (enemyPool.GetFreeObject(kind.template) is not { } made) return null;
        var boss = point?.Owner.Get<BossEnemyConfig>();
        if (point is not null && boss is null) made.SetParent(point.owner.DynamicGroup, keepWorldPose: true);
        if (made.Get<IEnemy>() is not { } enemy) return made;

        SetStrength(enemy, spawnPoint, hpScale);
        Prepare(made, enemy, spawnPoint);
        if (enemy is ICounterSetup counter && point?.Owner.Get<CounterEnemyConfig>() is { } answers) counter.SetupCounter(answers);
        Enter(made, enemy, boss);
        return made;
    }

    /// <summary>Below the piece of track that the runner is on; a boss outlives it.</summary>
    public SceneObject? SpawnEnemy(Template template, EnemySpawnPoint spawnConfig, BossEnemyConfig? bossConfig)
    {
        if (enemyPool.GetFreeObject(template) is not { } made) return null;
        if (bossConfig is null && Scene.Find<ICurrentTrack>()?.DynamicGroup is { } group) made.SetParent(group, keepWorldPose: true);
        if (made.Get<IEnemy>() is not { } enemy) return made;
        SetStrength(enemy, spawnConfig, 1);
        Prepare(made, enemy, spawnConfig);
        Enter(made, enemy, bossConfig);
        return made;
    }

    public void SpawnEnemy(SceneObject spawnPoints)
    {
        if (enableDebug) Log.Debug($"SpawnEnemy {spawnPoints}");
        found.Clear();
        spawnPoints.GetAllBelow(found, activeOnly: true);
        foreach (var place in found)
        {
            if (place.triggered) continue;
            if (KindOf(place) is not { } kind) return;
            Arrive(place);
            SpawnEnemy(kind.template, place, place.Owner.Get<BossEnemyConfig>());
        }
    }

    /// <summary>The same for places that the spawner's own volume meets, switched off or not; nothing is put off.</summary>
    public void SpawnEnemyAsync(SceneObject spawnPoint)
    {
        found.Clear();
        spawnPoint.GetAllBelow(found);
        foreach (var place in found)
        {
            if (place.triggered || KindOf(place) is not { } kind) continue;
            Arrive(place);
            SpawnEnemy(kind.template, place, null);
        }
    }

    /// <summary>Somebody whom a boss calls to a place that was marked for it.</summary>
    public SceneObject? SpawnEnemy(Template template, SummonSpawnPoint spawnConfig) => Summon(
        template, new() { hp = spawnConfig.enemyHP, score = spawnConfig.enemyScore, feverEnergy = spawnConfig.feverEnergy, canMove = spawnConfig.canMove },
        new() { spline = spawnConfig.spline, position = spawnConfig.Owner.WorldPosition });

    /// <summary>Somebody whom a boss calls to any place.</summary>
    public SceneObject? SpawnEnemy(Template template, Spline spline, Vector3 position, EnemyInfo info)
    {
        (summoned.spline, summoned.position) = (spline, position);
        return Summon(template, info, summoned);
    }

    /// <summary>Somebody for the bow; he flies in along the positions if he can.</summary>
    public SceneObject? SpawnFpsEnemy(IReadOnlyList<Vector3> positionList, EnemyType enemyType)
    {
        if (positionList.Count == 0 || !types.TryGetValue(enemyType, out var kind) || enemyPool.GetFreeObject(kind.template) is not { } made) return null;
        made.WorldPosition = positionList[0];
        if (made.Get<IEnemy>() is { } enemy)
        {
            enemy.HP = 1;
            enemy.Init(null);
        }

        made.Get<IPathSetter>()?.SetPathList(positionList);
        made.Active = true;
        return made;
    }

    /// <summary>Takes an enemy back; each calls it at the end of his life.</summary>
    public void RecycleEnemy(SceneObject instance)
    {
        if (enableDebug) Log.Debug($"RecycleEnemy {instance}");
        enemyPool.SetFreeObject(instance);
    }

    public override IEnumerable<string> Problems()
    {
        foreach (var twice in configs.GroupBy(static config => config.type).Where(static group => group.Count() > 1))
            yield return $"{twice.Key} is configured twice";
        if (CheckEnemyTypeValid(EnemyType.ShootEnemy) && CheckEnemyTypeValid(EnemyType.ShootAttack))
            yield return "ShootEnemy is only another name of ShootAttack";
        if (configs.Count > 0 && configs.Sum(static config => config.probabilityWeight) == 0) yield return "Invalid weight";
    }

    protected override void OnCreate()
    {
        foreach (var config in configs)
        {
            enemyPool.RegisterTemplate(config.template, config.preloadNumber, willGrow: false, config.preloadNumber);
            types.Add(config.type, config);
            if (config.type == EnemyType.ShootAttack) types.Add(EnemyType.ShootEnemy, config);
        }

        var sum = configs.Sum(static config => config.probabilityWeight);
        if (sum == 0)
        {
            Log.Error($"Invalid weight");
            return;
        }

        var total = 0f;
        foreach (var config in configs) config.normalizedProbability = total += config.probabilityWeight / sum;
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Owner.Tag == Tags.EnemySpawnPoint) SpawnEnemyAsync(other.Owner);
    }

    private static void Arrive(EnemySpawnPoint place)
    {
        place.initConfig.position = place.Owner.WorldPosition;
        place.triggered = true;
    }

    private void SetStrength(IEnemy enemy, EnemySpawnPoint place, float hpScale)
    {
        enemy.Score = globalEnemyScore;
        enemy.HP = place.enemyHP;
        if (place.useDefaultHP) return;
        if ((LevelManager.IsEndless ? hpScale : AttackFactor) is not { } scale) return;
        enemy.HP = place.enemyHP * scale;
        place.initConfig.shieldHpScale = scale;
    }

    private static void Prepare(SceneObject made, IEnemy enemy, EnemySpawnPoint place)
    {
        enemy.FeverEnergy = place.feverEnergy;
        made.Get<IAnimationOffset>()?.SetAnimationOffset(Rng.Run.Between(0, 1));
        if (made.Get<IMoveable>() is { } mover)
        {
            mover.CanMove = place.canMove;
            mover.SwitchLane = place.switchLane;
        }

        enemy.Init(place.initConfig);
    }

    private void Enter(SceneObject made, IEnemy enemy, BossEnemyConfig? bossConfig)
    {
        made.Active = true;
        if (bossConfig is null || made.Get<IBossEnemy>() is not { } boss) return;
        boss.SetupBossEnemy(bossConfig);
        enemy.Score = bossEnemyScore;
    }

    private SceneObject? Summon(Template template, EnemyInfo info, InitConfig config)
    {
        if (enemyPool.GetFreeObject(template) is not { } made) return null;
        if (made.Get<IEnemy>() is { } enemy)
        {
            (enemy.HP, enemy.Score, enemy.FeverEnergy) = (info.hp, info.score, info.feverEnergy);
            made.Get<IAnimationOffset>()?.SetAnimationOffset(Rng.Run.Between(0, 1));
            if (made.Get<IMoveable>() is { } mover) mover.CanMove = info.canMove;
            enemy.Init(config);
        }

        made.Active = true;
        return made;
    }

    private EnemyConfig? KindOf(EnemySpawnPoint place)
    {
        if (types.TryGetValue(place.enemyType, out var kind)) return kind;
        Log.Warning($"Unknown enemy type {place.enemyType}");
        return null;
    }

    /// <summary>One kind of enemy of a scene.</summary>
    public sealed class EnemyConfig
    {
        public EnemyType type;
        public required Template template;

        /// <summary>So many can be in play at a time.</summary>
        public int preloadNumber = 10;
        public float probabilityWeight = 1;
        internal float normalizedProbability;
    }

    /// <summary>The strength of those whom a boss calls in.</summary>
    public sealed record EnemyInfo
    {
        public float hp;
        public float score;
        public float feverEnergy;
        public bool canMove;
    }
}
