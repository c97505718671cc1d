namespace Tallowen.Run.Track.Drawings;

/// <summary>What is built into a piece of track: hills, wind, gates. They last as long as the piece.</summary>
public static class RoadParts
{
    /// <summary>Metres of height that a hill gains on each metre up: 24 degrees at most.</summary>
    private const float Steepest = 0.45f;
    private const float HighestHill = 2.4f;

    /// <summary>A short way up and a long way down, over the whole road.</summary>
    public static readonly TrackElement Slope = Stretch(nameof(Slope), Hill);

    /// <summary>Wind that carries over a gorge: he changes lanes, but doesn't slide.</summary>
    public static readonly TrackElement Glide = Stretch(nameof(Glide), OnWind);

    /// <summary>The valley breathes out: who runs against it is slower and jumps less far.</summary>
    public static readonly TrackElement HeadWind = Stretch(nameof(HeadWind), AgainstWind);

    /// <summary>Behind it he shoots with the bow.</summary>
    public static readonly TrackElement BowTower = Gate(
        nameof(BowTower), static _ => new() { triggerType = GeneralTrigger.TriggerType.FPSMode }, Roadworks.BowTower);

    /// <summary>Here a boss appears; the drawing says who.</summary>
    public static readonly TrackElement BossGate = Gate(
        nameof(BossGate), static boss => new() { triggerType = GeneralTrigger.TriggerType.BossZone, spawnPoint = boss }, null);

    /// <summary>From the first to the second a cart hunts the runner.</summary>
    public static readonly TrackElement HuntBegin = Hunt(nameof(HuntBegin), ICollideMessageReceiver.Message.Hunting);
    public static readonly TrackElement HuntEnd = Hunt(nameof(HuntEnd), ICollideMessageReceiver.Message.ExitHunting);

    /// <summary>
    /// Here the player is taught something; the drawing says what. On a stretch the lesson waits for what it is about; on an outer
    /// lane it is only for who runs there, and so is a step aside: it would lead others back to what it avoids.
    /// </summary>
    public static readonly TrackElement Lesson = new(nameof(Lesson), Passage.Free, 0, [], IsWide: true, Part: static (thing, _) => Zone(
        new(thing.Lane * Landscape.Lane, 0, 0),
        new(thing.Lane != 0 || thing.Settings.Lesson is TutorialTrigger.SideLeft or TutorialTrigger.SideRight ? 1.5f : 16, 30, MathF.Max(1, thing.Length)),
        new TutorialZone { triggerType = thing.Settings.Lesson, isStretch = thing.Length > 0 }));

    public static readonly TrackElement[] All = [Slope, Glide, HeadWind, BowTower, BossGate, HuntBegin, HuntEnd, Lesson];

    /// <summary>How high the road lies at a place, for all that stands there.</summary>
    public static float GroundAt(List<DrawnThing> things, float at)
    {
        foreach (var thing in things)
        {
            if (thing.Element != Slope) continue;
            var share = (at - thing.At + thing.HalfLength) / thing.Length;
            if (share is > 0 and < 1) return HeightOf(thing) * (share < Roadworks.HillTop ? share / Roadworks.HillTop : (1 - share) / (1 - Roadworks.HillTop));
        }

        return 0;
    }

    /// <summary>Invisible, and entered by the runner.</summary>
    public static SceneObject Zone(Vector3 at, Vector3 size, params Component[] components) => new("Zone")
    {
        Layer = Layers.Zones, Position = at, Components = [.. components, new Collider { shape = Volume.Box(size.X, size.Y, size.Z), isTrigger = true }],
    };

    private static float HeightOf(DrawnThing hill) => MathF.Min(HighestHill, hill.Length * Roadworks.HillTop * Steepest);

    private static TrackElement Stretch(string name, Func<DrawnThing, string, SceneObject> part) =>
        new(name, Passage.Free, 0, [], IsWide: true, FillsStretch: true, Part: part);

    private static TrackElement Gate(
        string name, Func<EnemySpawnPoint, GeneralTrigger> trigger, Engine.Art.Model? model) => new(name, Passage.Free, 0, [], IsWide: true, Part: (thing, _) =>
    {
        var type = thing.Settings.Enemy ?? default;
        var boss = new EnemySpawnPoint { enemyType = type, enemyHP = EnemyFigures.Of(type).StoryHp };
        var gate = Zone(Vector3.Zero, new(16, 30, 1), boss, trigger(boss));
        BossFigures.Equip(gate, type);
        if (model is not null) gate.Add(new ModelRenderer { model = model });
        return gate;
    });

    private static TrackElement Hunt(string name, ICollideMessageReceiver.Message message) =>
        new(name, Passage.Free, 0, [], IsWide: true, Part: (_, _) => Zone(Vector3.Zero, new(16, 30, 1), new MessageSenderTrigger { message = message }));

    private static SceneObject Hill(DrawnThing thing, string style)
    {
        float height = HeightOf(thing), up = thing.Length * Roadworks.HillTop, start = -thing.HalfLength;
        SceneObject enter = Sensor(start + 1), exit = Sensor(thing.HalfLength);
        return new SceneObject(nameof(Slope))
        {
            Components = [new SlopeScoreController { enterSensor = enter.Get<SensorController>()!, exitSensor = exit.Get<SensorController>()! }],
            Children =
            [
                Ground(start, 0, start + up, height), Ground(start + up, height, thing.HalfLength, 0), enter, exit,
                new SceneObject("Hill") { Scale = new(1, height, thing.Length), Components = [new ModelRenderer { model = Roadworks.HillOf(style) }] },
            ],
        };

        static SceneObject Sensor(float z) =>
            Zone(new(0, 3, z), new(16, 10, 0.5f), new SensorController { targetTags = [Tags.Player] }, new SensorEnterHandler());

        static SceneObject Ground(float from, float low, float to, float high)
        {
            var way = new Vector2(to - from, high - low);
            return new SceneObject("Ground")
            {
                Tag = Tags.Ground,
                Layer = Layers.Ground,
                Position = new(0, (low + high) / 2, (from + to) / 2),
                Angles = new(-MathF.Atan2(way.Y, way.X) * 180 / MathF.PI, 0, 0),
                Components = [new Collider { shape = Volume.Box(12, 0.6f, way.Length()), center = new(0, -0.3f, 0) }],
            };
        }
    }

    private static SceneObject OnWind(DrawnThing thing, string style)
    {
        const float brink = 4;
        var below = Array.Find(Art.Things.Obstacles.Gaps, model => model.Name == $"Gap_{style}");
        var view = new CameraFovEffect.FovEffectArgs
        {
            targetFov = 64, fadeInDuration = 0.4f, duration = MathF.Max(0, (thing.Length / 12) - 0.4f), fadeOutDuration = 0.4f,
        };
        return new SceneObject(nameof(Glide))
        {
            Children =
            [
                Zone(
                    new(0, 3, -thing.HalfLength), new(16, 10, 1),
                    new GlideTrigger { triggerType = GlideTrigger.TriggerType.EnterGlide, args = new() { disabled = true } },
                    new CameraFovTrigger { fovArgs = view, tagetTags = [Tags.Player] }),
                Zone(new(0, 3, thing.HalfLength), new(16, 10, 1), new GlideTrigger { triggerType = GlideTrigger.TriggerType.ExitGlide }),
                Lying("Brink", below, brink / 2), Lying("FarWall", below, thing.Length - (brink / 2)),
                Lying("Gorge", Roadworks.GorgeOf(style), thing.Length / 2, thing.Length - (brink * 1.1f)),
                new("Wind") { Position = new(0, 0.5f, 0), Components = [Updraft(thing.HalfLength)] },
            ],
        };

        SceneObject Lying(string name, Engine.Art.Model? model, float at, float length = 1) =>
            new(name)
            {
                Position = new(0, 0, at - thing.HalfLength), Scale = new(1, 1, length),
                Components = [new ModelRenderer { model = model, castsShadow = false }],
            };
    }

    private static SceneObject AgainstWind(DrawnThing thing, string style)
    {
        const float breeze = 4, tree = 12;
        return new SceneObject(nameof(HeadWind))
        {
            Children =
            [
                Zone(new(0, 4, 0), new(16, 10, thing.Length), new HeadWind()),
                .. Enumerable.Range(1, (int)(thing.Length / tree)).Select(i => new SceneObject("Leaves")
                {
                    Position = new(0, 1.8f, (i * tree) - thing.HalfLength), Angles = new(-90, 0, 0), Components = [Leaves()],
                }),
                .. Enumerable.Range(0, (int)(thing.Length / breeze)).Select(i => new SceneObject("Wind")
                {
                    Position = new(0, 0.12f, ((i + 0.5f) * breeze) - thing.HalfLength),
                    Components = [new ModelRenderer { model = Roadworks.Wind, castsShadow = false }],
                }),
            ],
        };
    }

    /// <summary>Climbs out of a gorge and carries whoever spreads his arms.</summary>
    private static ParticleEffect Updraft(float halfLength) => new()
    {
        sprite = Sprite.Named(EffectPictures.Gust.Name), loop = true, rate = halfLength * 3, life = new(0.8f, 1.2f),
        speed = new(1.6f, 2.6f), spread = 4, reach = new(3.2f, 0.1f, halfLength - 1), size = new(0.9f, 1.4f),
        startColor = Color.Hex("#F4FDFF"), endColor = Color.Hex("#BFEFFF00"), most = (int)(halfLength * 4),
    };

    private static ParticleEffect Leaves() => new()
    {
        sprite = Sprite.Named(EffectPictures.Leaf.Name), loop = true, rate = 14, life = new(0.7f, 1.1f),
        speed = new(13, 18), spread = 4, reach = new(4.5f, 1, 1.6f), size = new(0.28f, 0.5f), spin = 260,
        startColor = Color.Hex("#F2A33A"), endColor = Color.Hex("#D9653B"), most = 16,
    };
}
