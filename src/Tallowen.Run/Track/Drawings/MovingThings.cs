using Tallowen.Engine.Art;

namespace Tallowen.Run.Track.Drawings;

/// <summary>Things of the road that move, or fall apart together.</summary>
public static class MovingThings
{
    private const float RaftHole = 14;
    private const float RaftLength = 6;

    /// <summary>Metres and seconds from where the raft waits to the middle of its hole.</summary>
    private const float RaftWay = 4;

    private const float WagonLength = 14;
    private const float WagonTop = 0.9f;

    /// <summary>A hole that nobody can jump, and a raft that comes along in time: two short jumps.</summary>
    public static readonly TrackElement Raft = new(nameof(Raft), Passage.Jump, RaftHole / 2, [Floating("IceWorld"), Floating("Forest"), Floating("Canyon")],
        new(-9.2f, 9.2f, 1.6f), Copies: 1, Hole: RaftHole, IsWide: true);

    /// <summary>A boulder that rolls towards the runner.</summary>
    public static readonly TrackElement Stone = new(
        nameof(Stone), Passage.None, 1.2f, [new($"Element/{nameof(Stone)}", RollingStone)],
        Copies: 2, Kind: GameElementPoint.PointType.TriggeredElement, TriggerDistance: 52);

    /// <summary>Barrels that all fly when one hit strikes them.</summary>
    public static readonly TrackElement Stack = new(nameof(Stack), Passage.None, 1, [new($"Element/{nameof(Stack)}", Pile)], Copies: 6);

    /// <summary>A riddle in a red packet.</summary>
    public static readonly TrackElement Riddle = new(nameof(Riddle), Passage.Free, 0, [CollectableTemplates.Riddle], Copies: 1, Lift: 0.8f);

    /// <summary>A power-up that may be anything.</summary>
    public static readonly TrackElement Surprise = new(nameof(Surprise), Passage.Free, 0, [CollectableTemplates.Surprise], Copies: 1, Lift: 0.8f);

    /// <summary>Walks to and fro over the whole road: he is jumped, or passed behind his tail. It is drawn on the middle lane.</summary>
    public static readonly TrackElement PatrolDog = new(
        nameof(PatrolDog), Passage.Jump, 0.8f, [new($"Element/{nameof(PatrolDog)}", OnPatrol)], Copies: 1, IsWide: true);

    /// <summary>Rolls on so slowly that he catches up with it: who jumps at its mark runs along on top, where the coins are.</summary>
    public static readonly TrackElement Wagon = new(
        nameof(Wagon), Passage.Jump, WagonLength / 2, [new($"Element/{nameof(Wagon)}", FlatWagon)],
        Copies: 1, Kind: GameElementPoint.PointType.TriggeredElement, TriggerDistance: 32, Top: WagonTop);

    private static readonly AnimatorController Patrols = new(new AnimatorLayer("Legs", new AnimatorState("Walk", Moves.DogWalk)));

    public static readonly TrackElement[] All = [Raft, Stone, Stack, Riddle, Surprise, PatrolDog, Wagon];

    private static Template Floating(string style) => new($"Element/{nameof(Raft)}/{style}", () =>
    {
        SceneObject from = new("From") { Position = new(0, 0, -RaftWay) }, to = new("To"), raft = new("Raft")
        {
            Tag = Tags.Ground,
            Layer = Layers.Ground,
            Position = new(0, 0, -RaftWay),
            Components = [new Collider { shape = Volume.Box(7.7f, 1, RaftLength), center = new(0, -0.5f, 0) }],
            Children =
            [
                .. new[] { -Landscape.Lane, 0, Landscape.Lane }.Select(static x => new SceneObject("Planks")
                {
                    Position = new(x, 0.1f, 0), Scale = new(1, 1, RaftLength / 3), Components = [new ModelRenderer { model = Art.Things.Obstacles.Platform }],
                }),
            ],
        };
        var sensor = new SceneObject("Sensor")
        {
            Layer = Layers.Zones,
            Position = new(0, 2, -30),
            Components =
            [
                new SensorController { targetTags = [Tags.Player] },
                new SensorEnterHandler(),
                new Collider { shape = Volume.Box(16, 12, 1), isTrigger = true },
            ],
        };
        var below = Array.Find(Art.Things.Obstacles.Gaps, model => model.Name == $"Gap_{style}");
        return new SceneObject(nameof(Raft))
        {
            Tag = Tags.Hole,
            Components =
            [
                new Obstacle { canJumpOver = true },
                new MoveTerrain { startPoint = from, endPoint = to, movePivot = raft, sensor = sensor.Get<SensorController>()!, moveSpeed = 3.2f },

                // Nobody touches these; they are there to be seen by who looks along the lane.
                Edge(-1), Edge(1),
                TrackElements.Planks(12, RaftHole, out var bridge),
            ],
            Children =
            [
                .. bridge,
                new SceneObject("Gap") { Scale = new(1, 1, RaftHole / 4), Components = [new ModelRenderer { model = below, castsShadow = false }] },
                TrackElements.Depth(RaftHole), from, to, raft, sensor,
            ],
        };

        static Collider Edge(int side)
        {
            const float open = (RaftHole - RaftLength) / 2;
            return new() { shape = Volume.Box(7.7f, 0.6f, open), center = new(0, 0.3f, side * (RaftLength + open) / 2), isTrigger = true };
        }
    });

    private static readonly MeshData StoneWay = RoadMark.Strip(2.1f, 1.1f, 12, fromBehind: true);

    private static SceneObject RollingStone()
    {
        var stone = TrackElements.Rolling(nameof(Stone), Roadworks.RedStone, Volume.Box(1.9f, 1.8f, 1.9f), -9);
        stone.Find("GPE/Model")!.Get<ModelRenderer>()!.Enabled = false;

        // About its own middle, and only to be seen.
        stone.Find("GPE")!.Hang(new SceneObject("Roll")
        {
            Components = [new Rotator { rotateSpeed = new(-420, 0, 0) }],
            Children = [new SceneObject("Boulder") { Position = new(0, -0.92f, 0), Components = [new ModelRenderer { model = Roadworks.RedStone }] }],
        });

        // It comes head first.
        stone.Get<MoveableCar>()!.mark = EnemyParts.Lane(stone, FightPictures.Lane5, StoneWay);
        return stone;
    }

    /// <summary>The arrows lie before the place of the mark, its board lies on it.</summary>
    private static readonly MeshData TakeOffBoard = RoadMark.Strip(2.1f, -3.4f, 0.6f);

    /// <summary>Too long to tumble: it turns over to the side.</summary>
    private static readonly Clip TurnOver = new("0.9 loop\nGPE z 0:0 1:-360");
    private static readonly AnimatorController Turning = new(new AnimatorLayer("Body", new("GPENormal"), new("Rotate", TurnOver))
        .On("Rotate", from: "GPENormal", to: "Rotate"));

    private static SceneObject FlatWagon()
    {
        // What he runs into is lower and narrower than what he runs on: up there he touches nothing, also when he steps off.
        var wagon = TrackElements.Rolling(nameof(Wagon), Roadworks.Wagon, Volume.Box(1.4f, WagonTop - 0.3f, WagonLength), 0);
        wagon.Get<Obstacle>()!.canJumpOver = true;
        wagon.Get<Animator>()!.controller = Turning;
        var wheels = wagon.Get<MoveableCar>()!;
        (wheels.defaultSpeed, wheels.followPlayerSpeed, wheels.paceShare, wheels.carLightFx) = (null, true, 1 / 12f, null);
        var floor = wagon.Hang(new SceneObject("Floor")
        {
            Tag = Tags.Ground, Layer = Layers.Ground, Active = false, Position = new(0, WagonTop, 0),
            Components = [new Collider { shape = Volume.Box(2.3f, 0.4f, WagonLength), center = new(0, -0.2f, 0) }],
        });
        wagon.Add(new WagonBed { floor = floor, wheels = wheels });

        // Far enough behind its edge for who jumps too early or too late.
        var landing = wagon.Hang(new SceneObject("Landing") { Position = new(0, WagonTop, 3 - (WagonLength / 2)) });
        var mark = EnemyParts.Lane(wagon, FightPictures.TakeOff, TakeOffBoard);
        mark.isDanger = false;
        wagon.Add(new JumpPointController { landedPoint = landing, groundPoint = wagon, hintPoint = mark.Owner });
        return wagon;
    }

    private static SceneObject OnPatrol()
    {
        var root = new SceneObject(nameof(PatrolDog));
        var dog = new SceneObject("Dog") { Tag = Tags.Block };
        dog.Add(new PatrolDog
        {
            rootNode = root, moveModel = dog, alwaysRun = true, canJumpOver = true, effectPlayerDeadType = PlayerController.DeadType.KnockCan,
        });
        dog.Add(new Collider { shape = Volume.Box(0.8f, 0.95f, 1.1f), center = new(0, 0.48f, 0) });
        dog.Hang(new SceneObject("Figure")
        {
            Scale = new(2),
            Components = [new Skeleton { rig = Pets.Bones }, new Animator { controller = Patrols }],
            Children =
            [
                new("Skin") { Components = [new SkinnedPart { model = Watchdog.Model, rig = Pets.Bones, detail = Engine.Art.Model.RunDetail }] },
                FootShadow.Build(0.4f),
            ],
        });
        root.Hang(dog);
        return root;
    }

    private static SceneObject Pile()
    {
        SceneObject[] barrels = [.. new Vector2[] { new(-0.48f, 0), new(0.48f, 0), new(0, 0.8f) }.Select(static at => Barrel(new(at.X, at.Y, 0)))];
        return new SceneObject(nameof(Stack))
        {
            Tag = Tags.Block,
            Components =
            [
                new Obstacle { effectPlayerDeadType = PlayerController.DeadType.KnockCan }, new GroupKnockOutController
                {
                    bombFx = GameEffects.HeavyHit, offset = new(0, 0.8f, 0), score = 30,
                    elements = [.. barrels.Select(static one => one.Get<KnockOutController>()!)],
                },
                new Collider { shape = Volume.Box(1.9f, 1.7f, 0.9f), center = new(0, 0.85f, 0) },
            ],
            Children = barrels,
        };
    }

    private static SceneObject Barrel(Vector3 at) => new("Barrel")
    {
        Position = at,
        Components =
        [
            new KnockOutController { leastAside = 0.5f, randomRange = new(-50, 50), bombFx = null },
            new Animator { controller = TrackElements.Tumble, Enabled = false },
        ],
        Children = [new SceneObject("GPE")
        {
            Position = new(0, 0.4f, 0),
            Children = [new SceneObject("Model") { Position = new(0, -0.4f, 0), Components = [new ModelRenderer { model = Roadworks.Barrel }] }],
        }],
    };
}
