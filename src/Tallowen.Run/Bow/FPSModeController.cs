using Tallowen.Core.States;

namespace Tallowen.Run.Bow;

/// <summary>The stretch in which the runner stands behind crates and shoots: waves come, hits earn stars, and who gets through costs a second.</summary>
public sealed partial class FPSModeController : BindableComponent, IHsmUser
{
    public const string SourceName = nameof(FPSModeController);
    public const string PrepareDesc = "准备中...";
    public const string ReloadingDesc = "射击冷却";
    public const string ArrowOver = "弓箭已用完";

    private const float Third = 0.33f;

    /// <summary>The episode belongs to this level; an endless run draws one of all.</summary>
    public int? levelID;
    public required FpsSpawnPointController spawnPointController;

    /// <summary>What he stands behind meanwhile.</summary>
    public BowCover? cover;
    public CameraRotateEffect.RotateCameraArgs rotateCameraArgs = new();
    public float duration = 30;
    public float spawnSpan = 1;
    public int lowArrowCount = 5;

    /// <summary>Seconds between two arrows.</summary>
    public float reloadSpeed = 0.25f;
    public float prepareDuration = 2;
    public float exitDuration = 1;
    public float statisticDuration = 3;
    public float viewOutPoint = 1.5f;

    /// <summary>How fast the bar follows the hits.</summary>
    public float lerpSpeed = 1;
    public bool enableDebug;

    private static readonly Log Log = new(typeof(FPSModeController));

    private readonly List<SceneObject> enemyContainer = new(32);
    private readonly List<SceneObject> spawnPointContainer = new(8);
    private readonly Vector3[] pathPositionCache = new Vector3[2];
    private FpsSpawnConfigData? row;
    private PauseAttackState fpsState = null!;
    private Action killCounted = null!;
    private int currentKilledEnemy;
    private int lastTimeStampIndex = -1;
    private bool lastWaveEnemy;

    /// <summary>How many stars are earned.</summary>
    public enum TargetStage
    {
        None = -1,
        One,
        Two,
        Three,
    }

    public static FPSModeController? Instance => Scene.Find<FPSModeController>();

    public HierarchicalStateMachine Hsm { get; private set; } = null!;

    /// <summary>Begins an episode; while one is on, or without a row in the table, nothing happens.</summary>
    public void EnterFPSMode()
    {
        if (EnableFpsMode) return;
        if (row is null)
        {
            Log.Warning("There is no bow episode for this level");
            return;
        }

        PayRewards();
        RewardModelList.Clear();
        EnableFpsMode = true;
        Listen(true);
        PlayerController.Instance?.EnterFPS(true);
        Hsm.ChangeState(nameof(PrepareState));

        // Nobody shoots before the bow is out.
        fpsState.reload.Reset();
        lastTimeStampIndex = -1;
        ArrowCount = row.ArrowCount;
        GameGUIInstance.Instance?.SetEnableFpsModeTargets(false);
        (Stage, Progress, RemainProgress, RemainTime, ReloadDesc) = (TargetStage.None, 0, 1, duration, PrepareDesc);
        (currentKilledEnemy, lastWaveEnemy) = (0, false);
        if (CameraEffectManager.GetInstance() is not { } camera) return;
        camera.CancelResumeCamera();
        camera.StopEffect(CameraEffectManager.FovEffect);
        camera.StartEffect(CameraEffectManager.RotateEffect, rotateCameraArgs);
    }

    /// <summary>Ends the shooting; the runner runs on.</summary>
    public void ExitFPSMode()
    {
        if (!EnableFpsMode) return;
        EnableFpsMode = false;
        GameGUIInstance.Instance?.SetEnableFpsModeTargets(true);
        Listen(false);
        CameraEffectManager.GetInstance()?.StartResumeCamera();
        PlayerController.Instance?.EnterFPS(false);
        cover?.Burst();
        Hsm.ChangeState(nameof(ExitState));
        RewardModelList.Clear();
        ListRewards();
    }

    /// <summary>Somebody got through to him: that costs seconds.</summary>
    public void OnDamage(float damagePoint)
    {
        if (enableDebug) Log.Debug($"OnDamaged {damagePoint}");
        fpsState.episode.IncreaseTimer(damagePoint);
        PlayerController.Instance?.attributeConfig.HurtAnimationEvent.SetTrigger();
        CameraEffectManager.GetInstance()?.StartEffect(CameraEffectManager.ShakeEffect);
        GameAudioManager.GetInstance()?.PlayMultipleAudio(nameof(AudioName.Injured), this);
    }

    /// <summary>An arrow has found him; he counts when his spark arrives at the bar.</summary>
    public void Beaten(Vector3 at) => GameElementSplineMove.Instance?.OnKilledFpsEnemy(at, killCounted);

    public void OnKillEnemy()
    {
        if (row is not { TargetValues: [var first, var second, var third, ..] marks })
        {
            Log.Error("FPS reward config error");
            return;
        }

        currentKilledEnemy++;
        PayHit();
        var reached = 0;
        while (reached < marks.Count && marks[reached] <= currentKilledEnemy) reached++;
        Stage = reached == marks.Count ? TargetStage.Three : (TargetStage)(reached - 1);
        float kills = currentKilledEnemy;
        Progress = Stage switch
        {
            TargetStage.None => kills / first * Third,
            TargetStage.One => ((kills - first) / (second - first) * Third) + Third,
            TargetStage.Two => ((kills - second) / (third - second) * Third) + 0.67f,
            _ => 1,
        };

        // The last one often counts when the result is there already.
        if (!EnableFpsMode) ListRewards();
    }

    /// <summary>He is back in his pool.</summary>
    public void EnemyRecycled(SceneObject instance) => enemyContainer.Remove(instance);

    public override IEnumerable<string> Problems()
    {
        if (duration <= 0 || spawnSpan <= 0 || prepareDuration <= 0 || exitDuration <= 0 || statisticDuration <= 0)
            yield return "All parts of a bow episode need some time";
        if (viewOutPoint >= statisticDuration) yield return "The result of the bow is gone before its rewards fly";
    }

    protected override void OnCreate()
    {
        killCounted = OnKillEnemy;
        row = ChooseRow();
        if (row is not null) foreach (var reward in row.Rewards) Prizes.Add(new(reward));
        Hsm = new(enableDebug, Owner);
        fpsState = new(this, Hsm);
        Hsm.Init([new IdleState(this, Hsm), new PrepareState(this, Hsm), new ExitState(this, Hsm), new StatisticState(this, Hsm), fpsState], nameof(IdleState));
    }

    protected override void OnStart()
    {
        BindingManager.Instance.AddSource(this, SourceName);
        RemainTime = duration;
    }

    protected override void OnDestroy()
    {
        Listen(false);
        BindingManager.Instance.RemoveSource(this);
    }

    protected override void OnUpdate(in FrameTime time)
    {
        Hsm.Update();
        ViewProgress = Maths.Lerp(ViewProgress, Progress, lerpSpeed * time.Delta);

        // A run that ends takes what was earned into its result.
        if (unpaid.Count > 0 && PlayerController.Instance is { IsDead: true } or { HasWon: true }) PayRewards();
    }

    private FpsSpawnConfigData? ChooseRow()
    {
        var rows = GameDataSet.Instance.fpsSpawnConfigDictionary;
        if (GameData.Instance is { tutorialMode: true }) return rows.Values.FirstOrDefault();
        if (!LevelManager.IsEndless) return levelID is { } level ? rows.GetValueOrDefault(level) : null;
        return rows.Count == 0 ? null : rows.Values.ElementAt(Rng.Run.Next(0, rows.Count));
    }

    /// <summary>Brings the crates and all places from which targets come to where he has stopped.</summary>
    private void PlaceStand()
    {
        if (PlayerController.Instance is not { } runner) return;
        var at = runner.Owner.WorldPosition;
        var height = runner.GetProjectedHeight();
        Owner.WorldPosition = new(0, height > 0 ? at.Y - height : at.Y, at.Z);
        cover?.Rise();
    }

    private void CheckWaves(float time)
    {
        if (row is not { ConfigItems: var waves }) return;
        var next = lastTimeStampIndex + 1;
        if (next >= waves.Count || time < waves[next].TimeStamp) return;
        lastTimeStampIndex = next;
        lastWaveEnemy = next == waves.Count - 1;
        spawnPointContainer.Clear();
        spawnPointController.GetFlyingSpawnPoints(waves[next].FlyingCount, spawnPointContainer);
        SpawnAll(EnemyType.FpsFlyingEnemy);
        spawnPointContainer.Clear();
        spawnPointController.GetNormalSpawnPoints(waves[next].NormalCount, spawnPointContainer);
        SpawnAll(EnemyType.FpsEnemy);
    }

    private void SpawnAll(EnemyType type)
    {
        if (EnemySpawner.Instance is not { } spawner) return;
        foreach (var point in spawnPointContainer)
        {
            var start = point.WorldPosition;
            (pathPositionCache[0], pathPositionCache[1]) = (start, start with { Y = spawnPointController.GetTargetHeight(point) });
            if (spawner.SpawnFpsEnemy(pathPositionCache, type) is { } enemy) enemyContainer.Add(enemy);
        }
    }

    private void SendEnemiesOff()
    {
        foreach (var enemy in enemyContainer) enemy.Get<IFpsEnemy>()?.Escape();
        enemyContainer.Clear();
    }
}
