using Tallowen.Engine.Art;

namespace Tallowen.Run.Track.Drawings;

/// <summary>Everything that drawings can put on the road, by name.</summary>
public static class TrackElements
{
    private static readonly Clip Rotate = new("0.6 loop\nGPE x 0:0 1:360 | y 0:0 1:120");
    internal static readonly AnimatorController Tumble = new(new AnimatorLayer("Body", new("GPENormal"), new("Rotate", Rotate))
        .On("Rotate", from: "GPENormal", to: "Rotate"));

    /// <summary>A hit goes through a crate before it bursts; what bears more only shakes.</summary>
    private static readonly Clip Shake = new("0.12 once\nModel z 0:0 .2:7 .6:-5 1:0 | py 0:0 .3:.08 1:0 | size 0:0 .3:.06 1:0");
    private static readonly AnimatorController Shaken = new(
        new AnimatorLayer("Break", new("Rest"), new("Hurt", Shake)),
        new AnimatorLayer("Shake", new("Rest"), new("Hurt", Shake)));
    private static readonly CoinArc OverJump = new(-4.2f, 4.2f, 1.9f);
    private static readonly CoinArc Throw = new(-2, 24, 4.6f);

    /// <summary>What throws him up gives first, and swings after him.</summary>
    private static readonly Clip Dip = new("0.6 once\nModel s 0:0 .07:-.35 .3:.22 .5:-.1 .72:.05 1:0");
    private static readonly AnimatorController Giving = new(new AnimatorLayer("Cloth", new("Rest"), new(SplineBumper.Dip, Dip)));

    public static readonly TrackElement LowBarrier = new(nameof(LowBarrier), Passage.Jump, 0.4f,
    [
        Barrier(nameof(LowBarrier), "IceWorld", Art.Things.Obstacles.JumpIceWorld, 0.9f, 0),
        Barrier(nameof(LowBarrier), "Forest", Art.Things.Obstacles.JumpForest, 0.8f, 0),
        Barrier(nameof(LowBarrier), "Canyon", Art.Things.Obstacles.JumpCanyon, 0.85f, 0),
    ], OverJump);

    /// <summary>Free below 1.26 m; too high to be jumped.</summary>
    public static readonly TrackElement HighBarrier = new(nameof(HighBarrier), Passage.Slide, 0.4f,
    [
        Barrier(nameof(HighBarrier), "IceWorld", Art.Things.Obstacles.SlideIceWorld, 2.2f, 1.26f),
        Barrier(nameof(HighBarrier), "Forest", Art.Things.Obstacles.SlideForest, 2.2f, 1.26f),
        Barrier(nameof(HighBarrier), "Canyon", Art.Things.Obstacles.SlideCanyon, 2.2f, 1.26f),
    ]);

    public static readonly TrackElement Block = new(nameof(Block), Passage.None, 1.8f,
    [
        Blocker("IceWorld", Art.Things.Obstacles.BlockIceWorld, new(1.8f, 1.7f, 3.3f)),
        Blocker("Forest", Art.Things.Obstacles.BlockForest, new(1.7f, 1.6f, 2.9f)),
        Blocker("Canyon", Art.Things.Obstacles.BlockCanyon, new(1.7f, 1.8f, 1.7f)),
    ], Copies: 18);

    public static readonly TrackElement Crate = new(
        nameof(Crate), Passage.Jump, 0.8f,
        [BreakableCrate(nameof(Crate), Art.Things.Obstacles.Crate, Obstacles.Crate.CrateType.BreakableCrate)], OverJump);

    public static readonly TrackElement BombCrate = new(
        nameof(BombCrate), Passage.Jump, 0.8f,
        [BreakableCrate(nameof(BombCrate), Art.Things.Obstacles.BombCrate, Obstacles.Crate.CrateType.BombCrate)], OverJump);

    /// <summary>Only stands in the way.</summary>
    public static readonly TrackElement IronCrate = new(
        nameof(IronCrate), Passage.Jump, 0.8f,
        [BreakableCrate(nameof(IronCrate), Art.Things.Obstacles.IronCrate, Obstacles.Crate.CrateType.Normal)], OverJump, Copies: 3);

    /// <summary>Rings for whoever waits nearby when somebody goes round it.</summary>
    public static readonly TrackElement BellCrate = new(
        nameof(BellCrate), Passage.Jump, 0.8f,
        [BreakableCrate(nameof(BellCrate), Art.Things.Obstacles.BellCrate, Obstacles.Crate.CrateType.SummonCrate)], OverJump, Copies: 1);

    /// <summary>Throws the runner high over the road.</summary>
    public static readonly TrackElement Bumper = new(nameof(Bumper), Passage.Free, 1,
        [
            Thrower("IceWorld", Art.Things.Obstacles.AwningCloth, Art.Things.Obstacles.AwningStall),
            Thrower("Forest", Art.Things.Obstacles.BumperForest),
            Thrower("Canyon", Art.Things.Obstacles.BumperCanyon),
        ],
        Throw, Copies: 4);

    /// <summary>Arrows on the ground that drive the runner on.</summary>
    public static readonly TrackElement BoostPad = new(nameof(BoostPad), Passage.Free, 8, [new($"Element/{nameof(BoostPad)}", Arrows)], Copies: 3);

    /// <summary>A hole in one lane: ice, marsh or nothing at all.</summary>
    public static readonly TrackElement Pit = new(
        nameof(Pit), Passage.Jump, 1.25f,
        [Hole("IceWorld", isWide: false), Hole("Forest", isWide: false), Hole("Canyon", isWide: false)], OverJump, Copies: 8, Hole: 2.5f);

    /// <summary>The same over the whole road; it is drawn on the middle lane.</summary>
    public static readonly TrackElement Gap = new(
        nameof(Gap), Passage.Jump, 2, [Hole("IceWorld", isWide: true), Hole("Forest", isWide: true), Hole("Canyon", isWide: true)],
        OverJump, Copies: 2, Hole: 4, IsWide: true);

    /// <summary>Rolls towards the runner once he is near.</summary>
    public static readonly TrackElement Cart = new(
        nameof(Cart), Passage.None, 1.8f, [new($"Element/{nameof(Cart)}", RollingCart)],
        Copies: 4, Kind: GameElementPoint.PointType.TriggeredElement, TriggerDistance: 48);

    /// <summary>A log that swings into the middle lane once the runner is near; its frame stands over the whole road.</summary>
    public static readonly TrackElement SwingLog = new(
        nameof(SwingLog), Passage.Jump, 1.2f, [new($"Element/{nameof(SwingLog)}", SwingingLog)], OverJump, Copies: 3);

    /// <summary>A window over the whole road, drawn on the middle lane: he runs right through.</summary>
    public static readonly TrackElement Window = new(nameof(Window), Passage.Free, 0.2f, [new($"Element/{nameof(Window)}", ThreePanes)], Copies: 2);

    /// <summary>The end of an episode.</summary>
    public static readonly TrackElement Goal = new(nameof(Goal), Passage.Free, 0,
    [
        new($"Element/{nameof(Goal)}", static () =>
        {
            var confetti = GameEffects.Throw(EffectPictures.Paper, 90, 2.6f, "#FFD45E") with
            {
                Size = new(0.14f, 0.28f), Speed = new(3, 7), Spread = 60, Spin = 400, Pull = new(0, -3, 0), Drag = 1.5f, Reach = new(3, 0, 1),
            };
            var cheer = new SceneObject("Cheer") { Active = false, Position = new(0, 2.5f, 3), Components = [confetti.Build()] };
            var gate = Gate(Gates.Finish, new() { triggerType = GeneralTrigger.TriggerType.GoalZone, victoryFx = cheer.Get<ParticleEffect>() });
            gate.Hang(cheer);
            return gate;
        }),
    ], Copies: 1);

    /// <summary>Where another place begins.</summary>
    public static readonly TrackElement ToForest = Curtain("Forest"), ToCanyon = Curtain("Canyon"), ToIceWorld = Curtain("IceWorld");

    public static readonly TrackElement[] All =
    [
        LowBarrier, HighBarrier, Block, Crate, BombCrate, Bumper, BoostPad, Pit, Gap, Cart, SwingLog, Window, Goal, IronCrate,
        BellCrate, ToForest, ToCanyon, ToIceWorld, .. MovingThings.All, .. HoppingThings.All, .. RoadParts.All, .. Treats.All,
    ];

    public static TrackElement? Named(string? name) => name is null ? null : Array.Find(All, element => element.Name == name);

    /// <summary>What it shows lies on the road; the piece of track leaves out the ground below.</summary>
    private static Template Hole(string style, bool isWide)
    {
        var name = isWide ? nameof(Gap) : nameof(Pit);
        var (width, length) = isWide ? (12f, 4f) : (2.5f, 2.5f);
        return new($"Element/{name}/{style}", () => new SceneObject(name)
        {
            Tag = Tags.Hole,
            Components =
            [
                new Obstacle { canJumpOver = true },
                Planks(width, length, out var bridge),
                new ModelRenderer { model = Array.Find(Art.Things.Obstacles.Gaps, model => model.Name == $"{name}_{style}"), castsShadow = false },

                // Nobody touches this; it is there to be seen by who looks along the lane.
                new Collider { shape = Volume.Box(width, 0.6f, length), center = new(0, 0.3f, 0), isTrigger = true },
            ],

            Children =
            [
                Depth(length), .. bridge,
            ],
        });
    }

    /// <summary>Wider than the hole and longer behind it: who falls runs on below the road, and may step aside.</summary>
    internal static SceneObject Depth(float hole)
    {
        const float end = 22;
        var start = -hole / 2;
        return new("Depth")
        {
            Layer = Layers.Zones,
            Components =
            [
                new KillZone { targetTag = [Tags.Player] },
                new Collider { shape = Volume.Box(16, 4, end - start), center = new(0, -4, (start + end) / 2), isTrigger = true },
            ],
        };
    }

    /// <summary>Who boosts can't jump: planks carry him over the hole.</summary>
    internal static BrokenRoad Planks(float width, float length, out SceneObject[] parts)
    {
        var lanes = width > Landscape.Lane ? new[] { -Landscape.Lane, 0, Landscape.Lane } : [0];
        var rafts = (int)MathF.Ceiling(length / 5);
        var raft = (length + 0.6f) / rafts;
        var road = new SceneObject("Planks")
        {
            Tag = Tags.Ground, Layer = Layers.Ground, Active = false,
            Components = [new Collider { shape = Volume.Box(width, 1, length + 0.4f), center = new(0, -0.5f, 0) }],
            Children = [.. from x in lanes
                from i in Enumerable.Range(0, rafts)
                select new SceneObject("Raft")
                {
                    Position = new(x, 0.12f, (i + 0.5f - (rafts / 2f)) * raft), Scale = new(1, 1, raft / 3),
                    Components = [new ModelRenderer { model = Art.Things.Obstacles.Platform }],
                }],
        };
        SceneObject enter = Across((-length / 2) - 3), exit = Across((length / 2) + 1.5f);
        parts = [road, enter, exit];
        return new BrokenRoad { road = road, enterTrigger = enter.Get<SensorController>()!, exitTrigger = exit.Get<SensorController>()! };

        SceneObject Across(float z) => new("Edge")
        {
            Layer = Layers.Zones, Position = new(0, 2, z),
            Components =
            [
                new SensorController { targetTags = [Tags.Player] },
                new SensorEnterHandler(), new SensorExitHandler(),
                new Collider { shape = Volume.Box(width, 6, 1), isTrigger = true },
            ],
        };
    }

    private static TrackElement Curtain(string style) => new($"To{style}", Passage.Free, 0,
        [new($"Element/To{style}", () => Gate(Gates.NextAct, new() { triggerType = GeneralTrigger.TriggerType.ChangeSkyBox, skyBoxName = style }))], Copies: 1);

    private static SceneObject Gate(Model model, GeneralTrigger trigger) => new("Gate")
    {
        Layer = Layers.Zones,
        Components =
        [
            new Obstacle(), trigger,
            new Collider { shape = Volume.Box(16, 30, 1), center = new(0, 10, 0), isTrigger = true },
            new ModelRenderer { model = model, castsShadow = false },
        ],
    };

    private static Template Barrier(string name, string style, Model model, float height, float from) => new($"Element/{name}/{style}", () =>
        Knockable(
            name, model, Volume.Box(1.9f, height - from, 0.35f), (height + from) / 2,
            new Obstacle { canJumpOver = from == 0, effectPlayerDeadType = PlayerController.DeadType.KnockBarrier }));

    private static Template Blocker(string style, Model model, Vector3 size) => new($"Element/{nameof(Block)}/{style}", () =>
    {
        var block = Knockable(
            nameof(Block), model, Volume.Box(size.X, size.Y, size.Z), size.Y / 2,
            new Obstacle { effectPlayerDeadType = PlayerController.DeadType.KnockIdleCar });
        block.Hang(Evasion());
        return block;
    });

    /// <summary>Notices who comes towards a thing and steps aside before it.</summary>
    private static SceneObject Evasion()
    {
        SceneObject left = Side(-Landscape.Lane), right = Side(Landscape.Lane);
        return new SceneObject("Evasion")
        {
            Layer = Layers.Zones,
            Components =
            [
                new ObstacleAvoidSensor { leftSensor = left.Get<SensorController>(), rightSensor = right.Get<SensorController>() },
                new Collider { shape = Volume.Box(1, 4, 8), center = new(0, 2, -8), isTrigger = true },
            ],
            Children = [left, right],
        };

        static SceneObject Side(float x) => new("Side")
        {
            Layer = Layers.Zones,
            Position = new(x, 2, 0),
            Components =
            [
                new SensorController { targetTags = [Tags.Player] },
                new SensorEnterHandler(),
                new Collider { shape = Volume.Box(1, 4, 0.5f), isTrigger = true },
            ],
        };
    }

    /// <summary>Stands in the way, and flies off when it is hit hard enough.</summary>
    internal static SceneObject Knockable(string name, Model model, Volume shape, float middle, Obstacle obstacle) => new(name)
    {
        Tag = Tags.Block,
        Components =
        [
            obstacle,
            new KnockOutController { leastAside = 0.9f },
            new Animator { controller = Tumble, Enabled = false },
            new Collider { shape = shape, center = new(0, middle, 0) },
        ],

        // It tumbles about its middle.
        Children = [new SceneObject("GPE")
        {
            Position = new(0, middle, 0),
            Children = [new SceneObject("Model") { Position = new(0, -middle, 0), Components = [new ModelRenderer { model = model }] }],
        }],
    };

    private static SceneObject RollingCart() => Rolling(nameof(Cart), Art.Things.Obstacles.MoveCart, Volume.Box(1.8f, 1.7f, 3.3f), -7);

    /// <summary>Comes towards the runner in its lane.</summary>
    internal static SceneObject Rolling(string name, Model model, Volume shape, float speed)
    {
        var wheels = new LaneLocomotion { ignoreDirection = false, rotationSmooth = new(0, 0.1f, 0) };
        var lamp = new SceneObject("Lamp") { Position = new(0, shape.Size.Y, shape.Size.Z / 2) };
        var cart = Knockable(name, model, shape, shape.Size.Y / 2, new Obstacle { effectPlayerDeadType = PlayerController.DeadType.KnockMoveCar });
        cart.Add(new MoveableCar { locomotion = wheels, defaultSpeed = speed, carLightFx = TrackEffects.Sparks, carLightPivot = lamp });
        cart.Hang(Evasion());
        cart.Hang(lamp);
        cart.Hang(new SceneObject("Wheels") { Components = [wheels] });
        return cart;
    }

    private static SceneObject SwingingLog()
    {
        const float beam = 6.5f, rope = 6;
        var sensor = new SensorController { targetTags = [Tags.Player] };
        var pivot = new SceneObject("Pivot") { Position = new(0, beam, 0), Angles = new(0, 0, 72) };
        pivot.Hang(new SceneObject("Log")
        {
            Tag = Tags.Block,
            Position = new(0, -rope, 0),
            Components =
            [
                new RotateObstacle
                {
                    sensor = sensor, rotateTarget = pivot, canJumpOver = true, animationLength = 0.7f,
                    shakeDuration = 0.8f, curve = new(new(0, 0), new(0.7f, 1.12f), new(1, 1)),
                },
                new Collider { shape = Volume.Box(0.75f, 0.72f, 2.2f) }, new ModelRenderer { model = Art.Things.Obstacles.SwingLog },
            ],
        });
        return new SceneObject(nameof(SwingLog))
        {
            Components = [new Obstacle(), new ModelRenderer { model = Art.Things.Obstacles.SwingFrame }],
            Children =
            [
                pivot,
                new SceneObject("Sensor")
                {
                    Layer = Layers.Zones, Position = new(0, 2, -20),
                    Components = [sensor, new SensorEnterHandler(), new Collider { shape = Volume.Box(12, 8, 1), isTrigger = true }],
                },
            ],
        };
    }

    private static SceneObject ThreePanes()
    {
        const float height = 3.1f;
        SceneObject[] panes = [Pane(-Landscape.Lane), Pane(0), Pane(Landscape.Lane)];
        var shards = GameEffects.Throw(EffectPictures.Splinter, 26, 0.9f, "#D8F4FF") with
        {
            Size = new(0.14f, 0.42f), Speed = new(3, 8), Spread = 90, Spin = 500, Pull = new(0, -12, 0), Reach = new(1, 1.2f, 0.1f),
        };
        var broken = new SceneObject("Shards") { Active = false, Components = [shards.Build()] };
        var slow = new TimeScaleController { Duration = 0.3f, scaleCurve = new(new(0, 0.35f), new(1, 1)) };
        return new SceneObject(nameof(Window))
        {
            Components =
            [
                slow, new ModelRenderer { model = Art.Things.Obstacles.WindowFrame },
                new GlassWindow
                {
                    leftWindow = panes[0].Get<SensorController>()!, centerWindow = panes[1].Get<SensorController>()!,
                    rightWindow = panes[2].Get<SensorController>()!,
                    timeScale = slow, brokenFx = broken.Get<ParticleEffect>(),
                },
            ],
            Children = [.. panes, broken],
        };

        static SceneObject Pane(float x) => new("Pane")
        {
            Layer = Layers.Zones,
            Position = new(x, height / 2, 0),
            Components =
            [
                new SensorController { targetTags = [Tags.Player] }, new SensorEnterHandler(),
                new Collider { shape = Volume.Box(1.6f, height, 0.3f), isTrigger = true },
                new SpriteRenderer { sprite = Sprite.Named(EffectPictures.Pane.Name), size = new(2.36f, height) },
            ],
        };
    }

    /// <param name="style">Where it stands.</param>
    /// <param name="model">What gives below his feet.</param>
    /// <param name="stand">What carries it and stays as it is.</param>
    private static Template Thrower(string style, Model model, Model? stand = null) => new($"Element/{nameof(Bumper)}/{style}", () =>
    {
        const int points = 9;
        const float speed = 15;
        var cloth = new Animator { controller = Giving };
        var way = new SceneObject("Way")
        {
            Components = [new Spline()],
            Children =
            [
                .. Enumerable.Range(0, points).Select(static i => Maths.Lerp(
                    Throw.From, Throw.To, i / (points - 1f))).Select(static away => new SceneObject("Point")
                {
                    Position = new(0, Throw.HeightAt(away), away), Components = [new ControlPoint { smooth = true }, new HeightMetaData { FloatValue = speed }],
                }),
            ],
        };
        return new SceneObject(nameof(Bumper))
        {
            Layer = Layers.Zones,
            Components =
            [
                new Obstacle(), new SplineBumper { splineMoveData = new() { splineData = way.Get<Spline>()! }, forceBump = true, cloth = cloth },

                // He takes off before its edge, and is above it at once.
                new Collider { shape = Volume.Box(1.8f, 1.2f, 1), center = new(0, 0.6f, -1.05f), isTrigger = true },
                .. stand is null ? Array.Empty<Component>() : [new ModelRenderer { model = stand }],
            ],
            Children = [way, new("Cloth") { Components = [cloth], Children = [new("Model") { Components = [new ModelRenderer { model = model }] }] }],
        };
    });

    private static SceneObject Arrows()
    {
        const int plates = 4;
        const float distance = 4;
        return new SceneObject(nameof(BoostPad))
        {
            Layer = Layers.Zones,
            Components = [new BoostGround(), new Collider { shape = Volume.Box(2.1f, 1, plates * distance), center = new(0, 0.5f, 0), isTrigger = true }],
            Children =
            [
                .. Enumerable.Range(0, plates).Select(static i => new SceneObject("Arrows")
                {
                    Position = new(0, 0, (i - ((plates - 1) / 2f)) * distance),
                    Components = [new ModelRenderer { model = Art.Things.Obstacles.BoostPad, castsShadow = false }],
                }),
            ],
        };
    }

    /// <summary>What falls out of a crate.</summary>
    internal static DropController Contents() => new() { randomDrops = [new(CollectableTemplates.Flame, 1, Probability: 0.35f)] };

    private static Template BreakableCrate(string name, Model model, Obstacles.Crate.CrateType type) => new($"Element/{name}", () =>
    {
        var shown = new SceneObject("Model") { Components = [new ModelRenderer { model = model }] };
        var lane = new LaneLocomotion();
        var breaks = type == Obstacles.Crate.CrateType.BreakableCrate;
        var edge = new AttackBox
        {
            targetTags = [Tags.Player, Tags.Enemy], effectOnce = true,
            damage = new() { damagePoint = 1, attackType = GenericAttackType.GPENormalAttack },
        };
        var shake = new Animator { controller = Shaken };
        var fuse = type == Obstacles.Crate.CrateType.BombCrate
            ? new SceneObject("Fuse") { Position = new(0.26f, 1.7f, 0), Components = [TrackEffects.Fuse()] } : null;
        SceneObject[] beside = type == Obstacles.Crate.CrateType.SummonCrate ? [Beside(-Landscape.Lane), Beside(Landscape.Lane)] : [];
        return new SceneObject(name)
        {
            Tag = Tags.Block,
            Components =
            [
                new Obstacles.Crate
                {
                    crateType = type, shown = shown, score = 20, delayBombTime = 0.15f, laneLocomotion = lane, wreckTemplate = Wrecks.Crate, glowFx = fuse,
                    attackBox = breaks ? edge : null, hurtFlicker = shake, delayDeadTime = 0.07f,
                    avoidDetectBox = [.. beside.Select(static side => side.Get<CollisionBox>()!)],
                },
                lane, Contents(), shake, .. type == Obstacles.Crate.CrateType.SummonCrate ? [new BellAlarm()] : Array.Empty<Component>(),
                new Collider { shape = Volume.Box(1.4f, 1.3f, 1.2f), center = new(0, 0.65f, 0) },
            ],
            Children = [shown, .. breaks ? [Edge(edge)] : Array.Empty<SceneObject>(), .. beside, .. fuse is null ? Array.Empty<SceneObject>() : [fuse]],
        };

        static SceneObject Edge(AttackBox edge) => new("Edge")
        {
            Layer = Layers.Zones, Components = [edge, new Collider { shape = Volume.Box(1.3f, 1.1f, 1.3f), center = new(0, 0.6f, 0), isTrigger = true }],
        };

        static SceneObject Beside(float x) => new("Beside")
        {
            Layer = Layers.Zones, Position = new(x, 2, 0),
            Components = [new CollisionBox { targetTags = [Tags.Player] }, new Collider { shape = Volume.Box(1, 4, 0.5f), isTrigger = true }],
        };
    });
}
