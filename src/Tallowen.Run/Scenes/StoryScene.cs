namespace Tallowen.Run.Scenes;

/// <summary>One episode: the road that was drawn for it, from the first piece to the goal.</summary>
public sealed class StoryScene(LevelData row) : RunScene
{
    /// <summary>Metres from the start of the track to the place where he steps out of the curtain.</summary>
    private const float ExitAt = StartAt - 4.75f;
    private const float PassageAside = 400;

    public override string Name => row.SceneName;

    protected override string Style => ChunkLibrary.Instance.StyleOf(Name);

    protected override string Title => $"第{row.LevelID}集";

    protected override IReadOnlyDictionary<string, RoadFace[]> Faces =>
        new Dictionary<string, RoadFace[]> { [Style] = [ChunkLibrary.Instance.Faces.GetValueOrDefault(Name, RoadFace.Usual)] };

    protected override LevelData? LevelRow => LevelManager.RowOf(Name);

    protected override LevelManager.LevelType LevelType => LevelManager.LevelType.TaskLevel;

    protected override IReadOnlyList<EnemyType> BossTypes => ChunkLibrary.Instance.BossesOf(Name);

    protected override float Goal => ChunkLibrary.Instance.WayToGoal(Name) + ChunkLibrary.Instance.StartLength - StartAt;

    /// <summary>From behind the stage of the teahouse through the curtain into the story; a boss shows himself first.</summary>
    protected override SceneObject Intro(SceneObject screen, SceneObject camera)
    {
        if (BossTypes is [var boss, ..]) return BossOverture.Build(boss, screen);
        var eye = camera.GetBelow<Camera>()!;
        eye.Owner.Add(new Body());
        eye.Owner.Add(new Collider { shape = Volume.Sphere(0.2f), isTrigger = true });

        // Beside the road and not behind it: what is far ahead sinks.
        SceneObject exit = new("Exit") { Position = new(0, 0, ExitAt) }, view = new("View") { Position = new(0, 1.9f, -3.5f), Angles = new(6, 0, 0) };
        var from = new SceneObject("From") { Position = new(-PassageAside, 0, ExitAt) };
        var near = new SceneObject("Near") { Components = [new Camera()] };
        var far = new SceneObject("Far") { Components = [new Camera()] };
        var portal = new PortalController { mainCamera = eye, cameraA = near.Get<Camera>()!, cameraB = far.Get<Camera>()!, portalA = from, portalB = exit };
        var curtain = new SceneObject("Curtain")
        {
            Layer = Layers.Zones,
            Position = new(0, 0, Backstage.Length),
            Components =
            [
                new PortalTrigger { portalController = portal, lastIntroPortal = true },
                new Collider { shape = Volume.Box(10, 8, 0.4f), center = new(0, 3, 0), isTrigger = true },
            ],
        };
        var floor = new SceneObject("Floor")
        {
            Layer = Layers.Ground, Tag = Tags.Ground, Components = [new Collider { shape = Volume.Box(10, 1, 40), center = new(0, -0.5f, 0) }],
        };
        from.Hang(new SceneObject("Passage") { Components = [new ModelRenderer { model = Backstage.Passage, castsShadow = false }], Children = [floor] });
        from.Hang(curtain);
        from.Hang(DressingMirror.Build(new(-1.9f, 0, 1.9f), -35));
        return new SceneObject("Intro")
        {
            Components =
            [
                new SequenceSimulator { pointCamera = view, startPoint = from, gameGUI = screen, portalController = portal, weather = Weather },
                portal,
            ],
            Children = [view, from, exit, near, far],
        };
    }

    protected override ChunkManager MakeTrack() => new()
    {
        levelType = ChunkManager.LevelType.StoryMode,
        storyModeChunks = [.. ChunkLibrary.Instance.StoryRoad(Name), .. BossTypes.Count > 0 ? ChunkLibrary.Instance.ArenaRoad(Style) : []],

        // Nobody knows how long a fight will take.
        tutorialBossLevel = BossTypes.Count > 0,
        levelConfig = BossTypes.Count > 0 ? ChunkLibrary.Instance.MakeArena(Style) : null, currentActiveStyle = [Style],
    };

    /// <summary>One for each row of the levels.</summary>
    internal sealed class Rows : ISceneSource
    {
        public IEnumerable<SceneDefinition> Scenes
        {
            get
            {
                GameDataSet.Instance.InitOnce();
                return GameDataSet.Instance.levelDataDictionary.Values.Select(static row => new StoryScene(row));
            }
        }
    }
}
