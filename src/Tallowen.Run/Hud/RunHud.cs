namespace Tallowen.Run.Hud;

/// <summary>
/// The screen over a run. The middle of the road stays free: gold, score and effects on the left, the task above,
/// hearts and powers on the right.
/// </summary>
public static partial class RunHud
{
    private static readonly Source<RunHudModel> Hud = new(RunHudModel.SourceName);

    /// <param name="title">Of the episode.</param>
    /// <param name="goal">Metres to the goal; 0 without end.</param>
    public static SceneObject Build(string title, float goal)
    {
        var isEndless = goal <= 0;
        var screen = Screen(title, isEndless).Build();
        var (subject, gold, score) = (screen.Find("Top/Subject")!, screen.Find("Top/Gold/Icon")!, screen.Find("Top/Score")!);
        if (screen.Find("Top/Subject/Way") is { } way)
        {
            way.Add(new MiniMapMoveItem
            {
                sourcePath = Map.At(m => m.Ratio), moveItem = way.Find("Marker")!.Rect!, startPoint = way.Find("From")!.Rect!, endPoint = way.Find("To")!.Rect!,
            });
        }


        // Until there is a combo.
        screen.Find("Combo")!.Active = false;
        SceneObject[] sides = [screen.Find("Powers")!, screen.Find("Fever")!, screen.Find("Effects")!];
        SceneObject[] finds = [screen.Find("Top/Treasure")!, screen.Find("Top/Bones")!, screen.Find("Top/Diamonds")!];
        return new SceneObject("Hud")
        {
            Components =
            [
                new Canvas { depth = 10, preparesHidden = true }, new PointerInput(), new RunHudModel(),
                new MiniMapController { isEndlessLevel = isEndless }, new ScoreAddController(), new FeverTimeViewModel(),
                new GameGUIInstance
                {
                    coinText = screen.Find("Top/Gold/Value")!.Get<RollingNumber>(),
                    scoreText = score.Get<RollingNumber>(),
                    goldTarget = gold,
                    scoreTarget = score,
                    effectRoot = gold,
                    taskTarget = screen.Find("Top/Subject/Task/Icon") ?? score,
                    energyTarget = screen.Find("Top/Bones"),
                    treasureTarget = screen.Find("Top/Treasure"),
                    hpTarget = screen.Find("Top/Hearts"),
                    pauseButton = screen.Find("Top/Pause"),
                    effectFx = screen.Find("Powers/Weapon")!.Get<Pop>(),
                    skillCoolDown = screen.Find("Top/Subject/Task/Icon")?.Get<Pop>(),
                    startIntroEnabeTargets = [screen.Find("Top/Pause")!],
                    heart = CollectableTemplates.FlyingHeart,
                    bossBattleDisableTargets =
                    [
                        .. finds,
                        .. ((string[])["Title", "Way", "Distance"]).Select(name => screen.Find($"Top/Subject/{name}")).OfType<SceneObject>(),
                    ],
                    bossShowDisableTargets = [.. sides, subject],
                    victoryDisableTargets = [.. sides, screen.Find("Top/Pause")!],
                    enemyCounterDisableTargets = sides,
                    fpsDisableTargets = [.. sides, subject, screen.Find("Top/Hearts")!, .. finds],
                },
            ],
            Children =
            [
                screen,

                // Over the coins that are still flying.
                new SceneObject("Windows")
                {
                    Components = [new Canvas { depth = 12, preparesHidden = true }, new PointerInput()],
                    Children = [.. Windows().Select(static window => window.Build())],
                },
            ],
        };
    }

    private static Panel Screen(string title, bool isEndless) => new("Screen")
    {
        Children =
        [
            Sting(),
            new Panel("Top")
            {
                Components = [new SlideIn { from = new(0, 220), seconds = 0.5f }],
                Children =
                [
                    .. Corners(),

                    // What this run is about.
                    new Panel("Subject") { Children = isEndless ? EndlessTop(title) : StoryTop(title) },
                ],
            },
            Effects(), Fever(), Powers(),

            // Not among the powers, which are gone while something hunts him.
            Energy("CarEnergy", Boosts.At(m => m.DisplayEnergy)), Energy("RunnerEnergy", Boosts.At(m => m.DisplayPlayerEnergy)),
            Combo(), Praise(isEndless), Gain(), Pops(),
        ],
    };
}
