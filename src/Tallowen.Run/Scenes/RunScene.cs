using Tallowen.Engine.Pooling;

namespace Tallowen.Run.Scenes;

/// <summary>Everything that a run needs, whatever track it leads over.</summary>
public abstract class RunScene : SceneDefinition
{
    /// <summary>Metres that he stands from the start of the first piece.</summary>
    public const float StartAt = 42;

    /// <summary>Share of the recommended attack at which extras still live to raise their brooms.</summary>
    private const float MostToMeet = 1.3f;

    /// <summary>The place where the run begins.</summary>
    protected abstract string Style { get; }

    protected abstract string Title { get; }

    protected abstract LevelManager.LevelType LevelType { get; }

    /// <summary>Metres to the goal; 0 without end.</summary>
    protected virtual float Goal => 0;

    /// <summary>The bosses of its road.</summary>
    protected virtual IReadOnlyList<EnemyType> BossTypes => [];

    /// <summary>What the tables say of it; an endless run has no level.</summary>
    protected virtual LevelData? LevelRow => null;

    /// <summary>How each place looks, the first time and later; without a face it looks as usual.</summary>
    protected virtual IReadOnlyDictionary<string, RoadFace[]> Faces { get; } = new Dictionary<string, RoadFace[]>();

    /// <summary>What falls where the run begins.</summary>
    protected string Weather => ScreenEffects.WeatherOf(Face, Style);

    private RoadFace Face => Faces.TryGetValue(Style, out var visits) ? visits[0] : RoadFace.Usual;

    /// <summary>The hero greets the audience; a run that is only repeated begins at once.</summary>
    protected virtual bool HasIntro => true;

    public override IEnumerable<SceneObject> Build()
    {
        GameDataSet.Instance.InitOnce();
        var first = ChunkLibrary.Instance.StartPiece(Style);
        var start = first.Get<Chunk>()!;

        // As if a round had just ended.
        if (Face.Streets.Length > 0) first.GetBelow<SceneryVariants>()!.Show(Face.Streets.Length, Face);
        var hasIntro = !RunTally.Instance.Repeats(Name) && HasIntro;
        yield return new("Flow")
        {
            Components = [new TimeController(), new LevelStateMachine { enableGameIntro = hasIntro }, new LevelManager { levelType = LevelType }],
        };
        var level = LevelRow;
        yield return new("Run") { Components = [Totals(level), new TaskViewModel { level = level }, new RunEnd()] };
        yield return RunControls.Build();
        yield return GameSounds.Build(AudioName.Level_BGM, Style);
        yield return GameEffects.BuildPool();
        yield return GameAmbience.Build(Style, Faces, Goal);
        yield return Elements();
        yield return Track(start);
        yield return first;
        var runner = HeroRunner.Build(start.centerLane.Owner.Get<Spline>()!);
        runner.Position = new(0, 0, StartAt);
        var player = runner.Get<PlayerController>()!;
        (player.collectFx, player.calculatedDistance) = (GameEffects.CoinSparkle, StartAt);
        yield return runner;
        yield return EffectTemplates.BuildManager(runner);
        var camera = HeroRunner.BuildCamera(Weather);
        yield return camera;
        yield return FlightMark.Build();
        yield return RoadBend.Build(camera);
        var hud = RunHud.Build(Title, Goal);
        yield return hud;
        yield return Flights(camera);
        RunPlan plan = new()
        {
            Scene = Name, Style = Style, Title = Title, Level = level, LevelType = LevelType,
            Goal = Goal, BossTypes = BossTypes, Runner = runner, Camera = camera, Hud = hud,
        };
        foreach (var part in Catalogue.Instances<IRunPart>().OrderBy(static part => part.Order)
            .ThenBy(static part => part.GetType().Name, StringComparer.Ordinal))
        {
            foreach (var root in part.Build(plan)) yield return root;
        }

        if (hasIntro) yield return Intro(hud.Find("Screen")!, camera);
    }

    /// <summary>What is laid behind the first piece.</summary>
    protected abstract ChunkManager MakeTrack();

    private static GameData Totals(LevelData? level)
    {
        var figures = RunTuning.Instance.Endless;
        return new GameData
        {
            DataSource = Hero(level), mostAttack = MostAttack(level), hintDistanceSpan = figures.HintDistanceSpan,
            distanceHintDuration = figures.DistanceHintDuration, enemyGrowthDistance = figures.EnemyGrowthDistance,
            maxEnemyGrowth = figures.MaxEnemyGrowth, speedUpDistance = figures.SpeedUpDistance, speedUpRatio = figures.SpeedUpRatio,
        };
    }

    private static GameDataSourceModel Hero(LevelData? level)
    {
        var sheet = GameDataSourceModel.ForRun();
        if (sheet.Hp <= 0) sheet.Hp = 3;
        if (RunTuning.Instance.Attack is { } wanted) sheet.AttackPoint = wanted;
        else if (sheet.AttackPoint <= 0) sheet.AttackPoint = level is { adviceAttack: > 0, attackFactor: > 0 } ? level.adviceAttack / Growth(level) : 10;
        sheet.AttackPoint = MathF.Min(sheet.AttackPoint, MostAttack(level));
        RunTuning.Instance.Powers.AddUsual(sheet, RunTuning.Instance.Weapon ?? BagManager.Instance.CurrentWeaponItem?.ItemID);
        return sheet;
    }

    /// <summary>Whom a hero shoots from afar he can't meet: where that counts, nobody is too strong.</summary>
    private static float MostAttack(LevelData? level) =>
        level is { TaskType: KPIType.PerfectKillEnemy or KPIType.PerfectComboKillEnemy, adviceAttack: > 0 }
            ? level.adviceAttack * MostToMeet
            : float.PositiveInfinity;

    /// <summary>How much stronger a level's enemies are than those of the first; without the menus before the run they are all alike.</summary>
    private static float Growth(LevelData level) => GameStateManager.Instance.SelectedLevelNode is null ? level.attackFactor : 1;

    private static SceneObject Elements()
    {
        ObjectPool things = new(), coins = new();
        return new SceneObject("Elements")
        {
            Components =
            [
                new GameElementController
                {
                    pool = things, dogFood = CollectableTemplates.Bone,
                    generalTemplates =
                    [
                        .. TrackElements.All.SelectMany(static element => element.Templates.Select(template => new PreloadConfig(template, element.Copies))),
                        .. Wrecks.All, .. TrackEffects.Preloads,
                    ],
                },
            ],
            Children =
            [
                new SceneObject("ThingPool") { Components = [things] },
                new SceneObject("CoinPool")
                {
                    Components = [coins, new CollectableItemSpawner { colletableItemPool = coins, configs = CollectableTemplates.All }],
                },
            ],
        };
    }

    /// <summary>A second eye at the place of the first draws what flies to the counters: over the road, and behind them at last.</summary>
    private static SceneObject Flights(SceneObject camera)
    {
        var eye = new Camera { mask = 1 << GameElementSplineMove.Layer, clears = CameraClear.Depth, showsSky = false, depth = 9, fieldOfView = 54 };
        var item = new SceneObject("Item") { Position = new(0, 0.55f, 4) };
        camera.GetBelow<Camera>()!.Owner.Hang(new SceneObject("TrailCamera") { Components = [eye], Children = [item] });
        return new SceneObject("Flights")
        {
            Components =
            [
                new GameElementSplineMove
                {
                    trailCamera = eye, itemParentNode = item, lerpTime = 0.3f, startScale = 0.4f, targetScale = new(0.25f),
                    goldModel = CollectableTemplates.FlyingCoin, trailFxTemplate = FlightTrail.Template,
                    perfectCoinWreck = Wrecks.Coins, bigCoinWreck = Wrecks.ManyCoins,

                    // First to the edge of the picture, then up: never across his face.
                    xAxisCurve =
                    [
                        new(new(0, 0, 2.6f, 2.6f), new(1, 1, 0, 0)),
                        new(new(0, 0, 3, 3), new(1, 1, 0, 0)),
                        new(new(0, 0, 2.2f, 2.2f), new(1, 1, 0.1f, 0.1f)),
                    ],
                },
            ],
        };
    }

    /// <summary>From the edge of the first piece to the place where each run begins.</summary>
    protected virtual SceneObject Intro(SceneObject screen, SceneObject camera)
    {
        var view = new SceneObject("View") { Position = new(0, 1.9f, -3.5f), Angles = new(6, 0, 0) };
        var from = new SceneObject("From") { Position = new(0, 0, StartAt - 7) };
        var to = new SceneObject("To") { Position = new(0, 0, StartAt) };
        return new SceneObject("Intro")
        {
            Components = [new SequenceSimulator { pointCamera = view, startPoint = from, endPoint = to, gameGUI = screen }],
            Children = [view, from, to],
        };
    }

    private SceneObject Track(Chunk start)
    {
        var track = MakeTrack();
        (track.lastChunk, track.faces) = (start, Faces);
        return new SceneObject("Track") { Components = [track], Children = [track.freeNode, track.generatedNode, track.sceneStartNode] };
    }
}
